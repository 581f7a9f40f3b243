using SkiaSharp;

namespace Cardwise.Host.Landscapes;

/// <summary>
/// Paints pictures on all processors at once: the drawing is recorded and played back into strips of the same pixels.
/// </summary>
internal static class Strips
{
    /// <summary>Always the same ones, so that the pixels do not depend on the machine.</summary>
    private const int Count = 8;

    public static SKImage Paint(int width, int height, Action<SKCanvas> draw)
    {
        using var recorder = new SKPictureRecorder();
        draw(recorder.BeginRecording(SKRect.Create(width, height)));
        using var picture = recorder.EndRecording();

        var info = new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque);
        using var bitmap = new SKBitmap(info);
        var rows = (height + Count - 1) / Count;
        Parallel.For(0, (height + rows - 1) / rows, strip =>
        {
            var top = strip * rows;
            using var surface = SKSurface.Create(
                info.WithSize(width, Math.Min(rows, height - top)), bitmap.GetAddress(0, top), bitmap.RowBytes);
            surface.Canvas.Translate(0, -top);
            surface.Canvas.DrawPicture(picture);
        });
        bitmap.SetImmutable();
        return SKImage.FromBitmap(bitmap);
    }
}
