using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Copies sleep in their pool, and wake when they get another parent.</summary>
public sealed class DefaultPoolStrategy : TSingleton<DefaultPoolStrategy>, IGameObjectPoolStrategy
{
    public void ProcessContainer(Node container) => container.Active = false;
}
