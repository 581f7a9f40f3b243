using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>From the tap on a price to the store's answer.</remarks>
public sealed partial class GameIAPMgr
{
    // What IAPTipPanel can tell.
    private const int Cancelled = 1, Offline = 2, Restored = 3, NothingRestored = 4, NotSaved = 5;

    private DateTime clickTime;
    private bool isStoreBusy;

    /// <summary>The seconds since the player last wanted to buy something.</summary>
    public double GetBuyTime() => (DateHelper.GetNow() - clickTime).TotalSeconds;

    /// <summary>Lets the player buy something and hands it out. What is not sold, or cannot be bought offline, leaves the caller without an answer.</summary>
    /// <param name="callback">Hears whether it was bought, when the player has it already. Only for show: it dies with the program.</param>
    /// <param name="order">Comes back with <see cref="OnIAPPurchaseSuccess"/>, also in a later run.</param>
    public void Buy(int shopId, Action<bool>? callback = null, SavedOrder? order = null)
    {
        if (Find(shopId) is not { } item) return;
        PurchaseReports.ReportWish(item, UIMgr.S.FindPanel<ShopPanel>()?.OpenType ?? 1);
        clickTime = DateHelper.GetNow();
        if (!CustomExtensions.GetInternetState()) IAPTipPanel.Open(Offline);
        else if (item.IsIAPItem()) BuyInStore(shopId, callback, order);
        else BuyInApp(shopId, callback);
    }

    public void BuyInStore(int shopId, Action<bool>? callback, SavedOrder? order = null)
    {
        // Whoever clicks on because the goods come up late buys one pack.
        if (isStoreBusy || UIMgr.S.IsOpenOrLoading<RewardPanel>() || Find(shopId) is not { } item) return;
        if (order != null)
        {
            iapSaveData.SetOrder(shopId, order);
            // The store may have the money before a busy disk has come to the end of this frame.
            SaveDataMgr.S.TrySaveNow();
        }
        AwaitPayment(item, callback).Forget();
    }

    /// <summary>The game sells nothing past the store.</summary>
    public void BuyInApp(int shopId, Action<bool>? callback)
    {
        if (GetStoreKeyById(shopId).Length > 0) Log.e("非内购商品不能使用BuyInApp方法");
        else Log.i($"非内购购买: {shopId}");
    }

    /// <summary>Hands out the lasting products that the store knows of and this save does not, and tells the player how it went.</summary>
    public void RestorePurchases()
    {
        if (!CustomExtensions.GetInternetState()) IAPTipPanel.Open(Offline);
        else if (!isStoreBusy) AwaitRestored().Forget();
    }

    private ShopItemInfo? Find(int shopId)
    {
        if (!configs.TryGetValue(shopId, out var item)) Log.e($"There is nothing with the id {shopId} in the shop.");
        return item;
    }

    private async Task AwaitPayment(ShopItemInfo item, Action<bool>? callback)
    {
        if (await AskStore(() => Store.Buy(item)) is not { } purchase)
        {
            iapSaveData.TakeOrder(item.id);
            // A disk that takes nothing has kept the store from selling.
            iapSaveData.SetDataDirty();
            IAPTipPanel.Open(SaveDataMgr.S.TrySaveNow() ? Cancelled : NotSaved);
            callback?.Invoke(false);
            return;
        }
        IAPHandlerController.HandlePurchaseSuccess(purchase.StoreKey, notRestore: true, purchase);
        callback?.Invoke(true);
        IAPHandlerController.FinishDelivered();
    }

    private async Task AwaitRestored()
    {
        var purchases = await AskStore(Store.Restore) ?? [];
        foreach (var purchase in purchases) IAPHandlerController.HandlePurchaseSuccess(purchase.StoreKey, notRestore: false, purchase);
        IAPTipPanel.Open(purchases.Count > 0 ? Restored : NothingRestored);
    }

    /// <summary>One question at a time. A store that fails has answered nothing.</summary>
    private async Task<T?> AskStore<T>(Func<Task<T>> ask)
    {
        isStoreBusy = true;
        GameAdMgr.S.SetTemporaryAdPause();
        try
        {
            return await ask();
        }
        catch (Exception problem) when (problem is not OperationCanceledException)
        {
            HostLog.Error($"The store failed after {GetBuyTime():0} s", problem);
            return default;
        }
        finally
        {
            isStoreBusy = false;
            GameAdMgr.S.EndTemporaryAdPause();
        }
    }
}
