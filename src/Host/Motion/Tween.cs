namespace Cardwise.Host;

/// <summary>
/// A change over time that runs by itself from the moment it is made, in the motion's place of the frame. Starting values
/// are read at its first step, after its delay. Settings are made right after creation.
/// </summary>
public abstract partial class Tween
{
    private readonly int bornInFrame = Engine.Current.Clock.FrameCount;

    private EaseCurve curve = Ease.OutQuad;
    private Func<float, float>? customCurve;
    private LoopKind loopKind;
    private int loops = 1;
    private float delay;
    private bool unscaled;
    private bool paused;

    private double elapsed;
    private int cycle;
    private bool hasBegun;
    private bool hasCompleted;

    private Node? owner;
    private TaskCompletionSource? done;
    private Action? stepped, completed, killed;

    private protected Tween()
    {
        Engine.Current.Tweens.Add(this);
    }

    /// <summary>False once it has completed or was killed.</summary>
    public bool IsActive { get; private set; } = true;

    public bool IsPlaying => IsActive && !paused;

    /// <summary>What the tween changes, when it is a node or a component: <see cref="NodeMotion.KillTweens"/> goes by it.</summary>
    public object? Target { get; private set; }

    /// <summary>Finished when the tween completes or is killed, cancelled when the node it depends on is destroyed.</summary>
    public Task Done
    {
        get
        {
            if (!IsActive) return done?.Task ?? Task.CompletedTask;
            return (done ??= new()).Task;
        }
    }

    /// <summary>Seconds of one cycle, without the delay.</summary>
    internal abstract float CycleSeconds { get; }

    /// <summary>Part of a sequence, which moves it; it does not run by itself.</summary>
    internal bool IsNested { get; private set; }

    /// <summary>All cycles with the delay. Endless cycles do not fit into a sequence, so there they count once.</summary>
    internal float TotalSeconds => delay + CycleSeconds * Math.Max(1, loops);

    private protected bool IsEndless => loops < 0 && !IsNested;

    public Tween SetEase(EaseCurve newCurve)
    {
        curve = newCurve;
        customCurve = null;
        return this;
    }

    /// <summary>Any curve: from the share of the time to the share of the way.</summary>
    public Tween SetEase(Func<float, float> newCurve)
    {
        customCurve = newCurve;
        return this;
    }

    /// <summary>Waits once, before the first cycle.</summary>
    public Tween SetDelay(float seconds)
    {
        delay = Math.Max(0, seconds);
        return this;
    }

    /// <summary>How often to play; -1 for ever.</summary>
    public Tween SetLoops(int count, LoopKind kind = LoopKind.Restart)
    {
        loops = count == 0 ? 1 : count;
        loopKind = kind;
        return this;
    }

    /// <summary>Runs on real time, whatever the clock's scale.</summary>
    public Tween SetUnscaled(bool isUnscaled = true)
    {
        unscaled = isUnscaled;
        return this;
    }

    public Tween SetTarget(object? target)
    {
        Target = target;
        return this;
    }

    /// <summary>Ends the tween silently when that node is destroyed.</summary>
    public Tween BindTo(Node? node)
    {
        owner = node;
        return this;
    }

    /// <summary>At the end of every cycle, the last one included.</summary>
    public Tween OnStep(Action call)
    {
        stepped += call;
        return this;
    }

    public Tween OnComplete(Action call)
    {
        completed += call;
        return this;
    }

    /// <summary>When the tween is over, whether it completed or not.</summary>
    public Tween OnKill(Action call)
    {
        killed += call;
        return this;
    }

    public void Pause() => paused = true;

    public void Resume() => paused = false;

    /// <summary>Stops where it is or, on request, jumps to its end first and runs what was to run on the way. Endless ones only stop.</summary>
    public void Kill(bool complete = false)
    {
        if (!IsActive) return;
        if (complete && !IsEndless) GoTo(TotalSeconds, quiet: false);
        End();
    }
}
