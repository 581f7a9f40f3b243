/*
 * Guides the player in two steps. The first lifts the home tile and listens for its tap; OnBtn
 * then moves the lesson on and sends TriggerHomePanel_dc, which the tile answers by opening the
 * challenge. The second waits for that screen and points at its button for the rules.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The lesson that leads from the home screen to the daily challenge and its rules. It comes again until it was seen to the end.</summary>
[UIInfoConfig(nameof(GuideDailyChallengePanel))]
public sealed class GuideDailyChallengePanel : HomeGuide
{
    private const float HandDelay = 0.1f;
    private const float ScreenSeconds = 0.5f;

    [Bound] private readonly Node guide2 = null!, hold = null!;

    protected override int maxGuide => 2;

    /// <summary>
    /// The lesson is recorded in OnCompleted instead, under the name that also sets the unlock
    /// level.
    /// </summary>
    protected override string? GuideName => null;

    protected override bool RestartsHomePopups => false;

    protected override void ShowGuide(int step) => Follow(step == 1 ? PointAtEntry() : PointAtRules());

    protected override void OnCompleted()
    {
        Guides.Complete(DailyChallengeSystem.GuideName);
        UIMgr.S.FindPanel<DailyChallengePanel>()?.RefreshBtns();
        DailyGuides.Report(step: 4);
    }

    private async Task PointAtEntry()
    {
        await Pause(HandDelay);
        var entry = Home.DaiyChallenge_HomePanel_DailyChallenge;
        Lift(entry.Node, takesTaps: true);
        PointAt(entry.Button.Node);
        Listen(entry.Button, OnBtn);
        DailyGuides.Report(step: 1);
    }

    private void OnBtn()
    {
        NextGuide();
        new TriggerHomePanel_dc().Send();
        DailyGuides.Report(step: 2);
    }

    private async Task PointAtRules()
    {
        IsDimmed = guide2.Active = false;
        // A due reward's history counts as arrival too. The extra second lets the wait outlast
        // PullSeconds.
        var screen = await WaitForScreen<DailyChallengePanel>(panel => panel.openSuccess || panel.ShowHistory(), ChallengeRequests.PullSeconds + 1);
        hold.Active = true;
        await Pause(ScreenSeconds);
        hold.Active = false;
        IsDimmed = guide2.Active = true;
        // Done when the rules are open, not merely when the button was tapped.
        AskForTap(screen.GuideBtn, isDone: IsOpen<DailyChallengeHowToPlayPanel>);
        DailyGuides.Report(step: 3);
    }
}
