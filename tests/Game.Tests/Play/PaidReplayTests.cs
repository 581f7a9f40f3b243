/*
 * Replays a won level beside one in progress and checks that purchases in the replay survive
 * leaving, restarting and killing the game. Describe turns the saved board into text, so two
 * moments can be compared in full. The order matters: level 82 is begun first, then level 60 is
 * replayed, and both are opened again at the end.
 */
using Newtonsoft.Json;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class PaidReplayTests : PlayedTest
{
    private const int Level = 82, WonLevel = 60;

    private LevelRun Run => Game.Find<GamePanel>()!.Run;

    /// <summary>Beside the level that was begun, which stays as it is.</summary>
    [Theory]
    [InlineData("left")]
    [InlineData("closed")]
    [InlineData("killed")]
    [InlineData("left for another")]
    public void A_replay_goes_on_with_what_was_bought_in_it(string end)
    {
        Begin(new(Level));
        Game.Robot.GoToLevel();
        Assert.True(Game.Robot.TryPlayWord());
        var begun = Describe();
        Game.Robot.GoHome();
        Items.AddItem(ItemId.Coin, 1000);

        Open(WonLevel);
        // Turns over the top card until the stock is empty, since AddBtn is to buy new cards for
        // it.
        while (Run.Board.Extra.leftCardStack is [.., var card])
        {
            Game.Tap(Game.Find<GamePanel>()!.Board.GetMono(card).Node);
            Game.Run(0.5f);
        }
        Game.Run(2);
        var coins = Items.GetCoinNum();
        Game.Tap<GamePanel>("AddBtn");
        Game.WaitUntil("new cards", () => Run.Board.Extra.leftCardStack.Count > 0);
        BuyShuffle();
        // Strictly more than the price of one shuffle must be gone, which shows that the added
        // cards were charged too.
        Assert.True(Items.GetCoinNum() < coins - ItemPrice);
        var played = Describe();
        // This covers both "left" and "left for another". The latter goes on to buy in a second
        // replay, which must not push out the first.
        if (end.StartsWith("left")) Game.Robot.GoHome();
        if (end == "left for another")
        {
            Open(WonLevel + 1);
            BuyShuffle();
        }
        if (end == "closed") Game.Restart();
        if (end == "killed") Game.KillAndStart();

        Game.Robot.GoHome();
        Open(WonLevel);
        Assert.Equal(played, Describe());
        Game.Robot.GoHome();
        Open(Level);
        Assert.Equal(begun, Describe());
    }

    [Fact]
    public void A_replay_that_is_begun_anew_has_new_cards_and_leaves_the_streak_alone()
    {
        Begin(new(Level) { Prepare = () => Data<GameData>().SetFullStarLevels(2) });
        Game.Robot.GoHome();
        Items.AddItem(ItemId.Coin, 1000);
        Open(WonLevel);
        BuyShuffle();
        // The ids are copied before the restart, because Run gives the new run afterwards.
        var old = Run.gridData.data.ConvertAll(card => card.UID);
        new GameRestart(RestartTerms.ForCoins).Send();
        Assert.DoesNotContain(Run.gridData.data, card => old.Contains(card.UID));
        Assert.Equal(2, Data<GameData>().fullStarLevels);
    }

    private static int ItemPrice => Items.GetItemPrice(ItemId.Shuffle);

    private void Open(int level)
    {
        SelectLevelPanel.Open(level);
        Game.Tap<SelectLevelPanel>("StartBtn");
        // The panel can be open before it has a run, so both are checked before CanTouch is asked.
        Game.Robot.GoOnUntil("the deal", () => Game.Find<GamePanel>() is { Run: not null } screen && screen.CanTouch());
    }

    private void BuyShuffle()
    {
        Game.Tap(Game.Find<GamePanel>()!.Shuffle.Node);
        Game.Tap<PropUsePanel>("Btn");
        Game.WaitUntil("new letters", () => !Game.IsOpen<PropUsePanel>() && Game.Find<GamePanel>()!.CanTouch());
    }

    private string Describe() => JsonConvert.SerializeObject(Run.Board.Save());
}
