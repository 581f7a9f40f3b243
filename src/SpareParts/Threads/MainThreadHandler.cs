namespace ZendaFramework;

/// <summary>Runs posted work in the main thread's frames.</summary>
public sealed class MainThreadHandler : IThreadHandler, IDisposable
{
    private readonly TaskLoop loop = new("main_thread");

    public MainThreadHandler() => AppBehaviour.S.AddUpdateListener(Step);

    public void PostTask(IThreadTask task) => loop.PostTask(task);

    public void PostAction(Action action) => loop.PostAction(action);

    public void Stop() => AppBehaviour.S.RemoveUpdateListener(Step);

    public void Dispose() => Stop();

    private void Step() => loop.OnceLoop();
}
