/*
 * Shows the state of the island race on the home screen and takes the player to the screen that
 * fits it. Refresh runs each second and on connection, level and resume events, and draws icon,
 * label and red dot from the model and the system. A tap, or the event that stands in for one,
 * passes the level check and the profile prompt before Open picks a panel by status.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The island race: locked, ready to begin, on its way or resting.</summary>
public sealed class HomePanel_IslandRush : HomeEntry
{
    private IslandRushModel Model => this.GetModel<IslandRushModel>();

    private IslandRushSystem System => this.GetSystem<IslandRushSystem>();

    public static bool InternetConnect() => CustomExtensions.GetInternetState();

    /// <summary>
    /// Zero or less reads as ready, so this suits a rest that ends, not a race that runs out.
    /// </summary>
    public static string FormatCooldownTime(int totalSeconds) =>
        totalSeconds < 1 ? I18NMgr.GetCurStr(LanguageDefine.Home_Race_Ready) : DateHelper.FormatLeftTimeTwo(totalSeconds);

    public override void Refresh()
    {
        Show(Model.IsOpen());
        RefreshTime();
        Icon.SpriteName = InternetConnect() ? "HP_ic_islandrush_normal" : "HP_ic_islandrush_offline";
        // Grey is only a look: OnBtn does not ask for the connection, so a tap offline still goes
        // through.
        Icon.IsGrey = !Model.IsActivityUnlocked() || !InternetConnect();
    }

    public override void AutoRefresh() => RefreshRedPoint();

    /// <summary>Points out, once a day, that a race can begin; true when it did.</summary>
    public bool CheckGuideHand()
    {
        // The flag is cleared as it is used, so the hand is asked for once; it then stays until a
        // tap. It also takes precedence over the bubble, so one call never shows both.
        if (GlobalVar.NeedShowIslandRushWearGuide)
        {
            GlobalVar.NeedShowIslandRushWearGuide = false;
            ShowsHand = true;
            return true;
        }
        if (!Model.IsActivityUnlocked() || !Model.ShouldShowStartBubble()) return false;
        ShowStartBubble();
        Model.SetStartBubbleShown();
        return true;
    }

    public void ShowStartBubble() => ShowTip(I18NMgr.GetCurStr(LanguageDefine.island_rush_bubble), isBelow: true);

    public void ShowUnlockTooltip(int unlockLevel) => ShowTip(I18NMgr.GetCurStr(LanguageDefine.island_rush_lock_toast, unlockLevel));

    public bool ShouldShowIslandRushRedDot() => Model.ShouldShowRedDot();

    public void DismissRedDot()
    {
        // The model has to be told as well, because the next refresh reads the dot from it again.
        Model.DismissRedDot();
        ShowRedPoint(false);
    }

    protected override void Listen()
    {
        RefreshOn(EventID.InternetConnectChange, EventID.LevelPass, EventID.OnApplicationContinue);
        // Takes the same path as a real tap, including sound, checks and report.
        On(EventID.TriggerHomePanel_IslandRush, (_, _) => OnBtn());
    }

    protected override void OnSecond() => Refresh();

    protected override void OnBtn()
    {
        AudioHelper.PlaySound(1);
        ShowsHand = false;
        // A locked entry only names the level it needs; the red dot is left alone and nothing is
        // reported.
        if (!Model.IsActivityUnlocked())
        {
            ShowUnlockTooltip(Model.GetUnlockLevel());
            return;
        }
        // When this returns true the tap ends here, before the red dot is dismissed, and the race
        // needs another tap.
        if (ProfileHelper.TryShowSelectHeadOrName(3)) return;
        DismissRedDot();
        Open(Model.GetActivityStatus());
    }

    private void RefreshTime()
    {
        RefreshStatusText();
        RefreshRedPoint();
    }

    private void RefreshRedPoint() => ShowRedPoint(Model.IsActivityUnlocked() && ShouldShowIslandRushRedDot());

    private void RefreshStatusText()
    {
        var info = System.GetActivityStatusInfo();
        // The lock is tested first, since the status alone could offer a start to a player below
        // the level.
        if (!Model.IsActivityUnlocked()) ShowLabel(I18NMgr.GetCurStr(LanguageDefine.Home_Level_Botton, Model.GetUnlockLevel()), EntryLabel.Locked);
        else if (info.status == IslandRushActivityStatus.Available) ShowLabel(I18NMgr.GetCurStr(LanguageDefine.Home_Race_Start), EntryLabel.Ready);
        else if (info.status != IslandRushActivityStatus.Participating) ShowLabel(FormatCooldownTime(info.remainingCooldownSeconds));
        else
        {
            // At zero seconds FormatCooldownTime would say the race is ready, so a run whose time
            // is up gets the finish text instead.
            var time = info.remainingActivitySeconds < 1 ? I18NMgr.GetCurStr(LanguageDefine.DailyChallenge_Finish) : FormatCooldownTime(info.remainingActivitySeconds);
            // A share that waits must not look like a race that goes on.
            ShowLabel(time, info.isSuccess ? EntryLabel.Ready : EntryLabel.Plain);
        }
    }

    /// <summary>The map itself ends a run whose time is over, and leads a winner on to his share.</summary>
    private static void Open(IslandRushActivityStatus status)
    {
        switch (status)
        {
            case IslandRushActivityStatus.Available:
                Report(2);
                UIMgr.S.OpenPanel<IslandRushStartPanel>();
                break;
            case IslandRushActivityStatus.Participating:
                Report(3);
                UIMgr.S.OpenPanel<IslandRushPanel>();
                break;
            default:
                // Each status not named above lands here; only SuccessCooldown is reported as 1,
                // the others as 0.
                Report(status == IslandRushActivityStatus.SuccessCooldown ? 1 : 0);
                IslandRushCooldownPanel.Open(status);
                break;
        }
    }

    private static void Report(int state) => EventReportMgr.S.ReportEventByConfig(GameReportEvents.island_rush_icon, new() { ["icon_state"] = state });
}
