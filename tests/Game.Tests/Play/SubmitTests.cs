using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class SubmitTests : SmallBoardTest
{
    [Theory]
    [InlineData(new int[0], 1, 1)]
    [InlineData(new[] { ItemId.HalfMore }, 1.5, 1)]
    [InlineData(new[] { ItemId.DoubleScore, ItemId.HalfMore }, 1.5, 2)]
    [InlineData(new[] { ItemId.StreakDouble, ItemId.DoubleScore }, 2, 2)]
    public void Each_word_uses_up_one_multiplier_and_earns_what_its_button_said(int[] multipliers, double first, double second)
    {
        Open("DOGCATSUN");
        Run.Progress.activeProps.AddRange(multipliers);
        foreach (var (word, factor) in new[] { ("DOG", first), ("CAT", second) })
        {
            Spell(word);
            var (before, points) = (Run.score, (int)(Run.Board.Grid.GetWordScore() * factor));
            Assert.Contains($"+{points}<", Screen.Submit.Node.Find<MyText>("+SubmitTxt")!.Value);
            Host.Tap(Screen.Submit.Node);
            Assert.Equal(before + points, Run.score);
        }
        Assert.Empty(Run.Progress.activeProps);
    }

    [Fact]
    public void A_wild_card_is_recorded_as_a_polite_word()
    {
        Open("$SSDOG");
        Play("$SS");
        Assert.Equal(["ESS"], Run.Progress.findWords);
    }

    [Fact]
    public void What_is_no_word_stays_in_the_tray()
    {
        Open("DOGCAT");
        Play("GDT");
        Assert.Equal((0, "GDT", false), (Run.score, Run.Board.Grid.GetSelectWord().word, Screen.Submit.IsReady));
    }

    [Fact]
    public void The_goal_that_a_word_reaches_is_saved_as_celebrated()
    {
        var level = Enumerable.Range(Level, 100).First(number => System<LevelSystem>().GetLevelConfig(number).bonusType == (int)BonusGoalType.Points);
        SetLevel(level);
        Open("DOGCAT", level);
        Run.Board.AddPoints(Run.Goal!.Number);
        Play("DOG");
        Assert.True(Levels.GetSaveData()!.bonusCompleteEffect);
        Assert.True(Screen.CanTouch(), "The next word can be begun meanwhile.");
    }
}
