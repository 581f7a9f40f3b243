using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The lesson about the win streak: from the start button to the streak's row on the level's popup, and on into the level.</summary>
[UIInfoConfig(nameof(GuideUnlockScoutGiftPanel))]
public sealed class GuideUnlockScoutGiftPanel : HomeGuide
{
    private const float PopupSeconds = 0.2f;

    [Bound] private readonly MyButton guideBtn = null!;

    private bool isCanHide;

    protected override int maxGuide => 3;

    protected override string? GuideName => null;

    protected override bool RestartsHomePopups => false;

    /// <summary>A quick player is at the level's popup before the lesson is.</summary>
    protected override AbstractPanel? FindScreen() => UIMgr.S.FindPanel<SelectLevelPanel>() ?? base.FindScreen();

    protected override void ShowGuide(int step)
    {
        if (step == 1) PointAtStart();
        else Follow(step == 2 ? ShowStreak() : PointAtPlay());
    }

    /// <summary>The last step has no dim, so the press that ends it also reaches the button under the hand.</summary>
    protected override void OnFrame()
    {
        if (isCanHide && GuidePress.IsNow) NextGuide();
    }

    protected override void OnCompleted() => ReportStep(5);

    private void PointAtStart()
    {
        ReportStep(1);
        AskForTap(Home.StartBtn.Node.Find<MyButton>("Btn")!, isDone: IsOpen<SelectLevelPanel>);
    }

    private async Task ShowStreak()
    {
        ReportStep(2);
        ReportStep(3);
        var popup = await WaitForScreen<SelectLevelPanel>();
        await Pause(PopupSeconds);
        Lift(popup.ScoutGiftGo, takesTaps: true);
        var ground = popup.ScoutGiftGo.Find("Ground")!;
        ground.Active = true;
        OnGiveBack(() => ground.Active = false);
        Listen(guideBtn, NextGuide);
    }

    private async Task PointAtPlay()
    {
        ReportStep(4);
        Guides.SetIsShowScoutGiftGuide(true);
        IsDimmed = false;
        PointAt((await WaitForScreen<SelectLevelPanel>()).StartBtn.Node);
        isCanHide = true;
    }

    private static void ReportStep(int step) => EventReportMgr.Report(GameReportEvents.win_streak_guide, "step", step);
}
