using TableDataConfig;

namespace MainGame;

/// <summary>Who is offered holiday packs, and which.</summary>
public static class HolidayOffers
{
    public const int UnlockLevel = 43;

    private const int FirstStrategy = 1;

    public static bool IsLevelReached => SaveDataMgr.S.GetData<LevelsData>().GetCurLevel() >= UnlockLevel;

    /// <summary>A pack that the store does not sell is not shown: its button would do nothing.</summary>
    public static bool IsSold(int? shopId) => shopId is { } id && GameIAPMgr.S.GetShopItemInfoById(id)?.IsIAPItem() == true;

    /// <summary>The highest strategy that fits what the player has spent in all, or his largest purchase.</summary>
    public static int ChooseStrategy(IEnumerable<StrategyRow> rows)
    {
        var total = SaveDataMgr.S.GetData<ShopData>().consumptionAmount;
        var largest = SaveDataMgr.S.GetData<IAPSaveData>().chargeDatas.Select(charge => charge.price).DefaultIfEmpty().Max();
        return rows
            .Where(row => IsIn(row.purchase_amount, total) || IsIn(row.biggest_purchase, largest))
            .Select(row => row.strategy_id)
            .Append(FirstStrategy)
            .Max();
    }

    internal static T Table<T>() where T : class, new() => TableMgr.S.tableCfg.GetDataConfig<T>();

    private static bool IsIn(float[] range, float amount) => range[0] <= amount && amount < range[1];
}
