/*
 * Builds the events of the bundle and sends them through one Report, which adds the level, the
 * location and the language. The location is the one that ShoppingCartPanel stores when it opens,
 * so it has to be stored before anything is reported.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>What analytics hears of the bundle.</summary>
internal static class CartReports
{
    /// <summary>A group goes by the product of its single pick.</summary>
    public static void ReportOpening(int group) =>
        Report(GameReportEvents.bundle_pop, new() { ["pack_id"] = GameIAPMgr.S.GetStoreKeyById(group == ShoppingCartSystem.SmallGroup ? 18 : 24) });

    public static void ReportPackAll() => Report(GameReportEvents.shop_cart_get_all, []);

    public static void ReportBuyPress(ShopItemInfo product) =>
        Report(GameReportEvents.bundle_icon_purchase, new() { ["pack_id"] = product.storeKey });

    /// <summary>
    /// The picks are joined in the order of the list: 4, 1 and 3 become "4,1,3".
    /// </summary>
    public static void ReportPurchase(ShopItemInfo product, List<int> picks) => Report(GameReportEvents.shop_cart_purchase, new()
    {
        ["Level_Language"] = WordHelper.GetConfigLanguage().ToString(),
        ["item_number"] = picks.Count,
        ["item_type"] = string.Join(',', picks),
        ["pack_id"] = product.Reason,
    });

    private static void Report(string name, Dictionary<string, object?> values)
    {
        values["Level_Num"] = SaveDataMgr.S.GetData<LevelsData>().GetCurLevel();
        values["location"] = SaveDataMgr.S.GetData<ShoppingCartData>().location;
        // TryAdd leaves a language that is already there, so ReportPurchase keeps its own form of
        // it while the other events get the code.
        values.TryAdd("Level_Language", I18NMgr.GetLanCode(WordHelper.GetConfigLanguage()));
        EventReportMgr.S.ReportEventByConfig(name, values);
    }
}
