/*
 * Checks when the small reward bubbles close and what happens to the press that closes them. A
 * RewardPanel serves as the thing underneath: its claim callback shows whether a press got
 * through, or opens the bubble itself. IsShown then tells whether either kind of bubble is still
 * there.
 */
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class RewardBubbleTests : PlayerTest
{
    [Theory]
    [InlineData("a prize", true)]
    [InlineData("an offer", true)]
    [InlineData("a prize in a lesson", false)]
    public void A_press_elsewhere_closes_it_and_is_heard_there(string what, bool closes)
    {
        var heard = 0;
        GameUIHelper.OpenRewardPanel([(ItemId.Coin, 50)], () => heard++);
        Host.Run(1);
        var button = UIMgr.S.FindPanel<RewardPanel>()!.Node.Find("SafeArea/Center/ClaimBtn")!;
        if (what == "an offer") RewardTipIAPPanel.Open(default, [(ItemId.Coin, "50")]);
        else RewardTipPanel.Open(default, [(ItemId.Coin, 50)], closesAtTap: closes, closesItself: closes);
        Host.Run(1);
        Host.Tap(button);
        // The button underneath hears the press once in every row; only the bubble of a lesson,
        // opened with both closing flags off, stays.
        Assert.Equal((1, !closes), (heard, IsShown));
    }

    /// <summary>A quick click can begin and end within one frame.</summary>
    [Fact]
    public void The_click_that_opens_it_leaves_it_open()
    {
        GameUIHelper.OpenRewardPanel([(ItemId.Coin, 50)], () => RewardTipPanel.Open(default, [(ItemId.Coin, 50)]));
        Host.Run(1);
        Host.Engine.Pointer.MoveTo(UIMgr.S.FindPanel<RewardPanel>()!.Node.Find("SafeArea/Center/ClaimBtn")!.Position);
        // No frame runs between press and release, so the engine sees both at once. The bubble
        // opened by this click must not take the same click as a press elsewhere.
        Host.Engine.Pointer.Press();
        Host.Engine.Pointer.Release();
        Host.Run(0.5f);
        Assert.True(IsShown);
    }

    /// <summary>In a list it would go on pointing at the place from which its gift has gone.</summary>
    [Fact]
    public void The_wheel_closes_what_points_at_something()
    {
        RewardTipPanel.Open(default, [(ItemId.Coin, 50)]);
        GameTipPanel.Open(default, "a gift");
        Host.Run(1);
        // Both must be open before the wheel turns, or finding them closed afterwards would prove
        // nothing.
        Assert.True(IsShown && UIMgr.S.IsOpenOrLoading<GameTipPanel>());
        Host.Engine.Pointer.TurnWheel(new(0, -1));
        Host.Run(0.1f);
        Assert.False(IsShown || UIMgr.S.IsOpenOrLoading<GameTipPanel>());
    }

    /// <summary>
    /// A panel that is still loading counts as shown, so false also means that none is on its way.
    /// </summary>
    private static bool IsShown => UIMgr.S.IsOpenOrLoading<RewardTipPanel>() || UIMgr.S.IsOpenOrLoading<RewardTipIAPPanel>();
}
