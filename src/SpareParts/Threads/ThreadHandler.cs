namespace ZendaFramework;

/// <summary>Runs posted work on a thread of its own, which sleeps while there is none.</summary>
public sealed class ThreadHandler : IThreadHandler
{
    private readonly TaskLoop loop = new("work_thread");
    private readonly AutoResetEvent wake = new(false);
    private volatile bool runs = true;

    public ThreadHandler(string threadName) => new Thread(Work) { Name = threadName, IsBackground = true }.Start();

    /// <summary>Turned off, the thread ends after its present pass.</summary>
    public bool isRunning
    {
        get => runs;
        set
        {
            runs = value;
            wake.Set();
        }
    }

    public void PostTask(IThreadTask task) => Post(() => loop.PostTask(task));

    public void PostAction(Action action) => Post(() => loop.PostAction(action));

    public void Stop() => isRunning = false;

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
        while (isRunning)
            if (!loop.OnceLoop()) wake.WaitOne();
    }
}
