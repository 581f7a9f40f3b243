/*
 * Checks that two rewards opened shortly after each other end up in one popup, with one claim and
 * with all four callbacks called. The second request comes either with no time in between or a
 * second later, when the popup is already up.
 */
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class RewardPanelTests : PlayerTest
{
    [Theory]
    [InlineData(0)] // The second reward comes while the popup is still on its way.
    [InlineData(1)]
    public void Rewards_that_come_together_are_taken_together_and_nobody_waits_in_vain(float secondsBetween)
    {
        List<(int, int)> flown = [];
        List<string> heard = [];
        // Each event replaces the list, so rewards that flew in two separate events would leave
        // only the last and fail the comparison.
        EnumEventSystem.S.Register<RewardFly>(fly => flown = fly.Items);
        GameUIHelper.OpenRewardPanel([(ItemId.Coin, 50)], () => heard.Add("first taken"), () => heard.Add("first seen"));
        Host.Run(secondsBetween);
        GameUIHelper.OpenRewardPanel([(ItemId.Coin, 25), (ItemId.Hammer, 1)], () => heard.Add("second taken"), () => heard.Add("second seen"));
        Host.Run(1);

        var popup = UIMgr.S.FindPanel<RewardPanel>()!;
        // Equal items are added up, 50 + 25 = 75 coins, while the hammer gets a tile of its own.
        Assert.Equal(["75", "1"], popup.Node.AllBelow<RewardItem>().Select(tile => tile.Node.Find<MyText>("Item/Count/Label")!.Value));
        Host.Tap(popup.Node.Find("SafeArea/Center/ClaimBtn")!);
        Host.Run(0.5f);
        Assert.Equal([(ItemId.Coin, 75), (ItemId.Hammer, 1)], flown);
        Assert.Equal(["first seen", "second seen", "first taken", "second taken"], heard);
        Assert.False(popup.IsAlive);
    }
}
