/*
 * Plays the shop's timed offers: which one comes at the start, which one when coins are lacking,
 * and what a purchase, a cancellation, a kill or the passing of time does to them. Most tests
 * begin on a save whose offers are set up in Prepare, reach an offer through ShopSystem, a tile or
 * the shop, and end a payment with ConfirmPurchase or CancelPurchase. Buy takes a purchase through
 * to the closed reward panel, and Traveller and BeginOffer make a travel pack or a limited offer
 * available. Results are read from the purchase record, the items and the panels in view.
 */
using MainGame.Playing;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class PlayedOfferTests : PlayedTest
{
    /// <summary>
    /// These shop ids serve both for setting an offer's end and for finding its sale in the
    /// purchase record.
    /// </summary>
    private const int Starter = 2, Week = ShopModel.NoAdsGroupId, Final = ShopModel.FinalNoAdsId;

    /// <summary>
    /// A Saturday, so that the shopping bag is among the offers.
    /// </summary>
    private static readonly DateTime BagDay = new(2025, 8, 9, 12, 0, 0);

    private static ShopSystem Offers => PlayerArchitecture.S.GetSystem<ShopSystem>();

    private static ShopModel Shop => PlayerArchitecture.S.GetModel<ShopModel>();

    /// <summary>
    /// The ids that were sold, without their counts: a second purchase of the same id does not
    /// lengthen the list.
    /// </summary>
    private static IEnumerable<int> Bought => Data<IAPSaveData>().purchaseRecord.Keys;

    [Fact]
    public void Two_offers_greet_the_player_at_every_start_unless_he_buys_the_first()
    {
        // LooksAtOffers lets the offers come at the start, which this test is about.
        Begin(Traveller(72) with { LooksAtOffers = true });
        var turnsOfHome = 0;
        // Counts how often the home screen gets its turn for lessons. It must stay 0 while offers
        // are waiting and become 1 when the last is closed.
        EnumEventSystem.S.Register(EventID.TryHomepanelGuide, (_, _) => turnsOfHome++);
        Game.Tap<StarterPanel>("BuyBtn");
        Game.CancelPurchase();
        Game.Tap<StarterPanel>("Close");
        Game.WaitFor<TourGiftPanel>();
        Assert.Equal((0, false, true), (turnsOfHome, Shop.starterRedPoint, Shop.tourGiftRedPoint));
        Game.Tap<TourGiftPanel>("Close");
        Game.WaitUntil("the home screen", () => Game.CanTap<HomePanel>("StartBtn/Btn"));
        Assert.Equal(1, turnsOfHome);

        Game.Restart();
        var coins = Items.GetCoinNum();
        // The pack was cancelled and closed before, so it greets the player again at this start.
        Buy<StarterPanel>("BuyBtn");
        Assert.Equal(coins + 400, Items.GetCoinNum());
        // Buying the first offer ends the greeting for this start. The second gives the travel
        // pack time to come wrongly.
        Game.Run(1);
        Assert.False(Game.IsOpen<TourGiftPanel>());

        Game.Restart();
        // The starter pack is sold now, so the travel pack comes first.
        Game.WaitFor<TourGiftPanel>();
        Assert.False(Game.IsOpen<StarterPanel>());
        Game.Robot.WinLevel();
        Assert.Equal([Starter], Bought);
    }

    [Fact]
    public void A_player_who_lacks_coins_gets_the_best_offer_that_is_left_and_at_last_the_shop()
    {
        // Sets up a limited offer, a travel pack and the bag at once, so that their ranks decide
        // what comes.
        Begin(Traveller(72, () => BeginOffer(Week)) with { Date = BagDay });
        Game.Robot.GoHome();
        // The limited offer is shown and closed at home, before the level. The first request in
        // the level then brings the starter pack.
        Offers.TryShowShopPopPanel(10, isInGame: false);
        Game.Tap<LimitedMulPanel>("Close");
        Game.Robot.GoToLevel();

        AskForHammer();
        Game.Tap<StarterPanel>("Close");
        Game.Tap<DailyRewardPanel>("Close");
        // The starter pack was closed and not bought, so the next request brings it again. Its
        // purchase makes way for the travel pack.
        Buy<StarterPanel>("BuyBtn", AskForHammer);
        Buy<TourGiftPanel>("GIftBtn3", AskForHammer);
        Assert.Equal([Starter, 14], Bought);
        // The bag is due, but ranks too low to come in a level.
        Assert.Contains(5, Offers.GetShowPopIds(isInGame: true, count: 11));
        // Both packs are sold now, so the same request ends in the shop itself.
        AskForHammer();
        Assert.Equal(1, Game.WaitFor<ShopPanel>().OpenType);
        Game.Tap<ShopPanel>("BackBtn");
        Game.Robot.GoOnUntil("the level", () => Game.Find<GamePanel>()!.CanTouch() && !Game.IsOpen<ShopPanel>());

        void AskForHammer()
        {
            // The packs bring coins, so the purse is emptied again before each request. Otherwise
            // the hammer could be paid for and no offer would come.
            Items.RemoveItem(ItemId.Coin, Items.GetCoinNum());
            Items.ModifyItem(ItemId.Hammer, 0, sendEvent: true);
            Game.Tap(Game.Find<GamePanel>()!.Node.GetBelow<GamePropItem_Hammer>()!.Node.GetBelow<MyButton>()!.Node);
        }
    }

    [Theory]
    [InlineData(9, 7, "LeftBtn", 79)]
    [InlineData(10, 12, "BuyBtn", 84)]
    [InlineData(11, 1, "IapBtn", 89)]
    public void A_holiday_pack_is_sold_at_the_start_and_to_a_player_who_lacks_coins(int month, int day, string button, int shopId)
    {
        // The starter pack is entered as bought, or it would come before the holiday pack. That is
        // why Bought begins with it below.
        Begin(new(Level: 72) { Date = new(2025, month, day, 12, 0, 0), LooksAtOffers = true, Prepare = () => Data<IAPSaveData>().AddBuyRecord(Starter, 1) });
        TapOffer(button);
        Game.CancelPurchase();
        TapOffer("Close");
        // The next offer is on its way, and nobody is quicker.
        Game.Run(0.2f);
        Game.Robot.GoToLevel();

        // Closing the pack at the start does not use it up: lacking coins in a level brings it
        // back.
        Offers.TryShowShopPopPanel(7, isInGame: true);
        TapOffer(button);
        Game.ConfirmPurchase();
        Game.Tap<RewardPanel>("ClaimBtn");

        Assert.Equal([Starter, shopId], Bought);
        Game.Robot.WinLevel();

        void TapOffer(string part)
        {
            // The packs have panels of their own, so the search goes by their common type
            // OfferPanel.
            Game.WaitUntil("the offer", () => Game.Host.Root.GetBelow<OfferPanel>() != null);
            Game.Tap(Sight.Find(Game.Host.Root.GetBelow<OfferPanel>()!.Node, part).First());
        }
    }

    [Fact]
    public void A_holiday_that_ends_while_its_offer_waits_is_not_offered_any_more()
    {
        Begin(new(Level: 72) { Date = new(2025, 9, 11, 7, 30, 0), LooksAtOffers = true });
        Game.WaitFor<StarterPanel>();
        // Makes sure that the pack could be shown at first, or its absence at the end would prove
        // nothing.
        Assert.True(PlayerArchitecture.S.GetSystem<FoolDaySystem>().CanShow());
        // The game's day changes at eight while the starter pack is still open. The waiting offer
        // must be checked again when its turn comes.
        Game.MoveClockTo(new(2025, 9, 11, 8, 30, 0));
        Game.Tap<StarterPanel>("Close");
        Game.Run(2);
        Assert.False(Game.IsOpen<FoolDayPackPanel>());
    }

    [Fact]
    public void The_lesson_that_is_due_follows_the_goods_of_an_offer_that_was_bought()
    {
        Begin(new(Level: 41) { UnseenLessons = ["guide_topTask"], LooksAtOffers = true });

        Buy<StarterPanel>("BuyBtn");

        // This tap is the check: the lesson's panel has to come once the reward is closed.
        Game.Tap<GuideTopTaskPanel>("GotBtn");
    }

    [Fact]
    public void A_sale_is_reported_from_the_offer_to_the_total_with_the_counts_before_and_after_it()
    {
        ScriptedAnalytics reports = null!;
        // The listener is installed before the game starts, and reports is null until Begin has
        // run this step.
        Begin(new(Level: 72) { BeforeStart = () => reports = ScriptedAnalytics.Install() });
        Game.Robot.GoHome();

        Buy<StarterPanel>("BuyBtn", () => Offers.TryShowShopPopPanel(7, isInGame: false));

        // The 7 handed to the offer must return in its reports, which ties the sale to the place
        // it came from.
        Assert.Contains("pop_type=2, location=7", Heard("bundle_pop"));
        Assert.Contains("pack_id=100000002, location=7", Heard("bundle_icon_purchase"));
        // This report carries the counts before the sale, 0 and 0. The total below already holds
        // it, with 1 purchase and 0.99 spent.
        Assert.Contains("purchase_times=0, purchase_counts=0", Heard("purchase_succeed"));
        Assert.Contains("purchase_times=1, purchase_amount=0.99, coin_num=900, purchase_counts=1", Heard("accumulate_purchase"));

        // The space behind the name keeps a longer name with the same beginning from matching.
        // Last takes the newest report of that name.
        string Heard(string name) => reports.Heard.Last(line => line.StartsWith($"{name} "));
    }

    [Fact]
    public void A_cancelled_purchase_changes_nothing_and_leaves_its_offer_open()
    {
        Begin(Traveller(72, () => BeginOffer(Week)));
        Game.Robot.GoHome();
        // A copy is needed, since the live map would change along with the game and always equal
        // itself.
        var before = Data<ItemData>().itemMaps.ToDictionary();

        Cancel<LimitedTimeNewPanel>("Btn1", "Btn2");
        Cancel<LimitedTimePanel>("BuyBtn");
        Cancel<LimitedMulPanel>("Btn1", "Btn2", "Btn3", "Btn4");
        Cancel<LimitNoAdsPanel>("BuyBtn");
        Cancel<TourGiftPanel>("GIftBtn13", "GIftBtn23", "GIftBtn3", "GIftAllBtn2");

        Assert.Empty(Bought);
        Assert.Equal(before, Data<ItemData>().itemMaps);
        // No time without ads has begun, and today's travel pack is still for sale.
        Assert.Equal((DateTime.MinValue, true), (Data<ShopData>().noAdsEndTime, Shop.IsShowTodayTourGift()));

        void Cancel<T>(params string[] buttons) where T : AbstractPanel
        {
            UIMgr.S.OpenPanel<T>();
            foreach (var button in buttons)
            {
                // The panel is opened once for all its buttons, so a cancellation that closed it
                // would make the next tap fail.
                Game.Tap<T>(button);
                Game.CancelPurchase();
            }
            Game.Tap<T>("Close");
            Game.WaitUntilClosed<T>();
        }
    }

    [Fact]
    public void A_holiday_pack_comes_before_the_travel_pack_but_not_offline()
    {
        Begin(Traveller(72) with { Date = new(2025, 11, 1, 12, 0, 0), LooksAtOffers = true });
        Game.Tap<StarterPanel>("Close");
        Game.Tap<EasterBasketPanel>("Close");
        // On this date id 10 stands behind the starter pack's 2 and before 3 and 5. Offline it
        // drops out and the others keep their order.
        Assert.Equal([2, 10, 3, 5], Offers.GetShowPopIds(isInGame: false, count: 11));
        Game.IsOnline = false;
        Assert.Equal([2, 3, 5], Offers.GetShowPopIds(isInGame: false, count: 11));
    }

    [Fact]
    public void The_week_without_ads_ends_and_the_last_offer_ends_them_for_good()
    {
        Begin(new(Level: 72) { LooksAtOffers = true, Prepare = () => BeginOffer(Week) });
        Game.WaitFor<LimitedTimeNewPanel>();
        Game.Robot.GoHome();
        // The offer that came at the start is left by going home, so it is opened again from its
        // tile.
        Buy<LimitedTimeNewPanel>("Btn1", () => Game.Tap<HomePanel>("LimitNoAds/Tile"));
        // One minute is left of the seven days, and two seconds of play must not end them early.
        Game.Pass(TimeSpan.FromDays(7) - TimeSpan.FromMinutes(1));
        Game.Run(2);
        Assert.True(Shop.BuyedNoAds());
        Game.Pass(TimeSpan.FromMinutes(1));
        // The end has to be noticed while the game runs, without a restart.
        Game.WaitUntil("the ads to come back", () => !Shop.BuyedNoAds(), atMost: 2);

        // The last offer is begun after the week is over, and the restart lets it greet the
        // player.
        BeginOffer(Final);
        Game.Restart();
        Game.WaitFor<LimitedTimePanel>();
        Game.Robot.GoHome();
        Game.Tap<HomePanel>("LimitNoAds/Tile");
        Game.WaitFor<LimitedTimePanel>();
        // The offer runs for 48 hours, but its panel is open when they end. The player can still
        // buy what he sees.
        Game.Pass(TimeSpan.FromDays(3));
        Buy<LimitedTimePanel>("BuyBtn");
        // Far longer than the week, and followed by a start, to show that this purchase has no
        // end.
        Game.Pass(TimeSpan.FromDays(30));
        Game.Restart();
        Assert.Equal([Week, Final], Bought);
        Assert.True(Shop.BuyedNoAds());
    }

    [Theory]
    [InlineData("Btn1", 3, 0)]
    [InlineData("Btn3", 14, 1000)]
    public void A_time_without_ads_that_was_paid_for_before_a_kill_comes_once_and_ends(string button, int days, int coins)
    {
        Begin(new(Level: 9) { Prepare = () => BeginOffer(Week) });
        Game.Robot.GoHome();
        var before = Items.GetCoinNum();
        Offers.TryShowShopPopPanel(10, isInGame: false);
        Game.Tap<LimitedMulPanel>(button);
        Game.WaitFor<FreeStorePanel>();
        // Nothing more may reach the save, so the payment is known to the store alone when the
        // game is killed.
        SaveDataMgr.S.Abandon();
        Game.ConfirmPurchase();
        Game.KillAndStart();
        // For 3 days, 2.9 have passed at the next start and ads must still be off. The 0.2 further
        // down make it 3.1, and they are back.
        Game.Pass(TimeSpan.FromDays(days - 0.1));
        // A second kill and start would show goods that are handed out again.
        Game.KillAndStart();
        Assert.Equal((true, before + coins), (Shop.BuyedNoAds(), Items.GetCoinNum()));
        Game.Close();
        Game.Pass(TimeSpan.FromDays(0.2));
        Game.Start();
        Assert.False(Shop.BuyedNoAds());
    }

    [Fact]
    public void The_starter_pack_takes_the_tile_of_a_no_ads_offer_that_runs_out()
    {
        Begin(new(Level: 30) { Prepare = () => BeginOffer(Week, hours: 1) });
        Game.Robot.GoHome();
        // The running offer without ads holds the tile's place, so the starter pack has to wait
        // for its end.
        Assert.False(Game.Sees<HomePanel>("StarterBtn/Tile"));
        Game.Pass(TimeSpan.FromHours(1));
        Buy<StarterPanel>("BuyBtn", () => Game.Tap<HomePanel>("StarterBtn/Tile"));
        Assert.Equal((false, false), (Game.Sees<HomePanel>("LimitNoAds/Tile"), Game.Sees<HomePanel>("StarterBtn/Tile")));
    }

    /// <summary>
    /// The level decides the pack: 20 sells id 12, 21 already sells 15, and 36 sells 16, each at
    /// its own price and button.
    /// </summary>
    [Theory]
    [InlineData(20, "GIftBtn1", 12, "$1.99")]
    [InlineData(21, "GIftAllBtn", 15, "$2.99")]
    [InlineData(36, "GIftAllBtn2", 16, "$3.99")]
    public void One_travel_pack_a_day_is_sold_from_its_tile(int level, string button, int shopId, string price)
    {
        Begin(Traveller(level));
        Game.Robot.GoHome();
        Game.Tap<HomePanel>("TourGiftBtn/Tile");
        Game.WaitUntil("the pack", () => Game.CanTap<TourGiftPanel>(button));
        Assert.Equal(price, Game.Read<TourGiftPanel>(button));
        Buy<TourGiftPanel>(button);
        Assert.Equal([shopId], Bought);
        // Today's pack is sold, so its tile goes and returns with the next day.
        Assert.False(Game.Sees<HomePanel>("TourGiftBtn/Tile"));
        Game.Pass(TimeSpan.FromDays(1));
        Game.WaitUntil("the next day's pack", () => Game.Sees<HomePanel>("TourGiftBtn/Tile"));
    }

    [Fact]
    public void Exactly_one_offer_stands_under_the_warning_and_the_next_follows_a_purchase()
    {
        Begin(Traveller(72) with { Date = BagDay });
        Game.Robot.GoToLevel();
        // Opens the warning directly, without losing a level first.
        RestartScoutPanel.Open(RestartScoutPanel.ForCoins, 0, LevelModel.LevelRestartInfo.Nothing with { fullStarGrade = 1 });
        var banner = Game.WaitFor<RestartScoutPanel>().Node.FindBelow("Offer")!;
        Assert.Equal("StarterShopItem", Shown());
        // The warning stays open during the purchase, so its banner must move on to the next offer
        // by itself.
        Buy<RestartScoutPanel>("StarterShopItem/BuyBtn");
        Assert.Equal("TourItem", Shown());
        // This banner sells nothing itself but opens the travel panel, where the pack is bought.
        Buy<TourGiftPanel>("GIftBtn23", () => Game.Tap<RestartScoutPanel>("TourBuyBtn"));
        Assert.Equal("ShoppingCartItem", Shown());
        Game.Tap<RestartScoutPanel>("ShoppingCartBtn");
        Game.Tap<ShoppingCartPanel>("Entry1/Root");
        Buy<ShoppingCartPanel>("BuyBtn");
        Assert.Equal("SuperShopItem", Shown());
        Buy<RestartScoutPanel>("SuperShopItem/BuyBtn");
        // The last offer stays after its purchase, since no other is left to follow it.
        Assert.Equal(("SuperShopItem", 3), (Shown(), Bought.Last()));

        // Single fails when no offer or more than one is active, so every reading also checks that
        // exactly one is shown.
        string Shown() => banner.Children.Single(offer => offer.Active).Name;
    }

    [Fact]
    public void The_shop_lists_the_running_no_ads_offer_first_and_drops_it_when_it_is_bought()
    {
        Begin(new(Level: 9) { Prepare = () => BeginOffer(Week) });
        Game.Robot.GoHome();
        UIMgr.S.OpenPanel<ShopPanel>();
        // The query runs anew at each use, so after the purchase it sees the changed list and not
        // the one of this moment.
        var entries = Game.WaitFor<ShopPanel>().Node.FindBelow("Content")!.Children.Where(child => child.Active && child.Get<ShopItemBase>() != null);
        Assert.Equal("NoAdsWeek", entries.Single().Name);
        // The entry in the shop opens the offer's own panel, and the purchase is made there.
        Buy<LimitedTimeNewPanel>("Btn2", () => Game.Tap<ShopPanel>("NoAdsWeek/BuyBtn"));
        Assert.Equal("Starter", entries.First().Name);
    }

    [Fact]
    public void What_is_switched_off_sells_when_it_is_switched_on()
    {
        // Both switches are turned before Begin, so that they already count when the game starts
        // and picks its first offer.
        Switches.LimitShopOpen.Turn(true);
        Switches.IOSChecking.Turn(true);
        Begin(new(Level: 9) { LooksAtOffers = true });
        Buy<LimitNoAdsPanel>("BuyBtn");
        UIMgr.S.OpenPanel<ShopPanel>();
        var entry = Game.WaitFor<ShopPanel>().Node.FindBelow("ReviewTour3")!;
        // Scrolls the entry into view, or the tap would not reach it.
        Game.Find<ShopPanel>()!.Node.GetBelow<Cardwise.Host.ScrollView>()!.VerticalPosition = 0.55f;
        Buy<TourGiftPanel>("GIftBtn23", () => Game.Tap(entry.Find("BuyBtn")!));
        Assert.Equal([ShopModel.SpecialNoAdsId, 13], Bought);
    }

    [Fact]
    public void An_unknown_offer_opens_nothing_and_an_unknown_gift_can_be_closed()
    {
        Begin(new(Level: 9));
        Game.Robot.GoHome();
        Offers.ShowShopPopPanel(12, 0);
        // No panel may have come over the home screen for an id that stands for no offer.
        Assert.True(UIMgr.S.IsBackHomePanel());
        TourGiftPanel.Open(0, giftType: 4);
        Game.Tap<TourGiftPanel>("Close");
        Game.WaitUntilClosed<TourGiftPanel>();
    }

    /// <summary>Only what lasts asks each time, since nobody can give it back.</summary>
    [Fact]
    public void Whoever_has_taken_a_free_pack_is_not_asked_again_until_he_deletes_his_progress()
    {
        Begin(new(Level: 72));
        Game.TapInShop("Mega");
        Game.CancelPurchase();
        Game.TapInShop("Mega");
        // A cancelled free pack does not count as taken, so the question comes a second time.
        Game.WaitFor<FreeStorePanel>();
        Game.ConfirmPurchase();
        ClaimPack();
        // The pack that was just taken must not silence the question for goods that last.
        Game.TapInShop("NoAds");
        Game.CancelPurchase();

        Game.TapInShop("Mega");
        // He clicks on while a slow machine brings up the goods.
        for (var click = 0; click < 2; click++)
        {
            // Presses the pointer itself, without looking for a part to tap, so that the clicks
            // fall while the goods are still on their way.
            Game.Host.Engine.Pointer.Press();
            Game.Host.Engine.Pointer.Release();
        }
        ClaimPack();
        // One purchase after the question and one without it. The two hasty clicks have bought
        // nothing more.
        Assert.Equal(2, Data<IAPSaveData>().GetBuyCount(4));

        Game.Restart();
        // The pack is handed out without a question after a restart too, so the answer must have
        // been saved.
        Game.TapInShop("Mega");
        ClaimPack();
        ProgressEraser.EraseAll();
        Game.Restart();
        Game.WaitFor<GamePanel>();
        // Buys from the store directly, since the deleted progress leads into a level and not to
        // the shop. The task is not awaited, because the question it raises is still to be
        // answered.
        _ = OutsideServices.Store.Buy(GameIAPMgr.S.GetShopItemInfoById(4)!);
        Game.WaitFor<FreeStorePanel>();

        void ClaimPack()
        {
            Game.Tap<RewardPanel>("ClaimBtn");
            Game.WaitUntilClosed<RewardPanel>();
        }
    }

    /// <summary>
    /// The given step runs before the travel pack is unlocked. Adding to a null action leaves the
    /// unlocking alone, so prepare may be left out.
    /// </summary>
    private static SavedGame Traveller(int level, Action? prepare = null) =>
        new(level) { Prepare = prepare + (() => Shop.TryUnlockTodayTour()), BeforeStart = PricedStore.Open };

    /// <summary>
    /// Used before the start through Prepare, or during play followed by a restart that shows the
    /// offer.
    /// </summary>
    private static void BeginOffer(int shopId, int hours = 48) => Data<ShopData>().SetLimitEndTime(shopId, hours);

    /// <summary>
    /// Needs the offer's panel to be open or opened by the given action. It waits for the reward to
    /// close, so that the caller's next tap does not meet it.
    /// </summary>
    private void Buy<T>(string button, Action? open = null) where T : AbstractPanel
    {
        open?.Invoke();
        Game.Tap<T>(button);
        Game.ConfirmPurchase();
        Game.Tap<RewardPanel>("ClaimBtn");
        Game.WaitUntilClosed<RewardPanel>();
    }
}
