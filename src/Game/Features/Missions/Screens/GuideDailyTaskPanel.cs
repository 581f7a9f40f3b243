/*
 * Runs a lesson of three steps over the home screen and DailyTaskPanel. ShowGuide sends step 1 to
 * PointAtTile, step 2 to PointAtReward and step 3 to ShowFirstMission. The two later steps hide
 * their words, wait for the screens to settle, and only then lift a mission row. A step that finds
 * its row missing moves on with NextGuide or gives up with Postpone.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The lesson about the word missions: their tile, the week's first reward, and the day's first mission.</summary>
[UIInfoConfig(nameof(GuideDailyTaskPanel))]
public sealed class GuideDailyTaskPanel : HomeGuide
{
    private const float BreathSeconds = 0.5f;

    [Bound("Mask")] private readonly Group dim = null!;
    [Bound] private readonly MyButton gotBtn = null!;
    [Bound] private readonly Node guide2 = null!, guide3 = null!;

    protected override int maxGuide => 3;

    protected override string GuideName => DailyTaskModel.GuideName;

    protected override bool RestartsHomePopups => false;

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(gotBtn, OnGotBtn);
    }

    protected override void OnBegin()
    {
        base.OnBegin();
        IsTaught = true;
        EventReportMgr.S.ReportEvent(GameReportEvents.word_mission_unlock, EventPlatform.Firebase, single: false);
    }

    protected override void ShowGuide(int step)
    {
        if (step == 1) PointAtTile();
        else Follow(step == 2 ? PointAtReward() : ShowFirstMission());
    }

    /// <summary>
    /// These numbers are finer than the guide's steps: step 1 sends 1, step 2 sends 2 and 3, step 3
    /// sends 4 and 5, and the button sends 6. So a 2 without a 3 means that the reward was never
    /// pointed at.
    /// </summary>
    private static void Report(int step) => EventReportMgr.Report(GameReportEvents.word_mission_guide, "step", step);

    private void PointAtTile()
    {
        AskForTap(Home.DailyTask_HomePanel_DailyTask.Button, isDone: IsOpen<DailyTaskPanel>);
        Report(1);
    }

    private async Task PointAtReward()
    {
        Report(2);
        ShowWords(guide2, false);
        var missions = await WaitForScreen<DailyTaskPanel>();
        await Pause(BreathSeconds);
        // The panel was there before the pause but may have been closed during it, so this comes
        // before any use of its rows.
        if (!missions.IsAlive)
        {
            Postpone();
            return;
        }
        missions.SwitchTab(TaskType.Weekly);
        // A quick player has taken it already.
        if (missions.GetFirstWeeklyTaskItemRoot() is not { btnClaim.Node.Active: true } row)
        {
            NextGuide();
            return;
        }
        ShowWords(guide2, true);
        Lift(row.Node);
        AskForTap(row.btnClaim);
        Report(3);
    }

    private async Task ShowFirstMission()
    {
        Report(4);
        ShowWords(guide3, false);
        await Pause(BreathSeconds);
        // The wait follows a pause, so a RewardPanel that takes up to half a second to appear is
        // waited for too.
        await WaitUntilClosed<RewardPanel>();
        await Pause(BreathSeconds);
        // The panel is looked up afresh, as it may have closed during the waits. A null passes
        // through both conditional calls and ends in Postpone, just as a missing row does.
        var missions = UIMgr.S.FindPanel<DailyTaskPanel>();
        missions?.SwitchTab(TaskType.Daily);
        if (missions?.GetFirstDailyTaskItemRoot() is not { } row)
        {
            Postpone();
            return;
        }
        ShowWords(guide3, true);
        Lift(row.Node);
        Report(5);
    }

    /// <summary>Between its words the lesson cannot be seen, but its dim still takes the taps: one on the cross would end it for good.</summary>
    private void ShowWords(Node words, bool isShown) => (words.Active, dim.Alpha) = (isShown, isShown ? 1 : 0);

    /// <summary>
    /// ShowFirstMission asks for no tap on its row, so the lesson goes on from there through this
    /// button.
    /// </summary>
    private void OnGotBtn()
    {
        AudioHelper.PlaySound(1);
        Report(6);
        NextGuide();
    }
}
