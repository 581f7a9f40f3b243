using Cardwise.Host;

namespace ZendaFramework;

/// <summary>The pools that all screens share, by name, and the maker of those that a screen keeps to itself.</summary>
[TBehaviourSingletonName("[Tools]/PoolMgr")]
public sealed class GameObjectPoolMgr : TBehaviourSingleton<GameObjectPoolMgr>
{
    public GameObjectPoolGroup group => field ??= CreatePoolGroup(null);

    public bool HasPool(string name) => group.HasPool(name);

    public void AddPool(string poolName, Node prefab, int maxCount, int initCount) => group.AddPool(poolName, prefab, maxCount, initCount);

    public Node? Allocate(string poolName) => group.Allocate(poolName);

    public void Recycle(Node node) => group.Recycle(node);

    public void Recycle(string poolName, Node node) => group.Recycle(poolName, node);

    public void RemovePool(string poolName, bool deletePrefab = true) => group.RemovePool(poolName, deletePrefab);

    public void RemoveAllPool(bool deletePrefab = true) => group.RemoveAllPool(deletePrefab);

    public GameObjectPoolGroup CreatePoolGroup(IGameObjectPoolStrategy? strategy) => new(Node, strategy);

    /// <summary>A pool in no group; its owner removes it.</summary>
    public GameObjectPool CreatePool(string poolName, Node prefab, int maxCount, int initCount, IGameObjectPoolStrategy? strategy = null)
    {
        var pool = new GameObjectPool();
        pool.InitPool(poolName, Node, prefab, maxCount, initCount, strategy);
        return pool;
    }
}
