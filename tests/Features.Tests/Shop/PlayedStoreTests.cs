/*
 * Plays purchases, restores and shop offers through the running game: it opens panels, taps
 * buttons, moves the clock, and then reads texts and saved data. Begin must come before anything
 * that touches Game or Data, as it starts the program at the given level. A purchase goes either
 * through Buy, which walks through the store's dialogs, or straight to
 * IAPHandlerController.HandlePurchaseSuccess, which needs no dialog.
 */
using System.Text.RegularExpressions;
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class PlayedStoreTests : PlayedTest
{
    private const int NoAdsWithCoins = 0, Coins400 = 6, WeekWithoutAds = 48;

    [Fact]
    public void Where_all_is_free_no_offer_names_a_price_or_compares_with_one()
    {
        Begin(new(Level: 72) { Date = new(2025, 10, 12, 12, 0, 0), Prepare = () => Data<ShopData>().SetLimitEndTime(WeekWithoutAds, 48) });
        Game.Robot.GoHome();
        Look<ShopPanel>(() => ShopPanel.Open(0));
        Look<StarterPanel>(() => OfferPanel.Open<StarterPanel>(1));
        Look<LimitedTimeNewPanel>(() => UIMgr.S.OpenPanel<LimitedTimeNewPanel>());
        Look<TourGiftPanel>(() => TourGiftPanel.Open(1, giftType: 3));
        Look<StPatricksDayPanel>(() => OfferPanel.Open<StPatricksDayPanel>(1));
        Look<FoolDayPackPanel>(() => OfferPanel.Open<FoolDayPackPanel>(1));
        Look<DailyChallengeShopPanel>(() => DailyChallengeShopPanel.Open(Coins400));
        // The tap belongs to the opening action, so that Look reads the cart's words as they stand
        // after BuyBtn.
        Look<ShoppingCartPanel>(() =>
        {
            ShoppingCartPanel.Open(1);
            Game.Tap<ShoppingCartPanel>("BuyBtn");
        });

        // Wants at least one text that is exactly "Free", and none that holds "$" or "%" or
        // consists of digits and an X: "5X" is refused, "X5" is not. The panel is closed before
        // the next offer opens, so a later look can't be disturbed by it.
        void Look<T>(Action open) where T : AbstractPanel
        {
            open();
            var panel = Game.WaitFor<T>();
            Game.Run(2);
            var words = panel.Node.AllBelow<Text>().Select(text => text.Value).ToList();
            Assert.Contains("Free", words);
            Assert.DoesNotContain(words, text => text == "Best value" || Regex.IsMatch(text, @"\$|%|^\d+X$"));
            UIMgr.S.ClosePanel<T>();
            Game.WaitUntilClosed<T>();
        }
    }

    [Fact]
    public void A_fresh_start_is_given_nothing_but_can_restore_what_lasts_once()
    {
        Begin(new(Level: 15));
        Buy(Coins400);
        Buy(NoAdsWithCoins);
        SaveDataMgr.S.DeleteAll();
        Game.KillAndStart();
        // The restart after DeleteAll must not bring the two purchases back unasked; only
        // RestoreBtn below may do that.
        Assert.Empty(Data<IAPSaveData>().chargeDatas);

        var coins = Items.GetCoinNum();
        UIMgr.S.OpenTopPanel<SettingPanel>();
        // Both rounds expect the same sum: the first adds 2000 coins, the second none. Were the
        // restore paid twice, the second round would read coins + 4000.
        for (var time = 0; time < 2; time++)
        {
            Game.Tap<SettingPanel>("RestoreBtn");
            Assert.Equal("Purchases restored", Game.Read<IAPTipPanel>("Ribbon"));
            Game.Tap<IAPTipPanel>("ContinueBtn");
            Game.WaitUntilClosed<IAPTipPanel>();
            Assert.Equal((coins + 2000, true), (Items.GetCoinNum(), GameIAPMgr.S.IsRemovedAd()));
        }
    }

    [Fact]
    public void A_disk_that_takes_no_purchase_is_named_as_the_reason()
    {
        Begin(new(Level: 15));
        foreach (var error in (string[])["save data error", "store.json"]) Game.AllowError(error);
        // A directory stands where a file would have to be written, so the write fails without any
        // change to the game's own code.
        Directory.CreateDirectory(PrivateFolder.Combine("store.json"));
        var obstacle = Directory.CreateDirectory(Path.Combine(SaveDataMgr.Folder, "unfinished", typeof(IAPSaveData).FullName!));
        // The private Buy would not do here: it ends by claiming a reward, while this purchase
        // ends in IAPTipPanel.
        GameIAPMgr.S.Buy(Coins400);
        Game.Tap<FreeStorePanel>("GetBtn");
        Assert.Equal(I18NMgr.GetCurStr(LanguageDefine.Save_Failed), Game.Read<IAPTipPanel>("Words"));
        // Delete without an argument removes only an empty directory, so it would throw if
        // something had been written into it.
        obstacle.Delete();
    }

    [Fact]
    public void A_time_without_ads_that_arrives_after_a_kill_has_an_end()
    {
        Begin(new(Level: 15));
        SaveDataMgr.S.Abandon();
        Buy(WeekWithoutAds);
        Game.KillAndStart();
        Assert.True(GameIAPMgr.S.IsRemovedAd());
        // One decimal is compared, so the moments spent on the restart don't count: 6.98 days
        // still rounds to 7.0.
        Assert.Equal(7, (Data<ShopData>().noAdsEndTime - DateHelper.GetNow()).TotalDays, precision: 1);
    }

    [Fact]
    public void No_product_that_holds_a_time_without_ads_gives_it_for_good()
    {
        Begin(new(Level: 15));
        var timed = GameIAPMgr.S.GetPurchaseList().Where(product => product.CountOf(ItemId.NoAds) is >= 1 and <= 3).ToList();

        // Assert.All passes on an empty list; without this line the test would succeed with no
        // product checked.
        Assert.NotEmpty(timed);
        Assert.All(timed, product =>
        {
            IAPHandlerController.HandlePurchaseSuccess(product.storeKey, notRestore: false);
            Assert.True(GameIAPMgr.S.IsRemovedAd());
            // Fifteen days must outlast whatever period the product gives. As the round ends with
            // ads back, the next product starts from the same state.
            Game.Pass(TimeSpan.FromDays(15));
            Assert.False(GameIAPMgr.S.IsRemovedAd());
        });
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Only_a_new_purchase_counts_as_revenue(bool isNew)
    {
        var attribution = new ScriptedAttribution();
        // The recorder is set in BeforeStart so that it is in place when the program starts.
        Begin(new(Level: 15) { BeforeStart = () => OutsideServices.Attribution = attribution });
        // The second argument is notRestore: with false the same product and proof are handled as
        // a restore, and neither the token nor a purchase may be reported.
        IAPHandlerController.HandlePurchaseSuccess("100000006", isNew, new("100000006", "first", Token: "proof"));
        Assert.Equal(isNew, attribution.Tokens.Contains("pa0006"));
        Assert.Equal(isNew ? [("rev001", new("100000006", 0.99f, "USD", "proof"))] : [], attribution.Purchases);
    }

    /// <summary>
    /// Needs a product whose delivery ends in a RewardPanel, since the last step claims it. Going
    /// home first lets calls follow each other.
    /// </summary>
    private void Buy(int shopId)
    {
        Game.Robot.GoHome();
        GameIAPMgr.S.Buy(shopId);
        Game.ConfirmPurchase();
        Game.Tap<RewardPanel>("ClaimBtn");
    }
}
