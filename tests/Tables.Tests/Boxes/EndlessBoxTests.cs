/*
 * Checks what the endless box and starfish box tables answer for numbers past their last row, and
 * how the rewards of a box are read. Each test builds its own table, so the tests share no state.
 */
namespace TableDataConfig.Tests;

public class EndlessBoxTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void The_last_stretch_of_boxes_comes_round_again(int round)
    {
        var boxes = new EndlessBoxConfig();
        // The ids from loopStart on, in table order. With n of them, id 15 + n must lead back to
        // row 15, and so must 15 + 2n in the second round.
        var stretch = boxes.data.Keys.Where(id => id >= boxes.loopStart).ToList();

        Assert.Equal(15, boxes.loopStart);
        Assert.Equal(stretch, stretch.Select(id => boxes.GetConfig(id + round * stretch.Count)!.id));
        Assert.Equal((null, 1), (boxes.GetConfig(0)?.id, boxes.GetConfig(1)?.id));
    }

    [Fact]
    public void A_box_lists_the_rewards_it_has()
    {
        var boxes = new EndlessBoxConfig();

        Assert.Equal([[1001, 300], [2001, 3]], boxes.GetRewards(3)!);
        Assert.Equal([[1001, 100]], boxes.GetRewards(2)!);
        Assert.Null(boxes.GetRewards(0));
    }

    [Fact]
    public void The_last_starfish_box_repeats_for_ever()
    {
        var boxes = new StarFishBoxConfig();

        var last = boxes.data.Count;
        var (all, more) = (boxes.GetNeedFishCount(last), boxes.Get(last)!.if_free);

        Assert.Equal([0, 5, 15], new[] { 0, 1, 2 }.Select(boxes.GetNeedFishCount));
        // The need is a running total: past the last row each further box adds the if_free of that
        // row once more.
        Assert.Equal([all + more, all + 2 * more], new[] { last + 1, last + 2 }.Select(boxes.GetNeedFishCount));
        Assert.Equal((1001, 150), (boxes.GetRewardId(1), boxes.GetRewardCount(1)));
        Assert.Equal((boxes.GetRewardId(last), boxes.GetRewardCount(last)), (boxes.GetRewardId(last + 4), boxes.GetRewardCount(last + 4)));
    }
}
