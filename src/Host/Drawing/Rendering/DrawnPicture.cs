using SkiaSharp;

namespace Cardwise.Host;

/// <summary>A picture as pixels. <see cref="Image"/> is null once the cache has given it up.</summary>
internal sealed class DrawnPicture(SKImage image, SKPoint corner, float scale)
{
    public SKImage? Image { get; private set; } = image;

    /// <summary>Where the pixels' upper left corner lies in the picture's own space.</summary>
    public SKPoint Corner { get; } = corner;

    /// <summary>Pixels to one unit.</summary>
    public float Scale { get; } = scale;

    public long Bytes { get; } = 4L * image.Width * image.Height;

    public long LastUse { get; set; }

    public void Free()
    {
        Image?.Dispose();
        Image = null;
    }
}
