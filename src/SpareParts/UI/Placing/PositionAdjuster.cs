using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Lets something pop up at the pointer, opening away from the window's nearer side.</summary>
public sealed class PositionAdjuster : Component
{
    /// <summary>What pops up.</summary>
    public Node? Root { get; set; }

    public Vector2 Offset { get; set; }

    public float AnimTime { get; set; } = 0.2f;

    public Ease AnimEase { get; set; } = Ease.OutQuint;

    public void AdjustPosition()
    {
        if (Root is not { } root) return;
        var pointer = Engine.Current.Pointer.Position;
        var low = Node.Rect.Min;
        var place = Node.ToLocal(pointer);
        root.KillTweens();
        root.Pivot = new(Side(place.X, low.X, root.Width, pointer.X), Side(place.Y, low.Y, root.Height, pointer.Y));
        root.Position = pointer;
        root.LocalPosition += Offset;
        root.Scale = new(AnimTime > 0 ? 0 : 1);
        if (AnimTime > 0) root.ScaleTo(1, AnimTime).SetEase(AnimEase);
    }

    /// <summary>1 opens to the left or downwards, but never over the lower end.</summary>
    private static float Side(float place, float low, float size, float world) => place - size < low || world <= 0 ? 0 : 1;
}
