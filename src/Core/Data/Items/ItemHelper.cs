namespace MainGame;

/// <summary>Reports how the player's coins and boosters come and go.</summary>
public static class ItemHelper
{
    private static readonly OrderedDictionary<int, string> Reports = new()
    {
        [ItemId.Coin] = GameReportEvents.Coins_amount_change,
        [ItemId.Wild] = GameReportEvents.Wild_amount_change,
        [ItemId.Hammer] = GameReportEvents.Hammer_amount_change,
        [ItemId.Shuffle] = GameReportEvents.Fresh_amount_change,
        [ItemId.ShowBest] = GameReportEvents.Magic_amount_change,
        [ItemId.DoubleScore] = GameReportEvents.Multiple_amount_change,
    };

    /// <summary>Coins and boosters, in the order in which they are shown.</summary>
    public static IEnumerable<int> ReportedItems => Reports.Keys;

    public static void ReportItemChange(int itemId, int oldNum, int newNum)
    {
        if (!Reports.TryGetValue(itemId, out var report)) return;
        EventReportMgr.S.ReportEventByConfig(report, new() { ["amount_old"] = oldNum, ["amount_new"] = newNum });
    }

    public static bool IsReportItem(int itemId) => Reports.ContainsKey(itemId);
}
