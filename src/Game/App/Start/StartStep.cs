using Cardwise.Host;

namespace MainGame;

/// <summary>
/// One step of the start. It may fail or hang, and the start goes on all the same: a failure is logged, and a step that
/// takes longer than it may is left to itself. A program that is ending takes no more steps.
/// </summary>
internal static class StartStep
{
    private static bool IsEnding => Engine.Current.IsQuitting || Engine.Current.Failure != null;

    public static async Task Run(string name, float atMost, Func<Task> step)
    {
        if (IsEnding) return;
        var running = Guard(name, step);
        if (running.IsCompleted) return;
        if (!await Wait.Until(() => running.IsCompleted, atMost)) HostLog.Warning($"Start: '{name}' takes longer than {atMost} s; the start goes on.");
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
