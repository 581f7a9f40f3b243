using SkiaSharp;

namespace Cardwise.Host;

/// <summary>
/// What lies under a popup or under a screen that fades, kept as one picture: while the upper one moves, no more is drawn of the
/// lower one than has changed.
/// </summary>
internal sealed class Underlay(FrameRenderer renderer, GRContext? context) : IDisposable
{
    /// <summary>For fewer graphics it is not worth its memory.</summary>
    private const int Fewest = 5;

    private static readonly SKPaint Replace = new() { BlendMode = SKBlendMode.Src };

    private FrameWatch? watch;
    private SKSurface? surface;
    private SKSizeI size;

    /// <summary>Null while nothing is kept.</summary>
    public SKSurface? Picture => surface;

    /// <summary>Draws what lies under the uppermost graphic that fills the window, and returns how many of the graphics that were.</summary>
    public int Draw(SKCanvas canvas, ReadOnlySpan<DrawItem> items, Preparer preparer)
    {
        var view = renderer.View;
        var count = view.FindCover(items, preparer);
        if (count < Fewest || size != view.Pixels) Dispose();
        if (count < Fewest) return 0;
        size = view.Pixels;
        surface ??= context.CreateSurface(size);
        watch ??= new();
        watch.Look(items[..count], view);
        if (!watch.Changed.IsEmpty) Patch(surface.Canvas, items[..count], watch);
        canvas.ResetMatrix();
        canvas.DrawSurface(surface, 0, 0, Replace);
        return count;
    }

    public void Dispose()
    {
        surface?.Dispose();
        watch?.Dispose();
        (surface, watch) = (null, null);
    }

    private void Patch(SKCanvas canvas, ReadOnlySpan<DrawItem> items, FrameWatch changes)
    {
        canvas.Save();
        changes.Changed.Clip(canvas);
        canvas.Clear(SKColors.Black);
        if (!renderer.Draw(canvas, items)) changes.Forget();
        canvas.Restore();
    }
}
