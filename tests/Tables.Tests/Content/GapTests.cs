/*
 * Looks for holes in tables whose rows follow one another by number or by range. One test compares
 * the ids with 1, 2, 3 and so on; the other turns each range into a first value and an exclusive
 * end and compares neighbours. Columns are read by name through reflection, so a renamed property
 * shows up only when the tests run.
 */
using System.Globalization;

namespace TableDataConfig.Tests;

/// <summary>A row that is missing between others: somebody would find nothing at his level.</summary>
public class GapTests
{
    [Theory]
    [InlineData(typeof(En_A))]
    [InlineData(typeof(En_B))]
    [InlineData(typeof(En_C))]
    [InlineData(typeof(En_D))]
    [InlineData(typeof(En_Test))]
    [InlineData(typeof(Es_A))]
    [InlineData(typeof(Pt_A))]
    [InlineData(typeof(ExtraCardConfig_A))]
    [InlineData(typeof(ExtraCardConfig_B))]
    [InlineData(typeof(LandConfig))]
    [InlineData(typeof(NewStarBoxConfig))]
    [InlineData(typeof(EndlessBoxConfig))]
    [InlineData(typeof(StarFishBoxConfig))]
    public void What_comes_one_after_the_other_leaves_no_number_out(Type table)
    {
        var numbers = TableData.Rows(table).ConvertAll(row => (int)Read(row, "id"));

        // Order counts too: ids 1, 3, 2 fail just as 1, 2, 4 do, and the first id must be 1.
        Assert.Equal(Enumerable.Range(1, numbers.Count), numbers);
    }

    [Theory]
    [InlineData(typeof(LandConfig), "levels")]
    [InlineData(typeof(Extra_WildConfig), "levels")]
    [InlineData(typeof(Extra_LongWordConfig), "levels")]
    [InlineData(typeof(TopTaskRewardGroup), "level")]
    [InlineData(typeof(DDJInitialGroup), "total_purch")]
    [InlineData(typeof(OnceDayStrategy), "purchase_amount")]
    [InlineData(typeof(OnceDayStrategy), "biggest_purchase")]
    [InlineData(typeof(StPatricksDayStrategy), "purchase_amount")]
    [InlineData(typeof(StPatricksDayStrategy), "biggest_purchase")]
    [InlineData(typeof(FoolDayStrategyConfig), "purchase_amount")]
    [InlineData(typeof(FoolDayStrategyConfig), "biggest_purchase")]
    [InlineData(typeof(EasterBasketStrategyConfig), "purchase_amount")]
    [InlineData(typeof(EasterBasketStrategyConfig), "biggest_purchase")]
    public void Each_range_begins_where_the_one_before_it_ended(Type table, string column)
    {
        // Several rows may share a range, so repeats are dropped first. The ranges must come in
        // ascending order.
        var ranges = TableData.Rows(table).Select(row => Range(Read(row, column))).Distinct().ToList();

        // Sets each end but the last against each beginning but the first. Levels "851-900" become
        // 851 and 901, so the next range must begin at 901; a gap or an overlap makes the two
        // differ.
        Assert.Equal(ranges.SkipLast(1).Select(range => range.End), ranges.Skip(1).Select(range => range.First));
    }

    /// <summary>Levels are named with the last one, amounts with the first that is too much.</summary>
    private static (float First, float End) Range(object cell) => cell switch
    {
        float[] amounts => (amounts[0], amounts[1]),
        int[] levels => (levels[0], levels[1] + 1),
        var text => Range(Array.ConvertAll(((string)text).Split('-'), level => int.Parse(level, CultureInfo.InvariantCulture))),
    };

    /// <summary>
    /// A name that is no property ends in a NullReferenceException, so a mistyped column fails the
    /// test.
    /// </summary>
    private static object Read(object row, string column) => row.GetType().GetProperty(column)!.GetValue(row)!;
}
