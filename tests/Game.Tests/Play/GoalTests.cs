/*
 * Checks the bonus goal of a level: how its number is read, how played words move it, and how its
 * result is shown, saved and explained. OpenWith writes the goal into the level's config, lays a
 * row of letters and fixes the score of a word, so that outcomes can be worked out by hand.
 * Verdict then reads the result off the screen. Where only the rule matters, BonusGoal is asked
 * directly without a board.
 */
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class GoalTests : LateLevelTest
{
    /// <summary>
    /// The effects come before the bar text, because they decide the goal. Part finds active nodes
    /// only, so an effect that is still hidden counts as none, and an empty string means that no
    /// bar text is shown.
    /// </summary>
    private static string Verdict => Part("WinEffect") != null ? "won" : Part("FailEffect") != null ? "lost" : Part("BarTxt")?.Get<MyText>()!.Value ?? "";

    /// <summary>Each word is worth 40 points, and a last one remains.</summary>
    [Theory]
    [InlineData(BonusGoalType.Points, "100", "DOG CAT", "20")]
    [InlineData(BonusGoalType.Points, "80.9", "DOG CAT", "won")]
    [InlineData(BonusGoalType.Word, "4_2", "DOG BIRD", "1/2")]
    [InlineData(BonusGoalType.Word, "3_2", "DOG BIRD", "won")]
    [InlineData(BonusGoalType.Word, "4_2", "BIRD $UIT", "won")]
    [InlineData(BonusGoalType.NoWords, "4", "DOG", "")]
    [InlineData(BonusGoalType.NoWords, "4", "BIRD", "lost")]
    [InlineData(BonusGoalType.Submit, "6", "DOG CAT", "2/6")]
    [InlineData(BonusGoalType.Submit, "2", "DOG CAT", "<color=#EA171B>2</color>/2")]
    [InlineData(BonusGoalType.Submit, "1", "DOG CAT", "lost")]
    [InlineData(BonusGoalType.Time, "3", "DOG", "lost")]
    public void The_goal_follows_the_words(BonusGoalType type, string number, string words, string shown)
    {
        // U and P stay on the board, so the level does not end with the last word. Two words make
        // 80 points: a goal of 100 still lacks 20, while 80.9 is won, as its fraction is dropped.
        OpenWith(type, number, words.Replace(" ", "") + "UP");
        foreach (var word in words.Split(' ')) Play(word);
        Host.Run(2.3f);
        Assert.Equal(shown, Verdict);
    }

    [Theory]
    [InlineData(BonusGoalType.Head, "4_2", true)]
    [InlineData(BonusGoalType.Head, "5_2", false)]
    [InlineData(BonusGoalType.UseSilver, "3", true)]
    [InlineData(BonusGoalType.UseSilver, "4", false)]
    [InlineData(BonusGoalType.WordUseSilver, "2", true)]
    [InlineData(BonusGoalType.WordUseSilver, "3", false)]
    [InlineData(BonusGoalType.WordUseGolden, "2", false)]
    public void Special_cards_count_for_their_own_goals(BonusGoalType type, string number, bool isReached)
    {
        // Of the head lengths 3, 4 and 6 two reach 4 but just one reaches 5. The silver cards add
        // up to 3 and are spread over two words, so UseSilver stops at 3 and WordUseSilver at 2.
        var played = new LevelSaveData { useHeadList = [3, 4, 6], usedSilverList = [1, 0, 2], usedGoldenList = [1, 1, 0] };
        Assert.Equal(isReached, BonusGoal.Read((int)type, number)!.IsReached(played, score: 0, gameover: false));
    }

    [Fact]
    public void A_goal_that_cannot_be_read_is_none()
    {
        (int Type, string Number)[] goals = [(1, ""), (1, "0"), (1, "0.5"), (1, "many"), (2, "5"), (2, "5_0"), (5, "-3"), (8, "_"), (11, "3")];
        Assert.All(goals, goal => Assert.Null(BonusGoal.Read(goal.Type, goal.Number)));
        // A word goal needs a length and a count, and "5" has no count. The level must then play
        // to its end as one without a goal.
        OpenWith(BonusGoalType.Word, "5", "DOG");
        Assert.Null(Part("+Bonus"));
        Play("DOG");
        WaitFor(IsOpen<SettlePanel>);
        Assert.False(Levels.GetLevelData(Late).Bonus);
    }

    [Fact]
    public void The_medal_comes_without_its_flight_and_is_still_there_after_a_break()
    {
        // Without the panel there is no flight whose landing could bring the medal, so the win has
        // to show by itself.
        UIMgr.S.ClosePanel<EffectPanel>();
        OpenWith(BonusGoalType.Points, "40", "DOGUP");
        Play("DOG");
        WaitFor(() => Verdict == "won");
        Leave();
        OpenWith(BonusGoalType.Points, "40", "DOGUP");
        Assert.Equal("won", Verdict);
    }

    [Fact]
    public void The_banner_gives_way_to_the_next_card_and_the_medal_still_comes()
    {
        OpenWith(BonusGoalType.Points, "40", "DOGUP");
        Play("DOG");
        Node? banner = null;
        WaitFor(() => (banner = UIMgr.S.FindPanel<EffectPanel>()!.FlyRoot.FindBelow("EffectBonusGoal")) != null);
        Host.Run(0.5f);
        Assert.Equal(1, banner!.Get<Group>()!.Alpha);
        Host.Tap(View("U").Node);
        Host.Run(0.3f);
        // Any bar text is turned into an empty string, so the check fails just when the goal
        // already reads as won. The banner has faded by now, but the medal is still to come.
        Assert.Equal((0, ""), (banner.Get<Group>()!.Alpha, Verdict == "won" ? Verdict : ""));
        WaitFor(() => Verdict == "won");
    }

    [Fact]
    public void The_star_of_a_run_that_was_given_up_wins_nothing_for_the_next()
    {
        OpenWith(BonusGoalType.Points, "40", "DOGUP");
        Play("DOG");
        // Restarts while the star of the first run is still in flight. Five seconds are more than
        // it needs to land, and the new run must still lack all 40 points.
        new GameRestart(RestartTerms.ForCoins).Send();
        Host.Run(5);
        Assert.Equal("40", Verdict);
    }

    [Fact]
    public void The_goal_is_explained_at_a_tap_but_not_while_the_cards_are_dealt()
    {
        OpenWith(BonusGoalType.Points, "40", "DOGUP");
        new GameRestart(RestartTerms.ForCoins).Send();
        ClickShortly(Part("+Bonus")!);
        Host.Run(0.3f);
        // That the screen cannot be touched proves the tap fell within the deal; otherwise a
        // missing panel would say little.
        Assert.False(Screen.CanTouch() || IsOpen<GameTipPanel>());
        WaitForDeal();
        Host.Run(0.5f);
        ClickShortly(Part("+Bonus")!);
        WaitFor(IsOpen<GameTipPanel>);
    }

    /// <summary>
    /// The goal has to be in the config before the panel opens, as the run is built from it. The
    /// letters are set apart by spaces for Lay, so "DOGUP" becomes five cards.
    /// </summary>
    private void OpenWith(BonusGoalType type, string number, string letters)
    {
        var config = System<LevelSystem>().GetLevelConfig(Late);
        (config.bonusType, config.bonusNum) = ((int)type, number);
        GameUIHelper.OpenGamePanel(config, Lay(string.Join(' ', letters.ToCharArray())));
        WaitForDeal();
        Screen.TESTScore = 40;
    }
}
