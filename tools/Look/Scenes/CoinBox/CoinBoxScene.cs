/*
 * Shows the daily reward panel in two states, which differ in whether the last free time is first
 * set to the current daily reward time.
 */
using MainGame;
using MainGame.Playing;
using ZendaFramework;

namespace Cardwise.Look;

public sealed class CoinBoxScene : PlayedScene
{
    public override string About => "the coin box";

    protected override SavedGame Save => new(Level: 30);

    protected override IReadOnlyList<State> Table =>
    [
        new("ready", _ => DailyRewardPanel.Open()),
        new("waiting", _ =>
        {
            CoinBox.Data.SetLastReviewFreeTime(GameClock.S.DailyRewardTime);
            DailyRewardPanel.Open();
        }),
    ];
}
