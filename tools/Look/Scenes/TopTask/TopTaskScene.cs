/*
 * Brings the whole game to a chosen stage of the race and plays one step, so that its part of the
 * home screen or one of its panels can be pictured. At makes the saves that the states start from.
 * The entries of Table then tap nodes by their path below HomePanel, open a panel directly, or
 * hand in points through Submit, where Seconds decides which moment of the animation is caught.
 */
using MainGame;
using MainGame.Playing;
using ZendaFramework;

namespace Cardwise.Look;

/// <summary>With IsTopTask2=on the same states show the second form.</summary>
public sealed class TopTaskScene : PlayedScene
{
    private const int Level = 41;

    private static readonly DateTime Saturday = new(2025, 8, 9, 12, 0, 0);

    public override string About => "the race up the mountain: its bar, ladder, rules and lessons";

    protected override SavedGame Save => At(stage: 8);

    /// <summary>
    /// In "fly-in" and "doubled" the amounts match, as 342 times 2 is 684; they differ in the
    /// multiple.
    /// </summary>
    protected override IReadOnlyList<State> Table =>
    [
        new("ladder", OpenLadder),
        new("top", OpenLadder) { Save = At(stage: 22) with { Date = Saturday } },
        new("rules", _ => UIMgr.S.OpenTopPanel<TopTaskHowToPlayPanel>()),
        new("bubble", game => game.Tap<HomePanel>("TopTask/Root/LeftIcon")),
        new("chest", game => game.Tap<HomePanel>("TopTask/Root/TaskReward/transRewardBox")) { Save = At(stage: 10) with { Date = Saturday } },
        new("fly-in", game => Submit(game, 684, multiple: 1)) { Seconds = 0.7f },
        new("doubled", game => Submit(game, 342, multiple: 2)) { Seconds = 1.2f },
        new("reward", game => Submit(game, 1000, multiple: 1)) { Seconds = 2.35f },
        new("pearl-ladder", OpenLadder) { Save = At(stage: 3) },
        new("pearls", game =>
        {
            // Waiting for the first active RewardPop node ties the picture to the moment the
            // pearls appear, not to the submit.
            Submit(game, 100, multiple: 1);
            game.WaitUntil("the pearls", () => game.Find<HomePanel>()!.TopTask.Node.Children.Any(child => child.Active && child.Name.StartsWith("RewardPop")));
        }) { Save = At(stage: 3), Seconds = 0.35f },
        new("double-time", game =>
        {
            Submit(game, 100, multiple: 1);
            game.Run(4);
            if (Switches.IsTopTask2) game.Tap<RewardPanel>("ClaimBtn");
            game.Tap<HomePanel>("StartBtn/DoubleReward");
        }) { Save = At(stage: 4) },
        new("doubled-stars", game =>
        {
            game.Robot.GoHome();
            PlayerArchitecture.S.GetModel<ItemModel>().AddStar(3, multiple: 2);
            game.Find<HomePanel>()!.HomeRefreshAnim();
        }) { Seconds = 1.1f },
        new("lesson", _ => { }) { Save = new(Level) { UnseenLessons = ["guide_topTask"] }, Seconds = 2 },
        new("first-visit", OpenLadder) { Save = new(Level), Seconds = 3.5f },
    ];

    /// <summary>
    /// Starts a third of the stage's target below its total: a total of 900 and a target of 300
    /// give 800 points. The stage needs a config row, since the result is used unchecked.
    /// "first-visit" goes without this, so the first-enter lesson is not marked as done for it
    /// here.
    /// </summary>
    private static SavedGame At(int stage) => new(Level)
    {
        Prepare = () =>
        {
            var race = PlayerArchitecture.S.GetModel<TopTaskModel>();
            race.CheckTopTaskState();
            var row = race.GetRewardConfig(stage)!;
            Data<TopTaskData>().SetStartData(row.count_type, stage, row.group, row.total - row.target / 3);
            Data<GuideData>().Complete("guide_topTask_firstEnter");
        },
    };

    private static void OpenLadder(PlayedGame game) => game.Tap<HomePanel>("TopTask/Root/RootClick");

    /// <summary>
    /// The points go into the system before the animation starts, and the home panel must exist by
    /// then.
    /// </summary>
    private static void Submit(PlayedGame game, int points, int multiple)
    {
        PlayerArchitecture.S.GetSystem<TopTaskSystem>().AddCollections(points, multiple);
        game.Find<HomePanel>()!.TopTask.DoSubmitAnim(showRewardPanel: true, null);
    }
}
