/*
 * Checks the rules of four holiday offers without any screens: dates, level, pack sizes, purchase
 * counts and the ripening of pumpkins. The tests move Time.Now, write spending into the save,
 * deliver purchases straight to the handler and read the answers of the systems; Shown sums up
 * which offers are on. The constructor gives the player the unlock level and replaces the static
 * IssuedValues.Section so that the seaside packs have store keys, and Dispose restores it for
 * later tests.
 */
using System.Globalization;
using Newtonsoft.Json.Linq;
using TableDataConfig;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class HolidayRulesTests : PlayerTest
{
    /// <summary>The seaside packs are not sold as shipped.</summary>
    internal const string SeasideKeys = """
        { "ProductDataConfig": { "95": { "storeKey_an": "a" }, "96": { "storeKey_an": "b" }, "97": { "storeKey_an": "c" }, "98": { "storeKey_an": "d" } } }
        """;

    /// <summary>
    /// Field initializers run before the constructor's body, so this still catches the section that
    /// the constructor replaces.
    /// </summary>
    private readonly JObject shippedKeys = IssuedValues.Section;

    public HolidayRulesTests()
    {
        IssuedValues.Section = JObject.Parse(SeasideKeys);
        Data<LevelsData>().SetCurLevel(HolidayOffers.UnlockLevel);
    }

    private static EasterBasketSystem Basket => PlayerArchitecture.S.GetSystem<EasterBasketSystem>();

    private static FoolDaySystem Picnic => PlayerArchitecture.S.GetSystem<FoolDaySystem>();

    private static TemporaryEventsModel Events => PlayerArchitecture.S.GetModel<TemporaryEventsModel>();

    /// <summary>
    /// Names the offers that are on, in a fixed order. Comparing the whole string therefore also
    /// proves that no other offer is on; an empty string means none.
    /// </summary>
    private static string Shown => string.Join(' ', new[]
    {
        Picnic.CanShow() ? "picnic" : null, Events.IsCanShowOnceDayBudle() ? "seaside" : null,
        Events.IsCanShowStPatricksDayBudle() ? "voyage" : null, Basket.CanShow() ? "pumpkins" : null,
    }.OfType<string>());

    public override void Dispose()
    {
        IssuedValues.Section = shippedKeys;
        base.Dispose();
    }

    [Theory]
    [InlineData("picnic", "09-05", "09-11")]
    [InlineData("seaside", "09-20", "10-05")]
    [InlineData("voyage", "10-11", "10-17")]
    [InlineData("pumpkins", "10-30", "11-09")]
    public void A_holiday_lasts_from_the_first_instant_of_one_date_to_that_of_another_every_year(string holiday, string start, string end)
    {
        // Both ends belong to the holiday: the picnic is on at 09-11 00:00:00 and gone one second
        // later. Two years show that the dates are not tied to one.
        foreach (var year in (int[])[2025, 2028])
        foreach (var (date, seconds, shown) in ((string, int, string)[])[(start, -1, ""), (start, 0, holiday), (end, 0, holiday), (end, 1, "")])
        {
            SetTime(date, seconds, year);
            Assert.Equal(shown, Shown);
        }
    }

    [Fact]
    public void Holidays_wait_for_the_level_and_open_early_for_a_reviewer()
    {
        // The switch lifts the dates but not the level: nothing at 42, all four at 43.
        using var _ = Switches.IOSChecking.Turn(true);
        // Forgets the unlock level that the constructor has set, so that 42 is what counts.
        Data<LevelsData>().lanCurLevel.Clear();
        Data<LevelsData>().SetCurLevel(42);
        Assert.Equal("", Shown);
        Data<LevelsData>().SetCurLevel(43);
        Restart();
        Assert.Equal("picnic seaside voyage pumpkins", Shown);
    }

    [Fact]
    public void A_pack_that_is_not_sold_is_not_shown()
    {
        IssuedValues.Section = shippedKeys;
        // Well inside the seaside dates, so only the missing store keys can keep it hidden.
        SetTime("09-25");
        Assert.Equal("", Shown);
    }

    [Theory]
    [InlineData(0, 0, 90101, 91401, 72001, 90801)]
    [InlineData(10, 4.99f, 90102, 91402, 72002, 90801)] // A lower bound belongs to its range.
    [InlineData(9.99f, 9.99f, 90102, 91402, 72002, 90802)] // The largest purchase lifts the total's strategy.
    [InlineData(100, 1, 90103, 91403, 72004, 90803)] // And the other way round.
    [InlineData(100, 100, 90103, 91403, 72004, 90803)] // Beyond all ranges of purchases the total decides.
    public void Who_has_spent_more_is_offered_larger_packs_and_keeps_them(float total, float largest, int picnic, int seaside, int voyage, int pumpkins)
    {
        // With the dates lifted all four offers are on together, and one run can compare all four
        // pack ids.
        using var _ = Switches.IOSChecking.Turn(true);
        Data<ShopData>().AddConsumptionAmount(total);
        Data<IAPSaveData>().AddChargeData(new(1, largest, null, null));
        // The second round comes after 1000 more was spent and the game restarted; the ids must be
        // those of the first.
        for (var run = 0; run < 2; run++)
        {
            Assert.Equal("picnic seaside voyage pumpkins", Shown);
            Assert.Equal(
                (picnic, seaside, voyage, pumpkins),
                (Picnic.GetCurGourpId(), Events.GetCurrentOnceDayPackId(), Events.GetCurrentStPatricksDayPackId(), Basket.GetPackId()));
            Data<ShopData>().AddConsumptionAmount(1000);
            Restart();
        }
        // Only a strategy set up for another day takes in the 2000 spent meanwhile, and moves on
        // to the largest pack.
        Events.InitOnceDayStrategy(Events.GetOnceDayServerTime().AddDays(1));
        Assert.Equal(91404, Events.GetCurrentOnceDayPackId());
    }

    /// <summary>
    /// A pack bought twice counts once, except in the voyage, which sells five: three of 84 and two
    /// of 85 count, the third 85 does not. Packs of other holidays do not count.
    /// </summary>
    [Theory]
    [InlineData("09-07", new[] { 79, 79 }, 1, 0, 0, 0)]
    [InlineData("11-02", new[] { 89, 89 }, 0, 0, 0, 1)]
    [InlineData("09-25", new[] { 95, 95 }, 0, 1, 0, 0)]
    [InlineData("10-12", new[] { 84, 84, 84, 85, 85, 85 }, 0, 0, 5, 0)]
    [InlineData("10-12", new[] { 94, 80, 90, 95 }, 0, 0, 0, 0)]
    [InlineData("12-01", new[] { 79, 89 }, 1, 0, 0, 1)] // Paid for in time and delivered late: the gifts come at the next arrival.
    public void Only_the_pack_on_offer_counts_and_only_once(string date, int[] bought, int picnic, int seaside, int voyage, int pumpkins)
    {
        SetTime(date);
        // Asks for the offers first, so that whatever they settle on being shown is in place
        // before the purchases arrive.
        _ = Shown;
        foreach (var shopId in bought) Buy(shopId);
        Assert.Equal(
            (picnic, seaside, voyage, pumpkins),
            (Picnic.GetData().buyCount, Events.GetEventPurchaseCount(TemporaryEventsModel.EVENT_ONCE_DAY),
                Events.GetEventPurchaseCount(TemporaryEventsModel.EVENT_ST_PATRICKS_DAY), Basket.GetData().buyCount));
    }

    /// <summary>
    /// Two units are shown at a time, counted to 10-17 00:00. A full hour is still "1h 0m"; one
    /// second less changes to minutes and seconds.
    /// </summary>
    [Theory]
    [InlineData(-25 * 3600, "1d 1h")]
    [InlineData(-3600, "1h 0m")]
    [InlineData(-3599, "59m 59s")]
    [InlineData(0, "00:00:00")]
    public void The_countdown_runs_out_with_the_holiday(int seconds, string text)
    {
        SetTime("10-17", seconds);
        Assert.Equal(text, Events.GetStPatricksDayLeftTimeStr());
    }

    [Fact]
    public void Five_rounds_of_eggs_open_one_at_a_time_and_end_the_holiday()
    {
        SetTime("11-01");
        // A round has to be bought before its eggs can be opened, and each egg takes 300 seconds.
        // The 28 eggs take 140 minutes, so at the end the date still allows the holiday and only
        // the finished rounds can close it.
        foreach (var (round, eggs) in ((int[])[4, 6, 6, 6, 6]).Index())
        {
            Assert.False(Basket.TryOpenNextEgg());
            Buy(Basket.GetShopId());
            for (var egg = 0; egg < eggs; egg++)
            {
                Assert.True(Basket.CanShow());
                Assert.True(Basket.TryOpenNextEgg());
                Time.Now += TimeSpan.FromSeconds(299);
                // While one egg ripens, no other may be opened, and at 299 seconds this one is not
                // ready either.
                Assert.False(Basket.TryOpenNextEgg() || Basket.HasEggCanRecive());
                Assert.Null(Basket.TryClaim(round, egg));
                Time.Now += TimeSpan.FromSeconds(1);
                Assert.True(Basket.HasEggCanRecive());
                Assert.NotNull(Basket.TryClaim(round, egg));
                // A second claim of the same egg gives nothing.
                Assert.Null(Basket.TryClaim(round, egg));
            }
        }
        Assert.False(Basket.CanShow());
    }

    /// <summary>
    /// Up to 600 seconds ahead, an end time is left alone. Beyond that it is set to 300 seconds
    /// from now, the normal ripening time.
    /// </summary>
    [Theory]
    [InlineData(600, 600)]
    [InlineData(601, 300)]
    public void A_countdown_from_a_wrong_clock_is_pulled_back(int ahead, int left)
    {
        Basket.GetData().SetBonusTime(0, 0, Basket.GetServerTime().AddSeconds(ahead));
        Basket.TryFixEndTime();
        Assert.Equal(left, (Basket.GetData().GetBonusTime(0, 0) - Basket.GetServerTime()).TotalSeconds);
    }

    /// <summary>
    /// Goes by store key directly to the handler, with no store or window between. Ids 95 to 98
    /// rely on the keys in SeasideKeys.
    /// </summary>
    private static void Buy(int shopId) => IAPHandlerController.HandlePurchaseSuccess(GameIAPMgr.S.GetStoreKeyById(shopId), notRestore: false);

    /// <summary>
    /// Seconds may be negative: "09-05" with -1 is 23:59:59 on the day before.
    /// </summary>
    private void SetTime(string date, int seconds = 0, int year = 2025) =>
        Time.Now = DateTime.Parse($"{year}-{date}", CultureInfo.InvariantCulture).AddSeconds(seconds);
}
