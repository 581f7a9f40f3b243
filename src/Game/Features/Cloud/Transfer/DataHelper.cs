using Cardwise.Host;
using Cardwise.Server;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// The copy of the save that the player's account keeps. What this part has shows nothing and does not throw for trouble on
/// the way.
/// </summary>
public static partial class DataHelper
{
    private static string PlayerId => SaveDataMgr.S.GetGameData().uid;

    /// <summary>Only the player's answer ends an open question, whatever the two saves have come to since.</summary>
    private static TwoSaves.Verdict Compare(CloudCopy? copy) => copy != null && SaveDataMgr.S.GetGameData().hasOpenChoice
        ? TwoSaves.Verdict.Ask
        : TwoSaves.Compare(SaveContent.Current, copy, SaveDataMgr.S.GetGameData().chosenOverCopy);

    /// <summary>
    /// For the start: takes the account's copy in place of the save when that loses nothing, and else keeps it for the question on the
    /// home screen. True when there was one to compare.
    /// </summary>
    /// <param name="givenUp">The game has begun without waiting any longer, and its records must stay.</param>
    public static async Task<bool> CheckOnLogin(CancellationToken givenUp = default)
    {
        if (!await LogIn() || CloudSession.Current is not { } session) return false;
        var copy = (await FetchCopy(await GetFBDownloadUrl())).Copy;
        if (copy == null || !session.IsCurrent || givenUp.IsCancellationRequested) return false;
        var verdict = Compare(copy);
        GameLog.log_FB($"{verdict}: 云端存档 curLevel: {copy.curLevel} 当前存档: {SaveContent.Current.Levels.GetCurLevel()}");
        if (verdict == TwoSaves.Verdict.Restore)
        {
            GameLog.log_FB("RecoverData");
            // A model that something has asked for during the wait would keep the old records.
            PlayerArchitecture.Release();
            RecoverData(copy.result);
        }
        // The session may have outlasted a restart, and with it what it knew of an earlier copy.
        session.Question = verdict == TwoSaves.Verdict.Ask ? copy : null;
        session.Replaceable = verdict == TwoSaves.Verdict.Ask ? null : copy.Mark;
        return !copy.IsDamaged;
    }

    /// <summary>Replaces the account's copy by the save, unless something could be lost by that. True means that it was attempted.</summary>
    public static async Task<bool> TryUpLoad()
    {
        if (!await LogIn() || CloudSession.Current is not { } session) return false;
        await session.UploadInTurn(() => Upload(session));
        return true;
    }

    /// <summary>The copy at an address, which is empty when there is none. Not known when something failed on the way.</summary>
    internal static async Task<(bool IsKnown, CloudCopy? Copy)> FetchCopy(string? url)
    {
        GameLog.log_FB("获取下载url: " + CloudRequests.WithoutQuery(url));
        if (url == "") return (true, null);
        if (await GetS3Data(url) is not { } archive) return (false, null);
        var copy = Read(archive);
        GameLog.log_FB($"云端存档 uid: {copy.uid}  curLevel: {copy.curLevel}  itemDic: {copy.itemDic.Count}  result: {copy.result.Count}");
        return (true, copy);
    }

    /// <summary>The mark of what lies at an address, if the save may replace it.</summary>
    private static async Task<string?> FindReplaceable(string? url) =>
        await FetchCopy(url) is (true, var copy) && Compare(copy) == TwoSaves.Verdict.Upload ? copy?.Mark ?? CopyMark.None : null;

    private static async Task<bool> LogIn()
    {
        var isLoggedIn = await GetLoginId(PlayerId);
        GameLog.log_FB($"loginIdSuc: {isLoggedIn}");
        return isLoggedIn;
    }

    private static async Task Upload(CloudSession session)
    {
        // Another machine may have been faster. Then its copy is looked at, once.
        for (var tries = 0; tries < 2 && MayGoOn(); tries++)
        {
            session.Replaceable ??= await FindReplaceable(await GetFBDownloadUrl());
            if (session.Replaceable is not { } replaced) return;
            var url = await GetFBUpLoadUrl();
            GameLog.log_FB("获取上载url: " + CloudRequests.WithoutQuery(url));
            if (string.IsNullOrEmpty(url) || !MayGoOn()) return;
            SaveDataMgr.S.GetGameData().SettleCopy();
            if (ExportDataForZip() is not { } archive) return;
            var (problem, isOtherCopy) = LoggedUpload(await CloudRequests.Put(url, archive, replaced: replaced));
            // What failed may have arrived all the same, and only its answer been lost.
            session.Replaceable = problem == null ? CopyMark.Of(archive) : null;
            if (!isOtherCopy) return;
        }

        bool MayGoOn() => session.IsCurrent && !CloudSession.IsChoosing;
    }

    private static CloudCopy Read(byte[] archive)
    {
        try
        {
            return GetDataFromS3(archive)!;
        }
        catch (Exception exception) when (exception is InvalidDataException or IOException)
        {
            HostLog.Warning($"The copy cannot be read: {exception.Message}");
            return new("", 0, [], []) { Mark = CopyMark.Of(archive), IsDamaged = true };
        }
    }
}
