/*
 * Plays the daily missions through the panels a player touches: the lesson, progress in a level,
 * rewards, the change of day and the cards that pop up. A test starts a saved game with Begin,
 * drives it through Game and its Robot, then compares panel texts, coins or the progress held by
 * DailyTaskModel. Where the choice of missions matters it is fixed beforehand, either by
 * refreshing the task data in Prepare or by searching for a date with DayThatBeginsWith.
 */
using MainGame.Playing;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class PlayedMissionTests : PlayedTest
{
    private const int Level = 33;
    /// <summary>
    /// Ids of missions as the task list knows them. ThreeStars is an id too, not a number of stars.
    /// </summary>
    private const int Spin = 1, ThreeStars = 4, Coins = 2, Boosters = 16;

    /// <summary>
    /// Shared by several tests, so they vary it through "with", which copies it. Saves made with
    /// new(Level) do not name the lesson as unseen.
    /// </summary>
    private static readonly SavedGame Untaught = new(Level) { UnseenLessons = [DailyTaskModel.GuideName] };

    /// <summary>
    /// xUnit builds a new instance for each test, so the switch is on before any Begin in this
    /// class.
    /// </summary>
    public PlayedMissionTests() => Switches.DailyTaskOpen.Turn(true);

    private static DailyTaskModel Model => PlayerArchitecture.S.GetModel<DailyTaskModel>();

    [Fact]
    public void A_player_follows_the_lesson_finishes_a_mission_and_finds_new_ones_the_next_day()
    {
        // The argument is evaluated first: DayThatBeginsWith starts a game of its own to search
        // for the date, and this Begin then starts the one under test.
        Begin(Untaught with { Date = DayThatBeginsWith(ThreeStars) });
        var coins = Items.GetCoinNum();
        Game.WaitFor<GuideDailyTaskPanel>();
        Game.Robot.GoOnUntil("the last step", () => Game.Sees<GuideDailyTaskPanel>("GotBtn"));
        Assert.Equal(coins + 250, Items.GetCoinNum());
        Game.Tap<GuideDailyTaskPanel>("GotBtn");

        Game.Tap<DailyTaskPanel>("BtnGo");
        Game.WaitFor<SelectLevelPanel>();
        Assert.Equal("Levels won with 3 stars: 1", Game.Read<SelectLevelPanel>("TaskItem/TxtDesc"));
        Game.Tap<SelectLevelPanel>("StartBtn");
        Game.WaitUntilClosed<DailyTaskPanel>();
        Game.Robot.WinLevel(threeStars: true);
        Game.Robot.GoOnUntil("the card", Game.IsOpen<TaskPopPanel>);
        Game.WaitUntil("its mark", () => Game.Sees<TaskPopPanel>("TransCompleted"));
        Game.WaitUntilClosed<TaskPopPanel>();

        // Killing the game between winning and claiming, and again right after the claim, shows
        // that progress and reward are saved at once and not on an orderly exit.
        Game.KillAndStart();
        OpenMissions();
        coins = Items.GetCoinNum();
        Game.Tap<DailyTaskPanel>("BtnClaim");
        Game.KillAndStart();
        Assert.Equal(coins + 50, Items.GetCoinNum());
        OpenMissions();
        Assert.True(Game.Sees<DailyTaskPanel>("TransCompleted"));

        // ToList takes a snapshot, so the comparison after the change of day cannot be made with
        // the same list refilled.
        var yesterday = Model.GetCurrentDailyTasks().ToList();
        Game.Pass(TimeSpan.FromDays(1));
        Game.WaitUntilClosed<DailyTaskPanel>();
        OpenMissions();
        Assert.NotEqual(yesterday, Model.GetCurrentDailyTasks());
        Assert.False(Game.Sees<DailyTaskPanel>("TransCompleted"));
        Assert.True(Game.Sees<DailyTaskPanel>("WeeklyRedDot"));
    }

    [Fact]
    public void The_lesson_lets_go_when_the_missions_are_closed_under_it()
    {
        Begin(Untaught);
        Game.WaitFor<GuideDailyTaskPanel>();
        Game.Tap<HomePanel>("DailyTask/Tile");
        Game.WaitFor<DailyTaskPanel>().CloseSelfPanel();
        Game.WaitUntilClosed<GuideDailyTaskPanel>();
        OpenMissions();
        Assert.False(Game.IsOpen<GuideDailyTaskPanel>());
    }

    [Fact]
    public void In_a_level_a_card_tells_of_progress_and_the_floating_tile_gives_rewards_but_leads_nowhere()
    {
        // The missions are dated with the default day of a saved game, the day this game starts
        // on. With another date they would not count as today's.
        Begin(new(Level) { Prepare = () => Data<DailyTaskData>().RefreshDailyTasks([Coins, Boosters], new SavedGame(Level).Date) });
        Game.Robot.GoToLevel();
        // The coins further the first mission and the wild card the second, hence the 2 on the
        // floating tile. Their rewards of 50 and 250 make up the 300 checked at the end.
        Items.AddItem(ItemId.Coin, 200);
        new UseItem(ItemId.Wild).Send();
        Game.WaitFor<TaskPopPanel>();
        Assert.Equal("2", Game.Read<GameFloatingPanel>("RedPointNum/Label"));
        Assert.True(Game.CanTap<GameFloatingPanel>("Tile"));

        Game.Tap<GameFloatingPanel>("Tile");
        Game.WaitUntil("the reward", () => Game.CanTap<DailyTaskPanel>("BtnClaim"));
        Assert.False(Game.Sees<DailyTaskPanel>("BtnGo"));
        var coins = Items.GetCoinNum();
        Game.Tap<DailyTaskPanel>("BtnClaimAll");
        Assert.Equal([(ItemId.Coin, 50), (ItemId.Coin, 250)], Game.WaitFor<RewardPanel>().Shown);
        Game.Robot.GoToLevel();
        Assert.Equal(coins + 300, Items.GetCoinNum());
        Assert.False(Game.Sees<GameFloatingPanel>("RedPointNum"));
    }

    [Fact]
    public void The_button_of_the_mission_to_spin_leads_to_the_wheel()
    {
        Begin(new(Level) { Prepare = () => Data<DailyTaskData>().RefreshDailyTasks([Spin], new SavedGame(Level).Date) });
        OpenMissions();
        Game.Tap<DailyTaskPanel>("BtnGo");
        Game.WaitFor<SpinPanel>();
    }

    [Fact]
    public void A_hammer_counts_when_it_strikes_and_not_when_it_is_put_back()
    {
        Begin(new(Level) { Prepare = () => Data<DailyTaskData>().RefreshDailyTasks([Boosters], new SavedGame(Level).Date) });
        Game.Robot.GoToLevel();
        var play = Game.Find<GamePanel>()!;
        // The hammer mode is inactive until a hammer is taken, so the search has to include
        // inactive nodes.
        var hammer = play.Node.GetBelow<HammerMode>(includeInactive: true)!;
        TakeHammer();
        hammer.PutBack();
        Assert.Equal(0, Model.GetTaskProgress(Boosters));
        TakeHammer();
        Game.Tap(play.Board.GetMono(play.Run.Board.Grid.GetHammerCards()[0]).Node);
        Assert.Equal(1, Model.GetTaskProgress(Boosters));

        void TakeHammer()
        {
            Game.WaitUntil("the board", play.CanTouch);
            Game.Tap(play.Node.GetBelow<GamePropItem_Hammer>()!.Node.GetBelow<MyButton>()!.Node);
            Assert.True(hammer.IsOn);
        }
    }

    [Fact]
    public void Steps_merge_into_one_card_that_waits_for_its_scene_but_not_beyond_its_day()
    {
        Begin(new(Level));
        Game.Run(5);
        var missions = PlayerArchitecture.S.GetSystem<DailyTaskSystem>();
        // The arguments are the mission, the progress before and the progress after. The steps 1
        // to 2 and 2 to 4 become one card that starts at 1/5 and counts up to 4/5.
        missions.EnqueueTaskPopCard(Boosters, 1, 2);
        missions.EnqueueTaskPopCard(Boosters, 2, 4);
        // The scene that does not fit is tried first: it must neither show the card nor use it up,
        // or the next line would fail.
        Assert.False(ShowsCard(TaskPopScene.Home));
        Assert.True(ShowsCard(TaskPopScene.LevelGame));
        Assert.Equal("1/5", Game.Read<TaskPopPanel>("Progress/Label"));
        Game.Run(1);
        Assert.Equal("4/5", Game.Read<TaskPopPanel>("Progress/Label"));
        Game.WaitUntilClosed<TaskPopPanel>();

        missions.EnqueueTaskPopCard(Boosters, 4, 5);
        Game.Pass(TimeSpan.FromDays(1));
        Game.Run(5);
        Assert.False(ShowsCard(TaskPopScene.LevelGame));

        bool ShowsCard(TaskPopScene scene)
        {
            missions.TriggerToShowTaskPopCard(scene);
            Game.Run(0.5f);
            return Game.IsOpen<TaskPopPanel>();
        }
    }

    private DateTime DayThatBeginsWith(int taskId)
    {
        var day = Untaught.Date;
        Begin(new(Level));
        // The loop moves on one day at a time until the wanted mission comes first. Sundays are
        // passed over, so the day after the result is not a Monday.
        for (Model.RefreshDailyTasks(day); Model.GetCurrentDailyTasks()[0].id != taskId || day.DayOfWeek == DayOfWeek.Sunday; Model.RefreshDailyTasks(day))
            day = day.AddDays(1);
        return day;
    }

    private void OpenMissions()
    {
        // The tile belongs to the home panel, so the robot goes there first. The short run at the
        // end gives the panel time to fill before a test reads it.
        Game.Robot.GoHome();
        Game.Tap<HomePanel>("DailyTask/Tile");
        Game.WaitFor<DailyTaskPanel>();
        Game.Run(0.5f);
    }
}
