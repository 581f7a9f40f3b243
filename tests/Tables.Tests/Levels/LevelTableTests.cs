/*
 * Checks levels past the last written row, the size of the extra pile by level and where groups A
 * and B differ. The tests share one En_A table.
 */
using Cardwise.Host;

namespace TableDataConfig.Tests;

public class LevelTableTests
{
    private static readonly En_A GroupA = new();

    [Fact]
    public void The_last_stretch_of_levels_comes_round_again_under_its_own_numbers()
    {
        var written = File.ReadLines(PackageFolder.Combine("tables/En_A.tsv")).Count();
        // Steps of 340, the length of the repeating stretch, lead to the first level past the file
        // that shows the board of 322. With 1001 lines that is 322, 662, 1002.
        var again = 322;
        while (again <= written) again += 340;

        Assert.Equal("lv2205", GroupA.Get(322)!.levelConfigName);
        Assert.Equal("lv2205", GroupA.Get(again)!.levelConfigName);
        // 7000 lies 6460 above 540, which is 19 times 340.
        Assert.Equal(GroupA.Get(540)!.levelConfigName, GroupA.Get(7000)!.levelConfigName);
        Assert.All(GroupA.data, entry => Assert.Equal(entry.Key, entry.Value.id));
    }

    [Fact]
    public void Extra_piles_shrink_by_level() =>
        Assert.Equal([10, 9, 9, 8, 8, 7, 7, 6, 6, 5, 5],
            new[] { 60, 61, 100, 101, 300, 301, 500, 501, 1000, 1001, 7000 }.Select(level => GroupA.Get(level)!.orangeAmount));

    [Fact]
    public void Group_B_asks_for_golden_cards_where_group_A_asks_for_silver_ones_on_one_board()
    {
        var changed = new En_B().data.Values.Where(row => row.bonusType != GroupA.Get(row.id)!.bonusType).ToList();

        // Without this the check below would pass if no row differed.
        Assert.NotEmpty(changed);
        Assert.All(changed, row => Assert.Equal(("lv2462", 6, 9), (row.levelConfigName, row.bonusType, GroupA.Get(row.id)!.bonusType)));
    }
}
