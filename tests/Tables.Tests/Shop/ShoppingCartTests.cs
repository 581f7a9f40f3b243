/*
 * Checks how shop rows are grouped, and which price row a group and a number of picks lead to.
 */
namespace TableDataConfig.Tests;

public class ShoppingCartTests
{
    [Fact]
    public void Rows_are_listed_by_group()
    {
        var items = new ShoppingCartConfig();

        Assert.Equal(items.data.Values.Where(row => row.group == 2).Select(row => row.id), items.GetGroupList(2)!.Select(row => row.id));
        // A group without rows gives null, not an empty list.
        Assert.Null(items.GetGroupList(3));
        Assert.NotSame(items.Get("1"), items.GetGroupList(1)![0]);
    }

    /// <summary>
    /// A null row expects no price at all.
    /// </summary>
    [Theory]
    [InlineData(1, 0, null)]
    [InlineData(2, 3, "9")]
    [InlineData(1, 7, null)]
    [InlineData(5, 1, null)]
    public void The_price_goes_by_the_number_of_picks(int group, int picks, string? row) =>
        Assert.Equal(row, new ShoppingCartPriceConfig().GetConfig(group, picks)?.id);
}
