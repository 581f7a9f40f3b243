using Cardwise.Host;

namespace ZendaFramework;

/// <summary>How the copies that lie in a pool are kept out of sight.</summary>
public interface IGameObjectPoolStrategy
{
    /// <summary>Called once, with the node below which they lie.</summary>
    void ProcessContainer(Node container);

    void OnAllocate(Node result)
    {
    }

    void OnRecycle(Node result)
    {
    }
}
