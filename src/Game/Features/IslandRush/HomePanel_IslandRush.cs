using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The island race: locked, ready to begin, on its way or resting.</summary>
public sealed class HomePanel_IslandRush : HomeEntry
{
    [Bound("Root/Hand")] private readonly Node hand = null!;

    private IslandRushModel Model => this.GetModel<IslandRushModel>();

    private IslandRushSystem System => this.GetSystem<IslandRushSystem>();

    public override void Refresh()
    {
        var isUnlocked = Model.IsActivityUnlocked();
        Show(Model.IsOpen());
        ShowRedPoint(isUnlocked && ShouldShowIslandRushRedDot());
        if (isUnlocked) RefreshStatusText(System.GetActivityStatusInfo());
        else ShowLabel(I18NMgr.GetCurStr(LanguageDefine.Home_Level_Botton, Model.GetUnlockLevel()), EntryLabel.Locked);
        Icon.IsGrey = !isUnlocked || !CustomExtensions.GetInternetState();
    }

    /// <summary>Points out, once a day, that a race can begin; true when it did.</summary>
    public bool CheckGuideHand()
    {
        if (GlobalVar.NeedShowIslandRushWearGuide)
        {
            GlobalVar.NeedShowIslandRushWearGuide = false;
            hand.Active = true;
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
        Model.DismissRedDot();
        ShowRedPoint(false);
    }

    protected override void Listen()
    {
        RefreshOn(EventID.InternetConnectChange, EventID.LevelPass, EventID.OnApplicationContinue);
        On(EventID.TriggerHomePanel_IslandRush, (_, _) => OnBtn());
    }

    protected override void OnSecond() => Refresh();

    protected override void OnFrame()
    {
        base.OnFrame();
        if (hand is { Active: true } && Engine.Current.Pointer.PressedThisFrame) hand.Active = false;
    }

    protected override void OnBtn()
    {
        AudioHelper.PlaySound(1);
        hand.Active = false;
        if (!Model.IsActivityUnlocked())
        {
            ShowUnlockTooltip(Model.GetUnlockLevel());
            return;
        }
        if (ProfileHelper.TryShowSelectHeadOrName(3)) return;
        DismissRedDot();
        Open(Model.GetActivityStatus());
    }

    private void RefreshStatusText(IslandRushStatusInfo info)
    {
        if (info.status == IslandRushActivityStatus.Available) ShowLabel(I18NMgr.GetCurStr(LanguageDefine.Home_Race_Start), EntryLabel.Ready);
        else if (info.status != IslandRushActivityStatus.Participating) ShowLabel(FormatCooldownTime(info.remainingCooldownSeconds, LanguageDefine.Home_Race_Start));
        else ShowLabel(FormatCooldownTime(info.remainingActivitySeconds, LanguageDefine.DailyChallenge_Finish));
    }

    private static string FormatCooldownTime(int seconds, LanguageDefine over) => seconds < 1 ? I18NMgr.GetCurStr(over) : seconds >= 3600
        ? $"{seconds / 3600}h {seconds % 3600 / 60}m"
        : DateHelper.FormatLeftTimeMinutesSeconds(seconds);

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
                Report(status == IslandRushActivityStatus.SuccessCooldown ? 1 : 0);
                UIMgr.S.OpenPanel<IslandRushCooldownPanel>(status);
                break;
        }
    }

    private static void Report(int state) => EventReportMgr.S.ReportEventByConfig(GameReportEvents.island_rush_icon, new() { ["icon_state"] = state });
}
