/*
 * Kills the game at different moments of a purchase and checks that the next start brings just
 * what the store has charged for. The test taps as far as the case says, steps some frames, counts
 * the charges and multiplies the expected goods by that count. TapPrice opens the fitting offer
 * and tells what it should bring.
 */
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class KilledPurchaseTests : PlayedTest
{
    public enum Goods { Pack, Bag, WeekWithoutAds }

    /// <summary>The last thing that the player tapped before the kill.</summary>
    public enum After { Price, Payment, Claim }

    private static (int Coins, int Hammers) Owned => (Items.GetCoinNum(), Data<ItemData>().GetItemNum(ItemId.Hammer));

    [Theory]
    [InlineData(Goods.Pack, After.Price, 0)]
    [InlineData(Goods.Pack, After.Payment, 0)]
    [InlineData(Goods.Pack, After.Claim, 5)]
    [InlineData(Goods.Bag, After.Payment, 0)]
    [InlineData(Goods.Bag, After.Payment, 1)]
    [InlineData(Goods.WeekWithoutAds, After.Payment, 0)]
    [InlineData(Goods.WeekWithoutAds, After.Payment, 30)]
    public void What_the_store_has_charged_for_arrives_once(Goods goods, After tap, int frames)
    {
        // The date is a Saturday, when the bag is on sale, and the limit of 48 hours keeps the
        // offer without ads running.
        Begin(new(Level: 72) { Date = new(2025, 8, 9, 12, 0, 0), Prepare = () => Data<ShopData>().SetLimitEndTime(ShopModel.NoAdsGroupId, 48) });
        Game.Robot.GoHome();
        var before = Owned;
        var (coins, hammers) = TapPrice(goods);
        // These comparisons rely on the order Price, Payment, Claim in the enum: a later tap
        // includes the earlier ones.
        if (tap >= After.Payment) Game.Tap<FreeStorePanel>("GetBtn");
        if (tap >= After.Claim) Game.Tap<RewardPanel>("ClaimBtn");
        Game.Step(frames);
        // A charge stands in the store's unfinished list or in the saved total. Taking the larger
        // counts it once even if it is in both.
        var charges = Math.Max(OutsideServices.Store.Unfinished.Count, Data<IAPSaveData>().totalPurchaseTimes);
        // Right after the tap the charge may or may not have happened, so its count is fixed only
        // for cases that ran longer.
        if (frames > 1) Assert.Equal(tap == After.Price ? 0 : 1, charges);

        Game.KillAndStart();

        // With one charge a pack must add 400 coins and its hammers once. With none, everything
        // must be as before.
        Assert.Equal((before.Coins + coins * charges, before.Hammers + hammers * charges), Owned);
        Assert.Equal((charges, charges), (Data<IAPSaveData>().chargeDatas.Count, Data<ShopData>().buyCount));
        Assert.Equal(goods == Goods.Bag ? charges : 0, Data<ShoppingCartData>().buyIndexCount.Count);
        var isAdFree = goods == Goods.WeekWithoutAds && charges == 1;
        // The limit of 6.9 days leaves room for the time that passed since the purchase of the
        // seven days.
        Assert.Equal((isAdFree, isAdFree), (GameIAPMgr.S.IsRemovedAd(), Data<ShopData>().noAdsEndTime > DateHelper.GetNow().AddDays(6.9)));
        // Nothing may stay unfinished, or a later start could hand it out again.
        Assert.Empty(OutsideServices.Store.Unfinished);
    }

    /// <summary>Answers what the purchase is to bring.</summary>
    private (int Coins, int Hammers) TapPrice(Goods goods)
    {
        switch (goods)
        {
            case Goods.Pack:
                UIMgr.S.OpenPanel<StarterPanel>();
                Game.Tap<StarterPanel>("BuyBtn");
                return (400, GameIAPMgr.S.GetShopItemInfoById(2)!.CountOf(ItemId.Hammer));
            case Goods.Bag:
                UIMgr.S.OpenPanel<ShoppingCartPanel>();
                // The two entries fill the bag before its price is tapped, and together they bring
                // the goods answered below.
                Array.ForEach(["Entry1/Root", "Entry4/Root", "BuyBtn"], Game.Tap<ShoppingCartPanel>);
                return (1800, 10);
            default:
                UIMgr.S.OpenPanel<LimitedTimeNewPanel>();
                Game.Tap<LimitedTimeNewPanel>("Btn1");
                return (500, 0);
        }
    }
}
