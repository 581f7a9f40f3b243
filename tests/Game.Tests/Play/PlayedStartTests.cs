/*
 * Drives the whole game from its start to a level and checks what that start brings up or leaves
 * behind. One test switches demo play on after the launch and follows its board through a restart;
 * the other kills the game during a replay and counts the wild boosters left. Both act through the
 * Game they inherit and read the state from the open GamePanel.
 */
using MainGame.Playing;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>What a start of the program finds of a level, or begins with.</summary>
public sealed class PlayedStartTests : PlayedTest
{
    private GamePanel Screen => Game.Find<GamePanel>()!;

    private static LevelSystem Levels => PlayerArchitecture.S.GetSystem<LevelSystem>();

    [Fact]
    public void The_demo_opens_its_board_in_place_of_the_home_screen()
    {
        Begin(new(Level: 2)).Close();
        Game.Launch();
        GameEditorConfig.S.isDemoPlay = true;
        Game.WaitFor<GameDemoPanel>();
        Game.WaitUntil("the deal", Screen.CanTouch);
        var run = Screen.Run;
        Assert.Equal((GamePlayType.Demo, 7), (run.gamePlayType, run.Board.Extra.leftCardStack.Count));
        Assert.Equal(3, run.gridData.data.Count(card => card.word != ""));
        Assert.False(Game.IsOpen<HomePanel>());
        Game.Tap<GameDemoPanel>("RestartBtn");
        // A restart deals a new run object, so comparing references tells the new deal from the
        // old one.
        Game.WaitUntil("the new deal", () => Screen.Run != run);
    }

    [Theory]
    [InlineData(true, "tray", 2)]
    [InlineData(true, "taken back", 2)]
    [InlineData(true, "word", 1)]
    [InlineData(false, "tray", 2)]
    [InlineData(false, "word", 1)]
    public void A_killed_replay_costs_only_the_wild_booster_that_made_a_word(bool isOtherLevelKept, string last, int left)
    {
        const int current = 30;
        Begin(new(Level: current)).Robot.GoHome();
        Items.ModifyItem(ItemId.Wild, 2, sendEvent: true);
        // Grid data for level 30 is fetched before level 12 is opened, so two levels are in play
        // when the game is killed.
        if (isOtherLevelKept) Levels.GetAndTrySaveGridData(current);
        // The five letters lie side by side, 140 apart, from x = -280 for D to 280 for T.
        var deal = new GridData { data = [.. "DOCAT".Select((letter, i) => new CardData(1, 140 * i - 280, 0, $"{letter}", CardType.Normal, "", i, LetterRule.Fixed))] };
        GameUIHelper.OpenGamePanel(Levels.GetLevelConfig(12), Levels.FillGridData(deal));
        Game.WaitUntil("the deal", Game.WaitFor<GamePanel>().CanTouch);
        var board = Screen.Run.Board;
        // D and O go to the tray first, so that the wild card makes the third letter of a word.
        foreach (var card in board.Grid.GetAllItems().Take(2)) board.Tap(card);
        Game.Tap<GamePanel>("Prop/Wild");
        Game.Run(0.5f);
        // The count drops from 2 to 1 as soon as the card is in the tray, so a result of 2 means
        // that it was given back.
        Assert.Equal("1", Game.Read<GamePanel>("Prop/Wild/Count/Label"));
        if (last != "tray") Game.Tap<GamePanel>(last == "word" ? "SubmitBtn" : "ClearBtn");
        Game.Run(0.5f);
        Game.KillAndStart();
        Levels.GetAndTrySaveGridData(current);
        Assert.Equal(left, Items.GetItemNum(ItemId.Wild));
    }
}
