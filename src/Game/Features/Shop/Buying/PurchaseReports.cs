using ZendaFramework;

namespace MainGame;

/// <summary>What analytics hears of purchases.</summary>
internal static class PurchaseReports
{
    private const float FirstDayGoal = 0.99f;

    private static IAPSaveData History => SaveDataMgr.S.GetData<IAPSaveData>();

    private static int Coins => PlayerArchitecture.S.GetModel<ItemModel>().GetCoinNum();

    /// <summary>Counts in it are those before the purchase.</summary>
    public static void ReportPurchase(ShopItemInfo item, StorePurchase purchase)
    {
        EventReportMgr.S.TrySubmitRevenue(item.price);
        if (ReportSettings.S.IsTestDevice) return;
        Report("purchase_succeed", new()
        {
            ["order_id"] = purchase.TransactionId,
            ["pack_id"] = purchase.StoreKey,
            ["purchase_times"] = History.GetBuyCount(item.id),
            ["purchase_counts"] = History.chargeDatas.Count,
            ["value"] = item.price,
            ["currency"] = "USD",
            ["amount"] = item.price,
            ["coin_num"] = Coins,
            ["test_account"] = "False",
            ["level_num"] = SaveDataMgr.S.GetData<LevelsData>().GetCurLevel(),
        });
        Report("in_app_purchase", new() { ["value"] = item.price, ["currency"] = "USD" });
    }

    public static void ReportFirstDay()
    {
        if (GameUtility.IsIn24Hours() && History.GetTotalPurchasePrice() >= FirstDayGoal) EventReportMgr.S.ReportEventByConfig("D0_LTV_1", single: true);
    }

    public static void ReportTotal()
    {
        if (ReportSettings.S.IsTestDevice) return;
        var shop = SaveDataMgr.S.GetData<ShopData>();
        Report("accumulate_purchase", new()
        {
            ["purchase_times"] = shop.buyCount,
            ["purchase_amount"] = shop.consumptionAmount,
            ["coin_num"] = Coins,
            ["purchase_counts"] = History.chargeDatas.Count,
            ["biggest_purchase"] = History.chargeDatas.Select(charge => charge.price).DefaultIfEmpty().Max(),
        });
    }

    private static void Report(string name, Dictionary<string, object?> values) => EventReportMgr.S.ReportEventByConfig(name, values);
}
