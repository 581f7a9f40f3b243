/*
 * Opens the counter twice and checks each time that it outlasts its closeFlag by 0.4 seconds but
 * not by 0.6.
 */
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class PropPanelTests : LateLevelTest
{
    [Fact]
    public void The_counter_stays_until_it_may_go_and_then_a_moment_longer_each_time()
    {
        // The second round would fail if the delay did not start afresh.
        for (var opening = 0; opening < 2; opening++)
        {
            UIMgr.S.OpenPanel<PropPanel>(null, ItemId.Coin, 5);
            WaitFor(IsOpen<PropPanel>);
            Host.Run(1);
            UIMgr.S.FindPanel<PropPanel>()!.closeFlag = true;
            Host.Run(0.4f);
            Assert.True(IsOpen<PropPanel>());
            Host.Run(0.2f);
            Assert.False(IsOpen<PropPanel>());
        }
    }
}
