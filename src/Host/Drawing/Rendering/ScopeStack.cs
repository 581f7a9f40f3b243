using SkiaSharp;

namespace Cardwise.Host;

/// <summary>The masks and fades that are in effect on the canvas while the graphics are drawn one after another.</summary>
internal sealed class ScopeStack(FrameRenderer renderer) : IDisposable
{
    private readonly List<Entry> open = [];
    private readonly SKPaint layerPaint = new();
    private readonly SKRoundRect maskShape = new();
    private DrawScope? current;

    /// <summary>How much is left of a graphic's colours, apart from what a layer around it takes away.</summary>
    public float Alpha { get; private set; } = 1;

    /// <summary>Makes the canvas ready for the item at the index.</summary>
    public void Enter(SKCanvas canvas, ReadOnlySpan<DrawItem> items, int index)
    {
        var scope = items[index].Scope;
        if (scope == current) return;
        current = scope;
        var kept = open.Count;
        while (kept > 0 && !scope.IsInside(open[kept - 1].Scope)) kept--;
        CloseTo(canvas, kept);
        Open(canvas, scope, items, index);
        var layered = open.Count > 0 ? open[^1].LayeredAlpha : 1;
        Alpha = layered > 0 ? scope.Alpha / layered : 0;
    }

    public void CloseAll(SKCanvas canvas)
    {
        CloseTo(canvas, 0);
        current = null;
        Alpha = 1;
    }

    public void Dispose()
    {
        layerPaint.Dispose();
        maskShape.Dispose();
    }

    private void Open(SKCanvas canvas, DrawScope scope, ReadOnlySpan<DrawItem> items, int index)
    {
        if (open.Count > 0 && open[^1].Scope == scope) return;
        if (scope.Parent != null) Open(canvas, scope.Parent, items, index);
        var layered = open.Count > 0 ? open[^1].LayeredAlpha : 1;
        if (scope.Mask != null)
        {
            Clip(canvas, scope.Mask);
            open.Add(new(scope, layered));
        }
        else if (scope.Alpha <= 0 || scope.Alpha >= (scope.Parent?.Alpha ?? 1)) return;
        // The dim behind a popup fades by itself, and what follows it is looked at anew: a layer as large as the window is slow.
        else if (renderer.View.IsFilledBy(items[index].Graphic.Node) && !items[index].Graphic.IsOpaque) current = null;
        else if (FindOverlap(scope, items[index..]) is { } covered)
        {
            canvas.ResetMatrix();
            layerPaint.Color = SKColors.White.WithAlpha((byte)MathF.Round(255 * scope.Alpha / layered));
            canvas.SaveLayer(covered, layerPaint);
            open.Add(new(scope, scope.Alpha));
        }
    }

    private void CloseTo(SKCanvas canvas, int kept)
    {
        while (open.Count > kept)
        {
            canvas.Restore();
            open.RemoveAt(open.Count - 1);
        }
    }

    private void Clip(SKCanvas canvas, ClipMask mask)
    {
        canvas.Save();
        canvas.SetMatrix(renderer.View.MatrixOf(mask.Node));
        var rect = SKRect.Create(mask.Node.Width, mask.Node.Height);
        var radius = Math.Min(mask.Radius, Math.Min(rect.Width, rect.Height) / 2);
        if (radius <= 0)
        {
            canvas.ClipRect(rect, antialias: true);
            return;
        }
        maskShape.SetRect(rect, radius, radius);
        canvas.ClipRoundRect(maskShape, antialias: true);
    }

    /// <summary>
    /// Things that fade together and cover each other must be drawn as one picture, or the lower ones would shine through.
    /// Returns the pixels they take up; null when none covers another.
    /// </summary>
    private SKRect? FindOverlap(DrawScope scope, ReadOnlySpan<DrawItem> items)
    {
        var all = SKRect.Empty;
        var overlaps = false;
        foreach (var item in items)
        {
            if (!item.Scope.IsInside(scope)) break;
            var covered = item.Graphic.GetPlace(renderer.View);
            if (covered.IsEmpty) continue;
            overlaps |= !all.IsEmpty && all.IntersectsWith(covered);
            all = all.IsEmpty ? covered : SKRect.Union(all, covered);
        }
        return overlaps ? all : null;
    }

    private readonly record struct Entry(DrawScope Scope, float LayeredAlpha);
}
