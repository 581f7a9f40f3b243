/*
 * Checks the limits of the shared object pool: its cap, repeated returns, resetting, and the order
 * of reuse.
 */
namespace ZendaFramework.Tests;

public class ObjectPoolTests : EngineTest
{
    [Fact]
    public void A_pool_keeps_each_object_once_and_no_more_than_its_cap()
    {
        var pool = ObjectPool<Thing>.S;
        pool.Init(maxCount: 2, initCount: 5);
        Assert.Equal(2, pool.currentCount);

        var things = new[] { pool.Allocate(), pool.Allocate(), pool.Allocate() };
        foreach (var thing in things) thing.Content = "used";
        // The cap is 2: the first object is refused the second time because it is already held,
        // and the last because the pool is full. Refused objects are reset too.
        Assert.Equal([true, false, true, false], new[] { things[0], things[0], things[1], things[2] }.Select(pool.Recycle));
        Assert.All(things, thing => Assert.Null(thing.Content));
        Assert.Same(things[1], pool.Allocate());
        Assert.False(things[1].cacheFlag);

        // A cap of 0 means no limit: one object is left and six join it, and the new cap then cuts
        // the seven to 4.
        pool.maxCacheCount = 0;
        foreach (var _ in Enumerable.Range(0, 6)) pool.Recycle(new Thing());
        pool.maxCacheCount = 4;
        Assert.Equal(4, pool.currentCount);
    }

    private sealed class Thing : ICacheAble
    {
        public string? Content { get; set; }

        public bool cacheFlag { get; set; }

        public void OnCacheReset() => Content = null;
    }
}
