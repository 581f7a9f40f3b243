using ZendaFramework;

namespace MainGame;

/// <remarks>The photos of every journal in the table are painted here, so they count as present and none of them is ever fetched.</remarks>
public sealed partial class JournalSystem
{
    private readonly PreDownload download = new();

    /// <summary>The name of a journal's pictures as a whole; empty when there is no such journal.</summary>
    public string GetJournalResByJournalId(int journalId) => GetJournalResConfig(journalId) is { } row ? $"JournalRes_{row.source}" : "";

    public bool CheckJournalResExist(string resPath) => JournalIds.Any(id => GetJournalResByJournalId(id) == resPath) || ResMgr.S.CheckResReady(resPath);

    public void TryDownloadJournalRemoteRes(IEnumerable<string> resList, Action<bool>? callback) => download.Start(resList, callback);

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

    public Task PreLoadNextJournalEnumerator(int retryCount) =>
        Model.IsUnlock() ? download.Repeat(PreLoadNextJournal, retryCount) : Task.CompletedTask;

    private bool FetchMissing(int[] journalIds, Action<bool>? callback) =>
        download.TryStart([.. journalIds.Select(GetJournalResByJournalId).Where(name => name != "" && !CheckJournalResExist(name))], callback);
}
