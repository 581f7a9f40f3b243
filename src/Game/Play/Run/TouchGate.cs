namespace MainGame;

/// <summary>
/// Says whether the player may touch the play screen. Whoever needs the screen to himself closes the gate for as long as he
/// holds what <see cref="Close"/> gives; it is open again when the last one has let go.
/// </summary>
public sealed class TouchGate
{
    private int closings;
    private IDisposable? latch;

    public bool IsOpen => closings == 0;

    /// <summary>One more closing, for those who cannot hold on to theirs.</summary>
    public bool IsLatched
    {
        get => latch != null;
        set
        {
            if (value == IsLatched) return;
            latch?.Dispose();
            latch = value ? Close() : null;
        }
    }

    /// <summary>Raised when the gate opens or closes.</summary>
    public event Action? Changed;

    public IDisposable Close()
    {
        if (++closings == 1) Changed?.Invoke();
        return new Closing(this);
    }

    private void LetGo()
    {
        if (--closings == 0) Changed?.Invoke();
    }

    private sealed class Closing(TouchGate gate) : IDisposable
    {
        private bool isOver;

        public void Dispose()
        {
            if (isOver) return;
            isOver = true;
            gate.LetGo();
        }
    }
}
