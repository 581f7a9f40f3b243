/*
 * Opens the panel that waits for a rewarded ad, with a scripted ad source behind it, and checks
 * how the wait ends. The panel reports through a callback, a notice shows up as an event, and a
 * free reward shows up in the player's count.
 */
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class AdWaitingTests : PlayerTest
{
    public AdWaitingTests()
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
        // A value of 2 is ready once the clock has moved on by more than 2, 0 is never ready, and
        // -1 is ready at once but refuses to start.
        AdsMgr.S.Rewarded = new Ads(() => readyAfter < 0 || readyAfter > 0 && Host.Engine.Clock.Time - start > readyAfter, starts: readyAfter > 0);

        // Stays null if the panel never calls back, which is what the case without a reward
        // expects.
        bool? answer = null;
        UIMgr.S.OpenPanel<AdWaitingPanel>(new Action<bool>(earned => answer = earned));
        Host.Run(6);
        Assert.Null(UIMgr.S.FindPanel<AdWaitingPanel>());
        Assert.Equal((isRewarded ? true : null, isRewarded ? 0 : 1, freeLeft), (answer, notices, player.freeRewardCount));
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
