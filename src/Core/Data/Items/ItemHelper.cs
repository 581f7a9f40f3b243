namespace MainGame;

/// <summary>Reports how the player's coins and boosters come and go.</summary>
public static class ItemHelper
{
    public static void ReportItemChange(int itemId, int oldNum, int newNum)
    {
        if (GetReport(itemId) is not { } report) return;
        EventReportMgr.S.ReportEventByConfig(report, new() { ["amount_old"] = oldNum, ["amount_new"] = newNum });
    }

    public static bool IsReportItem(int itemId) => GetReport(itemId) != null;

    private static string? GetReport(int itemId) => itemId switch
    {
        ItemId.Coin => GameReportEvents.Coins_amount_change,
        ItemId.Wild => GameReportEvents.Wild_amount_change,
        ItemId.Hammer => GameReportEvents.Hammer_amount_change,
        ItemId.Shuffle => GameReportEvents.Fresh_amount_change,
        ItemId.ShowBest => GameReportEvents.Magic_amount_change,
        ItemId.DoubleScore => GameReportEvents.Multiple_amount_change,
        _ => null,
    };
}
