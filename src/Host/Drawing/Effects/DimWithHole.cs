using System.Numerics;
using SkiaSharp;

namespace Cardwise.Host;

/// <summary>Darkens the node's rectangle but for a round or rounded hole. Taps go through the hole.</summary>
public class DimWithHole : Graphic
{
    private static readonly SKPaint Paint = new() { IsAntialias = true };
    private static readonly SKRoundRect Hole = new();

    private Color color = Color.Black.Fade(0.6f);
    private Vector2 holeMiddle;
    private Vector2 holeSize;
    private float holeRadius = ShapeStyle.Pill;

    public Color Color { get => color; set => Change(ref color, value); }

    /// <summary>The hole's middle in the world.</summary>
    public Vector2 HoleMiddle { get => holeMiddle; set => Change(ref holeMiddle, value); }

    /// <summary>No hole while it is empty.</summary>
    public Vector2 HoleSize { get => holeSize; set => Change(ref holeSize, value); }

    /// <summary>Radius of the hole's corners; half its size makes it round.</summary>
    public float HoleRadius { get => holeRadius; set => Change(ref holeRadius, value); }

    private float Radius => Math.Min(HoleRadius, Math.Min(HoleSize.X, HoleSize.Y) / 2);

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

    protected internal override void Draw(Painter painter)
    {
        var canvas = painter.Canvas;
        canvas.Save();
        if (HoleSize is { X: > 0, Y: > 0 })
        {
            var middle = Node.ToLocal(HoleMiddle) - new Vector2(Node.Rect.Min.X, Node.Rect.Max.Y);
            Hole.SetRect(SKRect.Create(middle.X - HoleSize.X / 2, -middle.Y - HoleSize.Y / 2, HoleSize.X, HoleSize.Y), Radius, Radius);
            canvas.ClipRoundRect(Hole, SKClipOperation.Difference, antialias: true);
        }
        var color = Color * Tint;
        Paint.Color = color.Fade(color.A * painter.Alpha).ToSkia();
        canvas.DrawRect(Covers, Paint);
        canvas.Restore();
    }

    private bool IsInHole(Vector2 world)
    {
        var half = HoleSize / 2;
        var distance = Vector2.Abs(world - HoleMiddle);
        if (distance.X >= half.X || distance.Y >= half.Y) return false;
        return Vector2.Max(distance - half + new Vector2(Radius), Vector2.Zero).Length() <= Radius;
    }
}
