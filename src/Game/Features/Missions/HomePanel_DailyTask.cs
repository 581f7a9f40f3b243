/*
 * Draws the entry that opens the missions panel, with a numbered badge for rewards that wait and a
 * countdown to the daily reset. On another screen than home, Init names the place before the entry
 * starts, and Release takes its events off again. Refresh works everything out afresh from
 * DailyTaskModel, while the tick in OnSecond redoes the label alone. A tap opens the panel once
 * the missions are unlocked, and until then tells the level needed.
 */
using System.Globalization;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The word missions: on the home screen, and floating over a level.</summary>
public sealed class HomePanel_DailyTask : HomeEntry
{
    [Bound("Root/Glow")] private readonly Node effect = null!;
    [Bound("Root/RedPointNum/Label")] private readonly MyText redPointNum = null!;

    private string fromWhere = "home";

    private DailyTaskModel Model => this.GetModel<DailyTaskModel>();

    protected override bool IsInSight => fromWhere != "home" || base.IsInSight;

    /// <param name="where">The screen that it stands on, when that is not the home screen.</param>
    public void Init(string where)
    {
        // DailyTaskPanel receives this value too: with "game", its running missions offer no
        // button that leads out of the level.
        fromWhere = where;
        Begin();
    }

    public void Release() => RemoveEvent();

    public override void Refresh()
    {
        Show(Model.IsOpen());
        if (!IsShown) return;
        var claimable = Model.GetAllClaimableTasks().Count;
        effect.Active = Model.IsUnlock();
        redPointNum.Node.Parent!.Active = claimable > 0;
        redPointNum.Value = claimable.ToString(CultureInfo.InvariantCulture);
        ShowRedPoint(false);
        OnSecond();
    }

    protected override void Listen() =>
        RefreshOn(EventID.TaskCompleted, EventID.TaskRewardClaimed, EventID.LevelPass, EventID.OnApplicationContinue);

    protected override void OnSecond() =>
        ShowLabel(this.GetSystem<DailyTaskSystem>().GetNextDailyResetTime().Text, Model.IsUnlock() ? EntryLabel.Plain : EntryLabel.Locked);

    protected override void OnBtn()
    {
        AudioHelper.PlaySound(1);
        EventReportMgr.S.ReportEvent("word_mission_icon", EventPlatform.Firebase, single: false);
        if (Model.IsUnlock()) FeaturePanels.Open("DailyTaskPanel", fromWhere);
        else ShowTip(I18NMgr.GetCurStr(LanguageDefine.word_mission_toast1, Model.GetUnlockLevel()));
    }
}
