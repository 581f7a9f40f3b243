/*
 * Checks that switches can be turned by text or by a typed call, that they go back afterwards, and
 * that one of them decides where the game starts. The values are read back through VersionMgr,
 * which is where the game's answers come from.
 */
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class SwitchTests : PlayerTest
{
    [Fact]
    public void A_turned_switch_is_back_afterwards()
    {
        Switches.Turn("IsHomeSwitch=off");
        Switches.Turn("TopTaskUnlockLevel=5");
        // Disposing the turn brings back the value before it, 5, and not the default, 38; only
        // Restore goes back to the defaults.
        using (Switches.TopTaskUnlockLevel.Turn(7)) Assert.Equal(7, VersionMgr.TopTaskUnlockLevel());
        Assert.Equal((false, 5), (VersionMgr.IsHomeSwitch(), VersionMgr.TopTaskUnlockLevel()));
        Switches.Restore();
        Assert.Equal((true, 38), (VersionMgr.IsHomeSwitch(), VersionMgr.TopTaskUnlockLevel()));
    }

    [Theory]
    [InlineData("IsTopTask3=on")]
    [InlineData("IsTopTask2")]
    [InlineData("IsTopTask2=perhaps")]
    public void A_mistyped_setting_is_refused(string setting) => Assert.Throws<FormatException>(() => Switches.Turn(setting));

    /// <summary>
    /// Level 10 is the last that opens in the level and 11 the first that does not; without the
    /// switch level 4 does not either.
    /// </summary>
    [Theory]
    [InlineData(false, 4, false)]
    [InlineData(true, 4, true)]
    [InlineData(true, 10, true)]
    [InlineData(true, 11, false)]
    public void The_longer_tutorial_starts_in_the_level_up_to_the_tenth(bool isNewGuide, int level, bool isInLevel)
    {
        Switches.IsNewGuide.Turn(isNewGuide);
        Data<LevelsData>().SetCurLevel(level);
        StartGame();
        Host.Run(8);
        Assert.Equal(isInLevel, UIMgr.S.FindPanel<GamePanel>() != null);
    }
}
