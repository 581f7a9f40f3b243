/*
 * Checks that a coin flight raises its events at the right times and ends properly, both when it
 * runs through and when its node is destroyed on the way. The constructor starts listening to
 * three events before any flight begins, and the tests compare the collected entries as time is
 * run forward. Template builds the bare node that carries the effect, for the pool or for direct
 * use.
 */
using System.Numerics;
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests.Effects;

/// <summary>The coin counter and whoever keeps taps away wait for these events.</summary>
public sealed class CoinEffectTests : PlayerTest
{
    private readonly List<string> counting, hits, ends;

    public CoinEffectTests() =>
        (counting, hits, ends) = (Listen(EventID.ItemNumChangeEffect), Listen(EventID.CoinEffectHit), Listen(EventID.OnCoinFlyFinish));

    [Fact]
    public void Coins_land_one_after_the_other_and_the_node_goes_back()
    {
        // The pool keeps at most one node and starts empty, so getting the same node again later
        // proves that the effect gave it back.
        GameObjectPoolMgr.S.AddPool("Coins", Template(), maxCount: 1, initCount: 0);
        var node = GameObjectPoolMgr.S.Allocate("Coins")!;
        for (var turn = 1; turn <= 2; turn++)
        {
            node.SetParent(Host.Root);
            node.Get<CoinEffect>()!.Fly(new Vector2(300, 800), 500).Forget();
            Host.Run(1.5f);
            Assert.Equal(turn, counting.Count);
            Assert.Equal("1001 0.8", counting[^1]);
            // After 1.5 seconds only the first of four coins has landed: 1 hit in the first turn,
            // 4 + 1 = 5 in the second.
            Assert.Equal(4 * turn - 3, hits.Count);

            Host.Run(1);
            Assert.Equal(4 * turn, hits.Count);
            Assert.Equal(turn, ends.Count);
            // This also takes the node out of the pool again for the next turn, which is why the
            // loop does not allocate it at its start.
            Assert.Same(node, GameObjectPoolMgr.S.Allocate("Coins"));
        }
    }

    [Fact]
    public void The_end_is_told_when_the_screen_closes_on_the_way()
    {
        var node = Template();
        node.SetParent(Host.Root);
        node.Get<CoinEffect>()!.Fly(new Vector2(300, 800), 500).Forget();
        Host.Run(1);
        // The node dies during the flight, but the end must still be told once, or those who wait
        // for it would wait forever.
        node.Destroy();
        Host.Run(0.1f);
        Assert.Single(ends);
    }

    private static Node Template()
    {
        var node = new Node("Template") { Size = Vector2.Zero };
        node.Add<CoinEffect>();
        return node;
    }
}
