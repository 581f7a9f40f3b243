using System.Collections.Concurrent;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>The work of one thread. Anyone may post; the thread itself runs the passes.</summary>
public sealed class TaskLoop(string thread)
{
    private readonly ConcurrentQueue<IThreadTask> actions = new();
    private readonly ConcurrentQueue<IThreadTask> tasks = new();

    public void PostTask(IThreadTask task) => tasks.Enqueue(task);

    public void PostAction(Action action) => actions.Enqueue(new OnceTask(action));

    /// <summary>Runs everything that waits once, the actions first; false when there was nothing.</summary>
    public bool OnceLoop() => OnceActionLoop() | OnceTaskLoop();

    public bool OnceActionLoop() => RunOnce(actions);

    public bool OnceTaskLoop() => RunOnce(tasks);

    /// <summary>Work that throws is logged and dropped. What is posted meanwhile waits for the next pass.</summary>
    private bool RunOnce(ConcurrentQueue<IThreadTask> queue)
    {
        var count = queue.Count;
        for (var left = count; left > 0 && queue.TryDequeue(out var task); left--)
        {
            try
            {
                if (!task.Execute()) queue.Enqueue(task);
            }
            catch (Exception exception)
            {
                HostLog.Error($"{thread}:{exception.Message}");
            }
        }
        return count > 0;
    }

    private sealed class OnceTask(Action action) : AbstractTask
    {
        public override bool Execute()
        {
            action();
            return true;
        }
    }
}
