using ZendaFramework;

namespace MainGame;

/// <summary>The lucky wheel: says that a turn waits, or how long it is until the next one.</summary>
public sealed class HomePanel_Spin : HomeEntry
{
    private static SpinData Data => SaveDataMgr.S.GetData<SpinData>();

    private bool HasTurn => Data.HasFree() || this.GetSystem<SpinSystem>().HasSubscribe() || Data.HasAds();

    public override void Refresh()
    {
        Show(true);
        ShowRedPoint(Data.HasFree());
        if (HasTurn) ShowLabel(I18NMgr.GetCurStr(LanguageDefine.Home_Wheel_Icon), EntryLabel.Ready);
        else ShowLabel(Countdown.ToMidnight(GameClock.S.SpinTime));
        // After the label, which has its own say on the icon.
        Icon.IsGrey = !CustomExtensions.GetInternetState();
    }

    public void OnSpinBtn() => OnBtn();

    protected override void Listen() => RefreshOn(EventID.NewDayByLocal, EventID.SpinSuccess, EventID.InternetConnectChange);

    /// <summary>The first look after midnight finds the turns of the new day.</summary>
    protected override void OnSecond()
    {
        if (Data.HasFree()) Data.Check();
        Refresh();
    }

    protected override void OnBtn()
    {
        if (Home.noTouch) return;
        if (!CustomExtensions.GetInternetState())
        {
            new DialogTxt(I18NMgr.GetCurStr(LanguageDefine.Home_Coinbox_Pop_Toast)).Send();
            return;
        }
        if (Data.HasFree()) Report(1);
        else if (Data.HasAds()) Report(2);
        else if (!HasTurn) Report(3);
        if (HasTurn) UIMgr.S.OpenPanel<SpinPanel>();
        else UIMgr.S.OpenPanel<SpinTimePanel>();
        AudioHelper.PlaySound(1);
    }

    private static void Report(int status) =>
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.Home_Wheel_Click, new() { ["Wheel_Status"] = status });
}
