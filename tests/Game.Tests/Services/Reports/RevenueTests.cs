/*
 * Checks how revenue is gathered into reports of ten cents, with the remainder kept in
 * RevenueReports, and how pending reports are numbered.
 */
using Cardwise.Host;
using Xunit;

namespace MainGame.Tests;

public sealed class RevenueTests : ReportTest
{
    /// <summary>
    /// In the last case the negative, NaN and infinite amounts add nothing, and 0.25 makes two
    /// reports and leaves 0.05.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 0.05, 0.05)]
    [InlineData(2, 0.1, 0.3)]
    [InlineData(10, 0.1, 1.0)]
    [InlineData(2, 0.05, -1.0, double.NaN, double.PositiveInfinity, 0.25)]
    public void Every_ten_cents_make_a_report(int reports, double left, params double[] amounts)
    {
        StartReporter();
        foreach (var amount in amounts) Reporter.TrySubmitRevenue(amount);
        Host.Run(5);
        Assert.Equal(reports, ReadEventFile().Count(line => (string?)line["name"] == ReportSettings.S.lifetimeValueToken));
        // Sums of tenths are inexact in a double, hence six decimals.
        Assert.Equal(left, RevenueReports.S.Accumulation, 6);
        Assert.Empty(RevenueReports.S.Pending);
    }

    [Fact]
    public void An_unreadable_list_counts_as_empty()
    {
        Preferences.SetText(RevenueReports.PENDING_REPORTS_KEY, "{\"items\":[{");
        // The counter is stored apart from the list, so numbering goes on at 9 although the list
        // is lost.
        Preferences.SetInt(RevenueReports.REPORT_ID_COUNTER_KEY, 8);
        Reporter.TrySubmitRevenue(0.1);
        Assert.Equal(9, RevenueReports.S.Pending.Single().reportId);
    }
}
