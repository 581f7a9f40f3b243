using System.Numerics;

namespace Cardwise.Host;

/// <summary>Everything below the node is seen, and takes taps, only inside its rectangle.</summary>
public sealed class ClipMask : Component
{
    /// <summary>Radius of the corners; half the size makes the mask round.</summary>
    public float Radius { get; set; }

    /// <summary>Whether a point of the node's own space lies inside.</summary>
    public bool Contains(Vector2 local) => Node.Rect.Contains(local);
}
