/*
 * Checks the rules of daily and weekly missions without screens: when they change, how they are
 * drawn, what they count and when they pay. The constructor turns the switch on but sets level 28,
 * one below the level where missions begin. Visit and Assign raise it to 29 and call
 * CheckDailyLogin, which draws the missions; events and item changes then drive the progress.
 */
using System.Globalization;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class MissionRuleTests : PlayerTest
{
    /// <summary>
    /// The daily missions have ids up to 22. The first weekly one pays 250 coins, and the second
    /// counts the days played in the week.
    /// </summary>
    private const int FirstWeekly = 23, SecondWeekly = 24;

    public MissionRuleTests()
    {
        Switches.DailyTaskOpen.Turn(true);
        GameClock.S = new DeviceClock();
        Data<LevelsData>().SetCurLevel(28, test: true);
    }

    private static DailyTaskModel Model => PlayerArchitecture.S.GetModel<DailyTaskModel>();

    private static DailyTaskSystem Missions => PlayerArchitecture.S.GetSystem<DailyTaskSystem>();

    private static ItemModel Items => PlayerArchitecture.S.GetModel<ItemModel>();

    // 2025-08-11 is a Monday.
    [Theory]
    [InlineData("08-06 08:00:00", "08-07 07:59:59", false, 1)]
    [InlineData("08-07 07:59:59", "08-07 08:00:00", true, 2)]
    [InlineData("08-10 23:00:00", "08-11 07:59:59", false, 1)]
    [InlineData("08-11 07:59:59", "08-11 08:00:00", true, 1)]
    [InlineData("08-11 08:00:00", "08-17 23:00:00", true, 2)]
    [InlineData("08-06 12:00:00", "09-03 12:00:00", true, 1)]
    [InlineData("08-12 12:00:00", "08-09 12:00:00", false, 1)]
    public void Missions_change_at_eight_and_the_weekly_ones_on_Monday(string first, string then, bool isNewDay, int daysPlayed)
    {
        // A day runs from 08:00 to 08:00, so 08-07 07:59:59 still belongs to 08-06. The week
        // changes on Monday at the same hour, which starts the count of days at 1 again. A clock
        // set back, as from 08-12 to 08-09, changes nothing.
        Visit(first);
        var task = Model.GetCurrentDailyTasks()[0];
        Missions.UpdateSingleTaskProgress(task.id, task.target, needPopCard: false);

        Visit(then);

        // A reward left unclaimed is gone with the new day.
        Assert.Equal(!isNewDay, Model.HasUnclaimedRewards(TaskType.Daily));
        // Finishing the first mission opened the second, which makes 2; a new draw begins with 1
        // again.
        Assert.Equal(isNewDay ? 1 : 2, Model.GetCurrentDailyTasks().Count(row => Model.IsTaskUnlocked(row.id)));
        Assert.Equal(daysPlayed, Model.GetTaskProgress(SecondWeekly));
    }

    [Fact]
    public void The_date_alone_decides_the_draw_and_every_mission_but_one_has_its_day()
    {
        HashSet<int> seen = [];
        for (var day = new DateTime(2025, 1, 1); day.Year == 2025; day = day.AddDays(1))
        {
            var (drawn, after) = Draw(day, seed: 1);
            var (again, afterAgain) = Draw(day, seed: 2);
            Assert.Equal(drawn, again);
            // The draw must not leave the shared random seed at a value fixed by the date, or
            // later random results would repeat each day.
            Assert.NotEqual(after, afterAgain);
            Assert.Equal([1, 2, 3, 4], Model.GetCurrentDailyTasks().Select(task => task.rank));
            seen.UnionWith(drawn);
        }
        Assert.Equal(Enumerable.Range(1, 22).Except([14]), seen.Order());
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(2, 70)]
    [InlineData(3, 1)]
    [InlineData(4, 1)]
    [InlineData(6, 2)]
    [InlineData(13, 2)]
    [InlineData(14, 1)]
    [InlineData(15, 5)]
    [InlineData(16, 1)]
    [InlineData(17, 2)]
    public void Each_mission_counts_what_its_text_asks_for(int taskId, int progress)
    {
        Assign(taskId);
        EnumEventSystem.S.Send(EventID.SpinSuccess);
        Items.AddItem(ItemId.Coin, 70);
        Items.RemoveItem(ItemId.Coin, 30);
        Items.AddItem(ItemId.Wild, 9);
        // Mission 2 stays at the 70 coins added above: neither the 30 removed nor the 250 paid
        // here change its count.
        Assert.Equal((ItemId.Coin, 250), Missions.Claim(FirstWeekly));
        Win(stars: 2, "OWL");
        // Mission 4 asks for three stars, so the win with two leaves it at 0.
        if (taskId == 4) Assert.Equal(0, Model.GetTaskProgress(taskId));
        Win(stars: 3);
        new LevelPass(30).Send();
        foreach (var word in new[] { "LION", "lion", "ONIONS", "IRON", "plum", "PLUMS", "PLUM" })
            new CardEvent_WordSubmitSuccess(null!, word, 10).Send();
        new UseItem(ItemId.Wild).Send();
        new TopTaskGetStageReward(null!).Send();

        Assert.Equal(progress, Model.GetTaskProgress(taskId));
    }

    [Fact]
    public void A_mission_counts_only_from_the_end_of_the_one_before_and_pays_once()
    {
        Assign(4, 15);
        Win(stars: 2);
        Assert.Null(Missions.Claim(4));
        Win(stars: 3);
        // The win that ends mission 4 is not counted for 15, which only now becomes the current
        // one.
        Assert.Equal((15, 0), (Model.GetCurrentExecutingDailyTask()!.id, Model.GetTaskProgress(15)));

        var coins = Items.GetCoinNum();
        // Pays mission 4 and a weekly one together, 50 + 250 = 300 coins. The later claim gives
        // null and adds nothing.
        Assert.Equal([(ItemId.Coin, 50), (ItemId.Coin, 250)], Missions.ClaimAll());
        Assert.Null(Missions.Claim(4));
        Assert.Equal(coins + 300, Items.GetCoinNum());
    }

    [Theory]
    [InlineData(false, 30)]
    [InlineData(true, 28)]
    public void Nothing_is_drawn_or_counted_behind_the_switch_or_below_the_level(bool isOn, int level)
    {
        Switches.DailyTaskOpen.Turn(isOn);
        Data<LevelsData>().SetCurLevel(level, test: true);
        Missions.CheckDailyLogin();
        // Would count for a mission if one had been drawn.
        Items.AddItem(ItemId.Coin, 500);
        Assert.Null(Model.GetCurrentExecutingDailyTask());
        Assert.Empty(Data<DailyTaskData>().UnlockedTasks);
    }

    /// <summary>
    /// Calls the model directly, so the level limit does not apply. The seed is set before the draw
    /// and read after it.
    /// </summary>
    private static (List<int> Drawn, int SeedAfter) Draw(DateTime day, int seed)
    {
        RandomHelper.seed = seed;
        Model.RefreshDailyTasks(day);
        return (Data<DailyTaskData>().CurrentDailyTasks, RandomHelper.seed);
    }

    private static void Assign(params List<int> tasks)
    {
        Data<LevelsData>().SetCurLevel(29, test: true);
        // Comes first because it makes the day's own draw, which the given missions then replace.
        // UpdateTaskList brings the model in line with the changed data.
        Missions.CheckDailyLogin();
        Data<DailyTaskData>().RefreshDailyTasks(tasks, Model.GetDailyStartTime());
        Model.UpdateTaskList();
    }

    private static void Win(int stars, params string[] lostWords) => new LevelPass(30, new SettlePanelData(30, 100, 0, stars, bonus: true, 0, 1, "", 0, false, false, lostWords, [])).Send();

    private void Visit(string time)
    {
        // Drops the models and systems, so each visit is like a new start of the game with only
        // the saved data kept. The time must be set before the login check reads it.
        PlayerArchitecture.Release();
        Data<LevelsData>().SetCurLevel(29, test: true);
        Time.Now = DateTime.Parse($"2025-{time}", CultureInfo.InvariantCulture);
        Missions.CheckDailyLogin();
    }
}
