using System.Collections.Concurrent;
using SkiaSharp;

namespace Cardwise.Host;

/// <summary>
/// Draws on all processors at once: the drawing is recorded and played back into strips of the same pixels.
/// </summary>
public static class Strips
{
    /// <summary>Always the same ones, so that the pixels do not depend on the machine.</summary>
    private const int Count = 40;

    /// <summary>A new picture, which lets nothing through.</summary>
    public static SKImage Paint(int width, int height, Action<SKCanvas> draw)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        using (var pixels = bitmap.PeekPixels()) Draw(pixels, draw);
        bitmap.SetImmutable();
        return SKImage.FromBitmap(bitmap);
    }

    /// <param name="pixels">What they show stays where nothing is drawn.</param>
    /// <param name="draw">Is called once, before anything is drawn.</param>
    /// <param name="changed">Nothing is drawn outside of these; null for all pixels.</param>
    internal static void Draw(SKPixmap pixels, Action<SKCanvas> draw, Patches? changed = null)
    {
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(SKRect.Create(pixels.Width, pixels.Height), useRTree: true);
        if (changed != null) canvas.ClipRect(changed.Bounds);
        draw(canvas);
        using var picture = recorder.EndRecording();
        var rows = (pixels.Height + Count - 1) / Count;
        var strips = Enumerable.Range(0, (pixels.Height + rows - 1) / rows);
        // One by one, as those with the most to draw often lie together; and on no more processors than the caller may have.
        var options = new ParallelOptions { TaskScheduler = TaskScheduler.Current };
        Parallel.ForEach(Partitioner.Create(strips, EnumerablePartitionerOptions.NoBuffering), options, strip =>
        {
            var place = SKRectI.Create(0, strip * rows, pixels.Width, Math.Min(rows, pixels.Height - strip * rows));
            if (changed?.Meet(place) == false) return;
            using var surface = SKSurface.Create(pixels.Info.WithSize(place.Size), pixels.GetPixels(0, place.Top), pixels.RowBytes);
            changed?.Clip(surface.Canvas, place.Top);
            surface.Canvas.Translate(0, -place.Top);
            surface.Canvas.DrawPicture(picture);
        });
    }
}
