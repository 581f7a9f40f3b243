using SkiaSharp;

namespace Cardwise.Host;

/// <summary>The parts of a frame that are to be drawn anew: a few rectangles of pixels, none of which meets another.</summary>
public sealed class Patches
{
    /// <summary>With more, cutting each picture to them takes longer than drawing what lies between.</summary>
    private const int Most = 16;

    private readonly SKRectI[] rects = new SKRectI[Most];
    private int count;

    public ReadOnlySpan<SKRectI> Rects => rects.AsSpan(0, count);

    public bool IsEmpty => count == 0;

    /// <summary>What they span together.</summary>
    public SKRectI Bounds
    {
        get
        {
            var bounds = count > 0 ? rects[0] : SKRectI.Empty;
            foreach (var rect in Rects) bounds = SKRectI.Union(bounds, rect);
            return bounds;
        }
    }

    /// <summary>How many pixels they have.</summary>
    public int Pixels
    {
        get
        {
            var sum = 0;
            foreach (var rect in Rects) sum += AreaOf(rect);
            return sum;
        }
    }

    /// <summary>Whether one of them reaches into the rectangle.</summary>
    internal bool Meet(SKRectI rect)
    {
        foreach (var patch in Rects)
            if (patch.IntersectsWith(rect)) return true;
        return false;
    }

    internal void Clear() => count = 0;

    internal void Add(SKRectI rect)
    {
        if (rect.Width <= 0 || rect.Height <= 0) return;
        while (FindPartner(rect) is >= 0 and var partner)
        {
            rect = SKRectI.Union(rect, rects[partner]);
            rects[partner] = rects[--count];
        }
        rects[count++] = rect;
    }

    /// <summary>Lets the canvas draw in the patches only.</summary>
    /// <param name="canvas">Not one that records: the patches are pixels, and would not move with what is played back elsewhere.</param>
    /// <param name="top">The row of the window that the canvas begins with.</param>
    internal void Clip(SKCanvas canvas, int top = 0)
    {
        using var region = new SKRegion();
        region.SetRects(Rects);
        region.Translate(0, -top);
        canvas.ClipRegion(region);
    }

    private static int AreaOf(SKRectI rect) => rect.Width * rect.Height;

    /// <summary>One that the rectangle meets; when there is no room, the one that grows least by it; else -1.</summary>
    private int FindPartner(SKRectI rect)
    {
        var (nearest, leastGrowth) = (-1, int.MaxValue);
        for (var i = 0; i < count; i++)
        {
            if (rects[i].IntersectsWith(rect)) return i;
            var growth = AreaOf(SKRectI.Union(rects[i], rect)) - AreaOf(rects[i]);
            if (growth < leastGrowth) (nearest, leastGrowth) = (i, growth);
        }
        return count == Most ? nearest : -1;
    }
}
