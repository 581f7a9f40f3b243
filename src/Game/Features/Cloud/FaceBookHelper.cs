using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>A login from its beginning to the choice between this device's save and the account's.</summary>
public static class FaceBookHelper
{
    private const int LongestWait = 300;

    private static GameData Player => SaveDataMgr.S.GetGameData();

    /// <param name="callback">Hears whether the player has logged in, before his copy is looked for.</param>
    public static void Login(Action<bool>? callback) => Run(callback, null, "fbLoginHandle", LanguageDefine.save_des10).Forget();

    /// <inheritdoc cref="Login"/>
    public static void LoginLimit(Action<bool>? callback) =>
        Run(callback, Guid.NewGuid().ToString(), "fbLoginHandleLimit", LanguageDefine.poor_network_toast).Forget();

    /// <summary>Takes the account's name while the player has chosen none. Its picture, if it has one, becomes the avatar the first time.</summary>
    public static void RefreshData()
    {
        if (OutsideServices.Login.Account is not { } account) return;
        if (!Player.isSetUserName) Player.SetUserName(account.Name);
        if (!string.IsNullOrEmpty(account.Picture))
        {
            Player.SetHeadUrl(account.Picture);
            if (!Player.isSetFbHead) Player.SetHeadId(GameData.FacebookHead);
            Player.SetIsSetFbHead(true);
        }
        EnumEventSystem.S.Send(EventID.RefreshProfile);
    }

    /// <summary>Fetches the copy of the account that is logged in and lets the player choose. An account without one gets it at once.</summary>
    public static Task OfferCloudCopy() => CloudSession.IsChoosing ? Task.CompletedTask : Settle(Choose);

    private static Task Run(Action<bool>? callback, string? nonce, string name, LanguageDefine failure) =>
        CloudSession.IsChoosing ? Task.CompletedTask : Settle(async () =>
        {
            if (await OutsideServices.Login.LogIn(nonce) is { } problem)
            {
                GameLog.log_FB($"{name} failed: {problem}");
                new DialogTxt(I18NMgr.GetCurStr(failure)).Send();
                callback?.Invoke(false);
                return null;
            }
            RefreshData();
            callback?.Invoke(true);
            EnumEventSystem.S.Send(EventID.FBLoginSuccess);
            return await Choose();
        });

    /// <summary>Holds all uploads back until it is known what is to happen, and then does that.</summary>
    private static async Task Settle(Func<Task<Action?>> decide)
    {
        Action? decision;
        CloudSession.IsChoosing = true;
        try
        {
            decision = await decide();
        }
        finally
        {
            CloudSession.IsChoosing = false;
        }
        decision?.Invoke();
    }

    /// <summary>Null when the server is silent, or the screen was taken away from the player.</summary>
    private static async Task<Action?> Choose()
    {
        if (CloudSession.Current is not { } session) return null;
        var (isKnown, found) = session.Fetched == null ? await Fetch() : (true, session.Fetched);
        (session.Fetched, session.Verdict) = (null, isKnown ? TwoSaves.Verdict.Upload : TwoSaves.Verdict.Nothing);
        if (found is not { } copy) return isKnown ? Upload : null;
        var account = session.Account.AccountId;
        int? choice = null;
        (session.HasAsked, session.Verdict) = (true, TwoSaves.Verdict.Ask);
        var (own, other) = (SaveContent.Current, SaveContent.Of(copy));
        // Who closes the question has given up neither, also if his save has come to hold the copy.
        Player.SetCopyMarks(account, Player.FindCopyMarks(account) ?? new());
        ChangeSaveDataPanel.Open(
            ChangeSaveDataPanelData.Of(own, other), other == null ? null : ChangeSaveDataPanelData.Of(other, own), answer => choice = answer);
        await Wait.Until(() => choice != null || !UIMgr.S.IsOpenOrLoading<ChangeSaveDataPanel>());
        if (choice == ChangeSaveDataPanel.TakesCloud) return () => Restore(copy, account);
        if (choice != ChangeSaveDataPanel.KeepsLocal) return null;
        if (other != null) SaveContent.Current.Outdo(other);
        Player.SetCopyMarks(account, new() { agreed = new() { mark = copy.Mark } });
        return Upload;

        static void Upload() => DataHelper.TryUpLoad().Forget();
    }

    private static async Task<(bool IsKnown, CloudCopy? Copy)> Fetch()
    {
        LoadingPanel.Open("", LongestWait);
        try
        {
            if (await DataHelper.GetLoginId(Player.uid)) return await DataHelper.FetchCopy(await DataHelper.GetFBDownloadUrl());
            // The login stands all the same, so screens that wait for it go on.
            EnumEventSystem.S.Send(EventID.FBLoginSuccess);
            return default;
        }
        finally
        {
            UIMgr.S.ClosePanel<LoadingPanel>();
        }
    }

    private static void Restore(CloudCopy copy, string account)
    {
        DataHelper.Restore(copy, account);
        ApplicationMgr.S.RestartGame();
    }
}
