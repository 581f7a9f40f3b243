/*
 * Checks the race by moving a settable clock and submitting points. Check sets time and level and
 * has the model choose a race; the tests then read Race, Model and Items, which look their object
 * up anew at each use and so stay valid across Restart. Many cases lie around 16:00 UTC, midnight
 * at UTC+8, because the kind of race changes there: mode 1 runs from Monday to Thursday, mode 2
 * from Friday to Sunday.
 */
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class TopTaskRaceTests : PlayerTest
{
    private const string Monday = "2025-08-04 04:00";
    private const string Friday = "2025-08-08 04:00";

    private static TopTaskModel Model => PlayerArchitecture.S.GetModel<TopTaskModel>();

    private static TopTaskSystem Rules => PlayerArchitecture.S.GetSystem<TopTaskSystem>();

    private static ItemModel Items => PlayerArchitecture.S.GetModel<ItemModel>();

    private static TopTaskData Race => Data<TopTaskData>();

    /// <summary>
    /// Level 38 has no race. From 39 on the level picks a pair of groups and the mode one of the
    /// two: level 60 on a Thursday gives group 3.
    /// </summary>
    [Theory]
    [InlineData(38, Monday, 0, 0)]
    [InlineData(39, "2025-08-03 16:00", 1, 1)]
    [InlineData(39, "2025-08-03 15:59", 2, 2)]
    [InlineData(59, "2025-08-07 16:00", 2, 2)]
    [InlineData(60, "2025-08-07 15:59", 1, 3)]
    [InlineData(124, Friday, 2, 4)]
    [InlineData(125, Monday, 1, 5)]
    [InlineData(125, Friday, 2, 6)]
    public void The_weekday_eight_hours_ahead_of_UTC_and_the_level_choose_the_race(int level, string utc, int mode, int group)
    {
        Check(level, utc);
        Assert.Equal((mode, group), (Race.Mode, Race.Group));
    }

    /// <summary>
    /// Points times the multiple pass stages of 150, 250 and 300, so 355 * 2 = 710 leaves 10 of the
    /// next 100 in stage 4. Stage 26 stands at its full target and goes no further.
    /// </summary>
    [Theory]
    [InlineData(149, 1, 1, 149, 150)]
    [InlineData(150, 1, 2, 0, 250)]
    [InlineData(355, 2, 4, 10, 100)]
    [InlineData(80000, 1, 26, 16000, 16000)]
    public void Points_pass_every_stage_that_they_reach_and_cards_do_not_count(int points, int multiple, int stage, int progress, int target)
    {
        Check(39, Monday);
        var announced = Listen(EventID.TopTaskGetStageReward);
        Rules.TrySubmitPoints(points, multiple);
        Rules.TrySubmitCards(30, multiple);
        Assert.Equal((stage, (progress, target), stage - 1), (Race.Stage, Model.GetProgress(), announced.Count));
    }

    /// <summary>
    /// On the next Tuesday mode 1 is due again, so the old race goes on in group 1 despite level 60
    /// and pays nothing. Friday brings mode 2, which pays 150 coins.
    /// </summary>
    [Theory]
    [InlineData("2025-08-12 04:00", 1, 1, 4, 0, 0)]
    [InlineData(Friday, 2, 4, 1, 4, 150)]
    public void Only_the_other_kind_of_race_ends_one_and_it_pays_what_was_owed(string utc, int mode, int group, int stage, int lastStage, int coins)
    {
        Check(59, Monday);
        Rules.TrySubmitPoints(710, 1);
        var before = Items.GetCoinNum();
        Restart();
        Check(60, utc);
        Assert.Equal((mode, group, stage, lastStage, coins), (Race.Mode, Race.Group, Race.Stage, Race.LastProgressActivityNode, Items.GetCoinNum() - before));
    }

    [Fact]
    public void A_save_that_knows_no_paid_stage_owes_only_what_is_reached_from_now_on()
    {
        Check(39, Monday);
        Rules.TrySubmitPoints(400, 1);
        // 400 points have reached stage 3, but with null here the first payment is empty; 300 more
        // pass stage 3, which is then owed once.
        Race.LastPaidStage = null;
        Assert.Empty(Model.PayOwedStages());
        Rules.TrySubmitPoints(300, 1);
        Assert.Equal([3], Model.PayOwedStages().Keys);
        Assert.Empty(Model.PayOwedStages());
    }

    [Theory]
    [InlineData(Monday, "2025-08-07 14:30", "1h 30m", 1)]
    [InlineData(Monday, "2025-08-07 17:00", "2d 23h", 2)]
    [InlineData(Friday, "2025-08-10 15:30", "30m 0s", 2)]
    [InlineData(Friday, "2025-08-10 17:00", "3d 23h", 1)]
    [InlineData(Friday, "2025-08-13 04:00", "1d 12h", 1)]
    [InlineData(Monday, "2025-08-10 04:00", "12h 0m", 2)]
    public void The_countdown_ends_a_race_that_has_run_out(string begun, string utc, string left, int mode)
    {
        Check(39, begun);
        SetClock(utc);
        // Only the clock has moved, so GetLeftTimeStr itself has to replace an expired race. It
        // must stand first in the tuple, or Mode would be read before the change.
        Assert.Equal((left, mode), (Rules.GetLeftTimeStr(), Race.Mode));
    }

    private void Check(int level, string utc)
    {
        SetClock(utc);
        Data<LevelsData>().SetCurLevel(level, test: true);
        Model.CheckTopTaskState();
    }

    private void SetClock(string utc) => Time.Now = DateTime.Parse(utc, System.Globalization.CultureInfo.InvariantCulture);
}
