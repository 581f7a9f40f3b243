using ZendaFramework;

namespace MainGame;

/// <remarks>What the application tells analytics, and what it takes from the remote values.</remarks>
public sealed partial class ApplicationMgr
{
    /// <summary>Null while the records are not ready, as during a soft restart.</summary>
    private UserLifeReport? userLifeReport;

    /// <summary>The start is over, so a deep link that becomes known now is reported at once.</summary>
    public bool isCanReportUserSource { get; private set; }

    public static void ReportUserSource()
    {
        if (SaveDataMgr.S.GetGameData().deepLinkPlayer) EventReportMgr.S.ReportEvent("user_playwell", EventPlatform.Firebase, single: true);
    }

    private static void StartReports()
    {
        EnumEventSystem.S.Register(EventID.OnFRCFetchFinish, HandleEvent);
        FirebaseMgr.S.Init();
        FirebaseRCMgr.S.Init(TimeSpan.Zero);
        if (EventReportMgr.S.Init(ReportAdapters.ConfigFile, ReportAdapters.Create)) RevenueReports.S.InitPartialRevenue();
        GameReportHelper.Init();
    }

    /// <summary>The remote values have come.</summary>
    private static void HandleEvent(int eventId, object?[] args)
    {
        GameAdMgr.S.SetVesk2Config(FirebaseRCMgr.S.GetValue("android_vesk2_price_sequence"), FirebaseRCMgr.S.GetValue("android_vesk2_min_revenue"));
        GlobalVar.OpenInterDelay = FirebaseRCMgr.S.GetValue("open_inter_delay") == "true";
        Log.logYellow("插屏实验远程开关 ： " + GlobalVar.OpenInterDelay);
    }

    private void StartLifeTimer()
    {
        Timer.S.Post2Really(OnTimerTick, 1, -1);
        AppBehaviour.S.AddAppPauseListener(_ => userLifeReport?.Save());
        AppBehaviour.S.AddAppQuitListener(() => userLifeReport?.Save());
    }

    private void OnTimerTick(int count) => userLifeReport?.AddSeconds();

    private void EndLifeReport()
    {
        userLifeReport?.Save();
        userLifeReport = null;
    }

    private void ReportStart()
    {
        EventReportMgr.Report(GameReportEvents.GameMode, "game_mode", AppConfig.S.debugToolMode.ToString());
        isCanReportUserSource = true;
        ReportUserSource();
        OnlineReportEvent();
    }

    private static void OnlineReportEvent()
    {
        PurchaseReports.ReportTotal();
        var items = PlayerArchitecture.S.GetModel<ItemModel>();
        foreach (var id in ItemHelper.ReportedItems) ItemHelper.ReportItemChange(id, items.GetItemNum(id), items.GetItemNum(id));
    }
}
