/*
 * Checks the rules that turn points and played words into stars, praise and reached goals, without
 * starting a game. The cases lie on both sides of each limit, so a limit moved by one point fails
 * a row.
 */
using Xunit;

namespace MainGame.Tests;

public sealed class ScoreTests
{
    /// <summary>
    /// At level 10 the first star comes at 32 of 80, which is 0.4, the second at 56, which is 0.7,
    /// and the third at the full target. At level 3 a share of 0.3 is enough for the first.
    /// </summary>
    [Theory]
    [InlineData(10, 31, 80, 0)]
    [InlineData(10, 32, 80, 1)]
    [InlineData(10, 55, 80, 1)]
    [InlineData(10, 56, 80, 2)]
    [InlineData(10, 79, 80, 2)]
    [InlineData(10, 80, 80, 3)]
    [InlineData(3, 24, 80, 1)]
    public void Stars_follow_from_the_share_of_the_target(int level, int score, int target, int stars) =>
        Assert.Equal(stars, LevelStars.Count(level, score, target));

    [Theory]
    [InlineData(30, 0)]
    [InlineData(31, 1)]
    [InlineData(51, 2)]
    [InlineData(90, 3)]
    [InlineData(120, 4)]
    [InlineData(121, 5)]
    public void Praise_grows_with_the_points_and_is_never_twice_alike(int points, int bracket)
    {
        Assert.Equal(bracket, WordPraise.GetBracket(points));
        if (bracket == 0) return;
        var praise = new WordPraise(new Random(1));
        // Begins with 1, adds thirty picks and compares each with the one before it, so the first
        // pick must not be 1 either.
        int[] choices = [1, .. Enumerable.Range(0, 30).Select(_ => praise.GetComboIndex(points))];
        Assert.All(choices.Zip(choices.Skip(1)), pair => Assert.NotEqual(pair.First, pair.Second));
    }

    /// <summary>QU is one card, and one letter.</summary>
    [Theory]
    [InlineData(BonusGoalType.Points, "100", false, true)]
    [InlineData(BonusGoalType.Points, "101", false, false)]
    [InlineData(BonusGoalType.Word, "4_2", false, true)]
    [InlineData(BonusGoalType.Word, "5_2", true, false)]
    [InlineData(BonusGoalType.Time, "60", false, false)]
    [InlineData(BonusGoalType.Time, "60", true, true)]
    [InlineData(BonusGoalType.Time, "59", true, false)]
    [InlineData(BonusGoalType.NoWords, "2", true, false)]
    [InlineData(BonusGoalType.NoWords, "3", true, true)]
    [InlineData(BonusGoalType.Submit, "3", false, false)]
    [InlineData(BonusGoalType.Submit, "3", true, true)]
    [InlineData(BonusGoalType.Submit, "2", true, false)]
    [InlineData(BonusGoalType.UseGolden, "3", false, true)]
    [InlineData(BonusGoalType.WordUseGolden, "3", false, false)]
    public void A_goal_is_reached_by_what_was_played(BonusGoalType type, string number, bool isOver, bool isReached)
    {
        // QUICK counts four letters, so it and TRAVEL reach "4_2", while only TRAVEL is long
        // enough for "5_2". Limits on time and on submitted words are reached only once the level
        // is over, as they could still be broken before.
        var played = new LevelSaveData { useTime = 60, submitWordList = ["GO", "QUICK", "TRAVEL"], usedGoldenList = [0, 1, 2] };
        Assert.Equal(isReached, BonusGoal.Read((int)type, number)!.IsReached(played, score: 100, isOver));
    }
}
