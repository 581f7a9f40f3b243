namespace Cardwise.Host;

/// <summary>
/// Work beside the game's thread. It leaves half of the processors free, or a frame would wait for all the pictures that a new screen
/// has asked for.
/// </summary>
internal static class Aside
{
    private static readonly TaskScheduler Scheduler =
        new ConcurrentExclusiveSchedulerPair(TaskScheduler.Default, Math.Max(1, Environment.ProcessorCount / 2)).ConcurrentScheduler;

    public static Task<T> Run<T>(Func<T> work) => Task.Factory.StartNew(work, CancellationToken.None, TaskCreationOptions.None, Scheduler);
}
