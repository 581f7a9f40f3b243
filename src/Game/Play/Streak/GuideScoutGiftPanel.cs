/*
 * Fills one stage for each grade of the win streak from what StreakGift says it holds, once on
 * opening. The play button closes the panel and then starts the level through SelectLevelPanel, if
 * that is open.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Tells what the three grades of a win streak bring.</summary>
[UIInfoConfig(nameof(GuideScoutGiftPanel))]
public sealed class GuideScoutGiftPanel : AbstractPanel
{
    [Bound] private readonly Node stages = null!;
    [Bound] private readonly MyButton playBtn = null!;
    [Bound("Sheet/Close")] private readonly MyButton closeBtn = null!;

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        // Grades count from 1 and children from 0, so grade 1 fills Children[0]; the stages must
        // stand in order of grade.
        for (var grade = 1; grade <= GameData.HighestGrade; grade++) ShowStage(stages.Children[grade - 1], grade);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(closeBtn, CloseSelfPanel);
        OnClick(playBtn, () =>
        {
            CloseSelfPanel();
            UIMgr.S.FindPanel<SelectLevelPanel>()?.PlayLevel();
        });
    }

    private static void ShowStage(Node stage, int grade)
    {
        var gift = StreakGift.GetContent(grade);
        stage.Find<Image>("Shell")!.SpriteName = StreakGift.GetPicture(grade);
        Show("Coins", Figures.Write(gift.Coins), true);
        Show("Multiplier", Figures.WriteTimes(gift.Factor), true);
        Show("Cards", $"+{gift.Cards}", gift.Cards > 0);
        // Shows the doubled amount: 5 pearls that are doubled read "10".
        Show("Pearls", $"{gift.Pearls * (gift.ArePearlsDoubled ? 2 : 1)}", gift.Pearls > 0);

        void Show(string part, string amount, bool isGiven)
        {
            // A part that is not given is hidden, yet its text is still written, so every stage
            // needs all four nodes.
            stage.Find($"Gift/{part}")!.Active = isGiven;
            stage.Find<MyText>($"Gift/{part}/Amount")!.Value = amount;
        }
    }
}
