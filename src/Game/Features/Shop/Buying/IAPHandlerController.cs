using System.Globalization;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// Hands out what was bought. The record of purchases and the player's items lie in two files; each knows for itself which
/// purchases are in it, so that a purchase that comes again after a sudden end adds what is missing and nothing twice.
/// </summary>
public static class IAPHandlerController
{
    private static IAPSaveData History => SaveDataMgr.S.GetData<IAPSaveData>();

    private static ItemData Items => SaveDataMgr.S.GetData<ItemData>();

    /// <summary>Hands out what was paid for and never arrived, because the program ended too early. To be called when the records were read.</summary>
    public static void DeliverUnfinished()
    {
        foreach (var purchase in OutsideServices.Store.Unfinished.ToList())
        {
            // What the records know now is safely in their files.
            if (IsHandled(purchase)) OutsideServices.Store.Finish(purchase);
            else HandlePurchaseSuccess(purchase, notRestore: false);
        }
    }

    private static bool IsHandled(StorePurchase purchase) => History.HasPurchase(purchase.TransactionId) && Items.HasPurchase(purchase.TransactionId);

    /// <param name="notRestore">The player has just paid. Off: the purchase is an older one that comes again.</param>
    public static void HandlePurchaseSuccess(StorePurchase purchase, bool notRestore)
    {
        Log.i($"iap purchase success+key:{purchase.StoreKey} purchase:{notRestore}");
        if (GameIAPMgr.S.GetShopInfoByStoreKey(purchase.StoreKey) is not { } item)
        {
            Log.e($"未找到对应的商品信息 {purchase.StoreKey}");
            return;
        }
        if (IsHandled(purchase)) return;
        if (notRestore) PurchaseReports.ReportPurchase(item, purchase);
        Record(item, purchase);
        PurchaseReports.ReportFirstDay();
        Grant(item, purchase);
        EnumEventSystem.S.Send(EventID.OnIAPPurchaseSuccess, item, purchase.StoreKey, notRestore);
        if (!notRestore) return;
        PurchaseReports.ReportTotal();
        if (item.reward.Length > 0)
            GameUIHelper.OpenRewardPanel([.. item.reward.Select(row => (row[0], row[1]))], () => EnumEventSystem.S.Send(EventID.OnIapRewardReceive));
    }

    private static void Record(ShopItemInfo item, StorePurchase purchase)
    {
        if (History.HasPurchase(purchase.TransactionId)) return;
        History.AddBuyRecord(item.id, 1);
        History.AddTotalPurchasePrice(item.price);
        History.AddTotalPurchaseTimes();
        History.AddChargeData(new ChargeData
        {
            id = item.id, price = item.price, time = DateHelper.GetNow(), transactionID = purchase.TransactionId, receipt = purchase.Receipt,
        });
        History.LastPurchaseTime = DateHelper.GetNow();
        SaveDataMgr.S.GetData<ShopData>().AddConsumptionAmount(item.price);
    }

    private static void Grant(ShopItemInfo item, StorePurchase purchase)
    {
        if (Items.HasPurchase(purchase.TransactionId)) return;
        Items.AddPurchase(purchase.TransactionId);
        var reason = int.TryParse(item.storeKey, CultureInfo.InvariantCulture, out var key) ? key : 0;
        PlayerArchitecture.S.GetModel<ItemModel>().AddItems(item.reward, reason);
    }
}
