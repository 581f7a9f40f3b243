using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>The last step of the start, which a soft restart runs again.</remarks>
public sealed partial class ApplicationMgr
{
    private const float LoginPatience = 5;

    /// <summary>More than the requests of one try may take together.</summary>
    private const float CloudCheckPatience = 32;

    private const float ServerPatience = 5;
    private const float SecondsBetweenIdRequests = 60;
    private const float HomePatience = 15;
    private const float DownloadPatience = 20;
    private const float FlightSeconds = 1.1f;
    private const float ArrivalSeconds = 4;

    private int nextIdRequest;

    private static int LastLevelWithoutHome => Switches.IsNewGuide ? 10 : 3;

    /// <summary>Once the server has left one question unanswered, the start waits for no other.</summary>
    private static bool IsServerSilent() => ServerSilence.S.IsSilent;

    protected override async Task StartGame()
    {
        try
        {
            await OpenFirstScreen();
        }
        catch (Exception problem) when (problem is not OperationCanceledException)
        {
            HostLog.Error("Start: there is no first screen", problem);
            if (UIMgr.S.FindPanel<HomePanel>() is not { IsUsable: true }) Engine.Current.Fail(I18NMgr.GetCurStr(LanguageDefine.Start_Failed));
        }
        CloseLogoPanel().Forget();
        StartStep.Run("reports", ReportStart);
        // Not while the home screen comes in, which must not stutter.
        Timer.S.Post2Scale(_ => PushProfile(), ArrivalSeconds);
    }

    private async Task OpenFirstScreen()
    {
        await CheckLogin();
        // Before anybody looks whether something is over.
        StartStep.Run("saved times", SavedTimes.PutRight);
        // The two languages are kept in two files, of which one may be lost or come from another machine.
        StartStep.Run("language", () => I18NMgr.S.ChangeLanguage(WordHelper.GetConfigLanguage()));
        StartStep.Run("version", VersionMgr.S.HandlerVersion);
        VersionMgr.S.Custom_HandleReportTagEvent();
        StartStep.Run("ads", StartAds);
        StartStep.Run("models and systems", InitArchitecture);
        TrySetUid();
        StartStep.Run("new day", () => SaveDataMgr.S.TryBeginNewDay());
        StartStep.Run("play time", () => userLifeReport = new UserLifeReport(SaveDataMgr.S.GetGameData()));
        StartStep.Run("notifications", StartNotifications);
        StartStep.Run("purchases", IAPHandlerController.DeliverUnfinished);
        await Wait.NextFrame(Node);
        await StartStep.Run("new levels", DownloadPatience, TryHotFix);
        await StartStep.Run("bundle address", ServerPatience, FetchBundleAddress, IsServerSilent);
        await StartStep.Run("next land", DownloadPatience, () => PlayerArchitecture.S.GetSystem<LandSystem>().PreLoadNextLandEnumerator(0));
        logoPanel?.SetFillValue(1, 0);
        logoPanel?.PlayPlaneAni();
        var flight = Wait.Seconds(FlightSeconds, Node);
        StartStep.Run("features", () => PlayerArchitecture.S.GetSystem<FeatureSystem>().RefreshFeatureState());
        StartStep.Run("top task", () => PlayerArchitecture.S.GetModel<TopTaskModel>().CheckTopTaskState());
        // What the game stands on is built behind the logo while the plane flies off.
        HomePanel? home = null;
        UIMgr.S.OpenTopPanel<EffectPanel>();
        UIMgr.S.OpenTopPanel<DialogPanel>();
        if (GameEditorConfig.S.isDemoPlay)
        {
            await flight;
            StartStep.Run("music", AudioHelper.PlayBGM);
            await StartStep.Run("demo", ServerPatience, DemoPlay.Open);
            return;
        }
        UIMgr.S.OpenPanel<HomePanel>(panel => home = (HomePanel)panel);
        await flight;
        await Wait.Until(() => home != null || !UIMgr.S.IsOpenOrLoading<HomePanel>(), HomePatience, Node);
        if (home is not { IsUsable: true }) throw new InvalidOperationException("The home screen does not open.");
        StartStep.Run("music", AudioHelper.PlayBGM);
        await ShowFirstScreen(home);
    }

    /// <summary>Asks for the player's id and token on the server unless they are known.</summary>
    public void TrySetUid()
    {
        if (HasServerId && SaveDataMgr.S.GetGameData().serverToken.Length > 0) MaxAdapter.SetUserId(SaveDataMgr.S.GetGameData().uid);
        else SetNetId().Forget();
    }

    /// <summary>The server has given this player an id.</summary>
    public static bool HasServerId => SaveDataMgr.S.GetGameData().uid is var id && id != "0" && id != NativeHelper.GetDeviceId();

    /// <summary>The models and systems come into being when they are first asked for.</summary>
    private static void InitArchitecture() => _ = PlayerArchitecture.S;

    /// <summary>Without an id there is neither a copy of the save nor a place in the ranking, so it goes on asking.</summary>
    private async Task SetNetId()
    {
        await PlayerIdentity.S.Ask();
        Timer.S.Cancel(nextIdRequest);
        if (HasServerId) MaxAdapter.SetUserId(SaveDataMgr.S.GetGameData().uid);
        else nextIdRequest = Timer.S.Post2Really(_ => TrySetUid(), SecondsBetweenIdRequests);
    }

    private static async Task CheckLogin()
    {
        var login = OutsideServices.Login;
        await Wait.Until(() => login.IsReady, LoginPatience);
        GameLog.log_FB(login.IsReady ? "初始化完成" : "初始化超时");
        GameLog.log_FB(login.IsLoggedIn ? "检测状态为已登录" : "检测状态为未登录");
        if (!login.IsLoggedIn) return;
        using var patience = new CancellationTokenSource();
        await StartStep.Run("cloud copy", CloudCheckPatience, async () =>
        {
            if (!HasServerId) await PlayerIdentity.S.Ask();
            if (GlobalVar.FBSaveDataBack && await DataHelper.CheckOnLogin(patience.Token)) GameLog.log_FB("FB存档同步成功");
        }, IsServerSilent);
        patience.Cancel();
        StartStep.Run("account's name", FaceBookHelper.RefreshData);
    }

    private Task TryHotFix()
    {
        logoPanel?.SetFillValue(0.9f, 3);
        return PlayerArchitecture.S.GetSystem<HotFixSystem>().LoadNewLevels(() =>
        {
            logoPanel?.SetTitle(I18NMgr.GetCurStr(LanguageDefine.HotFix_Title));
            logoPanel?.SetFillValue(0.95f, 8);
        });
    }

    private static async Task FetchBundleAddress()
    {
        var url = MirthNetHelper.GetRequestUrl(
            "/api/data/bundle_resource/", new() { ["platform"] = GameUtility.GetPlatform(), ["packageVersion"] = Device.Version });
        var result = await MirthNetHelper.CreatGetRequest(url).GetResult<Dictionary<string, string>>(ServerPatience);
        if (result?.GetValueOrDefault("domain") is not { } domain || result.GetValueOrDefault("path") is not { } path) return;
        ResUpdateConfig.RES_WEB_URL = domain + path;
    }

    /// <summary>New players go straight into their level; the home screen waits behind it, also for a level that cannot be dealt.</summary>
    private Task ShowFirstScreen(HomePanel home)
    {
        var level = SaveDataMgr.S.GetData<LevelsData>().GetCurLevel();
        var goesToLevel = level <= LastLevelWithoutHome;
        home.Arrive(goesToLevel, notiData);
        return goesToLevel ? StartStep.Run("first level", ServerPatience, () => OpenLevel(level)) : Task.CompletedTask;
    }

    private static Task OpenLevel(int level)
    {
        var opened = new TaskCompletionSource();
        var system = PlayerArchitecture.S.GetSystem<LevelSystem>();
        var config = system.GetLevelConfig(level);
        GameUIHelper.OpenGamePanel(config, system.GetCardData(config), callBack: opened.SetResult);
        return opened.Task;
    }

    private static void PushProfile()
    {
        var profile = PlayerArchitecture.S.GetSystem<ProfileSystem>();
        profile.TryPushProfileData();
        profile.TryPushUserInfo();
    }
}
