/*
 * Reaches the lands by taps from the home screen and checks the gift of a complete land and the
 * way back from a level. The constructor completes levels, starts the app and waits for the home
 * screen, where each test begins. Steps go through TapUntil, which gets a finder for the node to
 * tap and a condition that ends the step; a finder that gives null makes it a plain wait.
 */
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>The lands as the player reaches them from the home screen.</summary>
public sealed class LandScreenTests : PlayerTest
{
    private readonly ScreenPlayer player;

    public LandScreenTests()
    {
        player = new ScreenPlayer(Host);
        // Levels 1 to 10 fill the first land, so its box is due, while 11 and 12 reach into the
        // second, where level 11 can be picked.
        for (var level = 1; level <= 12; level++) Data<LevelsData>().SetData(level, star: 3, bonus: true, win: true, costExtraNum: 0);
        AppLoader.Begin();
        player.TapUntil("the home screen", static () => null, () => UIMgr.S.FindPanel<HomePanel>() is { noTouch: false, homeWithSwitchPanel: not null });
    }

    [Fact]
    public void A_complete_land_gives_its_box_once()
    {
        var coins = Data<ItemData>().GetItemNum(ItemId.Coin);
        OpenLand("Statue of Liberty");
        // Nothing is tapped here: the box pays by itself when the land opens. The reward panel
        // must also be gone before the back button can be used.
        player.TapUntil("the reward", static () => null, () => Data<LandData>().GetLandReceive(1) && UIMgr.S.FindPanel<RewardPanel>() == null);
        Assert.Equal(coins + 100, Data<ItemData>().GetItemNum(ItemId.Coin));

        player.TapUntil("back", () => Find<LandInfoPanel>("BackBtn"), () => UIMgr.S.FindPanel<LandInfoPanel>() == null);
        OpenLand("Statue of Liberty");
        Host.Tap(Find<LandInfoPanel>("BoxBtn")!);
        // Leaves time for a box that would open late, since the check below expects none.
        Host.Run(3);
        Assert.Null(UIMgr.S.FindPanel<BoxPanel>());
        Assert.Equal(coins + 100, Data<ItemData>().GetItemNum(ItemId.Coin));
    }

    [Fact]
    public void A_level_that_was_picked_in_a_land_leads_back_to_it()
    {
        OpenLand("Sahara Desert");
        player.TapUntil("level 11", () => FindText("11"), () => UIMgr.S.FindPanel<SelectLevelPanel>() != null);
        player.TapUntil("play", () => UIMgr.S.FindPanel<SelectLevelPanel>()?.StartBtn.Node, () => UIMgr.S.FindPanel<GamePanel>() != null);
        // Both land screens must be closed during the level, so the one found at the end was
        // opened by the return.
        Assert.Null(UIMgr.S.FindPanel<LandPanel>());
        Assert.Null(UIMgr.S.FindPanel<LandInfoPanel>());
        UIMgr.S.ClosePanel<GamePanel>();
        player.TapUntil("the land", static () => null, () => UIMgr.S.FindPanel<LandInfoPanel>() != null);
    }

    private void OpenLand(string title)
    {
        player.TapUntil("lands", () => Find<HomeWithSwitchPanel>("Landscapes"), () => UIMgr.S.FindPanel<LandPanel>() != null);
        player.TapUntil(title, () => FindText(title), () => UIMgr.S.FindPanel<LandInfoPanel>() != null);
    }

    /// <summary>
    /// Gives null while the panel is not open, so a step can ask again until it is.
    /// </summary>
    private static Node? Find<T>(string name) where T : AbstractPanel => UIMgr.S.FindPanel<T>()?.Node.FindBelow(name);

    /// <summary>
    /// Compares the whole text, so "11" does not find "110". The first match in the tree wins.
    /// </summary>
    private Node? FindText(string words) => Host.Root.AllBelow<MyText>().FirstOrDefault(text => text.Value == words)?.Node;
}
