/*
 * Sends feedback through a replaced sender that can be switched between failure and success. The
 * panel must stay open until a message has arrived.
 */
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class FeedBackPanelTests : PlayerTest
{
    public FeedBackPanelTests()
    {
        ResMgr.S.Init();
    }

    [Fact]
    public void What_a_player_wrote_stays_until_it_has_arrived()
    {
        var sent = new List<FeedBack>();
        // The sender captures this variable, so setting it later changes the answer of the same
        // sender.
        var isOnline = false;
        PlayerArchitecture.S.GetSystem<FeedBackSystem>().Sender = message =>
        {
            sent.Add(message);
            return Task.FromResult(isOnline);
        };
        UIMgr.S.OpenPanel<FeedBackPanel>(3);
        Host.Run(1);
        var panel = UIMgr.S.FindPanel<FeedBackPanel>()!;
        var submit = panel.Node.Find("Content/SubmitBtn")!.Get<MyButton>()!;
        submit.Click();
        // Nothing has been typed yet, so the click must send nothing.
        Assert.Empty(sent);

        panel.Node.Find("Content/InputField")!.Get<InputField>()!.Value = "More islands!";
        submit.Click();
        Host.Run(1);
        Assert.True(panel.IsAlive);

        isOnline = true;
        submit.Click();
        // A second click before the next step must not send again: the two expected messages are
        // the failed try and one success.
        submit.Click();
        Host.Run(1);
        Assert.False(panel.IsAlive);
        Assert.Equal([new FeedBack(3, 1, "More islands!"), new FeedBack(3, 1, "More islands!")], sent);
    }
}
