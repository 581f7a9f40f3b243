using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Keeps its node as large as another one.</summary>
public sealed class SizeAdjuster : Component
{
    public Node? Target { get; set; }

    /// <summary>How much larger.</summary>
    public Vector2 Offset { get; set; }

    protected override void OnFrame()
    {
        if (Target != null) Node.SizeDelta = Target.Size + Offset;
    }
}
