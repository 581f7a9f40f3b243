/*
 * Drives a level-33 game, with the daily task switch turned on before it starts, to one named
 * state of the missions. The states that show missions go through MakeProgress first, which needs
 * a running game because it reads the current tasks from the model. Open and ShowCard build on
 * that and then bring up the panel or a card. The three lesson states skip MakeProgress and swap
 * in the Untaught save, in which the guide is still unseen.
 */
using MainGame;
using MainGame.Playing;
using ZendaFramework;

namespace Cardwise.Look;

public sealed class MissionsScene : PlayedScene
{
    private const int Level = 33;

    private static readonly SavedGame Untaught = new(Level) { UnseenLessons = [DailyTaskModel.GuideName], BeforeStart = SwitchOn };

    public override string About => "the word missions, switched on";

    protected override SavedGame Save => new(Level) { BeforeStart = SwitchOn };

    protected override IReadOnlyList<State> Table =>
    [
        new("daily", Open),
        new("weekly", game =>
        {
            Open(game);
            game.Tap<DailyTaskPanel>("TogWeekly");
        }),
        new("words", game =>
        {
            Open(game);
            game.Tap(game.Find<DailyTaskPanel>()!.Node.AllBelow<DailyTaskItem>()[1].Node.Find("BtnRoot")!);
        }),
        new("card", game => ShowCard(game, 2)) { Seconds = 1.6f },
        new("done-card", game => ShowCard(game, 1)) { Seconds = 1.6f },
        new("level-popup", game =>
        {
            MakeProgress(game);
            game.Find<HomePanel>()!.ForceOpenLevelPanel(null);
        }),
        new("in-level", game => game.Robot.GoToLevel()),
        new("lesson", game => game.WaitFor<GuideDailyTaskPanel>()) { Save = Untaught },
        new("lesson-claim", game => game.Tap<HomePanel>("DailyTask/Tile")) { Save = Untaught },
        new("lesson-end", game =>
        {
            game.Tap<HomePanel>("DailyTask/Tile");
            game.Run(2);
            game.Tap<DailyTaskPanel>("BtnClaim");
            game.Tap<RewardPanel>("ClaimBtn");
            game.WaitUntil("the last step", () => game.Sees<GuideDailyTaskPanel>("GotBtn"));
        }) { Save = Untaught },
    ];

    private static DailyTaskModel Model => PlayerArchitecture.S.GetModel<DailyTaskModel>();

    private static void SwitchOn() => Switches.DailyTaskOpen.Turn(true);

    private static void Open(PlayedGame game)
    {
        MakeProgress(game);
        game.Tap<HomePanel>("DailyTask/Tile");
        game.WaitFor<DailyTaskPanel>();
    }

    private static void ShowCard(PlayedGame game, int place)
    {
        MakeProgress(game);
        // The place counts from 0 in the current tasks: 1 is the task that is done but unclaimed,
        // 2 the one that got an amount of 3. Progress is read after MakeProgress, so the card
        // shows the new amount.
        var task = Model.GetCurrentDailyTasks()[place].id;
        DailyTaskSystem.ShowTaskCompleteCard(task, 1, Model.GetTaskProgress(task));
    }

    /// <summary>One mission claimed, one done, one under way and one locked.</summary>
    private static void MakeProgress(PlayedGame game)
    {
        game.Run(4);
        var missions = PlayerArchitecture.S.GetSystem<DailyTaskSystem>();
        var tasks = Model.GetCurrentDailyTasks();
        // Zip stops at the shorter side, so the three amounts reach the first three tasks and the
        // rest stay untouched. With targets of 5 and 8 the calls pass 5, 8 and 3. Fewer than two
        // tasks would throw at the index.
        foreach (var (task, amount) in tasks.Zip([tasks[0].target, tasks[1].target, 3])) missions.UpdateSingleTaskProgress(task.id, amount, needPopCard: false);
        // Claiming has to follow the loop, which brings this task to its target.
        missions.Claim(tasks[0].id);
    }
}
