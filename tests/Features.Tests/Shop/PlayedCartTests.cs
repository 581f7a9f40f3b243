/*
 * Plays the weekend's shopping bag: choosing goods, paying, kills and the times at which its tile
 * comes and goes. OpenCart starts on a Saturday with the bag open and answers what the player
 * owns, and Tap presses parts of the bag in order. The tests compare Goods with that first count
 * and move the clock around eight in the morning, when the game's day changes.
 */
using MainGame.Playing;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class PlayedCartTests : PlayedTest
{
    private static (int Coins, int Wild, int Hammers) Goods =>
        (Items.GetCoinNum(), Data<ItemData>().GetItemNum(2001), Data<ItemData>().GetItemNum(ItemId.Hammer));

    [Fact]
    public void The_player_gets_what_lay_in_the_bag_when_he_pressed_the_price_and_one_bag_a_day()
    {
        var before = OpenCart();
        // Nothing has been tapped into the bag yet, so the button shows a price but must not open
        // the store.
        Tap("BuyBtn");
        Assert.Equal("$11.99", Game.Read<ShoppingCartPanel>("BuyBtn"));
        Assert.False(Game.IsOpen<FreeStorePanel>());
        Tap("Slot2/Root", "Slot3/Root", "Slot3/Root", "Slot3/Root", "Entry1/Root");
        Assert.Equal(("$5.99", "2 items save 25%, 3 items save 35%."), (Game.Read<ShoppingCartPanel>("BuyBtn"), Game.Read<ShoppingCartPanel>("Des")));

        Tap("BuyBtn");
        Game.CancelPurchase();
        // A cancelled payment leaves no order behind, and the bag can be bought with the next tap.
        Assert.Empty(Data<IAPSaveData>().orders);
        Assert.Equal(before, Goods);

        Tap("BuyBtn");
        Game.WaitFor<FreeStorePanel>();
        // A dialog of a real store does not keep the game from hearing taps.
        new ShoppingCartSelect(3).Send();
        var cart = PlayerArchitecture.S.GetSystem<ShoppingCartSystem>();
        // Two other bags are tried while the payment is open. Neither may replace the goods chosen
        // before nor start a purchase of its own.
        cart.SetData(2, [0, 1]);
        cart.Buy();
        cart.SetData(1, [3, 4]);
        cart.Buy();
        Game.ConfirmPurchase();
        Game.Tap<RewardPanel>("ClaimBtn");
        Assert.Equal((before.Coins + 1800, before.Wild + 5, before.Hammers), Goods);
        // One id in the record shows that the two extra calls of Buy sold nothing under another.
        Assert.Equal([19], Data<IAPSaveData>().purchaseRecord.Keys);
        Assert.False(Game.IsOpen<ShoppingCartPanel>());
        Assert.False(Game.Sees<HomePanel>("ShoppingCart/Tile"));

        Game.Restart();
        Game.Pass(TimeSpan.FromDays(1));
        Game.WaitUntil("the next day's bag", () => Game.Sees<HomePanel>("ShoppingCart/Tile"));
    }

    [Theory]
    [InlineData("asked", 0)]
    [InlineData("paid", 1)]
    [InlineData("handed out", 1)]
    public void A_kill_loses_no_bag_and_doubles_none(string killedWhen, int bags)
    {
        var before = OpenCart();
        Tap("Entry1/Root", "Entry4/Root", "BuyBtn");
        Game.WaitFor<FreeStorePanel>();
        // Giving up the save before the payment means that the goods have to come from the store's
        // unfinished purchase at the next start.
        if (killedWhen == "paid") SaveDataMgr.S.Abandon();
        if (killedWhen != "asked") Game.ConfirmPurchase();
        // The first start shows that nothing is lost, the second that nothing is handed out twice.
        for (var start = 0; start < 2; start++)
        {
            Game.KillAndStart();
            Assert.Equal((before.Coins + 1800 * bags, before.Wild, before.Hammers + 10 * bags), Goods);
            Assert.Equal(bags, Data<ShoppingCartData>().buyIndexCount.Count);
            Assert.Empty(OutsideServices.Store.Unfinished);
            // In this case the first start hands out the goods and shows them. They already count
            // above, before the claim.
            if (killedWhen == "paid" && start == 0) Game.Tap<RewardPanel>("ClaimBtn");
        }
    }

    [Theory]
    [InlineData(8, false, "ShoppingCart")]
    [InlineData(9, true, "ShoppingCart")]
    [InlineData(11, true, "EndlessBox")]
    public void A_player_who_stays_at_home_sees_the_next_offer_come_with_the_new_day(int dayOfAugust, bool hasBought, string tile)
    {
        // The day begins at eight. For 9 August the game starts at noon on the 8th, twenty hours
        // earlier.
        var eight = new DateTime(2025, 8, dayOfAugust, 8, 0, 0);
        Begin(new(Level: 72)
        {
            Date = eight.AddHours(-20),
            Prepare = () => Data<ShoppingCartData>().SetLastBuyedTime(hasBought ? GameClock.S.ShoppingCartTime : default),
        });
        Game.Robot.GoHome();
        Game.MoveClockTo(eight.AddHours(-1));
        Assert.False(Game.Sees<HomePanel>($"{tile}/Tile"));
        // One second is left, so the game itself has to notice the new day while the player stays
        // at home.
        Game.MoveClockTo(eight.AddSeconds(-1));
        Game.WaitUntil(tile, () => Game.Sees<HomePanel>($"{tile}/Tile"));
    }

    [Fact]
    public void The_bag_closes_with_the_weekend_under_the_players_eyes()
    {
        OpenCart();
        // Sunday's change of day leaves the bag open. It closes when Monday reaches eight, ten
        // seconds after the next move of the clock.
        Game.MoveClockTo(new(2025, 8, 10, 8, 1, 0));
        Game.MoveClockTo(new(2025, 8, 11, 7, 59, 50));
        Assert.True(Game.IsOpen<ShoppingCartPanel>());
        Game.WaitUntilClosed<ShoppingCartPanel>();
    }

    private (int Coins, int Wild, int Hammers) OpenCart()
    {
        Begin(new(Level: 72) { Date = new(2025, 8, 9, 12, 0, 0), BeforeStart = PricedStore.Open });
        Game.Robot.GoHome();
        Game.Tap<HomePanel>("ShoppingCart/Tile");
        return Goods;
    }

    private void Tap(params string[] parts) => Array.ForEach(parts, Game.Tap<ShoppingCartPanel>);
}
