using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Keeps a piece of interface over a node that moves.</summary>
public sealed class WorldUIBindTransform : Component
{
    public Node? targetUI { get; set; }

    public Node? followTransform { get; set; }

    public Vector2 uiOffset { get; set; }

    protected override void OnLateFrame()
    {
        if (targetUI is { IsAlive: true } element && followTransform is { IsAlive: true } followed) element.Position = followed.Position + uiOffset;
    }
}
