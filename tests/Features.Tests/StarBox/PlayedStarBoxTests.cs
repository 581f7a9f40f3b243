/*
 * Follows a level's stars on their way to the box on the home screen. Each test wins a level,
 * checks that the box still shows the old number on arrival at home, and then waits for the new
 * one. ReadStars takes the number from the screen, not from saved data, because the delay is
 * visible only there.
 */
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
    }

    [Fact]
    public void A_box_opens_when_the_stars_that_fill_it_have_arrived()
    {
        Begin(new(Level: 30) { Prepare = () => PlayerArchitecture.S.GetModel<ItemModel>().AddStar(7) });
        Game.Robot.GoHome();
        Assert.Equal(7, ReadStars());
        Game.Robot.WinLevel(threeStars: true);
        Game.Robot.GoOnUntil("home", UIMgr.S.IsBackHomePanel);
        // The first box needs 9 stars. Until the 3 new ones land it shows 7 and has no red dot;
        // afterwards it shows 10 and opens.
        Assert.Equal(7, ReadStars());
        Assert.False(Game.Sees<HomePanel>("Box/RedPoint"));
        Game.WaitUntil("the stars", () => Game.Sees<HomePanel>("Box/RedPoint"));
        Game.WaitFor<BoxPanel>();
        Assert.Equal(10, ReadStars());
    }

    /// <summary>
    /// Takes the part before the slash, so "7/9" gives 7.
    /// </summary>
    private int ReadStars() => int.Parse(Game.Read<HomePanel>("Box/Text").Split('/')[0]);
}
