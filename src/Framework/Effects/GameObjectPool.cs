using Cardwise.Host;

namespace ZendaFramework;

/// <summary>
/// Keeps copies of a template for things that come and go many times a second. A copy that lies in the pool has no parent
/// and so sleeps; whoever takes it gives it one. Copies that are out are not tracked.
/// </summary>
public sealed class GameObjectPool
{
    private readonly Stack<Node> cache = [];
    private readonly Node prefab;
    private int maxCount;
    private int createCount;

    /// <param name="poolName">Every copy is called so, and finds its pool by that.</param>
    /// <param name="maxCount">How many copies lie in the pool at most; 0 or less for any number.</param>
    /// <param name="initCount">How many are made at once, so that the first effect need not wait for them.</param>
    public GameObjectPool(string poolName, Node prefab, int maxCount = 10, int initCount = 0)
    {
        this.poolName = poolName;
        this.prefab = prefab;
        this.maxCount = maxCount;
        if (maxCount > 0) initCount = Math.Min(initCount, maxCount);
        while (cache.Count < initCount) cache.Push(Create());
    }

    public string poolName { get; }

    public int currentCount => cache.Count;

    /// <summary>Lowering it destroys the copies that are too many.</summary>
    public int maxCacheCount
    {
        get => maxCount;
        set
        {
            maxCount = value;
            while (value > 0 && cache.Count > value) cache.Pop().Destroy();
        }
    }

    /// <summary>How many copies are made at most, ever; 0 or less for any number.</summary>
    public int maxCreateCount { get; set; } = -1;

    /// <summary>Null only when the pool may not make any more.</summary>
    public Node? Allocate()
    {
        while (cache.TryPop(out var copy))
            if (copy.IsAlive) return copy;
        return maxCreateCount > 0 && createCount >= maxCreateCount ? null : Create();
    }

    public void Recycle(Node node)
    {
        if (!node.IsAlive || cache.Contains(node)) return;
        foreach (var component in node.Components.OfType<PoolObjectComponent>().ToArray()) component.OnReset2Cache();
        if (maxCount > 0 && cache.Count >= maxCount)
        {
            node.Destroy();
            return;
        }
        node.SetParent(null);
        cache.Push(node);
    }

    public void RemoveAllObject(bool destroyPrefab = false)
    {
        while (cache.TryPop(out var copy)) copy.Destroy();
        if (destroyPrefab) prefab.Destroy();
    }

    private Node Create()
    {
        createCount++;
        return prefab.Copy(name: poolName);
    }
}
