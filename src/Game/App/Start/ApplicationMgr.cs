using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>The application: brings the game from an empty scene to its first screen, and hears when it sleeps and wakes.</summary>
[TBehaviourSingletonName("[App]/ApplicationMgr")]
public sealed partial class ApplicationMgr : AbstractApplicationMgr<ApplicationMgr>
{
    private const float LogoPatience = 3;
    private const float QuietSeconds = 2;

    private LogoPanel? logoPanel;
    private DateTime logoTime;

    /// <summary>The player is being asked to update: lessons do not take a press for theirs meanwhile.</summary>
    public bool isCheckAppUpdate { get; set; }

    public void Init() => StartApp().Forget();

    protected override Task InitAppEnvironment()
    {
        // Until the settings have been read.
        Log.CurLogFlag = Log.LogFlag.Warning | Log.LogFlag.Error | Log.LogFlag.Exception;
        GameParts.Install();
        MyButton.ClickSound = AudioHelper.PlayClick;
        GameClock.S = clock;
        DateHelper.DailyClock = static () => GameClock.S.DCServerTime;
        AppBehaviour.S.AddAppPauseListener(OnPause);
        return Wait.NextFrame(Node);
    }

    protected override Task InitFramework()
    {
        AppBehaviour.S.AddLateUpdateListener(new KeyCodeTracker(() => GlobalVar.KeycodeTrackerLock).Update);
        TableMgr.S.Init();
        ResMgr.S.Init();
        I18NMgr.S.Init();
        StartStep.Run("country", LocationMgr.S.Init);
        ShowLogoPanel();
        StartLifeTimer();
        return Wait.NextFrame(Node);
    }

    protected override async Task InitThirdSDK()
    {
        await Wait.Until(() => logoPanel != null, LogoPatience, Node);
        // The logo is not to wait for what comes after it.
        await Wait.NextFrame(Node);
        SaveDataMgr.Prepare();
        MirthNetHelper.Prepare();
        StartStep.Run("settings", ApplySettings);
        logoPanel?.SetFillValue(0.4f, 0);
        var serverTime = GetServerTime();
        serverTime.Forget();
        AppBehaviour.S.AddUpdateListener(WatchDeviceClock);
        StartStep.Run("analytics", StartReports);
        AppBehaviour.S.AddUpdateListener(WatchSaving);
        EnumEventSystem.S.Register(EventID.Pool_Gamepanel_Remove, (_, _) => WarnAgainAtHome().Forget());
        StoreUpdate.InAppUpdate(OutsideServices.Updates).Forget();
        await Wait.Seconds(0.2f, Node);
        // Another machine refuses what is stamped by a wrong clock, and some things are asked only once a start.
        if (MirthNetHelper.remoteUrl != "") await Wait.Until(() => serverTime.IsCompleted || IsServerSilent(), ServerPatience, Node);
        // Before its answer the server's clock shows the device's time, which would look as if it were set at every start.
        Engine.Current.Input.Add(SavedTimes.Follow);
        VersionMgr.S.isNewUser = SaveDataMgr.S.GetGameData().appVersionCode == 0;
        VersionMgr.S.Custom_HandleGroup(VersionMgr.S.isNewUser);
        logoPanel?.SetFillValue(0.8f, 0);
    }

    protected override void ShowLogoPanel()
    {
        UIMgr.S.OpenTopPanel<LogoPanel>(panel => logoPanel = panel as LogoPanel);
        logoTime = DateHelper.GetNow();
    }

    protected override void OnDestroy()
    {
        Engine.Current.Input.Remove(SavedTimes.Follow);
        GameClock.S = new DeviceClock();
    }

    /// <summary>Another thread reads them while the logo is built, which needs none.</summary>
    private static void ApplySettings()
    {
        AppConfig.S.InitAppConfig();
        InternetSystem.ApplySettings();
        if (AppConfig.S.debugToolMode == AppConfig.DebugTool_MODE.Open) ABTestBase.Create<UniversalTest>();
    }

    private async Task CloseLogoPanel()
    {
        Milestones.Reach("first screen");
        UIMgr.S.ClosePanel<LogoPanel>();
        logoPanel = null;
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.loading_page_finish, new()
        {
            ["first_time"] = VersionMgr.S.isNewUser ? 1 : 0,
            ["loading_time"] = (DateHelper.GetNow() - logoTime).TotalSeconds,
        });
        await Wait.Seconds(QuietSeconds, Node);
        GlobalVar.CheckForceUpdate = true;
    }
}
