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
    private static GameData Player => SaveDataMgr.S.GetGameData();

    /// <summary>
    /// For the start: takes the account's copy in place of the save when that loses nothing, and else leaves the question to the home
    /// screen. True when there was one to compare.
    /// </summary>
    /// <param name="givenUp">The game has begun without waiting any longer, and its records must stay.</param>
    public static async Task<bool> CheckOnLogin(CancellationToken givenUp = default)
    {
        if (CloudSession.Current is not { } session) return false;
        // It may have outlasted a restart, and with it an earlier question.
        session.HasAsked = false;
        var found = await FindCopy();
        // A single answer may always get lost.
        if (!found.IsKnown && !session.IsRefused) found = await FindCopy();
        if (!session.IsCurrent) return false;
        var verdict = session.Verdict = TwoSaves.Decide(SaveContent.Current, session.Account.AccountId, found);
        if (found.Copy is not { } copy) return false;
        GameLog.log_FB($"{verdict}: 云端存档 curLevel: {copy.curLevel} 当前存档: {SaveContent.Current.Levels.GetCurLevel()}");
        if (verdict == TwoSaves.Verdict.Restore && !givenUp.IsCancellationRequested)
        {
            GameLog.log_FB("RecoverData");
            // A model that something has asked for during the wait would keep the old records.
            PlayerArchitecture.Release();
            Restore(copy, session.Account.AccountId);
        }
        if (session.HasQuestion) session.Fetched = copy;
        return !copy.IsDamaged;
    }

    /// <summary>Replaces the account's copy by the save, unless something could be lost by that. True means that it was attempted.</summary>
    public static async Task<bool> TryUpLoad()
    {
        if (!await LogIn() || CloudSession.Current is not { } session) return false;
        await session.UploadInTurn(() => Upload(session));
        return true;
    }

    /// <summary>Puts a whole copy in place of the save, which goes on from it. The mark of that is saved together with the records.</summary>
    internal static void Restore(CloudCopy copy, string account)
    {
        var content = SaveContent.Of(copy)!;
        content.Player.SetCopyMarks(account, new() { agreed = new() { mark = copy.Mark, earned = content.Earned } });
        RecoverData(copy.result);
        CloudSession.Current?.Verdict = TwoSaves.Verdict.Upload;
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
    /// <param name="session">Is told whether the player has to decide.</param>
    private static async Task<string?> FindReplaceable(string account, string? url, CloudSession? session = null)
    {
        var found = await FetchCopy(url);
        var verdict = TwoSaves.Decide(SaveContent.Current, account, found);
        if (found.IsKnown && session != null) (session.Verdict, session.Fetched) = (verdict, null);
        return verdict == TwoSaves.Verdict.Upload ? found.Copy?.Mark ?? CopyMark.None : null;
    }

    /// <summary>Puts the save at an address in place of a copy. Without an answer nobody knows whether it is there.</summary>
    private static async Task<CopyAnswer> Replace(string replaced, string account, string url)
    {
        if (ExportDataForZip() is not { } archive) return CopyAnswer.None;
        var sent = new MarkedCopy { mark = CopyMark.Of(archive), earned = SaveContent.Current.Earned };
        var marks = new CopyMarks { agreed = Player.FindCopyMarks(account)?.Find(replaced) ?? new() { mark = replaced }, sent = sent };
        Player.SetCopyMarks(account, marks);
        // The copy leaves when its mark is on the disk: the program may end before the answer comes.
        if (!SaveDataMgr.S.TrySaveNow()) return CopyAnswer.None;
        var answer = LoggedUpload(await CloudRequests.Put(url, archive, replaced: replaced));
        // Meanwhile the player may have taken another save.
        if (Player.FindCopyMarks(account) != marks) return answer;
        if (answer == CopyAnswer.Kept) Player.SetCopyMarks(account, new() { agreed = sent });
        if (answer == CopyAnswer.Refused) Player.SetCopyMarks(account, marks with { sent = null });
        return answer;
    }

    private static async Task<(bool IsKnown, CloudCopy? Copy)> FindCopy() => await LogIn() ? await FetchCopy(await GetFBDownloadUrl()) : default;

    private static async Task<bool> LogIn()
    {
        var isLoggedIn = await GetLoginId(Player.uid);
        GameLog.log_FB($"loginIdSuc: {isLoggedIn}");
        return isLoggedIn;
    }

    private static async Task Upload(CloudSession session)
    {
        var account = session.Account.AccountId;
        // Another machine may have been faster. Then its copy is looked at, once.
        for (var tries = 0; tries < 2 && MayGoOn(); tries++)
        {
            var agreed = Player.FindCopyMarks(account) is { sent: null } marks ? marks.agreed?.mark : null;
            if ((agreed ?? await FindReplaceable(account, await GetFBDownloadUrl(), session)) is not { } replaced) return;
            var url = await GetFBUpLoadUrl();
            GameLog.log_FB("获取上载url: " + CloudRequests.WithoutQuery(url));
            if (string.IsNullOrEmpty(url) || !MayGoOn()) return;
            var answer = await Replace(replaced, account, url);
            if (answer == CopyAnswer.Refused) PlayerArchitecture.S.GetSystem<FaceBookSystem>().TellRefusal();
            if (answer == CopyAnswer.Kept) session.Verdict = TwoSaves.Verdict.Upload;
            if (answer == CopyAnswer.Kept && replaced == CopyMark.None) PlayerArchitecture.S.GetSystem<FaceBookSystem>().TellFirstCopy();
            if (answer != CopyAnswer.OtherCopy) return;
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
