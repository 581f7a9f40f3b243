using System.Numerics;

namespace Cardwise.Host;

/// <summary>Darkens the node's rectangle but for a round or rounded hole. Taps go through the hole.</summary>
public sealed class DimWithHole : Graphic
{
    public Color Color { get; set; } = Color.Black.Fade(0.6f);

    /// <summary>The hole's middle in the world.</summary>
    public Vector2 HoleMiddle { get; set; }

    /// <summary>No hole while it is empty.</summary>
    public Vector2 HoleSize { get; set; }

    /// <summary>Radius of the hole's corners; half its size makes it round.</summary>
    public float HoleRadius { get; set; } = ShapeStyle.Pill;

    /// <summary>Width of the hole's soft rim.</summary>
    public float Softness { get; set; } = 2;

    public override bool Catches(Vector2 local) => base.Catches(local) && !IsInHole(Node.ToWorldPoint(local));

    /// <summary>Puts the hole around a node, with a margin on all sides.</summary>
    public void Surround(Node node, float margin = 0)
    {
        var corners = node.WorldCorners();
        var min = corners.Aggregate(Vector2.Min);
        var max = corners.Aggregate(Vector2.Max);
        HoleMiddle = (min + max) / 2;
        HoleSize = max - min + new Vector2(2 * margin);
    }

    private bool IsInHole(Vector2 world)
    {
        var half = HoleSize / 2;
        var distance = Vector2.Abs(world - HoleMiddle);
        if (distance.X >= half.X || distance.Y >= half.Y) return false;
        var radius = Math.Min(HoleRadius, Math.Min(half.X, half.Y));
        var beyond = Vector2.Max(distance - half + new Vector2(radius), Vector2.Zero);
        return beyond.LengthSquared() < radius * radius;
    }
}
