/*
 * Runs five killed sessions from a fixed seed, once for each value of isVeteran, and expects a
 * result other than zero.
 */
using Cardwise.KillTest;
using Xunit;

namespace MainGame.Tests;

public sealed class KillTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_killed_game_leaves_a_whole_save(bool isVeteran) => Assert.NotEqual(0, KilledSessions.Run(times: 5, isVeteran, seed: 1));
}
