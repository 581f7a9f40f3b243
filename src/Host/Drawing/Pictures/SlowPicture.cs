using SkiaSharp;

namespace Cardwise.Host;

/// <summary>
/// A picture that takes longer than a frame may. It is painted beside the game's thread, and a coarse draft stands in for it
/// until it is done.
/// </summary>
public abstract class SlowPicture : Picture
{
    /// <summary>All of <see cref="Picture.Bounds"/> in that many pixels. May be called on any thread.</summary>
    public abstract SKImage Paint(SKSizeI pixels);

    public sealed override void Paint(SKCanvas canvas)
    {
        using var image = Paint(GetSize(canvas.TotalMatrix.MapRadius(1)));
        canvas.DrawImage(image, Bounds, new SKSamplingOptions(SKFilterMode.Linear));
    }

    /// <param name="scale">Pixels to one unit.</param>
    internal SKSizeI GetSize(float scale) => new(ToPixels(Bounds.Width * scale), ToPixels(Bounds.Height * scale));

    /// <summary>A rounding error must not add a row, which would stretch all others.</summary>
    private static int ToPixels(float length) => Math.Max(1, (int)MathF.Ceiling(length - 0.01f));
}
