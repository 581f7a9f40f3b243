using System.Numerics;

namespace Cardwise.Host;

/// <remarks>
/// Placement: the anchors are two points in the parent's rectangle, as shares of its size. The rectangle spans from one to
/// the other, enlarged by <see cref="SizeDelta"/>; <see cref="AnchoredPosition"/> moves its pivot. Local positions are
/// measured from the parent's pivot. Y grows upwards, one unit is one canvas unit, turns are in degrees against the clock.
/// </remarks>
public sealed partial class Node
{
    private Vector2 anchorMin = new(0.5f), anchorMax = new(0.5f), pivot = new(0.5f);
    private Vector2 anchoredPosition, sizeDelta = new(100), scale = Vector2.One, shift;
    private float rotation;

    private bool isStale = true;
    private Vector2 size;
    private Matrix3x2 toWorld = Matrix3x2.Identity;

    public Vector2 AnchorMin { get => anchorMin; set => Change(ref anchorMin, value); }

    public Vector2 AnchorMax { get => anchorMax; set => Change(ref anchorMax, value); }

    public Vector2 Pivot { get => pivot; set => Change(ref pivot, value); }

    public Vector2 AnchoredPosition { get => anchoredPosition; set => Change(ref anchoredPosition, value); }

    public Vector2 SizeDelta { get => sizeDelta; set => Change(ref sizeDelta, value); }

    public Vector2 Scale { get => scale; set => Change(ref scale, value); }

    /// <summary>Degrees against the clock. Not wrapped: a tween to 720 turns twice.</summary>
    public float Rotation
    {
        get => rotation;
        set
        {
            if (rotation == value) return;
            rotation = value;
            MarkMoved();
        }
    }

    /// <summary>Moves the picture of the node and all below it while no other value changes, for a button that gives way.</summary>
    public Vector2 Shift { get => shift; set => Change(ref shift, value); }

    /// <summary>From the lower left anchor to the rectangle's lower left corner.</summary>
    public Vector2 OffsetMin
    {
        get => anchoredPosition - sizeDelta * pivot;
        set
        {
            var change = value - OffsetMin;
            SizeDelta -= change;
            AnchoredPosition += change * (Vector2.One - pivot);
        }
    }

    /// <summary>From the upper right anchor to the rectangle's upper right corner.</summary>
    public Vector2 OffsetMax
    {
        get => anchoredPosition + sizeDelta * (Vector2.One - pivot);
        set
        {
            var change = value - OffsetMax;
            SizeDelta += change;
            AnchoredPosition += change * pivot;
        }
    }

    /// <summary>The rectangle's size, whatever its anchors. Setting it keeps anchors and pivot.</summary>
    public Vector2 Size
    {
        get
        {
            Refresh();
            return size;
        }
        set => SizeDelta = value - ParentSize * (anchorMax - anchorMin);
    }

    public float Width { get => Size.X; set => Size = new(value, Size.Y); }

    public float Height { get => Size.Y; set => Size = new(Size.X, value); }

    /// <summary>The rectangle in the node's own space, whose origin is the pivot.</summary>
    public Rect Rect => new(-pivot * Size, Size);

    /// <summary>The pivot, seen from the parent's pivot.</summary>
    public Vector2 LocalPosition
    {
        get => AnchorPoint + anchoredPosition;
        set => AnchoredPosition = value - AnchorPoint;
    }

    /// <summary>The pivot in the world, whose origin is the middle of the canvas.</summary>
    public Vector2 Position
    {
        get => ToWorld.Translation;
        set => LocalPosition = Parent == null ? value : Parent.ToLocal(value);
    }

    public Matrix3x2 ToWorld
    {
        get
        {
            Refresh();
            return toWorld;
        }
    }

    /// <summary>Position, scale and turn in the world; setting them keeps the picture when the node changes its parent.</summary>
    public Place WorldPlace
    {
        get
        {
            var place = new Place(Position, scale, rotation);
            for (var node = Parent; node != null; node = node.Parent)
                place = place with { Scale = place.Scale * node.scale, Rotation = place.Rotation + node.rotation };
            return place;
        }
        set
        {
            var above = Parent?.WorldPlace ?? new Place(Vector2.Zero, Vector2.One, 0);
            Scale = new(Share(value.Scale.X, above.Scale.X), Share(value.Scale.Y, above.Scale.Y));
            Rotation = value.Rotation - above.Rotation;
            Position = value.Position;
        }
    }

    public Vector2 ToWorldPoint(Vector2 local) => Vector2.Transform(local, ToWorld);

    /// <summary>A point of the world in this node's own space. In a node that is scaled to nothing every point is its pivot.</summary>
    public Vector2 ToLocal(Vector2 world) =>
        Matrix3x2.Invert(ToWorld, out var inverse) ? Vector2.Transform(world, inverse) : Vector2.Zero;

    /// <summary>Lower left, upper left, upper right, lower right corner in the world.</summary>
    public Vector2[] WorldCorners()
    {
        var rect = Rect;
        return
        [
            ToWorldPoint(rect.Min), ToWorldPoint(new(rect.Min.X, rect.Max.Y)),
            ToWorldPoint(rect.Max), ToWorldPoint(new(rect.Max.X, rect.Min.Y)),
        ];
    }

    /// <summary>Fills the parent's rectangle, with margins inside it.</summary>
    public void Fill(float left = 0, float bottom = 0, float right = 0, float top = 0)
    {
        AnchorMin = Vector2.Zero;
        AnchorMax = Vector2.One;
        OffsetMin = new(left, bottom);
        OffsetMax = new(-right, -top);
    }

    private Vector2 ParentSize => Parent?.Size ?? Vector2.Zero;

    private Vector2 AnchorPoint =>
        Parent == null ? Vector2.Zero : ParentSize * (anchorMin + (anchorMax - anchorMin) * pivot - Parent.pivot);

    private static float Share(float whole, float part) => part == 0 ? whole : whole / part;

    private void Change(ref Vector2 field, Vector2 value)
    {
        if (field == value) return;
        field = value;
        MarkMoved();
    }

    /// <summary>A stale node has only stale nodes below it, so marking ends at the first one.</summary>
    private void MarkMoved()
    {
        if (isStale) return;
        isStale = true;
        foreach (var child in children) child.MarkMoved();
    }

    private void Refresh()
    {
        if (!isStale) return;
        size = ParentSize * (anchorMax - anchorMin) + sizeDelta;
        toWorld = Matrix3x2.CreateScale(scale) * Matrix3x2.CreateRotation(rotation * MathF.PI / 180)
            * Matrix3x2.CreateTranslation(AnchorPoint + anchoredPosition + shift);
        if (Parent != null) toWorld *= Parent.ToWorld;
        isStale = false;
    }

    private void TakePlacement(Node other)
    {
        (anchorMin, anchorMax, pivot) = (other.anchorMin, other.anchorMax, other.pivot);
        (anchoredPosition, sizeDelta, scale, rotation) = (other.anchoredPosition, other.sizeDelta, other.scale, other.rotation);
        isStale = true;
    }
}
