using ZendaFramework;

namespace MainGame;

/// <summary>The lesson of the race's second form, which goes on to point at the way into the next level.</summary>
[UIInfoConfig(nameof(GuideTopTask2Panel))]
public sealed class GuideTopTask2Panel : GuideTopTaskPanel
{
    private const float BreathSeconds = 0.3f;

    [Bound] private readonly MyButton guide3Btn = null!;

    protected override int maxGuide => 3;

    internal static void ReportStep(int step) => EventReportMgr.S.ReportEventByConfig(GameReportEvents.top_task_guide, new() { ["step"] = step });

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(guide3Btn, NextGuide);
    }

    protected override void ShowGuide(int step)
    {
        if (step < maxGuide) base.ShowGuide(step);
        else Follow(PointAtStart());
    }

    protected override void OnGotBtn()
    {
        ReportStep(0);
        base.OnGotBtn();
    }

    private async Task PointAtStart()
    {
        IsTaught = true;
        IsDimmed = false;
        // Without the dim the player is free to go anywhere, and the hand must not follow him there.
        GoOnWhen(() => IsCovered(Home, below: this));
        await Pause(BreathSeconds);
        AskForTap(Home.StartBtn.Node.Find<MyButton>("Btn")!);
    }
}
