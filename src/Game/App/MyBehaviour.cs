using Cardwise.Host;

namespace MainGame;

/// <summary>The base of the game's own scene components.</summary>
public abstract class MyBehaviour : Component
{
    public PlayerArchitecture GetArchitecture() => PlayerArchitecture.S;

    /// <summary>Shows the present state; components that refresh in intervals call it themselves.</summary>
    public virtual void AutoRefresh()
    {
    }
}
