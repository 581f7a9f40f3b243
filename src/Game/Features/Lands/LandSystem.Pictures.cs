using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <remarks>The backgrounds of all lands in the table are painted here, so they count as present and none of them is ever fetched.</remarks>
public sealed partial class LandSystem
{
    private readonly PreDownload download = new();

    public bool CheckBgExist(string bg) => Table.data.Values.Any(land => land.bg == bg) || ResMgr.S.CheckResReady(bg);

    public void TryDownloadRemoteRes(IEnumerable<string> resList, Action<bool>? callback) => download.Start(resList, callback);

    /// <summary>Fetches what the current land and the next lack. False when that is nothing, or a download is under way.</summary>
    public bool PreLoadNextLand(Action<bool>? callback)
    {
        var land = GetCurBgIdByCurLevel();
        return download.TryStart([.. new[] { Table.Get(land), Table.Get(land + 1) }.OfType<LandConfigClass>().Select(row => row.bg).Where(bg => !CheckBgExist(bg))], callback);
    }

    public Task PreLoadNextLandEnumerator(int retryCount) => download.Repeat(PreLoadNextLand, retryCount);
}
