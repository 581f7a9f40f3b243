/*
 * Runs AdsMgr on scripted ads and checks how it reads its ad file, picks a unit and keeps its
 * revenue tallies. Start writes a file to the private folder and gives AdsMgr some frames to load
 * it, while StartAds works with the shipped units. ReadTallies puts a new AdsMgr in the place of
 * the singleton and lets it load what was saved, so a later Earn pays into the new one.
 */
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>The ad file, the choice among its units, and the tallies.</summary>
public sealed class AdLayerTests : ScriptedAdTest
{
    /// <summary>
    /// By priority the lowest number with an ad wins, and the earlier row wins a tie: a (1) has
    /// none, so b (2) goes before c (3). A misspelt type or platform, or a number for a type, costs
    /// only its own row, which leaves e. By platform rate TradPlus goes first even from the last
    /// row; where its unit has no ad, Admob serves.
    /// </summary>
    [Theory]
    [InlineData("Max Reward c 3, Max Reward a 1, Max Reward b 2", AdShowStrategy.Priority, "b")] // Unit a gets no ad.
    [InlineData("Max Reward d 1, Max Reward c 1, Max Reward b 1", AdShowStrategy.Priority, "d")]
    [InlineData("Max Rewrad b 1, Nax Reward c 1, Max 2 d 1, Max Reward e 2", AdShowStrategy.Priority, "e")]
    [InlineData("Max Reward b 1, Admob Reward c 1, TradPlus Reward d 1", AdShowStrategy.PlatformRate, "d")]
    [InlineData("TradPlus Reward a 1, Admob Reward c 1", AdShowStrategy.PlatformRate, "c")]
    [InlineData("Max Reward b 1", AdShowStrategy.PlatformRate, "b")]
    public void The_strategy_chooses_among_the_rows_that_can_be_read(string rows, AdShowStrategy strategy, string shown)
    {
        var units = rows.Split(", ").Select(row => row.Split(' '))
            .Select(row => new { platformName = row[0], adTypeName = row[1], adUnit = row[2], priority = row[3], sceneName = "reward0" });
        Service.Fills = unit => unit != "a";
        // The platform without units stands first, so a reader that gave up there would not reach
        // Max.
        Start($$"""[{ "enable": true, "platformName": "Nobody" }, { "enable": true, "platformName": "Max", "adConfigs": {{JsonHelper.ToJson(units)}} }]""");
        AdsMgr.S.SetAdShowStrategy(strategy);
        Assert.True(Ads.ShowReward(null));
        Assert.Equal(shown, Service.Shown[0].Unit);
    }

    /// <summary>
    /// Text that is not JSON, the empty text included, is logged as an error. A readable list
    /// without an enabled platform is not.
    /// </summary>
    [Theory]
    [InlineData("[{ \"enable\": tr", true)]
    [InlineData("", true)]
    [InlineData("""[null, { "enable": false, "platformName": "Max" }]""", false)]
    public void Without_a_platform_nothing_is_ever_ready(string file, bool isLogged)
    {
        var errors = ListenToErrors();
        Start(file);
        Pass(15);
        Assert.Equal(isLogged, errors.Any(line => line.Contains("ads.json")));
        Assert.Empty(Service.Requests);
        Assert.False(Ads.HasRewardAd());
        Assert.False(Ads.ShowInter(3, 50));
    }

    [Fact]
    public void The_tallies_take_only_money_and_outlive_the_program()
    {
        StartAds();
        Ads.ShowReward(null);
        // -1, NaN and infinity are dropped. 1 to 6 make 21, and the banner's 0.5 makes 21.5. The
        // last five, 2 to 6, average 4; the last three, 4 to 6, average 5. The count is 6 after a
        // single showing because it follows the accepted payments.
        foreach (var revenue in new[] { 1, 2, -1, 3, double.NaN, 4, 5, double.PositiveInfinity, 6 }) Service.Pay(revenue);
        Earn(AdType.Banner, 0.5);
        Host.Step();

        var next = ReadTallies();
        Assert.Equal((21.5, 4.0, 5.0, 6), (next.ltv, next.GetLast5AverageAdRevenue(AdType.Reward), next.GetLast3AverageAdRevenue(AdType.Reward), next.GetAdShowCount(AdType.Reward)));
        // The banner's money is in the lifetime sum, but its payment does not count as a shown ad.
        Assert.Equal((0.0, 0), (next.GetLast5AverageAdRevenue(AdType.Interstitial), next.GetAdShowCount(AdType.Banner)));
    }

    [Theory]
    [InlineData("much", "{ \"Reward\": [1,")]
    [InlineData("NaN", """{ "Reward": null }""")]
    [InlineData("-3", """{ "Reward": [NaN, -1] }""")]
    public void Unreadable_tallies_start_at_nothing(string lifeTime, string lastFive)
    {
        Preferences.SetText("life_time_ad_value", lifeTime);
        Preferences.SetText("last_5_ad_revenue", lastFive);
        var tallies = ReadTallies();
        Earn(AdType.Reward, 2);
        // The average divides by the payments there are: a single 2 gives 2, not 2 / 5.
        Assert.Equal((2.0, 2.0), (tallies.ltv, tallies.GetLast5AverageAdRevenue(AdType.Reward)));
    }

    [Theory]
    [InlineData(23, 1)]
    [InlineData(25, 0)]
    public void The_first_dollar_is_reported_once_and_only_on_the_first_day(int hours, int reports)
    {
        var analytics = ScriptedAnalytics.Install();
        VersionMgr.S.HandlerVersion();
        FirebaseMgr.S.Init();
        EventReportMgr.S.Init(ReportAdapters.ConfigFile, ReportAdapters.Create);
        StartAds();
        Time.Now += TimeSpan.FromHours(hours);
        Earn(AdType.Reward, 0.5);
        Assert.DoesNotContain("D0_LTV_1", analytics.Heard);
        // The sum goes 0.5, 1, 1.5: the second payment reaches the dollar, and the third must not
        // report it again.
        Earn(AdType.Reward, 0.5, 0.5);
        Assert.Equal(reports, analytics.Heard.Count(heard => heard == "D0_LTV_1"));
        Assert.Contains("ad_impression_revenue value=0.5, currency=USD, adNetwork=test, precisionType=test, format=Reward", analytics.Heard);
    }

    [Fact]
    public void A_missing_ad_file_is_logged_and_the_shipped_one_serves()
    {
        var errors = ListenToErrors();
        Host.Step();
        AdsMgr.S.Init("GameConfig/nowhere", onlyPullRewardedAfterInit: false).Forget();
        Host.Step(8);
        Assert.Contains("GameConfig/nowhere.json", Assert.Single(errors));
        Assert.True(Ads.HasRewardAd());
    }

    private void Start(string file)
    {
        // Init takes the path without its extension, so .json is added only for writing.
        var name = PrivateFolder.Combine("ads");
        File.WriteAllText(name + ".json", file);
        Host.Step();
        AdsMgr.S.Init(name, onlyPullRewardedAfterInit: false).Forget();
        Host.Step(8);
    }

    /// <summary>As the next run of the program finds them.</summary>
    private AdsMgr ReadTallies()
    {
        Host.Step();
        var next = AdsMgr.ResetInstance();
        AllSingletons.AddSingleton(next);
        next.Init("GameConfig/ad_configs", onlyPullRewardedAfterInit: true).Forget();
        return next;
    }
}
