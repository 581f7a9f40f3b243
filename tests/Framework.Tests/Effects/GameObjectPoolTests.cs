/*
 * Runs the shared pool manager through adding, allocating, recycling and removing under one pool
 * name, and checks which copies are reused and which are destroyed.
 */
using Cardwise.Host;

namespace ZendaFramework.Tests.Effects;

public sealed class GameObjectPoolTests : EngineTest
{
    [Fact]
    public void Copies_come_back_and_wake_again()
    {
        GameObjectPoolMgr.S.AddPool("Star", new Node("template"), maxCount: 1, initCount: 1);
        var first = GameObjectPoolMgr.S.Allocate("Star")!;
        var second = GameObjectPoolMgr.S.Allocate("Star")!;
        Assert.False(first.ActiveInHierarchy);
        first.SetParent(Engine.Root);
        Assert.True(first.ActiveInHierarchy);

        GameObjectPoolMgr.S.Recycle(first);
        GameObjectPoolMgr.S.Recycle(first);
        // With maxCount 1 there is room for one returned copy: first fills it, its second return
        // adds nothing, and this one is destroyed.
        GameObjectPoolMgr.S.Recycle(second);
        Assert.False(first.ActiveInHierarchy);
        Assert.False(second.IsAlive);
        Assert.Same(first, GameObjectPoolMgr.S.Allocate("Star"));
        // The pool is empty again by now; had first been stored twice, it would come out here a
        // second time.
        Assert.NotSame(first, GameObjectPoolMgr.S.Allocate("Star"));
    }

    /// <summary>An effect may end after the screen that had its pool was closed.</summary>
    [Fact]
    public void What_has_lost_its_pool_is_destroyed()
    {
        GameObjectPoolMgr.S.AddPool("Star", new Node("template"), maxCount: 0, initCount: 0);
        var star = GameObjectPoolMgr.S.Allocate("Star")!;
        GameObjectPoolMgr.S.RemovePool("Star");
        GameObjectPoolMgr.S.Recycle(star);
        Assert.False(star.IsAlive);
        Assert.Null(GameObjectPoolMgr.S.Allocate("Star"));
    }
}
