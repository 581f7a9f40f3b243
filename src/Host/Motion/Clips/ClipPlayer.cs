using System.Reflection;

namespace Cardwise.Host;

/// <summary>What everything that plays clips shares: one clip at a time, moved in the motion's place of the frame.</summary>
public abstract class ClipPlayer : Component
{
    private Action? step;
    private ClipTarget[] targets = [];
    private double elapsed;
    private int startedInFrame;
    private int nextMark;
    private int rounds;
    private bool hasEnded;

    /// <summary>Whose methods the marks call; without one, those of the components on this node and above it.</summary>
    public object? Receiver { get; set; }

    public float Speed { get; set; } = 1;

    /// <summary>Runs on real time, whatever the clock's scale.</summary>
    public bool IsUnscaled { get; set; }

    private protected Clip? Current { get; private set; }

    private protected bool Repeats { get; private set; }

    /// <summary>Since the start of the clip, as a share of its length; goes on beyond 1. Without a clip it is 1, so nobody waits for it.</summary>
    private protected float Progress => Current is { Length: > 0 } clip ? (float)(elapsed / clip.Length) : 1;

    protected internal override void OnEnable() => Engine.Current.Motion.Add(step ??= Step);

    protected internal override void OnDisable() => Engine.Current.Motion.Remove(step!);

    protected internal override void OnCopied(Component original)
    {
        step = null;
        targets = [];
        Current = null;
    }

    /// <summary>Shows the clip's start at once; marks are called from the next step on.</summary>
    private protected void Begin(Clip clip, float progress, bool repeats)
    {
        Current = clip;
        Repeats = repeats;
        targets = ClipTarget.Bind(clip, Node);
        elapsed = progress * clip.Length;
        startedInFrame = Engine.Current.Clock.FrameCount;
        rounds = nextMark = 0;
        while (nextMark < clip.Marks.Count && clip.Marks[nextMark].Time < elapsed) nextMark++;
        hasEnded = false;
        Show();
    }

    private protected void Leave() => Current = null;

    /// <summary>Something waits for the end of the present round, even of a repeating clip.</summary>
    private protected virtual bool HasNext => false;

    private protected virtual void OnClipEnded() { }

    private void Step()
    {
        if (Current == null) return;
        var clock = Engine.Current.Clock;
        if (startedInFrame != clock.FrameCount) elapsed += (IsUnscaled ? clock.UnscaledDeltaTime : clock.DeltaTime) * Speed;
        if (hasEnded) return;
        var clip = Current;
        var sinceRound = elapsed - (double)rounds * clip.Length;
        var isOver = sinceRound >= clip.Length - Clock.Tolerance;
        Show();
        CallMarks(clip, isOver ? float.PositiveInfinity : (float)sinceRound);
        if (!isOver || Current != clip) return;
        if (Repeats && clip.Length > 0 && !HasNext)
        {
            nextMark = 0;
            rounds++;
            return;
        }
        hasEnded = true;
        OnClipEnded();
    }

    private void Show()
    {
        var length = Current!.Length;
        var time = Repeats && length > 0 ? elapsed % length : Math.Min(elapsed, length);
        foreach (var target in targets) target.Show((float)time);
    }

    private void CallMarks(Clip clip, float until)
    {
        while (Current == clip && nextMark < clip.Marks.Count && clip.Marks[nextMark].Time <= until)
            Call(clip.Marks[nextMark++].Method);
    }

    private void Call(string method)
    {
        if (Receiver != null && TryCall(Receiver, method)) return;
        for (var node = Node; node != null && Receiver == null; node = node.Parent)
            foreach (var component in node.Components)
                if (TryCall(component, method)) return;
        HostLog.Error($"{Node.PathName}: nobody has the method '{method}' that the animation '{Current?.Name}' calls.");
    }

    private static bool TryCall(object receiver, string name)
    {
        const BindingFlags any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        if (receiver.GetType().GetMethod(name, any, Type.EmptyTypes) is not { } method) return false;
        try
        {
            method.Invoke(receiver, BindingFlags.DoNotWrapExceptions, null, null, null);
        }
        catch (Exception exception)
        {
            HostLog.Error(name, exception);
        }
        return true;
    }
}
