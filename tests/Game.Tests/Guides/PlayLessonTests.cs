using Cardwise.Host;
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
        Engine.Current.Late.Add(() => hasFlown |= star is { IsAlive: true, ActiveInHierarchy: true });
        Game.Robot.GoOnUntil("the end of the lesson", () => Data<GuideData>().IsComplete("Bguide_start3"));
        Assert.Equal(isEarned, hasFlown);
    }

    [Fact]
    public void The_first_multiplier_is_given_once()
    {
        Begin(new(Level: 60) { UnseenLessons = ["guide_scoutMul"] });
        for (var visit = 0; visit < 2; visit++)
        {
            Game.Robot.GoToLevel();
            Game.Run(1);
            Assert.Equal(1, Items.GetItemNum(ItemId.DoubleScore));
            Game.Robot.GoHome();
        }
    }

    [Fact]
    public void Words_stay_above_what_they_are_about_when_the_window_changes()
    {
        Begin(new(Level: 11));
        Game.Robot.GoToLevel();
        var words = Game.WaitFor<GuideWildPanel>().Node.Find("SafeArea/Guide1")!.Children[0];
        var gap = GetGap();
        Game.Host.Engine.Resize(new(1080, 2400));
        Game.Step();
        Assert.Equal(gap, GetGap(), 3f);

        float GetGap() => words.WorldCorners().Min(corner => corner.Y) - Game.Find<GamePanel>()!.Wild.Node.WorldCorners().Max(corner => corner.Y);
    }
}
