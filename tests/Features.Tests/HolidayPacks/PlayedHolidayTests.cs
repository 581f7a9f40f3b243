/*
 * Plays the holiday offers on the screen, from the tile on the home page through payment to the
 * collected reward, including kills, cancelled payments and holidays that end meanwhile. BeginOn
 * starts the game at noon of a date with a store that has prices; Open, Buy, TakeReward and TapEgg
 * are the player's steps, each waiting for what it needs. Gifts are checked by the change in
 * Belongings. Some tests change the static IssuedValues.Section, so Dispose puts it back.
 */
using Cardwise.Host;
using Newtonsoft.Json.Linq;
using TableDataConfig;
using MainGame.Playing;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class PlayedHolidayTests : PlayedTest
{
    private const string Picnic = "FoolDayModelBtn/Tile", Seaside = "OnceDayModelBtn/Tile";
    private const string Voyage = "StPatricksDayModelBtn/Tile", Pumpkins = "EasterBasketModelBtn/Tile";

    private readonly JObject shippedKeys = IssuedValues.Section;

    /// <summary>
    /// The sum over all kinds of items: a gift is measured by how many pieces it adds, whatever
    /// they are.
    /// </summary>
    private static int Belongings => Data<ItemData>().itemMaps.Values.Sum();

    /// <summary>
    /// Evaluated at each use, so it tells which tiles the home page shows at that moment.
    /// </summary>
    private IEnumerable<string> Tiles => ((string[])[Picnic, Seaside, Voyage, Pumpkins]).Where(Game.Sees<HomePanel>);

    public override void Dispose()
    {
        IssuedValues.Section = shippedKeys;
        base.Dispose();
    }

    [Fact]
    public void The_level_before_them_brings_the_picnic_packs_and_the_fifth_free_reward_ends_them()
    {
        // One level short of the unlock, so the win below has to bring the tile.
        BeginOn(9, 7, level: 42);
        Assert.Empty(Tiles);
        Game.Robot.WinLevel();
        Open(Picnic);
        // Before anything is bought the free reward is locked, and the button only brings up a
        // hint.
        Game.Tap<FoolDayPackPanel>("RightBtn");
        Game.WaitFor<GameTipPanel>();
        Game.WaitUntilClosed<GameTipPanel>();

        // The first three packs cost $4.99 and free 12 pieces, the last two $9.99 and 24. The
        // index starts at 0, so after the first purchase "4/5" are left.
        foreach (var (bought, (price, gifts)) in ((string[])["$4.99", "$4.99", "$4.99", "$9.99", "$9.99"]).Zip([12, 12, 12, 24, 24]).Index())
        {
            Assert.Equal(price, Game.Read<FoolDayPackPanel>("LeftBtn"));
            Buy<FoolDayPackPanel>("LeftBtn");
            Assert.Equal($"{4 - bought}/5 Available", Game.Read<FoolDayPackPanel>("AvaliableTxt"));
            // Taken after the paid goods have arrived, so that the difference is the free reward
            // alone.
            var before = Belongings;
            // Leaving takes the reward too.
            Game.Tap<FoolDayPackPanel>(bought == 1 ? "Close" : "RightBtn");
            TakeReward();
            Assert.Equal(before + gifts, Belongings);
            // In this round the reward was taken by closing the screen, so it has to be opened
            // again.
            if (bought == 1) Open(Picnic);
        }
        Assert.False(Game.IsOpen<FoolDayPackPanel>());
        Assert.Empty(Tiles);
    }

    [Fact]
    public void Every_pumpkin_is_given_once_whenever_the_game_is_killed_and_the_next_pack_follows()
    {
        BeginOn(11, 2);
        Assert.Equal([Pumpkins], Tiles);
        Open(Pumpkins);
        Buy<EasterBasketPanel>("IapBtn");
        // What the player must own in the end: his things after the purchase plus the contents of
        // all pumpkins in the first pack.
        var owed = Belongings + Data<HalloweenData25>().bonusRewardMap[0].Values.Sum(egg => egg.Sum(reward => reward.Item2));

        for (var egg = 0; egg < 4; egg++)
        {
            var before = Belongings;
            // The first tap only starts the five minutes of ripening and gives nothing.
            TapEgg(egg);
            Assert.Equal(before, Belongings);
            Game.Pass(TimeSpan.FromMinutes(5));
            Game.WaitUntil("a ripe pumpkin", () => Game.Sees<EasterBasketPanel>("RedPoint"));
            // The second tap must not give the pumpkin again; the total at the end would be too
            // high.
            TapEgg(egg);
            TapEgg(egg);
            // For every other pumpkin the game is killed without the reward window being answered,
            // so the reward must have been saved before it was shown.
            if (egg % 2 == 0) TakeReward();
            else
            {
                Game.KillAndStart();
                Open(Pumpkins);
            }
        }
        Assert.Equal(owed, Belongings);
        Assert.Equal("1+6 Pack", Game.Read<EasterBasketPanel>("Ribbon"));
        Assert.Equal("4/5 Available", Game.Read<EasterBasketPanel>("AvaliableTxt"));

        Game.Tap<EasterBasketPanel>("Close");
        // On the player's clock the holiday's dates change at 08:00, so this is the first second
        // after its end.
        Game.MoveClockTo(new(2025, 11, 9, 8, 0, 1));
        Game.WaitUntil("the tile to go", () => !Tiles.Any());
    }

    [Fact]
    public void A_holiday_that_begins_before_the_players_eyes_shows_its_tile()
    {
        BeginOn(10, 29);
        // Ten seconds before the start. The tile has to appear while the home page stays open.
        Game.MoveClockTo(new(2025, 10, 30, 7, 59, 50));
        Assert.Empty(Tiles);
        Game.WaitUntil("the pumpkins", () => Tiles.Contains(Pumpkins));
    }

    [Theory]
    [InlineData(Picnic, 9, 11)]
    [InlineData(Pumpkins, 11, 9)]
    public void A_screen_that_stays_open_closes_with_its_holiday(string tile, int month, int day)
    {
        BeginOn(month, day - 1);
        Open(tile);
        Game.MoveClockTo(new(2025, month, day, 7, 59, 50));
        Assert.True(IsOpen());
        // Nobody touches the screen; the end of the holiday alone must close it.
        Game.WaitUntil("the screen to close", () => !IsOpen());

        bool IsOpen() => tile == Picnic ? Game.IsOpen<FoolDayPackPanel>() : Game.IsOpen<EasterBasketPanel>();
    }

    [Fact]
    public void The_last_pumpkin_turns_the_open_screen_to_the_next_pack()
    {
        BeginOn(11, 2);
        var basket = Data<HalloweenData25>();
        // Builds the state in the save directly: the pack is bought, all four pumpkins have been
        // ripe since 1 November and three of them are collected.
        basket.AddBuyCount();
        for (var egg = 0; egg < 4; egg++) basket.SetBonusTime(0, egg, new(2025, 11, 1));
        for (var egg = 0; egg < 3; egg++) basket.RecivedBonus(0, egg);
        Open(Pumpkins);
        Game.Tap(Game.WaitFor<EasterBasketPanel>().Node.AllBelow<EasterBonusItem>()[3].Node.Find("Root/Pumpkin/IconBtn")!);
        // The hint gives amounts as a range, such as "1-3".
        Assert.Matches(@"^\d+-\d", Game.Read<RewardTipIAPPanel>("num"));
        TapEgg(3);
        TakeReward();
        Assert.Equal("$3.99", Game.Read<EasterBasketPanel>("IapBtn"));
        // The next pack has six pumpkins where the first had four, and the screen must show them
        // without being reopened.
        Assert.Equal(6, Game.Find<EasterBasketPanel>()!.Node.AllBelow<EasterBonusItem>().Count);
    }

    [Fact]
    public void A_pack_that_arrives_at_the_next_start_unlocks_its_gift()
    {
        BeginOn(9, 7);
        _ = OutsideServices.Store.Buy(GameIAPMgr.S.GetShopItemInfoById(79)!);
        Game.Tap<FreeStorePanel>("GetBtn");
        // The payment is made but not yet delivered, hence the count of 0 below. The delivery has
        // to follow at the next start.
        Game.WaitUntil("the payment", () => OutsideServices.Store.Unfinished.Any());
        Assert.Equal(0, Data<LaborDay25Data>().buyCount);
        Game.KillAndStart();
        Open(Picnic);
        Game.Tap<FoolDayPackPanel>("RightBtn");
        Game.WaitFor<RewardPanel>();
    }

    [Theory]
    [InlineData(Picnic, 9, 7)]
    [InlineData(Pumpkins, 11, 2)]
    public void Gifts_of_a_paid_pack_that_nobody_collected_come_after_the_holiday(string tile, int month, int day)
    {
        BeginOn(month, day);
        Open(tile);
        if (tile == Picnic) Buy<FoolDayPackPanel>("LeftBtn");
        else Buy<EasterBasketPanel>("IapBtn");
        // The rewards of the first pack that are still to be collected; for the pumpkins, those of
        // all its eggs in one list.
        var gifts = tile == Picnic ? Data<LaborDay25Data>().bonusRewardMap[0] : [.. Data<HalloweenData25>().bonusRewardMap[0].Values.SelectMany(egg => egg)];
        var owed = Belongings + gifts.Sum(gift => gift.Item2);
        Game.Close();
        // Ten days lead from 7 to 17 September and from 2 to 12 November, past the end of both
        // holidays.
        Game.Pass(TimeSpan.FromDays(10));
        Game.Start();
        // Other reward windows may come up as well, so this waits for the one that lists exactly
        // these gifts.
        Game.Robot.GoOnUntil("word of them", () => Game.Find<RewardPanel>() is { } popup && popup.Shown.SequenceEqual(Prize.Sum(gifts)));
        Assert.Equal(owed, Belongings);
        // Another start must not hand them out a second time.
        Game.KillAndStart();
        Game.Robot.GoHome();
        Assert.Equal(owed, Belongings);
    }

    [Fact]
    public void The_voyage_sells_five_packs_and_a_cancelled_one_is_not_among_them()
    {
        BeginOn(10, 12);
        Open(Voyage);
        List<bool> answers = [];
        Game.WaitFor<StPatricksDayPanel>().closeCallBack = answers.Add;
        Game.Tap<StPatricksDayPanel>("BuyBtn");
        Game.CancelPurchase();
        foreach (var (bought, price) in ((string[])["$2.99", "$2.99", "$2.99", "$6.99", "$6.99"]).Index())
        {
            // The cancelled payment before the loop must not have used up a pack: the first
            // reading is still "5/5".
            Assert.Equal($"{5 - bought}/5 Available", Game.Read<StPatricksDayPanel>("TxtLimit"));
            Assert.Equal(price, Game.Read<StPatricksDayPanel>("BuyBtn"));
            Buy<StPatricksDayPanel>("BuyBtn");
        }
        // The callback must have come once in all, with false, and not once for each purchase.
        Assert.Equal([false], answers);
        Assert.Empty(Tiles);
    }

    [Fact]
    public void The_seaside_sells_a_pack_a_day_and_closes_with_its_holiday()
    {
        // Without these keys the seaside is not offered, so they have to be in place before the
        // game starts.
        IssuedValues.Section = JObject.Parse(HolidayRulesTests.SeasideKeys);
        BeginOn(10, 3);
        Open(Seaside);
        Buy<OnceDayPanel>("BuyBtn");
        // The pack of the day is sold, so the screen closes and the tile goes until the next day.
        Assert.False(Game.IsOpen<OnceDayPanel>());
        Assert.Empty(Tiles);

        Game.Pass(TimeSpan.FromDays(1));
        Game.Restart();
        Game.Robot.GoHome();
        PlayerArchitecture.S.GetSystem<ShopSystem>().TryShowTodayPopPanel();
        Game.Tap<StarterPanel>("Close");
        Preferences.Remove(FreeStore.KnownKey);
        Game.Tap<OnceDayPanel>("BuyBtn");
        Game.CancelPurchase();
        // A cancelled payment leaves the day's pack on sale.
        Assert.Equal("1/1 Available", Game.Read<OnceDayPanel>("TxtLimit"));
        Game.MoveClockTo(new(2025, 10, 5, 8, 0, 0));
        Game.WaitUntilClosed<OnceDayPanel>();
    }

    [Fact]
    public void A_reviewer_can_buy_from_each_list()
    {
        Switches.IOSChecking.Turn(true);
        // Neither the date nor level 15 would open a holiday; the lists are opened directly
        // instead.
        BeginOn(8, 6, level: 15);
        BuyLast<StPatricksDayReleasePanel>("Pack4", 78);
        BuyLast<FoolDayReleasePackPanel>("Pack5", 64);
        BuyLast<EasterBasketReleasePanel>("Pack5", 93);

        void BuyLast<T>(string row, int shopId) where T : AbstractPanel
        {
            UIMgr.S.OpenPanel<T>();
            Buy<T>($"{row}/BuyBtn");
            Assert.Equal(1, Data<IAPSaveData>().GetBuyCount(shopId));
            Game.Tap<T>("Close");
            Game.WaitUntilClosed<T>();
        }
    }

    private void BeginOn(int month, int day, int level = HolidayOffers.UnlockLevel)
    {
        Begin(new(level) { Date = new(2025, month, day, 12, 0, 0), BeforeStart = PricedStore.Open });
        Game.Robot.GoHome();
    }

    private void Open(string tile)
    {
        Game.Robot.GoHome();
        Game.Tap<HomePanel>(tile);
    }

    /// <summary>
    /// Pays and also clears the reward window away, which would otherwise stand before the next
    /// tap.
    /// </summary>
    private void Buy<T>(string button) where T : AbstractPanel
    {
        Game.Tap<T>(button);
        Game.ConfirmPurchase();
        TakeReward();
    }

    private void TakeReward()
    {
        Game.Tap<RewardPanel>("ClaimBtn");
        Game.WaitUntilClosed<RewardPanel>();
    }

    /// <summary>
    /// Pumpkins are addressed by their position on the screen, starting at 0.
    /// </summary>
    private void TapEgg(int egg) => Game.Tap(Game.WaitFor<EasterBasketPanel>().Node.AllBelow<EasterBonusItem>()[egg].Node.Find("Root/Btn")!);
}
