using System.Numerics;
using SkiaSharp;

namespace Cardwise.Host;

/// <summary>How a root's rectangle lies on the pixels that it fills. The one place where the engine's space (y up) becomes pixels.</summary>
internal readonly record struct FrameView(Matrix3x2 FromWorld, SKSizeI Pixels)
{
    /// <summary>Null for a root without size.</summary>
    public static FrameView? Of(Node root, SKSizeI pixels)
    {
        var rect = root.Rect;
        if (rect.Width <= 0 || !Matrix3x2.Invert(root.ToWorld, out var toRoot)) return null;
        var scale = pixels.Width / rect.Width;
        return new(toRoot * new Matrix3x2(scale, 0, 0, -scale, -rect.Min.X * scale, rect.Max.Y * scale), pixels);
    }

    /// <summary>From the space that graphics draw in (y down, the origin in the rectangle's upper left corner) to pixels.</summary>
    public SKMatrix MatrixOf(Node node)
    {
        var rect = node.Rect;
        return (new Matrix3x2(1, 0, 0, -1, rect.Min.X, rect.Max.Y) * node.ToWorld * FromWorld).ToSkia();
    }

    /// <summary>The pixels that a node's rectangle takes up.</summary>
    public SKRect PlaceOf(Node node) => MatrixOf(node).MapRect(SKRect.Create(node.Width, node.Height));

    public bool IsFilledBy(Node node) =>
        MatrixOf(node) is { SkewX: 0, SkewY: 0 } && SKRect.Inflate(PlaceOf(node), 0.5f, 0.5f).Contains(SKRect.Create(Pixels));

    /// <summary>The uppermost graphic that covers everything below it: a screen that others lie under. Else the first one.</summary>
    /// <param name="preparer">Knows what cannot be drawn yet.</param>
    public int FindGround(ReadOnlySpan<DrawItem> items, Preparer? preparer = null)
    {
        for (var i = items.Length - 1; i > 0; i--)
        {
            var (graphic, scope) = (items[i].Graphic, items[i].Scope);
            if (!graphic.IsOpaque || graphic.Alpha < 1 || scope.Alpha < 1 || scope.Clip != null || graphic.Node.Layer == Node.UnseenLayer) continue;
            if (preparer?.HoldsBack(scope) == true) continue;
            if (IsFilledBy(graphic.Node)) return i;
        }
        return 0;
    }
}
