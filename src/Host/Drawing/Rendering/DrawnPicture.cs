using SkiaSharp;

namespace Cardwise.Host;

/// <summary>A picture as pixels: an image of its own or a part of an atlas page.</summary>
internal sealed class DrawnPicture : IDisposable
{
    private readonly AtlasPage? page;
    private readonly SKImage? ownImage;

    public DrawnPicture(SKImage image, SKPoint corner, float scale)
    {
        (ownImage, Corner, Scale) = (image, corner, scale);
        Part = SKRectI.Create(image.Width, image.Height);
    }

    public DrawnPicture(AtlasPage page, SKRectI part, SKPoint corner, float scale) =>
        (this.page, Part, Corner, Scale) = (page, part, corner, scale);

    public SKImage Image => ownImage ?? page!.Image;

    public SKRectI Part { get; }

    /// <summary>Where the pixels' upper left corner lies in the picture's own space.</summary>
    public SKPoint Corner { get; }

    /// <summary>Pixels to one unit.</summary>
    public float Scale { get; }

    /// <summary>What it covers in the picture's own space.</summary>
    public SKRect Place => SKRect.Create(Corner.X, Corner.Y, Part.Width / Scale, Part.Height / Scale);

    public long Bytes => 4L * Part.Width * Part.Height;

    public long LastUse { get; set; }

    /// <summary>The cache has given the pixels up.</summary>
    public bool IsGone { get; private set; }

    public void Dispose()
    {
        if (IsGone) return;
        IsGone = true;
        ownImage?.Dispose();
        page?.Free(Part);
    }
}
