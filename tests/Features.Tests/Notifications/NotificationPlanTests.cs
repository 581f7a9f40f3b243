/*
 * Checks which messages are planned for the three daily slots, and under which conditions a
 * special message is a candidate. The tests set up stars, levels and land boxes directly in the
 * player's data, then ask SpecialNotifications for its candidates or let Plan rebuild the alarms
 * that the scripted helper records. The last two tests cover the planner across a soft restart and
 * a helper that throws.
 */
using TableDataConfig;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class NotificationPlanTests : NotificationTest
{
    [Fact]
    public void The_special_takes_the_next_slot_and_everyday_messages_the_others()
    {
        // With the land boxes taken and a quiet level, the star box is the one special left to
        // compete for the slot.
        BeginScripted(new(QuietLevel) { Prepare = TakeLandBoxes });
        FillStarBox(missing: 2);
        var day = Game.Now.Date.AddDays(1);
        // A slot counts as past from its exact hour: at 09:59 the special goes to 10, at 10:00 to
        // 15. From 20:00 on it wraps round to 10.
        foreach (var (time, hour) in new[] { ("09:59", 10), ("10:00", 15), ("14:59", 15), ("15:00", 20), ("19:59", 20), ("20:00", 10) })
        {
            Game.MoveClockTo(day + TimeSpan.Parse(time));
            var plan = Plan();
            Assert.Equal([(1001, 10), (1002, 15), (1003, 20)], plan.Select(alarm => (alarm.Slot, alarm.Hour)));
            Assert.Equal((101, "⭐Only 2 stars left!"), plan.Where(alarm => alarm.Hour == hour).Select(alarm => (alarm.RowId, alarm.Title)).Single());
            // Everyday rows follow from the slot: 1001 draws from 201 to 204, 1002 from 301 to 304
            // and 1003 from 401 to 404.
            Assert.All(plan.Where(alarm => alarm.Hour != hour), alarm => Assert.InRange(alarm.RowId - (alarm.Slot - 999) * 100, 1, 4));
        }

        // Once a special is marked as pushed, the three slots carry everyday rows again, so their
        // hundreds are 2, 3 and 4.
        Notifications.SetIsPushSpecial(true);
        Assert.Equal([2, 3, 4], Plan().Select(alarm => alarm.RowId / 100));
    }

    [Fact]
    public void A_special_is_sent_only_while_it_is_true()
    {
        BeginScripted(new(QuietLevel) { Prepare = TakeLandBoxes });
        foreach (var (missing, isSent) in new[] { (11, false), (10, true) })
        {
            FillStarBox(missing);
            Assert.Equal(isSent, SpecialNotifications.GetCandidates().Contains(SpecialNotifications.StarBox));
        }
        FillStarBox(missing: 0);
        Assert.Empty(SpecialNotifications.GetCandidates());

        // The eleventh level brings wild cards.
        foreach (var (level, begun, seconds, isSent) in new[] { (10, 10, 60f, false), (11, 11, 3f, false), (11, 11, 3.1f, true), (11, 10, 60f, false) })
        {
            Data<LevelsData>().SetCurLevel(level, test: true);
            // The saved board must belong to the current level and have been played for more than
            // 3 seconds: 3 is too little, 3.1 is enough, and a board of level 10 does not count on
            // level 11.
            Data<LevelsData>().SetSaveData(new() { level = begun, time = seconds });
            Assert.Equal(isSent, SpecialNotifications.GetCandidates().Contains(SpecialNotifications.UnfinishedLevel));
        }

        var nextLand = PlayerArchitecture.S.GetModel<LandModel>().GetLandLevels(4)![0];
        foreach (var (levelsAway, isSent) in new[] { (4, false), (3, true), (2, true) })
        {
            Data<LevelsData>().SetCurLevel(nextLand - levelsAway, test: true);
            Assert.Equal(isSent, SpecialNotifications.GetCandidates().Contains(SpecialNotifications.NewLand));
        }
        // The loop ended two levels before the land, yet the count is 3, one more than the
        // distance.
        Assert.Equal(3, SpecialNotifications.GetCount(SpecialNotifications.NewLand));
    }

    [Fact]
    public void A_land_box_is_told_of_until_it_is_taken_and_the_challenge_from_its_level_on()
    {
        BeginScripted(new(Level: 30));
        foreach (var level in PlayerArchitecture.S.GetModel<LandModel>().GetLandLevels(2)!)
            Data<LevelsData>().SetData(level, star: 3, bonus: true, win: true, costExtraNum: 0, test: true);
        Assert.Contains(SpecialNotifications.LandBox, SpecialNotifications.GetCandidates());
        TakeLandBoxes();
        Assert.DoesNotContain(SpecialNotifications.LandBox, SpecialNotifications.GetCandidates());

        // The unlocking level comes from the table, so the test keeps to the boundary when the
        // table changes.
        var unlock = TableMgr.S.tableCfg.GetDataConfig<GuideConfig>().GetGuideLevel("guide_dailyChallenge");
        foreach (var (level, isSent) in new[] { (unlock - 1, false), (unlock, true) })
        {
            Data<LevelsData>().SetCurLevel(level, test: true);
            Assert.Equal(isSent, SpecialNotifications.GetCandidates().Contains(SpecialNotifications.DailyChallenge));
        }
    }

    [Fact]
    public void A_soft_restart_leaves_one_planner_and_does_not_repeat_the_gift_of_the_launch()
    {
        Begin(new(QuietLevel)
        {
            BeforeStart = () =>
            {
                // Install puts a new helper in place, so it has to come before the payload, which
                // would otherwise be set on the helper it replaces.
                Helper.Install();
                OutsideServices.Notifications.LaunchPayload = "103";
            },
        });
        Game.Tap<RewardPanel>("ClaimBtn");
        var wilds = Items.GetItemNum(ItemId.Wild);
        ApplicationMgr.S.RestartGame();
        Game.WaitFor<HomePanel>();
        Game.Run(5);
        Assert.Equal(wilds, Items.GetItemNum(ItemId.Wild));
        // Alarms from the start are dropped, so the count covers this one minimising. A second
        // planner still listening would add three more and make it 6.
        Helper.Alarms.Clear();
        Game.Minimise();
        Assert.Equal(3, Helper.Alarms.Count);
    }

    [Fact]
    public void The_game_starts_and_sleeps_with_a_helper_that_fails_in_every_call()
    {
        // Set before the start, so that the calls made while the game loads fail as well.
        Helper.IsBroken = true;
        BeginScripted(new(QuietLevel));
        Game.AllowError("Notification helper:");
        Game.Minimise();
        Game.Restore();
        Game.Tap<HomePanel>("StartBtn/Btn");
        Game.WaitFor<SelectLevelPanel>();
    }

    private List<(int Slot, int Hour, int RowId, string? Title)> Plan()
    {
        // The helper keeps adding alarms from start to start. Without clearing, earlier plans
        // would mix with the one made here.
        Helper.Alarms.Clear();
        Notifications.RefreshNotification();
        return [.. Helper.Alarms.OrderBy(alarm => alarm.Slot)];
    }
}
