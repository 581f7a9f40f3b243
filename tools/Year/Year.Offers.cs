using ZendaFramework;

namespace MainGame.Playing;

/// <remarks>The shop, the offers and the holidays' packs.</remarks>
public sealed partial class Year
{
    private void LookAtOffers()
    {
        Visit("StarterBtn/Tile", () => Buy<StarterPanel>("BuyBtn"), isWanted: Chance(0.2));
        Visit("TourGiftBtn/Tile", () => BuyAny(Enter<TourGiftPanel>()), isWanted: Chance(0.1));
        Visit("LimitNoAds/Tile", BuyNoAds, isWanted: Chance(0.05));
        Visit("ShoppingCart/Tile", FillCart);
        Visit("StPatricksDayModelBtn/Tile", () => Buy<StPatricksDayPanel>("BuyBtn"));
        Visit("FoolDayModelBtn/Tile", HavePicnic);
        Visit("EasterBasketModelBtn/Tile", PickPumpkins);
    }

    private void VisitShop()
    {
        if (!game.CanTap<HomeWithSwitchPanel>("Shop")) return;
        game.Tap<HomeWithSwitchPanel>("Shop");
        Robot.Wait(1);
        if (!game.IsOpen<ShopPanel>()) return;
        var shop = Enter<ShopPanel>();
        if (game.CanTap<ShopPanel>("DailyRewardFreeBtn"))
        {
            game.Tap<ShopPanel>("DailyRewardFreeBtn");
            TakeReward();
        }
        if (Chance(0.2) && game.CanTap<ShopPanel>("DailyRewardAdBtn"))
        {
            game.Tap<ShopPanel>("DailyRewardAdBtn");
            WatchAd();
        }
        else if (Chance(0.05)) BuyAny(shop);
    }

    /// <summary>The tile leads to one of several offers.</summary>
    private void BuyNoAds()
    {
        Robot.Wait(1);
        if (game.Host.Root.GetBelow<OfferPanel>() is { } offer) BuyAny(offer);
    }

    private void FillCart()
    {
        Enter<ShoppingCartPanel>();
        if (!Chance(0.2)) return;
        for (var goods = 0; goods < 2; goods++) game.Tap<ShoppingCartPanel>($"Entry{goods + 1}/Root");
        game.Tap<ShoppingCartPanel>("BuyBtn");
        game.ConfirmPurchase();
    }

    private void HavePicnic()
    {
        Enter<FoolDayPackPanel>();
        if (!game.CanTap<FoolDayPackPanel>("LeftBtn")) return;
        game.Tap<FoolDayPackPanel>("LeftBtn");
        Robot.Wait(1);
        game.ConfirmPurchase();
        if (!UIMgr.S.IsOpenOrLoading<RewardPanel>()) return;
        TakeReward();
        game.Tap<FoolDayPackPanel>("RightBtn");
        TakeReward();
    }

    private void PickPumpkins()
    {
        var field = Enter<EasterBasketPanel>();
        if (game.CanTap<EasterBasketPanel>("IapBtn"))
        {
            game.Tap<EasterBasketPanel>("IapBtn");
            game.ConfirmPurchase();
            TakeReward();
        }
        for (var place = 0; field.IsAlive && field.Node.AllBelow<EasterBonusItem>().ElementAtOrDefault(place) is { } pumpkin; place++)
        {
            if (pumpkin.Node.Find("Root/Btn") is not { } button || Sight.FindAim(button) is not { } aim) continue;
            game.Host.Tap(aim);
            Robot.Wait(2);
            if (game.IsOpen<RewardPanel>()) TakeReward();
        }
    }

    private void Buy<T>(string price) where T : AbstractPanel
    {
        Enter<T>();
        game.Tap<T>(price);
        game.ConfirmPurchase();
    }

    private void BuyAny(AbstractPanel screen)
    {
        var prices = Robot.FindPrices(screen);
        if (prices.Count == 0) return;
        game.Tap(prices[random.Next(prices.Count)]);
        Robot.Wait(1);
        if (game.IsOpen<FreeStorePanel>()) game.ConfirmPurchase();
    }
}
