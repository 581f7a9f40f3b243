using Cardwise.Host;

namespace MainGame;

/// <summary>
/// One step of the start. It may fail or hang, and the start goes on all the same: a failure is logged, and a step that
/// takes longer than it may is left to itself. A program that is ending takes no more steps.
/// </summary>
internal static class StartStep
{
    private static bool IsEnding => Engine.Current.IsQuitting || Engine.Current.Failure != null;

    /// <param name="isVain">Tells when waiting has become useless before that.</param>
    public static async Task Run(string name, float atMost, Func<Task> step, Func<bool>? isVain = null)
    {
        if (IsEnding) return;
        var running = Guard(name, step);
        if (running.IsCompleted) return;
        await Wait.Until(() => running.IsCompleted || isVain?.Invoke() == true, atMost);
        if (!running.IsCompleted) HostLog.Warning($"Start: '{name}' takes too long; the start goes on.");
    }

    public static void Run(string name, Action step)
    {
        if (IsEnding) return;
        try
        {
            step();
        }
        catch (Exception exception)
        {
            Fail(name, exception);
        }
    }

    private static async Task Guard(string name, Func<Task> step)
    {
        try
        {
            await step();
        }
        catch (Exception exception)
        {
            Fail(name, exception);
        }
    }

    private static void Fail(string name, Exception exception)
    {
        HostLog.Error($"Start: '{name}' failed", exception);
        FirebaseMgr.S.LogException(exception);
    }
}
