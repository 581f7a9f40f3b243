namespace Cardwise.Host;

/// <summary>
/// Work beside the game's thread. It leaves half of the processors free, or a frame would wait for all the pictures that a new screen
/// has asked for.
/// </summary>
internal static class Aside
{
    /// <summary>Saves and reports, which wait for the disk most of the time.</summary>
    private const int Writers = 2;

    private static readonly int MostAtOnce = Math.Max(1, Environment.ProcessorCount / 2);

    private static readonly TaskScheduler Scheduler = new ConcurrentExclusiveSchedulerPair(TaskScheduler.Default, MostAtOnce).ConcurrentScheduler;

    /// <summary>A frame shares its own work out and waits until all have looked at it, so there must be a thread for it at any time.</summary>
    static Aside()
    {
        ThreadPool.GetMinThreads(out var workers, out var ports);
        ThreadPool.SetMinThreads(workers + MostAtOnce + Writers, ports);
    }

    public static Task<T> Run<T>(Func<T> work) => Task.Factory.StartNew(work, CancellationToken.None, TaskCreationOptions.None, Scheduler);
}
