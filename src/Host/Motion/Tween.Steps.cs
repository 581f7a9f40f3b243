namespace Cardwise.Host;

public abstract partial class Tween
{
    private protected LoopKind LoopKind => loopKind;

    /// <summary>Called once, at the first step: reads the values to start from.</summary>
    private protected abstract void Begin();

    /// <summary>Shows the state at some seconds of a cycle.</summary>
    private protected abstract void Show(int ofCycle, float seconds, bool quiet);

    private protected virtual void OnEnded() { }

    internal void Nest()
    {
        IsNested = true;
        paused = false;
    }

    /// <summary>One frame; only for tweens that run by themselves.</summary>
    internal void Advance(Clock clock)
    {
        if (IsOrphaned())
        {
            End();
            return;
        }

        if (paused) return;
        // In the frame of its birth a tween stands at its start, so it ends together with a wait of the same length.
        var step = bornInFrame == clock.FrameCount ? 0 : unscaled ? clock.UnscaledDeltaTime : clock.DeltaTime;
        GoTo(elapsed + step, quiet: false);
        if (hasCompleted) End();
    }

    /// <summary>Moves to a time since the start, delay included; backwards too. Quiet: shows values but calls nobody.</summary>
    internal void GoTo(double time, bool quiet)
    {
        if (IsNested && IsOrphaned()) End();
        if (!IsActive) return;
        var isForward = time >= elapsed;
        elapsed = time;
        if (isForward) GoForward(time - delay, quiet);
        else if (hasBegun) GoBack(Math.Max(0, time - delay), quiet);
    }

    private void GoForward(double position, bool quiet)
    {
        if (position < -Clock.Tolerance || hasCompleted) return;
        if (!hasBegun)
        {
            hasBegun = true;
            Begin();
        }

        while (IsActive && (IsEndless || cycle < Math.Max(1, loops)) && position >= (cycle + 1) * (double)CycleSeconds - Clock.Tolerance)
        {
            Show(cycle, CycleSeconds, quiet);
            cycle++;
            if (!quiet) Call(stepped);
            // An endless tween without a length has one cycle a frame.
            if (IsEndless && CycleSeconds <= Clock.Tolerance) break;
        }

        if (!IsActive) return;
        var isOver = !IsEndless && cycle >= Math.Max(1, loops);
        if (!isOver) Show(cycle, (float)Math.Max(0, position - cycle * (double)CycleSeconds), quiet);
        if (!isOver || !IsActive) return;
        hasCompleted = true;
        if (!quiet) Call(completed);
    }

    private void GoBack(double position, bool quiet)
    {
        hasCompleted = false;
        cycle = Math.Min(cycle, Math.Max(1, loops) - 1);
        while (cycle > 0 && position < cycle * CycleSeconds)
        {
            Show(cycle, 0, quiet);
            cycle--;
        }

        Show(cycle, (float)Math.Min(position - cycle * CycleSeconds, CycleSeconds), quiet);
    }

    /// <summary>The share of the way after a share of a cycle's time.</summary>
    private protected float ShareAt(float time) => customCurve?.Invoke(time) ?? curve.At(time);

    private bool IsOrphaned() => owner is { IsAlive: false } || Target is Node { IsAlive: false } or Component { IsAlive: false };

    internal void End()
    {
        if (!IsActive) return;
        IsActive = false;
        OnEnded();
        Call(killed);
        if (IsOrphaned() && !hasCompleted) done?.TrySetCanceled();
        else done?.TrySetResult();
    }

    private protected void Call(Action? call)
    {
        try
        {
            call?.Invoke();
        }
        catch (Exception exception)
        {
            HostLog.Error("tween", exception);
        }
    }
}
