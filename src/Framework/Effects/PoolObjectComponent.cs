using Cardwise.Host;

namespace ZendaFramework;

/// <summary>For nodes of a pool that have something to put back before their next use.</summary>
public abstract class PoolObjectComponent : Component
{
    /// <summary>The node has been given back.</summary>
    public abstract void OnReset2Cache();
}
