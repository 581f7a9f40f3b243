using System.Numerics;
using SkiaSharp;

namespace Cardwise.Host;

/// <summary>
/// A sprite that fills a node of any shape without being stretched. It stands in the middle at its own size; on all sides, its
/// outermost row of pixels goes on. So a picture of a place has to end in plain rock, water or sky.
/// </summary>
public sealed class Panorama : PictureGraphic
{
    private Sprite? sprite;
    private bool fitsHeight, repeats;

    public Sprite? Sprite { get => sprite; set => Change(ref sprite, value); }

    /// <summary>Stretches the sprite from the upper to the lower edge, for one whose feet have to stand there.</summary>
    public bool FitsHeight { get => fitsHeight; set => Change(ref fitsHeight, value); }

    /// <summary>Goes on to both sides in mirror images, for a pattern such as waves or planks.</summary>
    public bool Repeats { get => repeats; set => Change(ref repeats, value); }

    protected override Picture? CreatePicture(Vector2 size) =>
        sprite == null || size.X <= 0 || size.Y <= 0 ? null : new PanoramaPicture(sprite, new(size.X, size.Y), fitsHeight, repeats);

    /// <summary>Drawn in one piece: between several, the background would show as a hairline in some scales.</summary>
    private sealed class PanoramaPicture(Sprite sprite, SKSize size, bool fitsHeight, bool repeats) : Picture
    {
        public override object Key { get; } = (nameof(Panorama), sprite, size, fitsHeight, repeats);

        public override void Paint(SKCanvas canvas) =>
            sprite.PaintOnwards(canvas, Bounds, fitsHeight ? size.Height : sprite.Size.Y, repeats);

        protected override SKRect Measure() => SKRect.Create(size);
    }
}
