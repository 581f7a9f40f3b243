/*
 * Puts the player at a chosen point of the island race and plays the sequence that belongs there.
 * After makes the saved game by driving the race system itself: it joins, passes levels, completes
 * the animations and may do one thing more. The state's action then enters by the home tile or
 * settles a level from the home screen, and Seconds sets how long the sequence runs before the
 * look.
 */
using MainGame;
using MainGame.Playing;
using ZendaFramework;

namespace Cardwise.Look;

/// <summary>The sequences begin when their state does, so that --at picks a moment of them.</summary>
public sealed class IslandRushScene : PlayedScene
{
    public override string About => "the island race";

    /// <summary>
    /// Null leaves the player outside the race, whereas 0, as in first-level, has him in it with
    /// nothing passed.
    /// </summary>
    protected override SavedGame Save => After(levels: null);

    protected override IReadOnlyList<State> Table =>
    [
        new("start", Enter),
        new("invitation", game =>
        {
            game.Robot.GoHome();
            game.Find<HomePanel>()!.IslandRush_HomePanel_IslandRush.ShowStartBubble();
        }) { Seconds = 0.7f },
        new("players", game => { Enter(game); game.Tap<IslandRushStartPanel>("StartBtn"); }) { Seconds = 4.5f },
        new("map", Enter) { Save = After(3) },
        new("bubble", game => { Enter(game); game.Tap<IslandRushPanel>("Fourth/BtnRoot"); }) { Save = After(3), Seconds = 1 },
        new("rules", game => { Enter(game); game.Tap<IslandRushPanel>("BtnDetail"); }) { Save = After(3) },
        new("level", game => game.Robot.GoToLevel()) { Save = After(3) },
        new("first-level", game => Settle(game, stars: 3)) { Save = After(0), Seconds = 3.5f },
        new("level-up", game => Settle(game, stars: 3)) { Save = After(3), Seconds = 3.5f },
        new("failed", game => Settle(game, stars: 2)) { Save = After(3), Seconds = 2.8f },
        new("success", game => Settle(game, stars: 3)) { Save = After(7), Seconds = 4.3f },
        new("claim", game => { Enter(game); game.WaitFor<IslandRushClaimRewardsPanel>(); }) { Save = After(8), Seconds = 3 },
        new("paid", game => { Enter(game); game.Tap<IslandRushClaimRewardsPanel>("ContinueBtn"); }) { Save = After(8), Seconds = 0.6f },
        new("rest-won", Enter) { Save = After(8, () => Race.ClaimRewards(Race.GetRewardCoins())) },
        new("rest-lost", Enter) { Save = After(3, () => Race.DoLevelFail()) },
        new("late", EnterTooLate) { Save = After(3), Seconds = 2.8f },
        new("rest-late", game =>
        {
            // The first visit after the time is up is closed again, so that the second shows what
            // is left once the player has seen it.
            EnterTooLate(game);
            game.Tap<IslandRushPanel>("CloseBtn");
            Enter(game);
        }) { Save = After(3) },
        new("hand", game =>
        {
            game.Robot.GoHome();
            // Set when home is reached, and the check is then called by hand, so the hand does not
            // depend on the game's own moment for it.
            GlobalVar.NeedShowIslandRushWearGuide = true;
            game.Find<HomePanel>()!.IslandRush_HomePanel_IslandRush.CheckGuideHand();
        }) { Save = After(8) },
        new("lesson", game => game.WaitFor<GuideIslandRushPanel>()) { Save = Save with { Level = 68 } },
        new("lesson-map", game => game.Robot.GoOnUntil<IslandRushPanel>()) { Save = Save with { Level = 68 } },
    ];

    private static IslandRushSystem Race => PlayerArchitecture.S.GetSystem<IslandRushSystem>();

    /// <param name="levels">Those that he has passed in his run; null before it.</param>
    private static SavedGame After(int? levels, Action? then = null) => new(Level: 72)
    {
        Prepare = () =>
        {
            if (levels != null) Race.StartParticipation();
            // With null the comparison is false and the loop does nothing; After(3) passes three
            // levels.
            for (var i = 0; i < levels; i++) Race.DoLevelPass();
            // Comes before the extra step, so that an animation which that step sets off is not
            // completed here.
            Race.CompleteEliminationAnimations();
            then?.Invoke();
        },
    };

    /// <summary>
    /// Taps the tile on the home screen and waits for nothing further; callers that need a certain
    /// panel ask for it themselves.
    /// </summary>
    private static void Enter(PlayedGame game) => game.Tap<HomePanel>("IslandRush/Tile");

    private static void EnterTooLate(PlayedGame game)
    {
        // The day passes before the way home, so that the home screen is reached with the race
        // already out of time.
        game.Pass(TimeSpan.FromDays(1));
        game.Robot.GoHome();
        Enter(game);
    }

    /// <summary>
    /// Plays no level but gives the race its result directly. Three stars serve as a pass and two
    /// as a failure: "success" starts from seven passed levels and adds the eighth, which is where
    /// "claim" begins.
    /// </summary>
    private static void Settle(PlayedGame game, int stars)
    {
        game.Robot.GoHome();
        Race.SettleLevel(joinIslandRush: true, stars);
        // Nothing here opens the map; settling the level must bring it up, and the wait ends when
        // it has.
        game.WaitUntil("the map", game.IsOpen<IslandRushPanel>);
    }
}
