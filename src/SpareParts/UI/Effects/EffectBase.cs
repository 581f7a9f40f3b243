using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Carried by an effect that has something to put back before it is used again.</summary>
public abstract class EffectBase : Component
{
    /// <summary>The effect is on the screen.</summary>
    public bool active { get; internal set; }

    public abstract void Reset();
}
