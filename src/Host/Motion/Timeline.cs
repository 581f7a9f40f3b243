namespace Cardwise.Host;

/// <summary>Plays a script of movements and calls once and reports its end.</summary>
public sealed class Timeline : ClipPlayer
{
    public Clip? Script { get; set; }

    /// <summary>Begins by itself whenever the node wakes.</summary>
    public bool PlaysOnEnable { get; set; }

    public bool IsPlaying { get; private set; }

    public event Action? Ended;

    public void Play()
    {
        if (Script == null)
        {
            HostLog.Error($"{Node.PathName} has no script to play.");
            Ended?.Invoke();
            return;
        }
        IsPlaying = true;
        Begin(Script, 0, repeats: false);
    }

    /// <summary>Stays where it is; neither the marks that are left nor the end are reported.</summary>
    public void Stop()
    {
        IsPlaying = false;
        Leave();
    }

    /// <summary>Stops, and puts everything where the script begins.</summary>
    public void Rewind()
    {
        if (Script != null) Begin(Script, 0, repeats: false);
        Stop();
    }

    protected internal override void OnEnable()
    {
        base.OnEnable();
        if (PlaysOnEnable && !IsPlaying) Play();
    }

    private protected override void OnClipEnded()
    {
        IsPlaying = false;
        Ended?.Invoke();
    }
}
