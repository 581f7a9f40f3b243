/*
 * Checks how stars turn into boxes and what a box gives. StarBoxSystem works out progress from two
 * saved numbers, the stars owned and the boxes opened, so the tests set these and compare the
 * result. BoxSystem draws the rewards, and opening NewBoostPanel converts a player of the old
 * boxes.
 */
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class BoxTests : PlayerTest
{
    private static StarBoxSystem Boxes => PlayerArchitecture.S.GetSystem<StarBoxSystem>();

    [Theory]
    [InlineData(8, 0, 8, 9, false)]
    [InlineData(9, 0, 9, 9, true)]
    [InlineData(20, 1, 11, 30, false)]
    [InlineData(39, 1, 30, 30, true)]
    public void Stars_fill_one_box_after_the_other(int stars, int opened, int current, int need, bool isFull)
    {
        PlayerArchitecture.S.GetModel<ItemModel>().AddStar(stars);
        Data<StarBoxData>().AddBoxReviewCount(opened);
        Assert.Equal((current, need), Boxes.GetProgress());
        Assert.Equal(isFull, Boxes.CanReward().IsFull);
    }

    [Fact]
    public void Boxes_never_end_and_never_come_free()
    {
        var all = Boxes.GetStarBoxConfigs();
        Data<StarBoxData>().AddBoxReviewCount(all.Count + 5);
        // Past the end of the list the last box repeats. The stars pay exactly for the list and
        // five repeats, so progress is 0 and nothing is full.
        PlayerArchitecture.S.GetModel<ItemModel>().AddStar(all.Sum(tier => tier.star) + 5 * all[^1].star);
        Assert.Equal((0, all[^1].star), Boxes.GetProgress());
        Assert.False(Boxes.CanReward().IsFull);
    }

    /// <summary>Box 1 holds coins and boosters, box 11 one wild card.</summary>
    [Theory]
    [InlineData(20, 1, true)]
    [InlineData(20, 11, null)]
    [InlineData(21, 1, false)]
    [InlineData(21, 11, false)]
    public void New_players_find_coins_only(int level, int box, bool? isAlwaysCoins)
    {
        Data<LevelsData>().SetCurLevel(level);
        // The fixed seed makes the 60 draws the same in each run.
        var system = new BoxSystem(new Random(5));
        var before = Data<ItemData>().GetItemNum(ItemId.Wild);
        var drawn = Enumerable.Range(0, 60).Select(_ => system.OpenBox(box, 9, review: false)).ToList();
        Assert.Equal(isAlwaysCoins, drawn[0] == null ? null : drawn.TrueForAll(reward => reward![0] == ItemId.Coin));
        // Opening only draws: even where box 11 yields wild cards, none is booked to the player.
        Assert.Equal(before, Data<ItemData>().GetItemNum(ItemId.Wild));
    }

    [Fact]
    public void A_player_of_the_old_boxes_is_paid_out_and_placed_on_the_new_ladder()
    {
        Data<LevelsData>().SetCurLevel(50);
        PlayerArchitecture.S.GetModel<ItemModel>().AddStar(8);
        var coins = Data<ItemData>().GetItemNum(ItemId.Coin);
        // Opening the panel is what triggers the change: 8 old stars become 129 with 3 boxes
        // counted as opened, and 40 coins are paid.
        UIMgr.S.OpenPanel<NewBoostPanel>();
        Host.Run(1);
        Assert.Equal((coins + 40, 129, 3), (Data<ItemData>().GetItemNum(ItemId.Coin), Data<ItemData>().GetItemNum(ItemId.Star), Data<StarBoxData>().NewBoxReviewCount));
    }
}
