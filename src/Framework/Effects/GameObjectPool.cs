using Cardwise.Host;

namespace ZendaFramework;

/// <summary>
/// Keeps copies of a template for things that come and go many times a second. Whoever takes a copy gives it a parent
/// of his own. Copies that are out are not tracked.
/// </summary>
public sealed class GameObjectPool
{
    private readonly Stack<Node> cache = [];
    private IGameObjectPoolStrategy strategy = DefaultPoolStrategy.S;
    private Node? container;
    private Node? prefab;
    private int maxCount = 10;
    private int createCount;

    public string poolName { get; private set; } = "";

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

    /// <param name="poolName">Every copy is called so, and finds its pool by that.</param>
    /// <param name="maxCount">How many copies lie in the pool at most; 0 or less for any number.</param>
    /// <param name="initCount">How many are made at once, so that the first effect need not wait for them.</param>
    public void InitPool(string poolName, Node parent, Node? prefab, int maxCount, int initCount, IGameObjectPoolStrategy? strategy = null)
    {
        if (this.prefab != null)
        {
            HostLog.Error("Already Init GameObjectPool.");
            return;
        }
        (this.poolName, this.prefab, this.maxCount) = (poolName, prefab, maxCount);
        if (prefab == null) return;
        this.strategy = strategy ?? DefaultPoolStrategy.S;
        container = new Node(poolName, parent);
        this.strategy.ProcessContainer(container);
        if (maxCount > 0) initCount = Math.Min(initCount, maxCount);
        for (var i = 0; i < initCount; i++) Recycle(CreateNewGameObject());
    }

    /// <summary>Null when the pool has no template or may not make any more.</summary>
    public Node? Allocate()
    {
        var copy = TakeIdle() ?? CreateNewGameObject();
        if (copy != null) strategy.OnAllocate(copy);
        return copy;
    }

    /// <summary>A copy for which there is no room is destroyed.</summary>
    public void Recycle(Node? node)
    {
        if (node is not { IsAlive: true } || cache.Contains(node)) return;
        foreach (var component in node.Components.OfType<PoolObjectComponent>().ToArray()) component.OnReset2Cache();
        if (container is not { IsAlive: true } || (maxCount > 0 && cache.Count >= maxCount))
        {
            node.Destroy();
            return;
        }
        node.SetParent(container);
        strategy.OnRecycle(node);
        cache.Push(node);
    }

    public void RemoveAllObject(bool destroySelf, bool destroyPrefab)
    {
        while (cache.TryPop(out var copy)) copy.Destroy();
        if (destroySelf) container?.Destroy();
        if (!destroyPrefab) return;
        prefab?.Destroy();
        prefab = null;
    }

    private Node? TakeIdle()
    {
        while (cache.TryPop(out var copy))
            if (copy.IsAlive) return copy;
        return null;
    }

    private Node? CreateNewGameObject()
    {
        if (prefab == null) HostLog.Error("GameObjectPool Not Init With Prefab.");
        if (prefab == null || (maxCreateCount > 0 && createCount >= maxCreateCount)) return null;
        createCount++;
        return prefab.Copy(container is { IsAlive: true } ? container : null, poolName);
    }
}
