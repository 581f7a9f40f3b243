/*
 * Plays levels through the real screens to check what a streak of full-star wins brings, what it
 * risks and how it survives interruptions. Each test sets the grade with BeginStreak, then deals
 * or opens a level and compares Player.fullStarLevels, the coins, the active props or the piles
 * with what that grade should give. The grade must be set before the level starts, because the
 * gift is handed out during the deal. Tests that need a finished level go through Win, which sets
 * the score and clears the board whatever was dealt.
 */
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class WinStreakTests : LateLevelTest
{
    private const int AllStars = 5000, TwoStars = 180;

    /// <summary>
    /// Counts the cards in both stacks beyond the number that the level itself configures, so 0
    /// means that the gift brought no cards. With extraNum cards from the level and a gift of grade
    /// 3, the result is 4.
    /// </summary>
    private static int PileCards => Run.Board.Extra.leftCardStack.Count + Run.Board.Extra.rightCardStack.Count - Run.config.extraNum;

    /// <summary>
    /// Rows of the same grade expect the same gift, however its show goes: grade 3 pays 30 coins,
    /// DoubleScore and 4 cards whether the show is cut off, missing or clicked away.
    /// </summary>
    [Theory]
    [InlineData(1, 20, ItemId.HalfMore, 0, "shown")]
    [InlineData(2, 25, ItemId.DoubleScore, 2, "shown")]
    [InlineData(3, 30, ItemId.DoubleScore, 4, "cut off")]
    [InlineData(3, 30, ItemId.DoubleScore, 4, "not shown")]
    [InlineData(2, 25, ItemId.DoubleScore, 2, "failing")]
    [InlineData(3, 30, ItemId.DoubleScore, 4, "clicked away")]
    public void The_gift_arrives_whole_and_once_whatever_becomes_of_its_show(int grade, int coins, int multiplier, int cards, string show)
    {
        BeginStreak(grade);
        SetCoins(1000);
        var effects = UIMgr.S.FindPanel<EffectPanel>()!;
        if (show == "not shown") effects.CloseSelfPanel();
        if (show == "failing") Break(EventID.ScoutGiftAnim);
        var deals = Listen(EventID.DealCardFinish);
        Deal("DOG", Late);
        // The interruptions below must hit the show after the cards are dealt, so the test first
        // waits for exactly one finished deal.
        WaitFor(() => deals.Count == 1);
        if (show == "cut off")
        {
            // The level is left in the middle of the show. One second later nothing may be left on
            // the fly root, and the second deal must not pay again.
            Host.Run(1.5f);
            Screen.CloseSelfPanel();
            Host.Run(1);
            Assert.Empty(effects.FlyRoot.Children);
            Deal("DOG", Late);
        }
        if (show == "clicked away") Assert.InRange(ClickUntil(Screen.CanTouch), 0.1f, 1.2f);
        WaitForDeal();

        // A gift paid twice would show here: grade 3 must end at 1030 coins and not at 1060, even
        // after the second deal of the cut off case.
        Assert.Equal((1000 + coins, cards), (Items.GetCoinNum(), PileCards));
        Assert.Equal([multiplier], Run.Progress.activeProps);
        Assert.NotNull(Part("+SubmitMul"));
        // The gift cards must exist on the screen as well as in the data, or the player could not
        // take them.
        Assert.All(Run.Board.Extra.leftCardStack, card => Assert.NotNull(Screen.Board.FindMono(card)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_click_on_play_waits_for_the_streak_unless_the_popup_closes(bool closes)
    {
        BeginStreak(2);
        SelectLevelPanel.Open(Late);
        WaitFor(IsOpen<SelectLevelPanel>);
        Host.Run(0.4f);
        Host.Tap(UIMgr.S.FindPanel<SelectLevelPanel>()!.StartBtn.Node);
        // The tap has been made, yet 0.8 seconds later the popup must still be there, since the
        // start is held back for the streak.
        Host.Run(0.8f);
        Assert.True(IsOpen<SelectLevelPanel>());
        // Closing the popup during the wait must cancel the pending start, so GamePanel may not
        // open in the three seconds that follow.
        if (closes) UIMgr.S.ClosePanel<SelectLevelPanel>();
        Host.Run(3);
        Assert.Equal(!closes, IsOpen<GamePanel>());
    }

    /// <param name="retryPoints">0 for a player who takes the result as it is.</param>
    [Theory]
    [InlineData(1, AllStars, 0, 2)]
    [InlineData(3, AllStars, 0, 3)]
    [InlineData(2, 1, 0, 0)]
    [InlineData(2, TwoStars, 0, 0)]
    [InlineData(2, 1, AllStars, 3)]
    [InlineData(2, 1, 1, 0)]
    public void The_grade_follows_the_stars_and_one_free_retry(int grade, int points, int retryPoints, int nextGrade)
    {
        // In the rows, full stars raise the grade by one but not past 3, and anything less drops
        // it to 0 unless the retry makes up for it: grade 2 with 1 point and then 5000 ends at 3,
        // with 1 point twice at 0.
        BeginStreak(grade);
        Open("DOG", Late);
        Win(points);
        if (points != AllStars)
        {
            WaitFor(IsOpen<FreeRetryPanel>);
            Host.Run(0.5f);
            TapOn<FreeRetryPanel>(retryPoints > 0 ? "TryBtn" : "Close");
        }
        if (retryPoints > 0)
        {
            WaitForDeal();
            // The retry is still played with the gift of grade 2, so the grade has not been lost
            // at this point.
            Assert.Equal([ItemId.DoubleScore], Run.Progress.activeProps);
            Win(retryPoints);
        }
        // No second offer is answered here: after the retry, or after closing the offer, the
        // result has to come by itself.
        WaitFor(IsOpen<SettlePanel>);
        Assert.Equal(nextGrade, Player.fullStarLevels);
    }

    [Fact]
    public void A_player_who_is_further_on_in_another_language_gets_the_gift_and_the_retry_too()
    {
        BeginStreak(3);
        // Both stored levels now lie 100 beyond the one that is played. Neither the gift nor the
        // retry may depend on this level being higher than them.
        Player.SetScoutGiftGradeLevel(Late + 100);
        Player.SetRecoverScoutGiftGradeLevel(Late + 100);
        Open("DOG", Late);
        WaitForDeal();
        Assert.Equal([ItemId.DoubleScore], Run.Progress.activeProps);
        Win(1);
        WaitFor(IsOpen<FreeRetryPanel>);
    }

    [Fact]
    public void Levels_that_are_won_already_get_no_gift_and_put_nothing_at_stake()
    {
        BeginStreak(3);
        SetCoins(1000);
        foreach (var level in (int[])[12, 13])
        {
            Open("DOG", level);
            Host.Run(1);
            WaitForDeal();
            // The coins stay at 1000 and no prop is active, although grade 3 would otherwise give
            // 30 coins and DoubleScore.
            Assert.Equal((1000, 0), (Items.GetCoinNum(), Run.Progress.activeProps.Count));
        }
        Win(1);
        // Waits for either panel, so that a retry offered by mistake fails in the comparison below
        // and not by running out of time.
        WaitFor(() => IsOpen<SettlePanel>() || IsOpen<FreeRetryPanel>());
        Assert.Equal((3, false), (Player.fullStarLevels, IsOpen<FreeRetryPanel>()));
    }

    [Theory]
    [InlineData(1, 2)]
    [InlineData(AllStars, 3)]
    public void The_first_lessons_of_another_language_raise_the_grade_and_never_end_the_streak(int points, int grade)
    {
        SetLevel(2);
        BeginStreak(2);
        Player.ModifyScoutGiftPassLevelNum(7);
        Open("DOG", 2);
        // The points go in before the word, because the word finishes the lesson. The first row
        // adds -99 and the second 4900.
        Run.Board.AddPoints(points - 100);
        Play("DOG");
        WaitFor(() => Run.level == 3);
        // The pass count starts at 7 and moves with the grade: a poor result leaves 2 and 7, full
        // stars give 3 and 8.
        Assert.Equal((grade, grade + 5), (Player.fullStarLevels, Player.scoutGiftPassLevelNum));
    }

    [Fact]
    public void A_lesson_that_has_no_word_left_costs_no_streak()
    {
        SetLevel(3);
        BeginStreak(2);
        var restarts = Listen(EventID.GameRestart);
        Deal("XQ", 3);
        WaitFor(() => restarts.Count == 1);
        // The restart has been announced; the extra half second would reveal a loss of the grade
        // that comes after it.
        Host.Run(0.5f);
        Assert.Equal(2, Player.fullStarLevels);
    }

    /// <summary>Whatever was dealt: the last card goes by a tap with the hammer, the others unseen.</summary>
    private void Win(int points)
    {
        var grid = Run.Board.Grid;
        // The points must be in before the last card goes, since clearing the board settles the
        // level with the score it has then. The loop stops at one card to leave that one for the
        // tap.
        Run.Board.AddPoints(points);
        while (grid.GetRemainCardCount() > 1) grid.Hammer(grid.GetHammerCards()[0]);
        // The player may own no hammer, so one is added before the button is pressed.
        Items.AddItem(ItemId.Hammer, 1);
        Press(Screen.HammerButton);
        Press(Screen.Board.GetMono(grid.GetHammerCards()[0]));
    }
}
