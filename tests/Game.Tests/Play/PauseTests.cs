/*
 * Checks the pause window and the new start offered in it: what it costs, that it is charged once,
 * and that play goes on unharmed when the player turns back. Most tests open the settings over a
 * small board and tap through its windows; the price tests ask GameHelper directly. A changed Run
 * means a new start, the same Run means that the level went on.
 */
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class PauseTests : SmallBoardTest
{
    /// <summary>
    /// As current levels, 6 and 1 cost 50 while 2 and 5 are free. Replays and daily challenges are
    /// free too.
    /// </summary>
    [Theory]
    [InlineData(2, 2, GamePlayType.Normal, 0)]
    [InlineData(5, 5, GamePlayType.Normal, 0)]
    [InlineData(6, 6, GamePlayType.Normal, 50)]
    [InlineData(1, 1, GamePlayType.Normal, 50)]
    [InlineData(Level, 12, GamePlayType.Normal, 0)]
    [InlineData(Level, Level, GamePlayType.DailyChallenage, 0)]
    public void Only_a_new_start_of_the_next_level_has_a_price(int current, int level, GamePlayType playType, int price)
    {
        SetLevel(current);
        Assert.Equal(price, GameHelper.GetRestartCost(level, playType));
    }

    [Fact]
    public void A_longer_tutorial_has_more_levels_that_start_anew_for_free()
    {
        // The switch holds until the test ends, when using disposes of it. It moves the first
        // price after the tutorial from level 6 to level 11.
        using var longer = Switches.IsNewGuide.Turn(true);
        SetLevel(10);
        Assert.Equal(0, GameHelper.GetRestartCost(10, GamePlayType.Normal));
        SetLevel(11);
        Assert.Equal(50, GameHelper.GetRestartCost(11, GamePlayType.Normal));
    }

    [Fact]
    public void A_new_start_is_asked_for_and_paid_once_and_no_later_tap_calls_it_off()
    {
        Open("DOGCAT");
        var (run, coins) = (Run, Items.GetCoinNum());
        TapOn<GamePanel>("+SettingBtn");
        TapOn<GameSettingPanel>("+ReStartBtn");
        // Closing the question must lead back to the settings with no coins spent and the same
        // run.
        TapOn<RestartGamePanel>("Close");
        TapOn<GameSettingPanel>("+ReStartBtn");
        Assert.Equal((coins, run), (Items.GetCoinNum(), Run));
        var question = UIMgr.S.FindPanel<RestartGamePanel>()!.Node;
        // The three taps come without time passing between them. Only the first may count: a
        // second charge would cost 100, and the return button would call off a start already paid
        // for.
        foreach (var button in new[] { "ReStartBtn", "ReStartBtn", "ReturnBtn" }) Host.Tap(question.FindBelow(button)!);
        Host.Run(1);
        Assert.Equal((coins - 50, true, 1), (Items.GetCoinNum(), Run != run, Levels.GetLevelData(Level).remakeTimes));
        Assert.False(IsOpen<GameSettingPanel>() || IsOpen<RestartGamePanel>());
    }

    [Theory]
    [InlineData(Level, nameof(RestartGamePanel))]
    [InlineData(12, nameof(RestartPanel))]
    public void Back_to_the_level_leads_there_from_the_question_in_the_pause(int level, string question)
    {
        Open("DOGCAT", level);
        var run = Run;
        TapOn<GamePanel>("+SettingBtn");
        TapOn<GameSettingPanel>("+ReStartBtn");
        Assert.Contains(question, UIMgr.S.activePanelInfoList.Select(info => info.name));
        // Searches from the root for the active button, so that one line serves both question
        // windows.
        Host.Tap(Host.Root.FindBelow("ReturnBtn", activeOnly: true)!);
        WaitFor(() => Screen.CanTouch() && !IsOpen<GameSettingPanel>());
        Host.Run(0.5f);
        Host.Tap(View("D").Node);
        // A card can be taken in the same run, so nothing invisible was left over the board.
        Assert.Equal((run, 1), (Run, Run.Board.Grid.selectCards.Count));
    }

    [Fact]
    public void As_soon_as_the_pause_is_over_a_card_can_be_taken()
    {
        Open("DOGCAT");
        TapOn<GamePanel>("+SettingBtn");
        Host.Tap(UIMgr.S.FindPanel<GameSettingPanel>()!.Node.FindBelow("Close")!);
        WaitFor(() => !IsOpen<GameSettingPanel>());
        Host.Tap(View("D").Node);
        Assert.Single(Run.Board.Grid.selectCards);
    }

    [Fact]
    public void The_time_of_play_stands_still_in_the_pause()
    {
        Open("DOGCAT");
        TapOn<GamePanel>("+SettingBtn");
        var (time, played) = (Run.Progress.time, Run.Progress.useTime);
        Host.Run(2);
        // Progress.time runs on by the two seconds while useTime stands still. The tolerance of
        // 0.05 allows for the length of frames.
        Assert.Equal(time + 2, Run.Progress.time, 0.05);
        Assert.Equal(played, Run.Progress.useTime);
        TapOn<GameSettingPanel>("Close");
        Assert.True(Run.Progress.useTime > played);
    }

    [Fact]
    public void Repeated_new_starts_are_dealt_wild_cards()
    {
        Open("DOGCAT");
        var wildCards = new List<int>();
        for (var start = 0; start < 5; start++)
        {
            new GameRestart(RestartTerms.ForCoins).Send();
            wildCards.Add(Run.gridData.data.Count(card => card.IsWild));
        }
        // The number of wild cards matches half the number of restarts, rounded down: the first
        // gives 0, the second and third 1, the fourth and fifth 2.
        Assert.Equal([0, 1, 1, 2, 2], wildCards);
    }
}
