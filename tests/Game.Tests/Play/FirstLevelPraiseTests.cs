/*
 * Has the robot win level 1 and expects an active Combo banner half a second after the win.
 */
using Xunit;

namespace MainGame.Tests;

public sealed class FirstLevelPraiseTests : PlayedTest
{
    [Fact]
    public void The_first_level_ends_with_praise_although_it_has_no_result_screen()
    {
        Begin(new(Level: 1));
        Game.Robot.WinLevel(threeStars: false);
        Game.Host.Run(0.5f);
        Assert.NotNull(Game.Host.Root.FindBelow("Combo", activeOnly: true));
    }
}
