/*
 * Checks the lookups of the extra pile tables: wild cards by level, long word rules by level and
 * number of cards, and last letters by the letters left. Where no row fits, the answer is null.
 */
namespace TableDataConfig.Tests;

public class ExtraPileTests
{
    /// <summary>
    /// Level 11 finds a row whose chance is 0, which differs from the null for levels 0 and 10000,
    /// where there is no row.
    /// </summary>
    [Theory]
    [InlineData(0, null)]
    [InlineData(11, 0)]
    [InlineData(12, 40)]
    [InlineData(9999, 20)]
    [InlineData(10000, null)]
    public void Wild_cards_come_by_level(int level, int? chance) =>
        Assert.Equal(chance, new Extra_WildConfig().GetWildConfig(level)?.possibility);

    [Theory]
    [InlineData(1, 4, 1)]
    [InlineData(60, 3, null)]
    [InlineData(60, 5, 4)]
    [InlineData(60, 9, 5)]
    [InlineData(2000, 8, null)]
    public void Long_words_are_helped_by_level_and_tray(int level, int cards, int? row) =>
        Assert.Equal(row, new Extra_LongWordConfig().GetLongWordRule(level, cards)?.id);

    [Theory]
    [InlineData("QU", "AD IT")]
    [InlineData("A", "N S T")]
    [InlineData("C", "AN AP AR AT OD OW")]
    [InlineData("C_C", "OAO")]
    public void The_last_letters_get_letters_that_go_together(string left, string possible)
    {
        var table = new Extra_LastWordConfig();
        // The fixed seed makes the 500 draws repeatable within a runtime. Each listed group must
        // turn up among them and no other may.
        var random = new Random(1);
        var drawn = Enumerable.Range(0, 500).Select(_ => string.Concat(table.RandomLetters(table.GetConfig(left)!, random)));

        Assert.Equal(possible.Split(' '), drawn.Distinct().Order(StringComparer.Ordinal));
    }

    [Fact]
    public void The_last_letters_are_looked_up_in_alphabetical_order()
    {
        var table = new Extra_LastWordConfig();

        // The caller must sort the letters: B_A is not turned into A_B.
        Assert.Equal(28, table.GetConfig("A_B")?.id);
        Assert.Null(table.GetConfig("B_A"));
    }
}
