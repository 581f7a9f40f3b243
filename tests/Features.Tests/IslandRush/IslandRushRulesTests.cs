/*
 * Tests the rules of the race without playing levels: its clock, the thinning of the field, the
 * prize, the bots' faces and the reminders. The constructor begins a game without a race and ties
 * the model's clock to the field now, so assigning now is all it takes to move time. The tests
 * then drive the race system directly and compare what it and the model report.
 */
using System.Globalization;
using TableDataConfig;
using Xunit;
using ZendaFramework;
using static MainGame.IslandRushActivityStatus;

namespace MainGame.Tests;

public sealed class IslandRushRulesTests : IslandRushTest
{
    /// <summary>
    /// The model reads this field through a closure, so a new value counts from its next look at
    /// the clock.
    /// </summary>
    private DateTime now;

    public IslandRushRulesTests()
    {
        Begin(Racer(passed: null));
        now = At("14 09:00:00");
        Model.Clock = () => now;
    }

    /// <summary>
    /// A race lasts 24 hours. A loss brings 30 minutes of rest, a paid win a rest until the next
    /// 16:00: 60 seconds when claimed at 15:59, a whole day when claimed at 16:00. A won race that
    /// is not yet paid does not expire, but passes made at the 24-hour mark come too late: ten
    /// minutes on, 1200 of the 1800 seconds of rest are left.
    /// </summary>
    [Fact]
    public void Status_rest_and_expiry_follow_the_clock()
    {
        // Every run begins on the 14th at 09:00.
        (string End, string EndsAt, string AskedAt, IslandRushActivityStatus Status, int Cooldown, int Left, bool IsExpired)[] table =
        [
            ("", "14 09:00:00", "15 08:59:59", Participating, 0, 1, false),
            ("", "14 09:00:00", "15 09:00:00", Participating, 0, 0, true),
            ("fail", "14 10:00:00", "14 10:29:59", FailureCooldown, 1, 0, false),
            ("fail", "14 10:00:00", "14 10:30:00", Available, 0, 0, false),
            ("claim", "14 15:59:00", "14 15:59:00", SuccessCooldown, 60, 0, false),
            ("claim", "14 15:59:00", "14 16:00:00", Available, 0, 0, false),
            ("claim", "14 16:00:00", "14 16:00:00", SuccessCooldown, 86400, 0, false),
            ("win", "14 10:00:00", "14 17:00:00", Participating, 0, 16 * 3600, false),
            ("win", "14 10:00:00", "15 09:00:00", Participating, 0, 0, false),
            ("win", "15 09:00:00", "15 09:10:00", FailureCooldown, 1200, 0, false),
        ];
        foreach (var row in table)
        {
            // Clears what the row before left behind, including the race that its last check may
            // have started.
            Race.ForceEndActivity();
            now = At("14 09:00:00");
            Assert.True(Race.StartParticipation());
            Assert.Equal("island_rush_20250314_170000", Model.GetCurrentActivityId());
            now = At(row.EndsAt);
            if (row.End == "fail") Race.DoLevelFail();
            for (var level = 0; level < 8 && row.End is ("win" or "claim"); level++) Race.DoLevelPass();
            if (row.End == "claim") Race.PayShare(default);
            now = At(row.AskedAt);
            var info = Race.GetActivityStatusInfo();
            Assert.Equal(row, (row.End, row.EndsAt, row.AskedAt, info.status, info.remainingCooldownSeconds, info.remainingActivitySeconds, Model.IsActivityExpired()));
            // A new race can start only in the Available state, so this call also tests the
            // refusals.
            Assert.Equal(row.Status == Available, Race.StartParticipation());
        }
    }

    [Fact]
    public void Every_row_thins_the_field_out_within_its_bounds_and_the_winners_share_its_pool()
    {
        const int runs = 300;
        foreach (var row in TableMgr.S.tableCfg.GetDataConfig<IslandRushConfig>().data.Values)
        {
            int[][] bounds = [row.remains1, row.remains2, row.remains3, row.remains4, row.remains5, row.remains6, row.remains7];
            // One list per level, holding the number of racers left after it in each run.
            var seen = Enumerable.Range(0, 8).Select(_ => new List<int>()).ToArray();
            for (var seed = 0; seed < runs; seed++)
            {
                // Seeding by the run's number makes the draws repeatable, so a failure comes back
                // in the next test run.
                Model.Luck = new Random(seed);
                Race.ForceEndActivity();
                Race.StartParticipation();
                // The start level decides which row applies; a lv_lastnum of 3, for instance,
                // gives level 123.
                Data<IslandRushData>().activityStartLevel = 120 + row.lv_lastnum;
                foreach (var left in seen)
                {
                    Race.DoLevelPass();
                    left.Add(Model.GetRemainingBots());
                }
                // The share is the pool divided by the winners, rounded up: 5000 for 3 gives 1667,
                // and 3 * 1667 is 1 too many, within the allowed 0 to 2.
                Assert.InRange(Race.GetRewardCoins() * seen[7][^1] - row.total, 0, seen[7][^1] - 1);
                // Of 30 bots with a face, 16 to 24 are gone after eight levels.
                Assert.InRange(Race.GetActiveBotCount(), 30 - 8 * 3, 30 - 8 * 2);
            }
            // Equality asks that both bounds are reached, not just kept, which takes enough runs.
            Assert.Equal(bounds, seen[..7].Select(left => new[] { left.Min(), left.Max() }));
            Assert.Equal((row.prize_remains[0], row.remains8[1]), (seen[7].Min(), seen[7].Max()));
            // The percentage of runs with few winners may miss prize_para by 8 points, since it is
            // drawn by chance.
            Assert.InRange(100 * seen[7].Count(winners => winners <= row.prize_remains[1]) / runs, row.prize_para - 8, row.prize_para + 8);
        }
    }

    /// <summary>
    /// After the eighth pass a restart calls back at once, without showing the map.
    /// </summary>
    [Fact]
    public void A_won_race_cannot_be_lost_and_pays_once()
    {
        StartAndPass(8);
        var (share, coins, wentOn) = (Race.GetRewardCoins(), Items.GetCoinNum(), false);
        Assert.False(Race.IsAtStake(joinIslandRush: true));
        Race.DoLevelFail();
        Race.DofaildWithRestart(IslandRushOpenType.Restart, () => wentOn = true);
        Assert.True(wentOn);
        Assert.False(UIMgr.S.IsOpenOrLoading<IslandRushPanel>());
        Race.PayShare(default);
        Race.PayShare(default);
        Assert.Equal((coins + share, SuccessCooldown), (Items.GetCoinNum(), Model.GetActivityStatus()));
    }

    [Fact]
    public void The_same_faces_serve_every_run_and_the_last_one_never_leaves()
    {
        // Thirty required levels leave room for twenty passes without winning the race.
        Race.StartParticipation(requiredLevels: 30);
        var faces = Race.GetActiveBots().ConvertAll(bot => (bot.headId, bot.frameId));
        Assert.True(faces.Distinct().Count() > 10);
        for (var level = 0; level < 20; level++) Race.DoLevelPass();
        Assert.Single(Race.GetActiveBots());
        Race.ForceEndActivity();
        Race.StartParticipation();
        Assert.Equal(faces, Race.GetActiveBots().Select(bot => (bot.headId, bot.frameId)));
    }

    /// <summary>
    /// Both reminders return when the 30 minutes of rest are over and, once dismissed, again at
    /// 16:00, where the race's day turns.
    /// </summary>
    [Fact]
    public void The_reminders_come_back_after_a_rest_and_with_the_next_day()
    {
        Assert.False(Model.ShouldShowRedDot());
        StartAndPass(0);
        Race.DoLevelFail();
        Assert.Equal((false, false), Reminders("14 09:29:00"));
        Assert.Equal((true, true), Reminders("14 09:30:00"));
        Model.DismissRedDot();
        Model.SetStartBubbleShown();
        Assert.Equal((false, false), Reminders("14 15:59:59"));
        Assert.Equal((true, true), Reminders("14 16:00:00"));

        (bool, bool) Reminders(string time)
        {
            now = At(time);
            return (Model.ShouldShowRedDot(), Model.ShouldShowStartBubble());
        }
    }

    /// <summary>
    /// Takes the day of a fixed month and the time, as in "14 09:00:00"; the invariant culture
    /// keeps the result the same on any machine.
    /// </summary>
    private static DateTime At(string dayAndTime) => DateTime.Parse($"2025-03-{dayAndTime}", CultureInfo.InvariantCulture);
}
