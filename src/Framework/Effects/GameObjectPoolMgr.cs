using Cardwise.Host;

namespace ZendaFramework;

/// <summary>The pools that all screens share, by name.</summary>
public sealed class GameObjectPoolMgr : TSingleton<GameObjectPoolMgr>
{
    private readonly Dictionary<string, GameObjectPool> pools = [];

    public bool HasPool(string name) => pools.ContainsKey(name);

    /// <summary>A name that is taken keeps its pool.</summary>
    public void AddPool(string poolName, Node prefab, int maxCount, int initCount)
    {
        if (HasPool(poolName)) Log.w("Already Init GameObjectPool:" + poolName);
        else pools.Add(poolName, new(poolName, prefab, maxCount, initCount));
    }

    /// <summary>A sleeping copy that wakes when it gets a parent; null, and a line in the log, for a name without a pool.</summary>
    public Node? Allocate(string poolName)
    {
        if (pools.TryGetValue(poolName, out var pool)) return pool.Allocate();
        HostLog.Warning("Allocate Not Find Pool:" + poolName);
        return null;
    }

    /// <summary>Gives a copy back to the pool that it is named after. Without one it is destroyed.</summary>
    public void Recycle(Node node) => Recycle(node.Name, node);

    public void Recycle(string poolName, Node node)
    {
        if (pools.TryGetValue(poolName, out var pool))
        {
            pool.Recycle(node);
            return;
        }
        HostLog.Warning("Recycle Not Find Pool:" + poolName);
        node.Destroy();
    }

    /// <summary>Destroys what lies in the pool. Copies that are out live on.</summary>
    public void RemovePool(string poolName, bool deletePrefab = true)
    {
        if (pools.Remove(poolName, out var pool)) pool.RemoveAllObject(deletePrefab);
    }

    public void RemoveAllPool(bool deletePrefab = true)
    {
        foreach (var pool in pools.Values) pool.RemoveAllObject(deletePrefab);
        pools.Clear();
    }
}
