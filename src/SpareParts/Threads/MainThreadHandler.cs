using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Runs posted work in the main thread's frames.</summary>
public sealed class MainThreadHandler : IThreadHandler, IDisposable
{
    private readonly TaskLoop loop = new("main_thread");

    public MainThreadHandler() => AppBehaviour.S.AddUpdateListener(Step);

    public void PostTask(IThreadTask task) => loop.PostTask(task);

    public void PostAction(Action action) => loop.PostAction(action);

    /// <summary>Does nothing: the main thread never stops.</summary>
    public void Stop()
    {
    }

    public void Dispose()
    {
        HostLog.Error("app main thread dispose");
        AppBehaviour.S.RemoveUpdateListener(Step);
    }

    private void Step() => loop.OnceLoop();
}
