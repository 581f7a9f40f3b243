/*
 * Leads the player through five steps, from a camera as a gift to the reward of a full page.
 * ShowGuide starts each step; a step ends by calling NextGuide itself or by giving GoOnWhen a
 * condition on the game's own state, such as the open tab. Steps that need another screen wait for
 * it in LookAt before they point at anything. The gift travels through HomePanel_Camera, which
 * notes the gain and lets it fly in the first step.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The lesson about the travel journal: a camera as a gift, the tab, the first photo, and what a full page gives.</summary>
[UIInfoConfig(nameof(GuideJournalPanel))]
public sealed class GuideJournalPanel : HomeGuide
{
    private const float SettleSeconds = 0.5f;

    [Bound("Mask")] private readonly Group dim = null!;
    [Bound] private readonly MyButton gotBtn = null!;

    protected override int maxGuide => 5;

    protected override string GuideName => JournalModel.GuideName;

    protected override bool RestartsHomePopups => false;

    private static HomePanel_Camera Counter => Home.Top_Camera_HomePanel_Camera;

    private static Node Tab => Home.homeWithSwitchPanel!.GetSwitch(HomeTab.Landscapes).Node;

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(gotBtn, NextGuide);
    }

    /// <summary>The camera is saved together with the lesson's record, and the lesson never comes again: so it is given exactly once.</summary>
    protected override void OnBegin()
    {
        base.OnBegin();
        IsTaught = true;
        EventReportMgr.S.ReportEvent(GameReportEvents.journal_unlcok, EventPlatform.Firebase, single: false);
        // The counter must be visible before the first step, because CheckCollectCameras returns 0
        // and starts no flight while its node is inactive.
        Counter.ShowLock(null);
        this.GetSystem<JournalSystem>().AddCameras(1, ItemReason.Gift, 1);
    }

    protected override void ShowGuide(int step)
    {
        // A step is reported when the next one begins: entering step 2 reports 1, entering step 5
        // reports 4, and OnCompleted reports 5.
        if (step > 1) ReportStep(step - 1);
        switch (step)
        {
            case 1: Follow(ShowCamera()); break;
            case 2: PointAtTab(); break;
            case 3: Follow(PointAtGap()); break;
            case 4: Follow(PointAtNewPhoto()); break;
            default: Follow(ShowGift()); break;
        }
    }

    protected override void OnCompleted() => ReportStep(maxGuide);

    protected override void AfterCompleted() => Home.ForceOpenLevelPanel(null);

    private static void ReportStep(int step) => EventReportMgr.Report(GameReportEvents.journal_guide, "step", step);

    private async Task ShowCamera()
    {
        Lift(Tab);
        Lift(Counter.Node);
        await Pause(0.7f);
        if (UIMgr.S.FindPanel<EffectPanel>() is { } effects) Lift(effects.FlyRoot);
        // The call starts the flight and returns its length, so the lesson goes on once the camera
        // has had time to arrive; without a noted gain the pause is 0.
        await Pause(Counter.CheckCollectCameras());
        NextGuide();
    }

    private void PointAtTab()
    {
        Lift(Counter.Node);
        Lift(Tab, takesTaps: true);
        PointAt(Tab);
        GoOnWhen(() => Home.homeWithSwitchPanel!.Current == HomeTab.Landscapes);
    }

    private async Task PointAtGap()
    {
        var journal = await LookAt<JournalPanel>(SettleSeconds);
        // Covers both a missing place and one that cannot be bought now; the step could never be
        // finished then, so the lesson is put off.
        if (journal.GetFirstMiddleItemRoot() is not { CanBuy: true } gap)
        {
            Postpone();
            return;
        }
        Lift(gap.Node, takesTaps: true);
        PointAt(gap.BuyBtn.Node);
        GoOnWhen(gap.IsPhotoUnlocked);
    }

    private async Task PointAtNewPhoto()
    {
        var popup = await LookAt<JournalUnlockPhotoPanel>(2 * SettleSeconds);
        IsDimmed = false;
        // Registered at once, so that the dim taken away for this step comes back afterwards.
        OnGiveBack(() => IsDimmed = true);
        PointAt(popup.btnConfirm.Node);
        GoOnWhen(() => !popup.hasOpen);
    }

    private async Task ShowGift() => Lift((await LookAt<JournalPanel>(2 * SettleSeconds)).TransReward);

    /// <summary>Lets the player see a screen for a moment, without dim and words; it takes no taps meanwhile.</summary>
    private async Task<T> LookAt<T>(float seconds) where T : AbstractPanel
    {
        // Found before the waiting, so the same words are hidden and shown again. Each step that
        // uses LookAt needs a node of this name, as Guide3 for step 3.
        var words = Node.Find($"SafeArea/Guide{curGuide}")!;
        (words.Active, dim.Alpha) = (false, 0);
        var screen = await WaitForScreen<T>();
        await Pause(seconds);
        (words.Active, dim.Alpha) = (true, 1);
        return screen;
    }
}
