using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>The game as a new player meets it, played with taps from the empty data folder on.</summary>
public sealed class RoadTests : PlayerTest
{
    [Fact]
    public void A_new_player_goes_through_the_first_levels_to_the_home_screen_and_on()
    {
        var player = new ScreenPlayer(Host);
        AppLoader.Begin();
        player.Win(1);
        player.Win(2);
        player.Win(3);
        player.GoHome();
        var home = UIMgr.S.FindPanel<HomePanel>()!;
        player.TapUntil("level 4", home.StartBtn.Node.Find("Btn")!, () => UIMgr.S.FindPanel<SelectLevelPanel>() != null);
        player.TapUntil("play", UIMgr.S.FindPanel<SelectLevelPanel>()!.StartBtn.Node, () => UIMgr.S.FindPanel<GamePanel>() != null);
        player.Win(4);
        player.GoHome();
        Assert.Equal(5, Data<LevelsData>().GetCurLevel());
    }
}
