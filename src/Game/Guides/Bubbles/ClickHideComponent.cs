using Cardwise.Host;

namespace MainGame;

/// <summary>A hint that goes at the next press, wherever it is.</summary>
public sealed class ClickHideComponent : MyBehaviour
{
    protected override void OnFrame()
    {
        if (Engine.Current.Pointer.PressedThisFrame) Node.Active = false;
    }
}
