using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>Panels that wait for something outside the game.</summary>
public sealed class ServicePanelTests : PlayerTest
{
    public ServicePanelTests()
    {
        ResMgr.S.Init();
    }

    [Theory]
    [InlineData(2, 2, true, 2)] // An ad comes in time.
    [InlineData(0, 2, true, 1)] // None comes, but a free reward is left.
    [InlineData(0, 0, false, 0)]
    [InlineData(-1, 2, true, 1)] // One that is ready and does not start is no reason to give up.
    public void Waiting_for_an_ad_ends_in_a_reward_or_a_notice(int readyAfter, int freeRewards, bool isRewarded, int freeLeft)
    {
        var player = Data<GameData>();
        while (player.freeRewardCount > freeRewards) player.ReduceFreeRewardCount();
        var notices = 0;
        EnumEventSystem.S.Register(EventID.DialogTxt, (_, _) => notices++);
        var start = Host.Engine.Clock.Time;
        // A positive readyAfter is the time in seconds until an ad is ready, and that ad starts.
        // Zero means that none gets ready. A negative one is ready at once but refuses to start.
        AdsMgr.S.Rewarded = new Ads(() => readyAfter < 0 || readyAfter > 0 && Host.Engine.Clock.Time - start > readyAfter, starts: readyAfter > 0);

        bool? answer = null;
        UIMgr.S.OpenPanel<AdWaitingPanel>(new Action<bool>(earned => answer = earned));
        Host.Run(6);
        Assert.Null(UIMgr.S.FindPanel<AdWaitingPanel>());
        // Without a reward the callback is not called at all, so answer stays null and one notice
        // appears. A free reward is used up only when no ad has played: 2 stay 2 with an ad and
        // become 1 without.
        Assert.Equal((isRewarded ? true : null, isRewarded ? 0 : 1, freeLeft), (answer, notices, player.freeRewardCount));
    }

    [Fact]
    public void What_a_player_wrote_stays_until_it_has_arrived()
    {
        var sent = new List<FeedBack>();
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
        // An empty message is not sent.
        Assert.Empty(sent);

        panel.Node.Find("Content/InputField")!.Get<InputField>()!.Value = "More islands!";
        submit.Click();
        Host.Run(1);
        // The sender answered false, so the panel stays open with the text in it.
        Assert.True(panel.IsAlive);

        isOnline = true;
        submit.Click();
        // The second click falls into the sending of the first and must not send again.
        submit.Click();
        Host.Run(1);
        Assert.False(panel.IsAlive);
        // Two messages in all: the failed attempt and a single one for the double click.
        Assert.Equal([new FeedBack(3, 1, "More islands!"), new FeedBack(3, 1, "More islands!")], sent);
    }

    private sealed class Ads(Func<bool> isReady, bool starts) : IRewardedAds
    {
        public bool HasRewardAd() => isReady();

        public bool ShowReward(Action<bool>? callback)
        {
            if (starts) callback?.Invoke(true);
            return starts;
        }
    }
}
