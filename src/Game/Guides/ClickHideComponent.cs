using Cardwise.Host;

namespace MainGame;

/// <summary>A hint that goes at the next press, wherever it is.</summary>
public sealed class ClickHideComponent : MyBehaviour
{
    private float awake;

    /// <summary>Seconds for which it stays in any case.</summary>
    public float delayTime { get; set; }

    protected override void OnEnable() => awake = Engine.Current.Clock.Time;

    protected override void OnFrame()
    {
        if (Engine.Current.Pointer.PressedThisFrame && Engine.Current.Clock.Time - awake > delayTime) Node.Active = false;
    }
}
