using ZendaFramework;

namespace MainGame;

/// <summary>
/// Hands out what was bought. The store keeps a purchase until all that it brought is on the disk. The record of purchases and the
/// player's items each know for themselves which purchases are in them, so that one that comes again adds nothing twice.
/// </summary>
public static class IAPHandlerController
{
    private static IAPSaveData History => SaveDataMgr.S.GetData<IAPSaveData>();

    private static ItemData Items => SaveDataMgr.S.GetData<ItemData>();

    private static IStore Store => OutsideServices.Store;

    /// <summary>This machine is one of the makers'.</summary>
    public static bool IsTest() => ReportSettings.S.IsTestDevice;

    /// <summary>Nothing waits for the store: a screen asks it for a price when it opens.</summary>
    public static void OnIAPInitSuccess()
    {
    }

    /// <summary>Hands out what was paid for and never arrived, because the program ended too early. All systems that sell must exist by then.</summary>
    public static void DeliverUnfinished()
    {
        foreach (var purchase in Store.Unfinished.ToList()) HandlePurchaseSuccess(purchase.StoreKey, notRestore: false, purchase);
        FinishDelivered();
    }

    /// <summary>Saves, and tells the store what it may forget. On a disk that fails, the store has to keep it for the next start.</summary>
    public static void FinishDelivered()
    {
        var delivered = Store.Unfinished.Where(IsHandled).ToList();
        if (delivered.Count > 0 && SaveDataMgr.S.TrySaveNow()) delivered.ForEach(Store.Finish);
    }

    /// <param name="notRestore">The player has just paid. Off: the purchase is an older one that comes again.</param>
    /// <param name="product">What the store knows of the purchase, if anything.</param>
    public static void HandlePurchaseSuccess(string storeKey, bool notRestore, StorePurchase? product = null)
    {
        Log.i($"iap purchase success+key:{storeKey} purchase:{notRestore}");
        if (GameIAPMgr.S.GetShopInfoByStoreKey(storeKey) is not { } item)
        {
            Log.e($"未找到对应的商品信息 {storeKey}");
            return;
        }
        if (product != null && History.HasPurchase(product.TransactionId))
        {
            Grant(item, product);
            return;
        }
        if (notRestore) PurchaseReports.ReportPurchase(item, product);
        Record(item, product);
        PurchaseReports.ReportFirstDay();
        OfferTerms.Apply(item);
        Grant(item, product);
        new OnIAPPurchaseSuccess(item, storeKey, notRestore, History.TakeOrder(item.id)).Send();
        SaveDataMgr.S.GetData<ShopData>().AddConsumptionAmount(item.price);
        if (!notRestore) return;
        PurchaseReports.ReportTotal();
        if (item.reward is [{ Length: > 1 }, ..])
            RewardPanel.Open([.. item.reward.Select(row => (row[0], row[1]))], () => EnumEventSystem.S.Send(EventID.OnIapRewardReceive));
    }

    private static bool IsHandled(StorePurchase purchase) => History.HasPurchase(purchase.TransactionId) && Items.HasPurchase(purchase.TransactionId);

    private static void Record(ShopItemInfo item, StorePurchase? purchase)
    {
        History.AddBuyRecord(item.id, 1);
        History.AddTotalPurchasePrice(item.price);
        History.AddTotalPurchaseTimes();
        History.AddChargeData(new ChargeData(item.id, item.price, purchase?.TransactionId, purchase?.Receipt));
        History.LastPurchaseTime = DateHelper.GetNow();
    }

    private static void Grant(ShopItemInfo item, StorePurchase? purchase)
    {
        if (purchase != null && !Items.TryAddPurchase(purchase.TransactionId)) return;
        PlayerArchitecture.S.GetModel<ItemModel>().AddItems(item.reward, item.Reason);
    }
}
