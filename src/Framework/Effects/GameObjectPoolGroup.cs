using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Pools by name that hide their copies in the same way.</summary>
public sealed class GameObjectPoolGroup(Node parent, IGameObjectPoolStrategy? strategy = null)
{
    private readonly Dictionary<string, GameObjectPool> pools = [];

    public bool HasPool(string name) => pools.ContainsKey(name);

    /// <summary>A name that is taken keeps its pool.</summary>
    public void AddPool(string poolName, Node prefab, int maxCount, int initCount)
    {
        if (HasPool(poolName))
        {
            Log.w("Already Init GameObjectPool:" + poolName);
            return;
        }
        var pool = new GameObjectPool();
        pool.InitPool(poolName, parent, prefab, maxCount, initCount, strategy);
        AddPool(pool);
    }

    public void AddPool(GameObjectPool pool)
    {
        if (!pools.TryAdd(pool.poolName, pool)) Log.e("Already Init GameObjectPool:" + pool.poolName);
    }

    /// <summary>Null, and a line in the log, for a name without a pool.</summary>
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
    public void RemovePool(string poolName, bool destroyPrefab)
    {
        if (pools.Remove(poolName, out var pool)) pool.RemoveAllObject(destroySelf: true, destroyPrefab);
    }

    public void RemoveAllPool(bool destroyPrefab)
    {
        foreach (var pool in pools.Values) pool.RemoveAllObject(destroySelf: true, destroyPrefab);
        pools.Clear();
    }
}
