/*
 * Checks lessons over the play screen: what they show, what they give and where they lie. Most
 * tests begin at the level of a lesson, let the robot go there and then look at the board, the
 * items or the drawn nodes. Values are taken before and after an action where only the difference
 * matters.
 */
using Cardwise.Host;
using MainGame.Playing;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>Lessons over the play screen.</summary>
public sealed class PlayLessonTests : PlayedTest
{
    [Theory]
    [InlineData(AllLanguage.English, true)]
    [InlineData(AllLanguage.Portuguese, false)]
    public void A_star_flies_only_when_the_word_of_its_lesson_has_earned_one(AllLanguage language, bool isEarned)
    {
        Begin(new(Level: 3) { Language = language });
        var star = Game.WaitFor<Guide3_BPanel>().Node.Find("SafeArea/Guide4/Star")!;
        var hasFlown = false;
        // The star may show for a few frames only, so it is looked at in every frame. It can also
        // be gone with its panel, hence the test for being alive.
        Engine.Current.Late.Add(() => hasFlown |= star is { IsAlive: true, ActiveInHierarchy: true });
        Game.Robot.GoOnUntil("the end of the lesson", () => Data<GuideData>().IsComplete("Bguide_start3"));
        Assert.Equal(isEarned, hasFlown);
    }

    [Fact]
    public void The_first_multiplier_is_given_once()
    {
        Begin(new(Level: 60) { UnseenLessons = ["guide_scoutMul"] });
        // The second visit must leave the count at 1, so the gift is not repeated.
        for (var visit = 0; visit < 2; visit++)
        {
            Game.Robot.GoToLevel();
            Game.Run(1);
            Assert.Equal(1, Items.GetItemNum(ItemId.DoubleScore));
            Game.Robot.GoHome();
        }
    }

    [Fact]
    public void The_hand_of_the_hammer_s_lesson_lies_above_the_cards_and_in_nobody_s_way()
    {
        Begin(new(Level: 21));
        Game.Robot.GoToLevel();
        Game.WaitFor<GuideHammerPanel>();
        Game.Tap(Game.Find<GamePanel>()!.HammerButton.Node);
        Game.WaitUntil("the hand", () => Game.Sees<GamePanel>("HammerMask/Hand"));
        var hand = Sight.Find(Game.Find<GamePanel>()!.Node, "HammerMask/Hand").Single();
        // What comes later in this list is drawn above what comes earlier.
        var drawn = Engine.Current.DrawOrder.Items.ToArray().Select(item => item.Graphic.Node).ToList();
        // The hand must come after the last node that belongs to a card. If it were not drawn at
        // all its index would be -1 and the check would fail.
        Assert.True(drawn.IndexOf(hand) > drawn.FindLastIndex(node => node.GetAbove<CardMono>() != null));
        // The tap lands where the hand is. The lesson completes only if the tap passes through it
        // to the card below.
        Game.Host.Tap(hand.Position);
        Game.WaitUntil("the strike", () => Data<GuideData>().IsComplete("guide_propHammer"));
    }

    /// <summary>Only the English level of the lesson has hard letters, in whose place its own can come.</summary>
    [Theory]
    [InlineData(AllLanguage.English, 36)]
    [InlineData(AllLanguage.Spanish, 36)]
    [InlineData(AllLanguage.Portuguese, 36)]
    [InlineData(AllLanguage.English, 40)]
    public void The_first_shuffle_brings_other_letters(AllLanguage language, int level)
    {
        Begin(new(level) { Language = language, UnseenLessons = ["guide_propShuffle"], Prepare = () => Items.AddItem(ItemId.Shuffle, 2) });
        Game.Robot.GoToLevel();
        // Only level 36 is expected to open the lesson. At level 40 the shuffle is used without
        // it.
        if (level == 36) Game.WaitFor<GuideShufflePanel>();
        var before = GetLetters();
        Game.Tap(Game.Find<GamePanel>()!.Shuffle.Node);
        Game.Tap<PropUsePanel>("Btn");
        Game.Run(1);
        // Letters are compared by their place in the list. With 30 cards, at least 11 places must
        // hold another letter.
        Assert.True(before.Zip(GetLetters()).Count(pair => pair.First != pair.Second) > before.Count / 3);

        // Copies the letters into a new list, so the shuffle cannot change those taken before.
        List<string> GetLetters() => Game.Find<GamePanel>()!.Run.Board.Grid.GetAllItems().ConvertAll(card => card.data.word);
    }

    [Fact]
    public void Words_stay_above_what_they_are_about_when_the_window_changes()
    {
        Begin(new(Level: 11));
        Game.Robot.GoToLevel();
        var words = Game.WaitFor<GuideWildPanel>().Node.Find("SafeArea/Guide1")!.Children[0];
        // The distance from the bottom of the words to the top of the button they describe. It
        // must survive the new window size to within 3 units.
        var gap = GetGap();
        Game.Host.Engine.Resize(new(1080, 2400));
        Game.Step();
        Assert.Equal(gap, GetGap(), 3f);

        float GetGap() => words.WorldCorners().Min(corner => corner.Y) - Game.Find<GamePanel>()!.Wild.Node.WorldCorners().Max(corner => corner.Y);
    }
}
