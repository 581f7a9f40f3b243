/*
 * Plays sessions that are killed, with a fixed random seed, and expects no faults from them.
 */
using Cardwise.KillTest;
using Xunit;

namespace MainGame.Tests;

public sealed class KillTests
{
    [Fact]
    public void A_killed_game_loses_nothing_that_the_player_saw()
    {
        var (steps, faults) = KilledSessions.Run(times: 5, new Random(1));
        Assert.Empty(faults);
        // Without any steps, an empty list of faults would prove nothing.
        Assert.NotEqual(0, steps);
    }
}
