using System.Numerics;
using SkiaSharp;

namespace Cardwise.Host;

/// <summary>
/// A sprite that fills a node of any shape without being stretched. It stands in the middle at its own size; on all sides, its
/// outermost row of pixels goes on. So a picture of a place has to end in plain rock, water or sky, or it has two more beside it,
/// of the same name with "-left" and "-right". These may have fewer pixels, and only a wide window loads them.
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

        public override void Paint(SKCanvas canvas)
        {
            var (width, height) = (sprite.Size.X, fitsHeight ? size.Height : sprite.Size.Y);
            var place = SKRect.Create((size.Width - width) / 2, (size.Height - height) / 2, width, height);
            sprite.PaintOnwards(canvas, Bounds, place, repeats);
            if (place.Left <= 0 || !Sprites.Has(sprite.Name + "-left")) return;
            PaintSide("-left", new(0, 0, place.Left, size.Height), fromLeft: false);
            PaintSide("-right", new(place.Right, 0, size.Width, size.Height), fromLeft: true);

            void PaintSide(string side, SKRect target, bool fromLeft)
            {
                var picture = Sprites.Get(sprite.Name + side);
                var breadth = picture.Size.X * sprite.Size.Y / picture.Size.Y;
                var left = fromLeft ? target.Left : target.Right - breadth;
                picture.PaintOnwards(canvas, target, SKRect.Create(left, place.Top, breadth, height), repeats: true);
            }
        }

        protected override SKRect Measure() => SKRect.Create(size);
    }
}
