using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class PlayedStarBoxTests : PlayedTest
{
    [Fact]
    public void The_stars_of_a_level_count_when_they_have_flown_to_the_box()
    {
        Begin(new(Level: 30));
        Game.Robot.GoHome();
        var before = ReadStars();
        Game.Robot.WinLevel();
        Game.Robot.GoOnUntil("home", UIMgr.S.IsBackHomePanel);
        Assert.Equal(before, ReadStars());
        Game.WaitUntil("the stars", () => ReadStars() == before + 3);

        int ReadStars() => int.Parse(Game.Read<HomePanel>("Box/Text").Split('/')[0]);
    }
}
