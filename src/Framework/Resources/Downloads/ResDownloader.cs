using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Downloads one file after another, the one asked for last first: it is what the player waits for now.</summary>
public sealed class ResDownloader : TSingleton<ResDownloader>
{
    private readonly List<IDownloadTask> waiting = [];
    private IDownloadTask? running;

    public void AddDownloadTask(IDownloadTask task)
    {
        if (HasDownloadTask(task))
        {
            task.OnDownLoadResult(false);
            return;
        }
        waiting.Add(task);
        TryStartNextTask();
    }

    /// <summary>Takes a task back that has not begun. A running one goes on.</summary>
    public bool RemoveDownloadTask(IDownloadTask task) => waiting.Remove(task);

    /// <summary>Whether the task's file is on its way or about to be.</summary>
    public bool HasDownloadTask(IDownloadTask task) =>
        running?.localResPath == task.localResPath || waiting.Exists(other => other.localResPath == task.localResPath);

    private void TryStartNextTask()
    {
        while (running == null && waiting.Count > 0)
        {
            var next = waiting[^1];
            waiting.RemoveAt(waiting.Count - 1);
            if (next.needDownload) Start(next);
            else next.OnDownLoadResult(false);
        }
    }

    private void Start(IDownloadTask task)
    {
        running = task;
        var hasBegun = WWWDownloader.S.AddDownloadTask(task.url, task.localResPath, task.SetDownloadProgress, task.OnValidCheck,
            error =>
            {
                if (!task.logError) HostLog.Warning($"{task.url} was not downloaded: {error}");
                End(task, false);
            },
            _ => End(task, true), task.fileSize, task.logError);
        if (!hasBegun) End(task, false);
    }

    private void End(IDownloadTask task, bool result)
    {
        running = null;
        WWWDownloader.S.Clear();
        task.OnDownLoadResult(result);
        TryStartNextTask();
    }
}
