namespace MainGame;

/// <summary>Revenue is told to the reporter, like every other event.</summary>
public static class RevenueEntry
{
    /// <param name="revenue">What an ad or a purchase has brought, in US dollars.</param>
    public static void TrySubmitRevenue(this EventReportMgr _, double revenue) => RevenueReports.S.Submit(revenue);
}
