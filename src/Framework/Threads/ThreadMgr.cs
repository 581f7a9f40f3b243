using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Brings work from other threads to the main thread, at the start of its next frame.</summary>
[TBehaviourSingletonName("[App]/ThreadMgr")]
public sealed class ThreadMgr : TBehaviourSingleton<ThreadMgr>
{
    private readonly Lock queue = new();
    private List<Action> queued = [];
    private List<Action> running = [];
    private Engine engine = null!;

    public void Init() => Log.Log_FrameWork("[ThreadMgr] init");

    /// <summary>Callable from any thread. An action that throws is logged and does not hold up the others.</summary>
    public void RunOnMainThread(Action action)
    {
        lock (queue) queued.Add(action);
    }

    public void RunOnWorkThread(Action action) => Task.Run(action).Forget();

    public override void OnSingletonInit()
    {
        engine = Engine.Current;
        engine.QueuedCalls.Add(Step);
    }

    protected override void OnDestroy() => engine.QueuedCalls.Remove(Step);

    private void Step()
    {
        lock (queue) (queued, running) = (running, queued);
        foreach (var action in running)
        {
            try
            {
                action();
            }
            catch (Exception exception)
            {
                HostLog.Error("main thread call", exception);
            }
        }
        running.Clear();
    }
}
