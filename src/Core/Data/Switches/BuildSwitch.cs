namespace MainGame;

/// <summary>A value that is fixed for players. Tests and tools turn it, to see what the build keeps switched off.</summary>
public sealed class BuildSwitch<T>(T shipped) : IBuildSwitch
    where T : IParsable<T>
{
    private readonly T shipped = shipped;

    public T Value { get; private set; } = shipped;

    public static implicit operator T(BuildSwitch<T> self) => self.Value;

    /// <summary>Disposing the result turns it back to what it was.</summary>
    public IDisposable Turn(T value)
    {
        var back = new TurnBack(this, Value);
        Value = value;
        return back;
    }

    void IBuildSwitch.TurnTo(string text) => Value = T.Parse(text switch { "on" => "true", "off" => "false", _ => text }, null);

    void IBuildSwitch.Restore() => Value = shipped;

    private sealed class TurnBack(BuildSwitch<T> turned, T before) : IDisposable
    {
        public void Dispose() => turned.Value = before;
    }
}

/// <summary>A switch of any kind of value.</summary>
internal interface IBuildSwitch
{
    void TurnTo(string text);

    void Restore();
}
