/*
 * Compares the exact sequence of analytics lines for an ad that is shown and for one that fails to
 * show. The constructor starts the reporters and the ads and then empties the record, so each test
 * begins with the wish for an ad. Heard narrows the record to the lines about ads and keeps their
 * order.
 */
using Xunit;

namespace MainGame.Tests;

/// <summary>What analytics hears of one ad, and in which order.</summary>
public sealed class AdReportTests : ScriptedAdTest
{
    private const string Interstitial = "format=Interstitial, id=inter-1, layer=1001";
    private const string Reward = "format=Reward, id=reward-spare, layer=0";

    private readonly ScriptedAnalytics analytics = ScriptedAnalytics.Install();

    public AdReportTests()
    {
        FirebaseMgr.S.Init();
        EventReportMgr.S.Init(ReportAdapters.ConfigFile, ReportAdapters.Create);
        StartAds();
        // The first loads have already been reported; their lines would otherwise head the
        // expected lists.
        analytics.Heard.Clear();
    }

    private IEnumerable<string> Heard => analytics.Heard.Where(line => line.Contains("ad_", StringComparison.Ordinal));

    [Fact]
    public void An_interstitial_is_followed_from_the_wish_to_the_next_load()
    {
        Ads.ShowInter(scene: 0, level: 49);
        Host.Step();
        // A payment of 0 is reported too, and ad_show follows it in the list.
        Service.Pay(0);
        Service.Tell(AdSignal.Clicked);
        Close();
        Assert.Equal(
        [
            "pass_level_interstitial_ad_prepare",
            "game_interstitial_ad_prepare Level_Num=49, type=inter0",
            "pass_level_interstitial_ad_show",
            "ad_impression_revenue value=0, currency=USD, adNetwork=max_net, precisionType=exact, format=Interstitial",
            $"ad_show {Interstitial}, value=0, value_cal=0, scene=1",
            "game_interstitial_ad_show platform=max, Level_Num=49",
            $"game_ad_click {Interstitial}",
            $"game_ad_close {Interstitial}",
            $"ad_request {Interstitial}, scene=3, value_cal=0",
            $"ad_loaded {Interstitial}, retry_count=0, scene=3, value_cal=0",
        ], Heard);
    }

    /// <summary>
    /// The order differs by format: an interstitial reports the failure before it asks for the next
    /// ad, a reward asks first. Scene 3 has no pass_level lines, unlike scene 0 above.
    /// </summary>
    [Theory]
    [InlineData(AdType.Interstitial,
        "game_interstitial_ad_prepare Level_Num=50, type=inter0",
        "ad_show_failed platform=max, type=Interstitial, msg=",
        $"ad_request {Interstitial}, scene=2, value_cal=0",
        "ad_load_failed platform=max, type=interstitial, msg=, id=inter-1, layer=1001, scene=2, value_cal=0")]
    [InlineData(AdType.Reward,
        "game_reward_ad_prepare Level_Num=50",
        $"ad_request {Reward}, scene=2, value_cal=0",
        "ad_show_failed platform=max, type=reward, msg=",
        "ad_load_failed platform=max, type=reward, msg=, id=reward-spare, layer=0, scene=2, value_cal=0")]
    public void An_ad_that_does_not_show_is_reported_and_asked_for_again(AdType format, params string[] heard)
    {
        (Service.FailsToDisplay, Service.Fills) = (true, _ => false);
        // The ads loaded in the constructor are still there to be shown, so the call answers true
        // and the failure comes afterwards. The next request then finds no ad.
        Assert.True(format == AdType.Reward ? Ads.ShowReward(null) : Ads.ShowInter(scene: 3, level: 50));
        Host.Step(5);
        Assert.Equal(heard, Heard);
    }
}
