using Cardwise.Host;
using ZendaFramework;

namespace MainGame.Playing;

/// <remarks>The way to an entry of the shop, and answers to the store's dialog after a tap on a price.</remarks>
public sealed partial class PlayedGame
{
    /// <summary>Goes to the shop's tab, scrolls down to an entry and taps its button.</summary>
    public void TapInShop(string entryName)
    {
        Robot.GoHome();
        Tap<HomeWithSwitchPanel>("Shop");
        var list = WaitFor<ShopPanel>().Node.GetBelow<ScrollView>()!;
        var button = $"{entryName}/BuyBtn";
        WaitUntil(button, () =>
        {
            if (CanTap<ShopPanel>(button)) return true;
            list.VerticalPosition = MathF.Max(0, list.VerticalPosition - 0.02f);
            return false;
        });
        Tap<ShopPanel>(button);
    }

    /// <summary>
    /// Ends in the frame in which the purchase is handed out. Its reward display, if it has one, is about to open. Who knows that
    /// all is free is not asked, and has it already.
    /// </summary>
    public void ConfirmPurchase()
    {
        if (!UIMgr.S.IsOpenOrLoading<FreeStorePanel>()) return;
        var before = GameIAPMgr.S.iapSaveData.totalPurchaseTimes;
        Tap<FreeStorePanel>("GetBtn");
        WaitUntil("the purchase", () => GameIAPMgr.S.iapSaveData.totalPurchaseTimes > before);
    }

    /// <summary>Also closes the tip that says that nothing was bought.</summary>
    public void CancelPurchase()
    {
        Tap<FreeStorePanel>("CancelBtn");
        Tap<IAPTipPanel>("ContinueBtn");
        WaitUntilClosed<IAPTipPanel>();
    }
}
