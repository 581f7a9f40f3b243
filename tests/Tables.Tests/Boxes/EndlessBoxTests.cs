namespace TableDataConfig.Tests;

public class EndlessBoxTests
{
    [Theory]
    [InlineData(0, null)]
    [InlineData(1, 1)]
    [InlineData(22, 22)]
    [InlineData(23, 15)]
    [InlineData(30, 22)]
    [InlineData(31, 15)]
    public void The_last_stretch_of_boxes_comes_round_again(int number, int? row) =>
        Assert.Equal(row, new EndlessBoxConfig().GetConfig(number)?.id);

    [Fact]
    public void A_box_lists_the_rewards_it_has()
    {
        var boxes = new EndlessBoxConfig();

        Assert.Equal([[1001, 300], [2001, 3]], boxes.GetRewards(3)!);
        Assert.Equal([[1001, 100]], boxes.GetRewards(2)!);
        Assert.Null(boxes.GetRewards(23));
    }

    [Fact]
    public void The_last_starfish_box_repeats_for_ever()
    {
        var boxes = new StarFishBoxConfig();

        Assert.Equal([0, 5, 15, 285, 355, 425], new[] { 0, 1, 2, 8, 9, 10 }.Select(boxes.GetNeedFishCount));
        Assert.Equal((1001, 150), (boxes.GetRewardId(1), boxes.GetRewardCount(1)));
        Assert.Equal((2001, 6), (boxes.GetRewardId(12), boxes.GetRewardCount(12)));
    }
}
