/*
 * Keeps a list of all copies it made, each marked by a PoolObject that says whether it is parked.
 * GetObject hands out the first parked copy or makes one, and ReturnObjectToPool moves a copy back
 * under the pool's parent and parks it. Both go through SetParked, which keeps the flag and the
 * visible state in step.
 */
namespace Model.Tessel;

/// <summary>Copies of one template. Unlike the game's pools it knows those that are out, and parks the others in the scene.</summary>
public sealed class ObjectPool
{
    private readonly List<PoolObject> poolObjects = [];
    private readonly Node objectPrefab;
    private readonly Node? parent;
    private readonly PoolBehaviour poolBehaviour;

    /// <summary>
    /// The fields are set before the loop because CreateObject reads them.
    /// </summary>
    public ObjectPool(Node objectPrefab, int initialSize, Node? parent, PoolBehaviour poolBehaviour)
    {
        (this.objectPrefab, this.parent, this.poolBehaviour) = (objectPrefab, parent, poolBehaviour);
        for (var i = 0; i < initialSize; i++) CreateObject();
    }

    /// <summary>How a copy is parked.</summary>
    public enum PoolBehaviour { Deactivate, FadeOut }

    public static Node CreatePoolContainer(Node containerParent, string name) => new(name, containerParent) { Active = false };

    /// <summary>
    /// For callers that hold only the node: its PoolObject leads to the pool that made it. A node
    /// without one is left alone, with a warning.
    /// </summary>
    public static void ReturnObjectToPool(Node node)
    {
        if (node.Get<PoolObject>() is { } poolObject) poolObject.pool.ReturnObjectToPool(poolObject);
        else HostLog.Warning("[ObjectPool] ReturnToPool: The gameObject " + node.Name + " does not belong to any pool.");
    }

    /// <summary>
    /// The new copy is listed and comes back parked; GetObject is what takes it out.
    /// </summary>
    public PoolObject CreateObject()
    {
        var node = objectPrefab.Copy();
        var poolObject = node.Add(new PoolObject(this, poolBehaviour == PoolBehaviour.FadeOut ? node.GetOrAdd<Group>() : null));
        poolObjects.Add(poolObject);
        ReturnObjectToPool(poolObject);
        return poolObject;
    }

    /// <param name="instantiated">None was parked, so a new one was made.</param>
    public Node GetObject(out bool instantiated)
    {
        // A linear search, so its cost grows with the number of copies, and the oldest parked one
        // is reused first.
        var parked = poolObjects.Find(poolObject => poolObject.isInPool);
        instantiated = parked == null;
        parked ??= CreateObject();
        SetParked(parked, false);
        return parked.Node;
    }

    public Node GetObject() => GetObject(out _);

    public Node GetObject(Node parent, out bool instantiated)
    {
        var node = GetObject(out instantiated);
        node.SetParent(parent, keepPlace: false);
        return node;
    }

    public Node GetObject(Node parent) => GetObject(parent, out _);

    public void ReturnObjectToPool(PoolObject poolObject)
    {
        poolObject.Node.SetParent(parent, keepPlace: false);
        SetParked(poolObject, true);
    }

    /// <summary>
    /// Copies already parked pass through again, which only repeats their parking.
    /// </summary>
    public void ReturnAllObjectsToPool() => poolObjects.ForEach(ReturnObjectToPool);

    /// <summary>Lets go of all copies. Their nodes stay where they are.</summary>
    public void DestroyAllObjects()
    {
        foreach (var poolObject in poolObjects) poolObject.Remove();
        // With the list empty, the next GetObject makes a new copy.
        poolObjects.Clear();
    }

    private void SetParked(PoolObject poolObject, bool isParked)
    {
        // A group exists only when fading: the node then stays active but is transparent and takes
        // no taps.
        if (poolObject.canvasGroup is { } group) (group.Alpha, group.Interactable, group.BlocksTaps) = (isParked ? 0 : 1, !isParked, !isParked);
        else if (poolBehaviour == PoolBehaviour.Deactivate) poolObject.Node.Active = !isParked;
        poolObject.isInPool = isParked;
    }
}
