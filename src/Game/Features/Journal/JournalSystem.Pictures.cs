using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>The photos of every journal in the table are painted here, so they count as present and none of them is ever fetched.</remarks>
public sealed partial class JournalSystem
{
    private const int LastRetry = 3;
    private const float DownloadAtMost = 60;

    private bool isDownloading;

    /// <summary>The name of a journal's pictures as a whole; empty when there is no such journal.</summary>
    public string GetJournalResByJournalId(int journalId) => GetJournalResConfig(journalId) is { } row ? $"JournalRes_{row.source}" : "";

    public bool CheckJournalResExist(string resPath) => JournalIds.Any(id => GetJournalResByJournalId(id) == resPath) || ResMgr.S.CheckResReady(resPath);

    public void TryDownloadJournalRemoteRes(IEnumerable<string> resList, Action<bool>? callback)
    {
        isDownloading = true;
        ResMgr.S.TryDownloadRemoteRes(resList, isThere =>
        {
            isDownloading = false;
            callback?.Invoke(isThere);
        }, DownloadAtMost);
    }

    /// <summary>Fetches what this journal and the next lack. False when that is nothing, or a download is under way.</summary>
    public bool PreLoadNextJournal(Action<bool>? callback) => FetchMissing([GetCurrentJournalId(), GetCurrentJournalId() + 1], callback);

    /// <summary>Whether the pictures are there now; if not, they are sent for.</summary>
    public bool CheckJournalResExistAndDownload(int journalId)
    {
        if (GetJournalResByJournalId(journalId) is not { Length: > 0 } name) return false;
        if (CheckJournalResExist(name)) return true;
        FetchMissing([journalId], null);
        return false;
    }

    /// <summary>Waits for its turn, and tries again after a failure: four times in all.</summary>
    public async Task PreLoadNextJournalEnumerator(int retryCount)
    {
        while (Model.IsUnlock())
        {
            while (isDownloading) await Wait.RealSeconds(0.1f);
            var result = new TaskCompletionSource<bool>();
            if (!PreLoadNextJournal(result.SetResult) || await result.Task || retryCount++ >= LastRetry) return;
        }
    }

    private bool FetchMissing(int[] journalIds, Action<bool>? callback)
    {
        var missing = journalIds.Select(GetJournalResByJournalId).Where(name => name != "" && !CheckJournalResExist(name)).ToList();
        if (isDownloading || missing.Count == 0) return false;
        TryDownloadJournalRemoteRes(missing, callback);
        return true;
    }
}
