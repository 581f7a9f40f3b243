/*
 * Runs the ad managers against the scripted service and checks which units they request, in what
 * order and after how long. A test sets Service.Fills before StartAds, lets time pass with Pass or
 * Host.Step, and then compares the requests taken with TakeRequests or the last entry of
 * Service.Shown. The first tests cover the fixed list of units, the later ones the choice by
 * floors, which follows what earlier ads have paid.
 */
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>Which units are asked for an ad, and when.</summary>
public sealed class WaterfallTests : ScriptedAdTest
{
    [Theory]
    [InlineData(true, true, "inter-1", "inter-1")]
    [InlineData(false, true, "inter-1 inter-2", "inter-2")]
    [InlineData(false, false, "inter-1 inter-2 inter-3", "inter-spare")]
    public void A_cheaper_unit_is_asked_only_when_the_better_one_has_nothing(bool first, bool others, string asked, string shown)
    {
        // The conditional binds last: inter-1 follows first, and the rest fill if others is true
        // or the unit is inter-spare. With false and false only the spare one has an ad.
        Service.Fills = unit => unit == "inter-1" ? first : others || unit == "inter-spare";
        StartAds();
        Host.Step(10);
        Assert.Equal(asked, TakeRequests("inter"));
        Assert.True(Ads.ShowInter(3, 50));
        Assert.Equal(shown, Service.Shown[0].Unit);
    }

    [Fact]
    public void A_silent_unit_is_passed_over_after_half_a_minute_and_still_counts_when_it_answers()
    {
        Service.Fills = _ => null;
        StartAds();
        // After 29 seconds only inter-1 has been asked, and after 31 inter-2 as well.
        Pass(29);
        Assert.Equal("inter-1", TakeRequests("inter"));
        Pass(2);
        Assert.Equal("inter-2", TakeRequests("inter"));
        // The late answer does not stop the search, as inter-3 is still asked at 61 seconds. It is
        // the only Loaded news in this test, so ShowInter can succeed only through inter-1.
        Service.Tell(new AdNews(AdSignal.Loaded, AdType.Interstitial, "inter-1"));
        Pass(30);
        Assert.Equal("inter-3", TakeRequests("inter"));
        Assert.True(Ads.ShowInter(3, 50));
    }

    [Fact]
    public void A_unit_retries_after_two_and_four_seconds_and_then_only_when_an_ad_is_wanted()
    {
        Service.Fills = _ => false;
        StartAds();
        // The steps add up to 1.5, 2.5, 6, 7.5 and 107.5 seconds. The second request has come by
        // 2.5, the third comes between 6 and 7.5, and then there is none for 100 seconds.
        foreach (var (seconds, asked) in new[] { (1.5, 1), (1, 2), (3.5, 2), (1.5, 3), (100, 3) })
        {
            Pass(seconds);
            Assert.Equal(asked, Asked());
        }
        // The first ShowInter causes a request at once. Another one 29 seconds later does not, and
        // one after 30 seconds does.
        foreach (var (seconds, asked) in new[] { (0, 4), (29, 4), (1, 5) })
        {
            Pass(seconds);
            Ads.ShowInter(3, 50);
            Assert.Equal(asked, Asked());
        }

        int Asked() => Service.Requests.Count(unit => unit == "inter-spare");
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_formats_are_checked_in_turn_and_a_stale_ad_is_replaced(bool hasFloors)
    {
        using var _ = Switches.IsVesk2.Turn(hasFloors);
        // Only the first unit of each list fills, so each format needs a single request to be
        // served.
        Service.Fills = unit => unit.EndsWith("-1", StringComparison.Ordinal);
        StartAds();
        Pass(9);
        Assert.Equal("", TakeRequests("reward"));
        Pass(2);
        Assert.Equal("reward-1", TakeRequests("reward"));
        // The clock stands at 2991 seconds here and nothing is stale yet. By 3091 the interstitial
        // is asked for again while the reward ad no longer counts, and by 3191 the reward ad is
        // replaced too.
        Pass(2980);
        Assert.Equal("", TakeRequests(""));
        Pass(100);
        Assert.Equal(("inter-1", false), (TakeRequests(""), Ads.HasRewardAd()));
        Pass(100);
        Assert.Equal(("reward-1", true), (TakeRequests(""), Ads.HasRewardAd()));
    }

    [Theory]
    [InlineData("5,10,20,40,80,160", 100, 0, "5 4 3")]
    [InlineData("5,10,20,40,80,160", 30, 0, "5 4 3")]
    [InlineData("5,10,20,40,80,160", 15, 0, "4 3 2")]
    [InlineData("5,10,20,40,80,160", 10, 10, "3 2 1")]
    [InlineData("5,10,20,40,80,160", 7, 8, "")]
    [InlineData("5,10", 7, 0, "1 0")]
    [InlineData("90,5,80,60,70", 50, 0, "3 2 0")] // Floors are never sorted.
    public void Up_to_three_floors_fit_a_target(string floors, double target, float minimum, string chosen)
    {
        List<Vesk2AdUnit> units = [.. floors.Split(',').Select(floor => new Vesk2AdUnit { revenue = int.Parse(floor, provider: null) })];
        // The result holds positions in the list, not floors: for the target 15 it is 4 3 2, which
        // are the floors 80, 40 and 20.
        Assert.Equal(chosen, string.Join(' ', NewAdMgr.SelectAdUnits(units, target, minimum, 3).Select(choice => choice.Index)));
    }

    [Theory]
    [InlineData(0, null, null, "inter-1")]
    [InlineData(0.01, null, null, "")] // Below the minimum only the unit of the ad file is left.
    [InlineData(0.025, null, null, "inter-floor-4")]
    [InlineData(0.025, """{ "interstitial2": "1,2,x,50,60,70" }""", null, "inter-floor-5")]
    [InlineData(0.025, """{ "interstitial": "1,2,3,4,5" }""", null, "inter-floor-4")]
    [InlineData(0.025, "{ broken", """{ "interstitial": "25.5" }""", "")]
    [InlineData(0.025, "", """{ "interstitial": "99" }""", "inter-floor-4")]
    [InlineData(0.01, "{}", """{ "interstitial": "little" }""", "inter-floor-3")]
    public void What_an_ad_has_earned_decides_who_is_asked_next(double revenue, string? floors, string? minimums, string asked)
    {
        // Revenue counts in thousandths here: 0.025 is 25, which is just below a minimum of 25.5,
        // so that row expects no floor unit. Its broken floors do not keep the minimum from being
        // read.
        Ads.SetVesk2Config(floors, minimums);
        StartAds();
        Ads.ShowInter(3, 50);
        Service.Pay(revenue);
        Service.Tell(AdSignal.Hidden);
        Host.Step();
        // The fixed list starts again by itself before the floors take over.
        if (revenue > 0) Service.Requests.RemoveAll(unit => unit == "inter-1");
        else Service.Requests.Remove("inter-1");
        // Without revenue only one inter-1 was removed, the request from the start, so the
        // expected inter-1 has to be a second one.
        Assert.Equal(asked, TakeRequests("inter"));
        Host.Step(3);
        AdsMgr.S.ShowInter("inter0", 50);
        Assert.Equal(asked == "" ? "inter-spare" : asked, Service.Shown[^1].Unit);
    }

    [Theory]
    [InlineData(false, 0, 40)]
    [InlineData(true, 24, 50)]
    [InlineData(true, 25, 40)]
    public void A_new_players_target_can_follow_his_last_three_ads(bool isOn, int shown, double target)
    {
        using var _ = Switches.IsVesk2NU.Turn(isOn);
        // The last three average 0.05, which gives the target 50. The 40 matches the average of
        // the last five, 0.04. The change comes between 24 and 25 counted shows.
        Earn(AdType.Interstitial, 0.01, 0.02, 0.03, 0.04, 0.05, 0.06);
        for (var i = 0; i < shown; i++) AdsMgr.S.IncrementAdShowCount(AdType.Interstitial);
        Assert.Equal(target, NewAdMgr.S.GetVesk2AdRevenue(AdType.Interstitial), precision: 6);
    }

    [Fact]
    public void A_unit_that_was_dropped_and_is_chosen_again_works_as_before()
    {
        StartAds();
        // The best unit goes from inter-floor-6 to inter-floor-4 and back, so that inter-floor-6
        // is dropped once and then used again.
        foreach (var (revenue, best) in new[] { (0.5, "inter-floor-6"), (0.025, "inter-floor-4"), (0.5, "inter-floor-6") })
        {
            // Five equal payments push the earlier ones out of the reckoning, so each round starts
            // from its own revenue.
            Earn(AdType.Interstitial, revenue, revenue, revenue, revenue, revenue);
            NewAdMgr.S.LoadVesk2Inter(AdLoadScenario.TimerCheck);
            Host.Step(3);
            var counted = AdsMgr.S.GetAdShowCount(AdType.Interstitial);
            AdsMgr.S.ShowInter("inter0", 50);
            Service.Pay(revenue);
            // The count has to rise by exactly one: a unit that is taken up again must not count
            // one show twice.
            Assert.Equal((best, counted + 1), (Service.Shown[^1].Unit, AdsMgr.S.GetAdShowCount(AdType.Interstitial)));
            Close();
        }
    }

    [Fact]
    public void An_ad_whose_unit_is_dropped_while_it_shows_still_pays_and_closes()
    {
        StartAds();
        Pass(12);
        var isPaid = false;
        Ads.ShowReward(earned => isPaid = earned);
        Service.Pay(0.05);
        // The payment may change the choice of units, and this call makes a new choice while the
        // ad is still open. Rewarded and the closing news must still reach the callback and clear
        // adshow.
        NewAdMgr.S.LoadVesk2Reward(AdLoadScenario.TimerCheck);
        Service.Tell(AdSignal.Rewarded);
        Close();
        Assert.Equal((true, false), (isPaid, Ads.adshow));
    }

    [Fact]
    public void A_fresh_banner_replaces_the_old_one_only_while_one_is_wanted()
    {
        Service.HasBanners = true;
        // With banner-1 empty the second unit is shown first. Once all units fill, banner-1 takes
        // its place, and the old one must be gone from Service.Banners.
        Service.Fills = unit => unit != "banner-1";
        StartAds();
        Ads.ShowBanner();
        Assert.False(AbstractPanel.IsBannerShowing());
        Pass(22);
        Assert.Equal(["banner-2"], Service.Banners);
        Service.Fills = _ => true;
        Pass(20);
        Assert.Equal(["banner-1"], Service.Banners);
        Assert.True(AbstractPanel.IsBannerShowing());

        Ads.HideBanner();
        // The wait is as long as the one that brought the replacement, so a refresh that ignored
        // HideBanner would show up here.
        Pass(20);
        Assert.Empty(Service.Banners);
        Assert.False(AbstractPanel.IsBannerShowing());
    }
}
