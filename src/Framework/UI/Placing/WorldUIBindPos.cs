using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Keeps a piece of interface over a place of the world, whatever its parents do.</summary>
public sealed class WorldUIBindPos : Component
{
    public Node? targetUI { get; set; }

    public Vector2 followPosition { get; set; }

    public Vector2 uiOffset { get; set; }

    protected override void OnLateFrame()
    {
        if (targetUI is { IsAlive: true } element) element.Position = followPosition + uiOffset;
    }
}
