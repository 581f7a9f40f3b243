using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Fetches what will be needed soon, one download at a time.</summary>
public sealed class PreDownload
{
    private const int LastRetry = 3;
    private const float AtMost = 60;

    private bool isRunning;

    /// <summary>False when nothing is missing, or a download is under way.</summary>
    public bool TryStart(IReadOnlyCollection<string> missing, Action<bool>? callback)
    {
        if (isRunning || missing.Count == 0) return false;
        Start(missing, callback);
        return true;
    }

    public void Start(IEnumerable<string> resList, Action<bool>? callback)
    {
        isRunning = true;
        ResMgr.S.TryDownloadRemoteRes(resList, isThere =>
        {
            isRunning = false;
            callback?.Invoke(isThere);
        }, AtMost);
    }

    /// <summary>Waits for its turn, and tries again after a failure: four times in all.</summary>
    /// <param name="start">Starts the download and hands it the callback. False when there is nothing to fetch.</param>
    public async Task Repeat(Func<Action<bool>, bool> start, int retryCount)
    {
        do
        {
            while (isRunning) await Wait.RealSeconds(0.1f);
            var result = new TaskCompletionSource<bool>();
            if (!start(result.SetResult) || await result.Task) return;
        }
        while (retryCount++ < LastRetry);
    }
}
