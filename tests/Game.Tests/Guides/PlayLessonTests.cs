using Cardwise.Host;
using Xunit;

namespace MainGame.Tests;

/// <summary>Lessons over the play screen.</summary>
public sealed class PlayLessonTests : PlayedTest
{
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
