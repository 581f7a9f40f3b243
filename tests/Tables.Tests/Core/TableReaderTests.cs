/*
 * Feeds written-out lines to TableReader.Parse and checks how cells become values, how broken
 * lines are reported and when settings replace a cell. Awkward has a column of each kind, Sold has
 * one marked Issued.
 */
using Newtonsoft.Json.Linq;

namespace TableDataConfig.Tests;

public class TableReaderTests
{
    /// <summary>
    /// The order of the parameters is the order of the cells. Texts at both ends let a line begin
    /// and end with an empty cell.
    /// </summary>
    private sealed record Awkward(
        string text, int number, float amount, string[] words, int[] counts, float[] weights, int[,] pairs, string last);

    private sealed record Sold(int id, [Issued] string key, string name);

    [Theory]
    [InlineData("Ñu\\nü ⭐|;\t-1\t0.0019\tÉL;QU\t-1;0\t2.99;7\t1001;2000|1010;4\t",
        "Ñu\nü ⭐|; | -1 | 0.0019 | [ÉL QU] | [-1 0] | [2.99 7] | [1001 2000 1010 4] | ")]
    [InlineData("\t0\t0\t\t\t\t\tx", " | 0 | 0 | [] | [] | [] | [] | x")]
    public void Every_kind_of_column_is_read(string line, string row) =>
        Assert.Equal(row, RowText.Of(TableReader.Parse<string, Awkward>("", [line]).Single().Value));

    [Fact]
    public void Rewards_keep_their_shape()
    {
        var rows = TableReader.Parse<string, Awkward>("", ["\t0\t0\t\t\t\t1;2|3;4|5;6\t", "\t0\t0\t\t\t\t\t"]);

        // An empty cell gives one row of no columns, so the first dimension alone does not tell
        // whether there are pairs.
        Assert.Equal([(3, 2), (1, 0)], rows.Select(row => (row.Value.pairs.GetLength(0), row.Value.pairs.GetLength(1))));
    }

    /// <summary>
    /// In turn: a cell too few, one too many through the last tab, a word for a number, one more
    /// than int.MaxValue, and an empty line.
    /// </summary>
    [Theory]
    [InlineData("2\tkey")]
    [InlineData("2\tkey\tname\t")]
    [InlineData("two\tkey\tname")]
    [InlineData("2147483648\tkey\tname")]
    [InlineData("")]
    public void A_broken_line_is_named(string line)
    {
        var rows = TableReader.Parse<int, Sold>("Shop", ["1\tkey\tname", line]);

        // Parse is lazy, so the error comes only when Count runs through the rows.
        var error = Assert.Throws<InvalidDataException>(() => rows.Count());

        Assert.StartsWith("Shop, line 2: ", error.Message);
    }

    [Fact]
    public void Settings_replace_issued_keys_and_issue_missing_ones_but_fill_no_empty_cell()
    {
        // Section is static, so the old value is put back in finally, even when the assertion
        // fails.
        var defaults = IssuedValues.Section;
        IssuedValues.Section = JObject.Parse("""
            { "Shop": { "1": { "key": "mine" }, "2": { "key": "x" }, "3": { "key": "x" } } }
            """);
        try
        {
            var rows = TableReader.Parse<int, Sold>("Shop", ["1\tdefault\ta", "2\t-1\tb", "3\t\tc", "4\tdefault\td", "5\t-1\te"]);

            // Settings replace the default in row 1 and the -1 in row 2. Row 3 stays empty
            // although it has a setting, and rows 4 and 5 have none and keep their cells.
            Assert.Equal(["mine", "x", "", "default", "-1"], rows.Select(row => row.Value.key));
        }
        finally
        {
            IssuedValues.Section = defaults;
        }
    }
}
