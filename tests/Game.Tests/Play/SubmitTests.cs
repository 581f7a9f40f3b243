/*
 * Plays words on small boards and checks what the submit button promises, what it pays and what is
 * recorded. Multipliers are put straight into the progress of the run, and the dictionary is
 * answered by a scripted server that keeps the addresses it was asked for.
 */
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
        // The order of the list does not decide: HalfMore was added after DoubleScore and still
        // goes to the first word.
        foreach (var (word, factor) in new[] { ("DOG", first), ("CAT", second) })
        {
            Spell(word);
            // Must be read before the tap, because submitting empties the tray that the word's
            // score comes from.
            var (before, points) = (Run.score, (int)(Run.Board.Grid.GetWordScore() * factor));
            // The sign after the number keeps +1 from being found in +15.
            Assert.Contains($"+{points}<", Screen.Submit.Node.Find<MyText>("+SubmitTxt")!.Value);
            Host.Tap(Screen.Submit.Node);
            Assert.Equal(before + points, Run.score);
        }
        Assert.Empty(Run.Progress.activeProps);
    }

    /// <summary>TEN is missing in a book.</summary>
    [Theory]
    [InlineData("$SS", "ESS")]
    [InlineData("$ILD", "WILD")]
    [InlineData("$EN", "TEN")]
    public void A_wild_card_is_looked_up_and_recorded_as_the_same_polite_word(string tray, string word)
    {
        var server = new ScriptedServer(_ => ScriptedServer.Say("""{"code":200,"result":{"data":[]}}"""));
        Open(tray + "DOG");
        Spell(tray);
        OutsideServices.Server = server;
        TapOn<GamePanel>("+DicBtn");
        // The signs around the word make sure that it was asked for whole and alone.
        Assert.Contains($"&words={word}&", server.Asked.Single(address => address.AbsolutePath.Contains("get_words")).Query);
        UIMgr.S.ClosePanel<DictionaryPanel>();
        Host.Run(0.5f);
        Host.Tap(Screen.Submit.Node);
        Assert.Equal([word], Run.Progress.findWords);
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
        // Takes the first level from Level on whose bonus goal is one of points, and throws if a
        // hundred levels hold none.
        var level = Enumerable.Range(Level, 100).First(number => System<LevelSystem>().GetLevelConfig(number).bonusType == (int)BonusGoalType.Points);
        SetLevel(level);
        Open("DOGCAT", level);
        // The points of the goal are there before the word, so DOG is sure to reach it whatever it
        // scores.
        Run.Board.AddPoints(Run.Goal!.Number);
        Play("DOG");
        Assert.True(Levels.GetSaveData()!.bonusCompleteEffect);
        Assert.True(Screen.CanTouch(), "The next word can be begun meanwhile.");
    }
}
