namespace Cardwise.Host;

/// <summary>
/// Awaitable waits on the frame loop. The code before the first wait runs at once; after it, in the waits' place of the
/// frame. A wait with an owner is cancelled when the owner is destroyed, so what follows it does not run, but
/// <c>finally</c> blocks do. Start a task that nobody awaits with <see cref="TaskExtensions.Forget"/>.
/// </summary>
public static class Wait
{
    public static Task NextFrame(Node? owner = null) => Add(owner, static () => true);

    /// <summary>Until this frame has been drawn.</summary>
    public static Task EndOfFrame(Node? owner = null) => Engine.Current.WaitingForEnd.Add(owner, static () => true);

    /// <summary>Seconds of scaled time, and at least one frame.</summary>
    public static Task Seconds(float seconds, Node? owner = null)
    {
        var end = Clock.Time + seconds - Host.Clock.Tolerance;
        return Add(owner, () => Clock.Time >= end);
    }

    /// <summary>Seconds of real time, whatever the clock's scale.</summary>
    public static Task RealSeconds(float seconds, Node? owner = null)
    {
        var end = Clock.UnscaledTime + seconds - Host.Clock.Tolerance;
        return Add(owner, () => Clock.UnscaledTime >= end);
    }

    /// <summary>Tests the condition once a frame, from the next frame on.</summary>
    public static Task Until(Func<bool> condition, Node? owner = null) => Add(owner, condition);

    /// <summary>Like <see cref="Until(Func{bool},Node?)"/>, but gives up after some real seconds; the result says whether the condition was met.</summary>
    public static async Task<bool> Until(Func<bool> condition, float atMost, Node? owner = null)
    {
        var end = Clock.UnscaledTime + atMost;
        var met = false;
        await Add(owner, () => (met = condition()) || Clock.UnscaledTime >= end);
        return met;
    }

    private static Clock Clock => Engine.Current.Clock;

    private static Task Add(Node? owner, Func<bool> isOver) => Engine.Current.Waiting.Add(owner, isOver);
}
