/*
 * Grows a world rectangle disc by disc, then maps it through the view of a frame.
 */
using System.Numerics;
using SkiaSharp;

namespace Cardwise.Host;

/// <summary>The rectangle around some discs of the world.</summary>
internal struct Extent()
{
    /// <summary>
    /// Starts inside out, so that the first disc sets both corners. This needs new Extent(), as
    /// default would leave both at zero.
    /// </summary>
    private Vector2 min = new(float.MaxValue), max = new(float.MinValue);

    public void Add(Vector2 middle, float radius)
    {
        min = Vector2.Min(min, middle - new Vector2(radius));
        max = Vector2.Max(max, middle + new Vector2(radius));
    }

    public readonly SKRect In(in FrameView view) => view.FromWorld.ToSkia().MapRect(new SKRect(min.X, min.Y, max.X, max.Y));
}
