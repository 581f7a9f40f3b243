using System.Globalization;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The word missions: on the home screen, and floating over a level.</summary>
public sealed class HomePanel_DailyTask : HomeEntry
{
    [Bound("Root/Glow")] private readonly Node effect = null!;
    [Bound("Root/RedPointNum/Label")] private readonly MyText redPointNum = null!;

    private string fromWhere = DailyTaskPanel.FromHome;

    private DailyTaskModel Model => this.GetModel<DailyTaskModel>();

    protected override bool IsInSight => fromWhere != DailyTaskPanel.FromHome || base.IsInSight;

    /// <param name="where">The screen that it stands on, when that is not the home screen.</param>
    public void Init(string where)
    {
        fromWhere = where;
        Begin();
    }

    public override void Refresh()
    {
        Show(Model.IsOpen());
        if (!IsShown) return;
        effect.Active = Model.IsUnlock();
        ShowRedPoint(false);
        OnSecond();
    }

    protected override void Listen()
    {
        RefreshOn(EventID.LevelPass, EventID.OnApplicationContinue);
        On(EventID.TaskCompleted, (_, _) => RefreshRedPoint());
        On(EventID.TaskRewardClaimed, (_, _) => RefreshRedPoint());
    }

    /// <summary>Looks for a new day every time: the countdown's zero may fall between two looks.</summary>
    protected override void OnSecond()
    {
        var missions = this.GetSystem<DailyTaskSystem>();
        missions.CheckDailyLogin();
        ShowLabel(missions.GetNextDailyResetTime().Text, Model.IsUnlock() ? EntryLabel.Plain : EntryLabel.Locked);
        RefreshRedPoint();
    }

    protected override void OnBtn()
    {
        AudioHelper.PlaySound(1);
        EventReportMgr.S.ReportEvent(GameReportEvents.word_mission_icon, EventPlatform.Firebase, single: false);
        if (Model.IsUnlock()) DailyTaskPanel.Open(fromWhere);
        else ShowTip(I18NMgr.GetCurStr(LanguageDefine.word_mission_toast1, Model.GetUnlockLevel()));
    }

    private void RefreshRedPoint()
    {
        var claimable = Model.GetAllClaimableTasks().Count;
        redPointNum.Node.Parent!.Active = claimable > 0;
        redPointNum.Value = claimable.ToString(CultureInfo.InvariantCulture);
    }
}
