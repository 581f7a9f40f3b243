/*
 * Checks how levels are divided into lands and what follows from it: the background, the loading
 * of the next land and the red dot on the home screen. The tests set saved data and ask the
 * systems and models directly, without any screen.
 */
using System.Globalization;
using TableDataConfig;
using Xunit;

namespace MainGame.Tests;

public class LandTests : PlayerTest
{
    private static LandSystem Lands => PlayerArchitecture.S.GetSystem<LandSystem>();

    /// <summary>
    /// Both sides of a border are tested: level 10 ends land 1 and 11 begins land 2. Level 0 lies
    /// in no land and gives 0.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 1)]
    [InlineData(10, 1)]
    [InlineData(11, 2)]
    [InlineData(7000, 88)]
    public void Every_level_lies_in_its_land(int level, int land) =>
        Assert.Equal(land, PlayerArchitecture.S.GetModel<LandModel>().GetLandId(level));

    [Fact]
    public void The_journey_ends_with_the_last_land()
    {
        var lands = new LandConfig().data;
        // The levels column holds a range, and the part after the dash is its last level. The
        // check relies on the last row being the last land and on ids that run from 1 to the row
        // count.
        var last = int.Parse(lands.Values.Last().levels.Split('-')[1], CultureInfo.InvariantCulture);
        var model = PlayerArchitecture.S.GetModel<LandModel>();

        Assert.Equal((lands.Count, 0), (model.GetLandId(last), model.GetLandId(last + 1)));
    }

    [Fact]
    public void Arriving_in_a_land_is_shown_once()
    {
        Assert.Equal((1, false), (Lands.GetCurBg(), Lands.IsNeedBgAnim()));
        Data<LevelsData>().SetCurLevel(11);
        // The background stays the saved one until SetCurBg stores the new land; the difference
        // between the two is what calls for the animation.
        Assert.Equal((1, true), (Lands.GetCurBg(), Lands.IsNeedBgAnim()));
        Data<LandData>().SetCurBg(Lands.GetCurBgIdByCurLevel());
        Assert.Equal((2, false), (Lands.GetCurBg(), Lands.IsNeedBgAnim()));
        // Depends on the given level alone, as the saved background is already 2.
        Assert.Equal(1, Lands.GetBgLevel(10));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(7000)]
    public void No_land_has_to_be_fetched(int level)
    {
        Data<LevelsData>().SetCurLevel(level);
        Assert.False(Lands.PreLoadNextLand(null));
    }

    [Fact]
    public void A_box_waits_for_a_land_whose_levels_are_all_complete()
    {
        var levels = Data<LevelsData>();
        for (var level = 1; level <= 10; level++)
        {
            // Asked before each level is completed, so the dot is seen to stay off with 0 to 9
            // complete levels.
            Assert.False(Lands.HomeBtnRedPoint());
            levels.SetData(level, 3, bonus: true, win: true, costExtraNum: 0);
        }
        Assert.True(Lands.HomeBtnRedPoint());
        Assert.True(PlayerArchitecture.S.GetSystem<LevelSystem>().IsHaveLandSpaceReward());
        Assert.Equal(10, PlayerArchitecture.S.GetSystem<LevelSystem>().GetMaxLevelCount());
        Data<LandData>().SetReceive(1);
        Assert.False(Lands.HomeBtnRedPoint());
    }
}
