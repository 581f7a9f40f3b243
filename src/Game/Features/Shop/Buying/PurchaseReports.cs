/*
 * Sends analytics events for the steps of a purchase: the wish from GameIAPMgr.Buy, then the sale,
 * the first-day goal and the totals from IAPHandlerController.HandlePurchaseSuccess. That method's
 * order decides the numbers: ReportPurchase runs before the purchase is recorded, ReportFirstDay
 * after it, and ReportTotal once the price has been added to ShopData. The events go out through
 * Report, whose Try logs an exception instead of letting it stop the delivery.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>What analytics hears of purchases.</summary>
internal static class PurchaseReports
{
    private const float FirstDayGoal = 0.99f;

    private static IAPSaveData History => SaveDataMgr.S.GetData<IAPSaveData>();

    private static int Coins => PlayerArchitecture.S.GetModel<ItemModel>().GetCoinNum();

    /// <param name="openType">How the shop was opened.</param>
    public static void ReportWish(ShopItemInfo item, int openType) => Report(GameReportEvents.prop_pack_purchase, new()
    {
        ["pack_id"] = item.storeKey,
        ["coin_num"] = Coins,
        ["amount"] = item.price,
        ["currency"] = OutsideServices.Store.Currency,
        ["pop_up"] = openType,
    });

    /// <summary>Counts in it are those before the purchase.</summary>
    public static void ReportPurchase(ShopItemInfo item, StorePurchase? purchase)
    {
        // A test machine sends no sale, but its revenue is still submitted. Each has a Try of its
        // own, so a sale that fails does not hold back the revenue.
        if (!IAPHandlerController.IsTest()) Try(() => ReportSale(item, purchase));
        Try(() => EventReportMgr.S.TrySubmitRevenue(item.price));
    }

    private static void ReportSale(ShopItemInfo item, StorePurchase? purchase)
    {
        Report(GameReportEvents.purchase_succeed, new()
        {
            ["order_id"] = purchase?.TransactionId ?? "-1",
            ["pack_id"] = item.storeKey,
            ["purchase_times"] = History.GetBuyCount(item.id),
            ["purchase_counts"] = History.chargeDatas.Count,
            ["value"] = item.price,
            ["currency"] = "USD",
            ["amount"] = item.price,
            ["coin_num"] = Coins,
            ["test_account"] = "False",
            ["level_num"] = SaveDataMgr.S.GetData<LevelsData>().GetCurLevel(),
        });
        OutsideServices.Attribution.TrackEvent(item.adjust);
        Log.i("adjust purchase:");
        Report(GameReportEvents.in_app_purchase, new() { ["value"] = item.price, ["currency"] = "USD" });
        // A missing token is only logged; the purchase is tracked all the same.
        if (purchase?.Token == null) Log.e("purchaseToken is null");
        OutsideServices.Attribution.TrackPurchase(ReportSettings.S.purchaseToken, new(item.storeKey, item.price, "USD", purchase?.Token ?? ""));
        Log.i($"adjust revenue:{item.price}");
    }

    public static void ReportFirstDay()
    {
        // Record has already added the price, so this purchase counts: 0.50 from ads and a first
        // purchase of 0.99 make 1.49, which reaches the goal.
        if (GameUtility.IsIn24Hours() && AdsMgr.S.m_LifeTimeValue + History.GetTotalPurchasePrice() >= FirstDayGoal)
            Try(() => EventReportMgr.S.ReportEventByConfig(GameReportEvents.D0_LTV_1, single: true));
    }

    public static void ReportTotal()
    {
        if (IAPHandlerController.IsTest()) return;
        var shop = SaveDataMgr.S.GetData<ShopData>();
        // DefaultIfEmpty gives Max a zero to work with when there are no charges; without it an
        // empty list would throw.
        Report(GameReportEvents.accumulate_purchase, new()
        {
            ["purchase_times"] = shop.buyCount,
            ["purchase_amount"] = shop.consumptionAmount,
            ["coin_num"] = Coins,
            ["purchase_counts"] = History.chargeDatas.Count,
            ["biggest_purchase"] = History.chargeDatas.Select(charge => charge.price).DefaultIfEmpty().Max(),
        });
    }

    private static void Report(string name, Dictionary<string, object?> values) => Try(() => EventReportMgr.S.ReportEventByConfig(name, values));

    /// <summary>No report is worth a purchase that does not arrive.</summary>
    private static void Try(Action report)
    {
        try
        {
            report();
        }
        catch (Exception problem)
        {
            HostLog.Error("A purchase was not reported", problem);
        }
    }
}
