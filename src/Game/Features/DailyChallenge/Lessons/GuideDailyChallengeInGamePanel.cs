using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Shows the quest on the player's first daily board, and hands over to the day's special cards.</summary>
[UIInfoConfig(nameof(GuideDailyChallengeInGamePanel))]
public sealed class GuideDailyChallengeInGamePanel : PlayGuide
{
    private const float ArrowDelay = 0.2f;
    private const float ArrowDrop = 100;

    [Bound] private readonly MyButton gotBtn = null!;
    [Bound] private readonly Node arrow = null!, inEnglish = null!;

    protected override int maxGuide => 1;

    protected override void AddEvent()
    {
        base.AddEvent();
        gotBtn.AddDownListener(NextGuide);
    }

    protected override void ShowGuide(int step) => Follow(PointAtQuest());

    protected override void AfterCompleted() => DailyGuides.ShowCards();

    protected override void OnResized()
    {
        base.OnResized();
        PlaceArrow();
    }

    private async Task PointAtQuest()
    {
        // The quest has no ground of its own: it stands on the strip.
        Lift(Screen.Info.Node);
        inEnglish.Active = PlayedLanguage.S.IsForeign;
        await Pause(ArrowDelay);
        PlaceArrow();
        arrow.Active = true;
    }

    private void PlaceArrow() => arrow.Position = Screen.Quest.Node.Position with { Y = Screen.Quest.Node.Position.Y - ArrowDrop };
}
