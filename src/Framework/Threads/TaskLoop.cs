using System.Collections.Concurrent;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>The work of one thread. Anyone may post; the thread itself runs the passes.</summary>
public sealed class TaskLoop(string thread)
{
    private readonly ConcurrentQueue<IThreadTask> tasks = new();

    public void PostTask(IThreadTask task) => tasks.Enqueue(task);

    public void PostAction(Action action) => tasks.Enqueue(new OnceTask(action));

    /// <summary>Runs everything that waits once; false when there was nothing. Work that throws is logged and dropped.</summary>
    public bool OnceLoop()
    {
        var count = tasks.Count;
        for (var left = count; left > 0 && tasks.TryDequeue(out var task); left--)
        {
            try
            {
                if (!task.Execute()) tasks.Enqueue(task);
            }
            catch (Exception exception)
            {
                HostLog.Error($"{thread}:{exception.Message}");
            }
        }
        return count > 0;
    }

    private sealed class OnceTask(Action action) : IThreadTask
    {
        public bool Execute()
        {
            action();
            return true;
        }
    }
}
