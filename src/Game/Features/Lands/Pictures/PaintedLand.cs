using System.Numerics;
using Cardwise.Host;
using Cardwise.Landscapes;
using SkiaSharp;

namespace MainGame;

/// <summary>A land that may take its time: it fades in when it has been painted. Something else stands in for it meanwhile.</summary>
public sealed class PaintedLand : PictureGraphic
{
    private const float FadeSeconds = 0.2f;

    private LandWish wish;
    private LandWish shown;
    private SKImage? image;

    /// <summary>Of the picture's corners.</summary>
    public float Radius { get; set; }

    protected override bool IsOpaque => image != null && Radius == 0 && PictureTurn == 0;

    /// <param name="land">The land's id.</param>
    /// <param name="view">How much of it is seen.</param>
    /// <param name="time">Another hour than the land's own, such as "sunset".</param>
    public void Show(int land, LandView view, string? time = null)
    {
        wish = new(land, time, view, default);
        if (wish == shown with { Pixels = default }) return;
        image = null;
        MarkChanged();
        Look();
        Alpha = image == null ? 0 : 1;
    }

    protected override void OnFrame()
    {
        var isMissing = image == null;
        Look();
        if (isMissing && image != null) this.FadeTo(1, FadeSeconds);
    }

    protected override Picture? CreatePicture(Vector2 size) =>
        image == null ? null : new RoundedPicture(image, SKRect.Create(size.X, size.Y), Radius);

    /// <summary>The same land in another size is stretched until the right one is there.</summary>
    private void Look()
    {
        var pixels = Node.Size * Engine.Current.Scaler.PixelsPerUnit;
        wish = wish with { Pixels = new((int)MathF.Ceiling(pixels.X), (int)MathF.Ceiling(pixels.Y)) };
        if (wish is { Land: 0 } or { Pixels.Width: < 1 } or { Pixels.Height: < 1 } || (wish == shown && image != null)) return;
        if (LandPictures.Get(wish) is not { } painted) return;
        (shown, image) = (wish, painted);
        MarkChanged();
    }

    private sealed class RoundedPicture(SKImage image, SKRect place, float radius) : Picture
    {
        public override object Key { get; } = (image, place, radius);

        public override void Paint(SKCanvas canvas)
        {
            if (radius > 0)
            {
                using var shape = new SKRoundRect(place, radius);
                canvas.ClipRoundRect(shape, antialias: true);
            }
            canvas.DrawImage(image, place, new SKSamplingOptions(SKFilterMode.Linear));
        }

        protected override SKRect Measure() => place;
    }
}
