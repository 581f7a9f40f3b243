/*
 * Posting queues work in the loop and then signals the event; the thread runs passes until one
 * finds nothing, then waits. After Stop, the current pass finishes, and whatever is still queued
 * stays undone.
 */
namespace ZendaFramework;

/// <summary>Runs posted work on a thread of its own, which sleeps while there is none.</summary>
public sealed class ThreadHandler : IThreadHandler
{
    private readonly TaskLoop loop = new("work_thread");
    private readonly AutoResetEvent wake = new(false);
    private volatile bool isRunning = true;

    public ThreadHandler(string threadName) => new Thread(Work) { Name = threadName, IsBackground = true }.Start();

    public void PostTask(IThreadTask task) => Post(() => loop.PostTask(task));

    public void PostAction(Action action) => Post(() => loop.PostAction(action));

    public void Stop()
    {
        isRunning = false;
        wake.Set();
    }

    private void Post(Action post)
    {
        if (!isRunning)
        {
            Log.w("Work Thread Not Start.");
            return;
        }
        post();
        wake.Set();
    }

    private void Work()
    {
        // The event remembers a signal set between an empty pass and the wait, so no post is
        // missed.
        while (isRunning)
            if (!loop.OnceLoop()) wake.WaitOne();
    }
}
