/*
 * Checks when GameAdMgr lets an ad come and whom it pays, with scripted ads and a clock that the
 * tests move by hand. Most tests set the player's state first, then start the ads, show one and
 * feed the service's signals back through Service.Tell. Moving Time.Now passes time for caps and
 * offers without running frames; Pass does both, for loading that needs frames.
 */
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>When the game lets an ad come.</summary>
public sealed class AdRuleTests : ScriptedAdTest
{
    private const int AfterLevel = 0, AtRestart = 3;

    /// <summary>
    /// Without remote caps 70 seconds hold at level 50 and 60 at level 101. A range that does not
    /// fit falls to 60, as between 40 and 51, and keys that are no range are skipped. A cap that is
    /// no number brings the built-in 70 back.
    /// </summary>
    [Theory]
    [InlineData(null, 50, AtRestart, 70)]
    [InlineData(null, 101, AtRestart, 60)]
    [InlineData(null, 101, AfterLevel, 70)] // The level just passed counts.
    [InlineData("""{ "23_40": 90, "41_45": 20 }""", 50, AtRestart, 20)] // Above the last range its cap goes on.
    [InlineData("""{ "23_40": 90, "51_60": 20 }""", 50, AtRestart, 60)]
    [InlineData("""{ "a_b": 5, "1_2_3": 5, "40_60": 15 }""", 50, AtRestart, 15)]
    [InlineData("""{ "all": 5 }""", 50, AtRestart, 60)]
    [InlineData("""{ "23_100": "soon" }""", 50, AtRestart, 70)]
    public void An_interstitial_needs_more_than_its_cap_since_the_last_ad_closed(string? remoteCaps, int level, int scene, int cap)
    {
        if (remoteCaps != null) SetRemoteCaps(remoteCaps);
        Data<LevelsData>().SetCurLevel(level);
        StartAds();
        Assert.True(Ads.ShowReward(null));
        // Half a minute on the screen shows that the cap counts from the closing: counted from the
        // showing, a cap of 70 would be over by 100 seconds at the first check.
        Time.Now += TimeSpan.FromSeconds(30);
        Close();

        Time.Now += TimeSpan.FromSeconds(cap);
        Assert.False(Ads.ShowInter(scene, level));
        Time.Now += TimeSpan.FromSeconds(1);
        Assert.True(Ads.ShowInter(scene, level));
    }

    /// <summary>
    /// A return can be counted without an ad: with the purchase the counter goes up and nothing is
    /// shown. An open store, sharing or a showing ad prevents both.
    /// </summary>
    [Theory]
    [InlineData("nothing", 59, false, 0)]
    [InlineData("nothing", 60, true, 1)]
    [InlineData("no ads bought", 60, false, 1)]
    [InlineData("store open", 600, false, 0)]
    [InlineData("store closed", 600, true, 1)]
    [InlineData("sharing", 600, false, 0)]
    [InlineData("ad showing", 600, false, 0)]
    [InlineData("ad closed", 600, true, 1)]
    [InlineData("ad failed", 600, true, 1)]
    public void A_player_who_returns_after_a_minute_gets_an_interstitial(string before, int seconds, bool comes, int counted)
    {
        StartAds();
        Service.FailsToDisplay = before == "ad failed";
        if (before == "no ads bought") PlayerArchitecture.S.GetModel<ItemModel>().ModifyItem(ItemId.NoAds, 1, sendEvent: true);
        ShareSystem.InSharing = before == "sharing";
        if (before.StartsWith("store", StringComparison.Ordinal)) Ads.SetTemporaryAdPause();
        if (before == "store closed") Ads.EndTemporaryAdPause();
        if (before.StartsWith("ad", StringComparison.Ordinal)) Ads.ShowReward(null);
        // These frames let a failed showing come to its end, so it no longer stands in the way of
        // the interstitial.
        Host.Step(3);
        if (before == "ad closed") Close();

        Host.Engine.SetPaused(true);
        Time.Now += TimeSpan.FromSeconds(seconds);
        Host.Engine.SetPaused(false);
        // The flag is static, so it is cleared before the check that may throw; otherwise it would
        // reach other tests.
        ShareSystem.InSharing = false;
        // Shown lists the attempt, which is why "ad failed" expects one although displaying still
        // fails.
        Assert.Equal((comes, counted), (Service.Shown.Exists(ad => ad.Format == AdType.Interstitial), Data<GameData>().watchInter_OpenApp));
    }

    /// <summary>
    /// A second Rewarded pays nothing more, and one that arrives after Hidden still pays. After
    /// DisplayFailed a late Rewarded pays nothing.
    /// </summary>
    [Theory]
    [InlineData(1, AdSignal.Rewarded, AdSignal.Rewarded, AdSignal.Hidden)]
    [InlineData(1, AdSignal.Hidden, AdSignal.Rewarded)]
    [InlineData(0, AdSignal.Hidden)]
    [InlineData(0, AdSignal.DisplayFailed, AdSignal.Rewarded)]
    public void One_showing_pays_at_most_once_and_only_the_first_tap(int paid, params AdSignal[] signals)
    {
        StartAds();
        // Gives better units than the spare time to load, so that the news about the spare below
        // belongs to an ad that is not on the screen.
        Pass(12);
        List<bool> first = [], second = [];
        Assert.True(Ads.ShowReward(first.Add));
        Assert.False(Ads.ShowReward(second.Add));
        Assert.False(Ads.ShowInter(AtRestart, 50));
        Service.Tell(new AdNews(AdSignal.Rewarded, AdType.Reward, "reward-spare"));
        Assert.Empty(first);

        Service.Tell(signals);
        Pass(7);
        Assert.Equal(Enumerable.Repeat(true, paid), first);
        Assert.Empty(second);
        Assert.True(Ads.HasRewardAd());
    }

    [Fact]
    public void News_from_another_thread_waits_for_the_next_frame()
    {
        StartAds();
        var paidOn = 0;
        Ads.ShowReward(_ => paidOn = Environment.CurrentManagedThreadId);
        var other = new Thread(() => Service.Tell(AdSignal.Rewarded));
        other.Start();
        // The signal has been raised before the frame runs. Were the callback called directly,
        // paidOn would hold the other thread's id; without a call it would stay 0.
        other.Join();
        Host.Step();
        Assert.Equal(Environment.CurrentManagedThreadId, paidOn);
    }

    [Fact]
    public void The_offers_of_peace_begin_with_an_interstitial_and_only_once()
    {
        StartAds();
        var shop = Data<ShopData>();
        var end = Time.Now.AddHours(72);
        Ads.ShowInter(AtRestart, 50);
        Close();
        Assert.Equal((end, default), (shop.GetLimitEndTime(48), shop.GetLimitEndTime(49)));

        // Offer 48 is now bought and, after nine days, also past its 72 hours. The next
        // interstitial leaves its end as it was and opens offer 49 for 48 hours.
        Data<IAPSaveData>().purchaseRecord[48] = 1;
        Data<IAPSaveData>().SetDataDirty();
        Time.Now += TimeSpan.FromDays(9);
        Ads.ShowInter(AtRestart, 50);
        Assert.Equal((end, Time.Now.AddHours(48)), (shop.GetLimitEndTime(48), shop.GetLimitEndTime(49)));
    }

    [Fact]
    public void Where_loading_is_delayed_interstitials_are_first_asked_for_after_level_20()
    {
        using var _ = Switches.IsInterReq.Turn(true);
        var levels = Data<LevelsData>();
        // The base constructor has put the player at level 50; this sets him back to the last
        // level without interstitials.
        levels.lanCurLevel[levels.configLanguage] = 20;
        StartAds();
        Ads.LoadIntertitalAndBanner();
        Pass(320);
        Assert.DoesNotContain(Service.Requests, unit => unit.StartsWith("inter", StringComparison.Ordinal));

        // The level moves on before the message is sent, so whoever hears that 20 was passed
        // already finds 21.
        levels.SetCurLevel(21);
        new LevelPass(20).Send();
        Assert.Equal("inter-1", TakeRequests("inter"));
    }

    private void SetRemoteCaps(string caps)
    {
        // The caps are JSON inside a JSON string, so the outer file stays readable even when a
        // test makes the caps themselves unreadable.
        File.WriteAllText(PrivateFolder.Combine(FileRemoteValues.FileName), JsonHelper.ToJson(new { inter_cap_key1 = caps }));
        OutsideServices.RemoteValues.Fetch(TimeSpan.Zero);
        OutsideServices.RemoteValues.Activate();
    }
}
