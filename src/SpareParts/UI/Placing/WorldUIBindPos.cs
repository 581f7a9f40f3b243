using System.Numerics;

namespace ZendaFramework;

/// <summary>Keeps a piece of interface over a place of the world.</summary>
public sealed class WorldUIBindPos : WorldUI
{
    public Vector2 followPosition { get; set => Rebind(ref field, value); }

    protected override void OnWorldUIBinding() => binding.Set(targetUI, followPosition, uiOffset, worldOffset);

    protected override bool IsNeedUpdate() => IsWorldPositionInView(followPosition);
}
