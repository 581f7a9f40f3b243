using ZendaFramework;

namespace MainGame;

/// <summary>The island race: locked, ready to begin, on its way or resting.</summary>
public sealed class HomePanel_IslandRush : HomeEntry
{
    private const string Race = "IslandRushPanel";
    private const int Failed = 2;

    private IslandRushModel Model => this.GetModel<IslandRushModel>();

    private IslandRushSystem System => this.GetSystem<IslandRushSystem>();

    public override void Refresh()
    {
        var isUnlocked = Model.IsActivityUnlocked();
        Show(Model.IsOpen() && (!isUnlocked || FeaturePanels.Has(Race)));
        ShowRedPoint(isUnlocked && Model.ShouldShowRedDot());
        if (isUnlocked) ShowStatus(System.GetActivityStatusInfo());
        else ShowLabel(I18NMgr.GetCurStr(LanguageDefine.Home_Level_Botton, Model.GetUnlockLevel()), EntryLabel.Locked);
        Icon.IsGrey = !isUnlocked || !CustomExtensions.GetInternetState();
    }

    /// <summary>Points out, once a day, that a race can begin; true when it did.</summary>
    public bool CheckGuideHand()
    {
        if (!IsShown || !Model.IsActivityUnlocked() || !Model.ShouldShowStartBubble()) return false;
        ShowTip(I18NMgr.GetCurStr(LanguageDefine.island_rush_guide1), isBelow: true);
        Model.SetStartBubbleShown();
        return true;
    }

    protected override void Listen()
    {
        RefreshOn(EventID.InternetConnectChange, EventID.LevelPass, EventID.OnApplicationContinue);
        On(EventID.TriggerHomePanel_IslandRush, (_, _) => OnBtn());
    }

    protected override void OnSecond() => Refresh();

    protected override void OnBtn()
    {
        AudioHelper.PlaySound(1);
        if (!Model.IsActivityUnlocked())
        {
            ShowTip(I18NMgr.GetCurStr(LanguageDefine.island_rush_lock_toast, Model.GetUnlockLevel()));
            return;
        }
        if (ProfileHelper.TryShowSelectHeadOrName(3)) return;
        Model.DismissRedDot();
        ShowRedPoint(false);
        Open(System.GetActivityStatusInfo());
    }

    private void ShowStatus(IslandRushStatusInfo info)
    {
        if (info.status == IslandRushActivityStatus.Available) ShowLabel(I18NMgr.GetCurStr(LanguageDefine.Home_Race_Start), EntryLabel.Ready);
        else if (info.status != IslandRushActivityStatus.Participating) ShowLabel(Format(info.remainingCooldownSeconds, LanguageDefine.Home_Race_Start));
        else ShowLabel(Format(info.remainingActivitySeconds, LanguageDefine.DailyChallenge_Finish));
    }

    private static string Format(int seconds, LanguageDefine over) => seconds < 1 ? I18NMgr.GetCurStr(over) : seconds >= 3600
        ? $"{seconds / 3600}h {seconds % 3600 / 60}m"
        : DateHelper.FormatLeftTimeMinutesSeconds(seconds);

    private void Open(IslandRushStatusInfo info)
    {
        switch (info.status)
        {
            case IslandRushActivityStatus.Available:
                Report(2);
                FeaturePanels.Open("IslandRushStartPanel");
                break;
            case IslandRushActivityStatus.Participating when Model.IsActivityExpired():
                Report(3);
                System.HandleActivityExpiration();
                var end = System.GetActivityStatusInfo();
                FeaturePanels.Open(Race, 2, Failed, end.currentProgress, end.remainingBots);
                break;
            case IslandRushActivityStatus.Participating:
                Report(3);
                FeaturePanels.Open(Race);
                break;
            default:
                Report(info.status == IslandRushActivityStatus.SuccessCooldown ? 1 : 0);
                FeaturePanels.Open("IslandRushCooldownPanel", info.status);
                break;
        }
    }

    private static void Report(int state) => EventReportMgr.S.ReportEventByConfig("island_rush_icon", new() { ["icon_state"] = state });
}
