namespace Model.Tessel;

/// <summary>Ties a node to the <see cref="ObjectPool"/> that made it.</summary>
public sealed class PoolObject(ObjectPool pool, Group? canvasGroup) : Component
{
    public ObjectPool pool { get; } = pool;

    /// <summary>Only where the pool parks by fading.</summary>
    public Group? canvasGroup { get; } = canvasGroup;

    public bool isInPool { get; internal set; }
}
