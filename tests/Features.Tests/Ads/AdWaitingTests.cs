/*
 * Follows a wish for a reward when no ad is loaded: a wait, then an ad, a free reward or a notice.
 * The constructor makes the service leave requests unanswered, so a test decides by its own Loaded
 * signal whether an ad comes.
 */
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class AdWaitingTests : ScriptedAdTest
{
    private readonly List<bool> answers = [];
    private readonly List<string> notices;

    public AdWaitingTests()
    {
        notices = Listen(EventID.DialogTxt);
        // Null is neither an ad nor a refusal: the request stays open.
        Service.Fills = _ => null;
        StartAds();
    }

    /// <summary>
    /// An ad in time leaves both free rewards untouched. Without one, a free reward pays and the
    /// count falls from 2 to 1; with none left there is only the notice.
    /// </summary>
    [Theory]
    [InlineData(true, 2, true, 2)] // An ad comes in time.
    [InlineData(false, 2, true, 1)] // None comes, but a free reward is left.
    [InlineData(false, 0, false, 0)]
    public void Waiting_for_an_ad_ends_in_a_reward_or_a_notice(bool comes, int freeRewards, bool isRewarded, int freeLeft)
    {
        var player = Data<GameData>();
        while (player.freeRewardCount > freeRewards) player.ReduceFreeRewardCount();
        var saves = Listen(EventID.GameLevelSave);

        Assert.False(Ads.ShowReward(answers.Add));
        Host.Run(2);
        if (comes) Service.Tell(new AdNews(AdSignal.Loaded, AdType.Reward, "reward-spare"));
        // With the two seconds before, six have passed, by which time the wait must be over.
        Host.Run(4);
        Assert.Equal((comes, comes ? 1 : 0), (Ads.adshow, saves.Count));
        if (comes) Service.Tell(AdSignal.Rewarded);

        Assert.Null(UIMgr.S.FindPanel<AdWaitingPanel>());
        Assert.Equal(isRewarded ? [true] : [], answers);
        Assert.Equal((isRewarded ? 0 : 1, freeLeft), (notices.Count, player.freeRewardCount));
    }

    [Fact]
    public void Offline_there_is_the_notice_and_no_wait()
    {
        var before = Device.Reachability;
        Device.Reachability = Reachability.Off;
        Ads.ShowReward(answers.Add);
        // Put back before the checks, so a failing one does not leave the device offline for other
        // tests.
        Device.Reachability = before;
        Assert.False(UIMgr.S.IsOpenOrLoading<AdWaitingPanel>());
        Assert.Single(notices);
        Assert.Empty(answers);
    }
}
