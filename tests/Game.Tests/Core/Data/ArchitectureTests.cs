/*
 * Checks that the root makes a system at the first request, hands out the same one afterwards and
 * ends it on release.
 */
using Xunit;

namespace MainGame.Tests;

public sealed class ArchitectureTests : PlayerTest
{
    [Fact]
    public void Whoever_is_asked_for_is_made_once_and_goes_with_the_root()
    {
        var first = PlayerArchitecture.S.GetSystem<Counting>();
        Assert.Same(first, PlayerArchitecture.S.GetSystem<Counting>());
        // Release ends the systems it holds, so the next request has to make a new one.
        PlayerArchitecture.Release();
        Assert.Equal((1, 1), (first.Inits, first.Deinits));
        Assert.NotSame(first, PlayerArchitecture.S.GetSystem<Counting>());
    }

    private sealed class Counting : ISystem
    {
        public int Inits { get; private set; }

        public int Deinits { get; private set; }

        public void OnInit() => Inits++;

        public void OnDeinit() => Deinits++;
    }
}
