/*
 * Gives the race tests their shared ground: access to the model and system, saved games with a run
 * in progress, and the way in from the home screen.
 */
using MainGame.Playing;

namespace MainGame.Tests;

public abstract class IslandRushTest : PlayedTest
{
    protected static IslandRushModel Model => PlayerArchitecture.S.GetModel<IslandRushModel>();

    protected static IslandRushSystem Race => PlayerArchitecture.S.GetSystem<IslandRushSystem>();

    /// <param name="passed">The levels that he has passed in his run; null when he has none.</param>
    protected static SavedGame Racer(int? passed, int level = 72) => new(level)
    {
        Prepare = () =>
        {
            // Zero still starts a race; only null leaves the player without one.
            if (passed is { } levels) StartAndPass(levels);
        },
    };

    protected static void StartAndPass(int levels)
    {
        Race.StartParticipation();
        for (var i = 0; i < levels; i++) Race.DoLevelPass();
        // Settles these levels' departures, so they do not mix with later ones.
        Race.CompleteEliminationAnimations();
    }

    protected void TapEntry()
    {
        Game.Robot.GoHome();
        Game.Tap<HomePanel>("IslandRush/Tile");
    }
}
