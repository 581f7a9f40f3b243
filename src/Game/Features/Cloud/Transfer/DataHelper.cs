using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The copy of the save that the player's account keeps. Nothing here shows anything or throws for trouble on the way.</summary>
public static partial class DataHelper
{
    private static string PlayerId => SaveDataMgr.S.GetGameData().uid;

    private static LevelsData Levels => SaveDataMgr.S.GetData<LevelsData>();

    /// <summary>For the start: takes the account's copy in place of the save when it is further on. True when there was one to look at.</summary>
    /// <param name="givenUp">The game has begun without waiting any longer, and its records must stay.</param>
    public static async Task<bool> CheckOnLogin(CancellationToken givenUp = default)
    {
        if (!await LogIn() || CloudSession.Current is not { } session) return false;
        if (await FetchCopy(session) is not (true, { } copy) || givenUp.IsCancellationRequested) return false;
        if (copy.IsFurtherThan(Levels))
        {
            GameLog.log_FB("RecoverData");
            // A model that something has asked for during the wait would keep the old records.
            PlayerArchitecture.Release();
            RecoverData(copy.result);
        }
        else
        {
            GameLog.log_FB($"云端存档 curLevel 小于当前存档 curLevel: {copy.curLevel} 当前存档: {Levels.GetCurLevel()}");
        }
        session.IsCompared = true;
        return true;
    }

    /// <summary>Replaces the account's copy by the save, unless progress could be lost by that. True means that it was attempted.</summary>
    public static async Task<bool> TryUpLoad()
    {
        if (!await LogIn() || CloudSession.Current is not { } session) return false;
        await session.UploadInTurn(() => Upload(session));
        return true;
    }

    /// <summary>The account's copy, or null when it has none that can be used. Not known when something failed on the way.</summary>
    internal static async Task<(bool IsKnown, CloudCopy? Copy)> FetchCopy(CloudSession session)
    {
        var url = await GetFBDownloadUrl();
        GameLog.log_FB("获取下载url: " + CloudRequests.WithoutQuery(url));
        var bytes = await GetS3Data(url);
        if (!session.IsCurrent || (bytes == null && url != "")) return (false, null);
        var copy = TryRead(bytes);
        if (copy == null) session.IsCompared = true;
        else GameLog.log_FB($"云端存档 uid: {copy.uid}  curLevel: {copy.curLevel}  itemDic: {copy.itemDic.Count}  result: {copy.result.Count}");
        return (true, copy);
    }

    private static async Task<bool> LogIn()
    {
        var isLoggedIn = await GetLoginId(PlayerId);
        GameLog.log_FB($"loginIdSuc: {isLoggedIn}");
        return isLoggedIn;
    }

    private static async Task Upload(CloudSession session)
    {
        if (!MayGoOn()) return;
        if (!session.IsCompared)
        {
            var (isKnown, copy) = await FetchCopy(session);
            // One that is further on is left alone, for the next start to restore.
            if (!isKnown || !MayGoOn() || copy?.IsFurtherThan(Levels) == true) return;
            session.IsCompared = true;
        }
        var url = await GetFBUpLoadUrl();
        GameLog.log_FB("获取上载url: " + CloudRequests.WithoutQuery(url));
        GameLog.log_FB($"上载结果: {MayGoOn() && await SaveToS3ByUrl(url)}");

        bool MayGoOn() => session.IsCurrent && !CloudSession.IsChoosing;
    }

    private static CloudCopy? TryRead(byte[]? archive)
    {
        try
        {
            return GetDataFromS3(archive);
        }
        catch (Exception exception) when (exception is InvalidDataException or IOException)
        {
            HostLog.Warning($"The account's copy cannot be used: {exception.Message}");
            return null;
        }
    }
}
