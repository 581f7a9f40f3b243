using SkiaSharp;

namespace Cardwise.Host;

/// <summary>A sprite as an image shows it: stretched in nine parts, or as large as it fits, with or without its colours.</summary>
/// <param name="isGround">Nothing is drawn under it, so it has to be there.</param>
internal sealed class SpritePicture(Sprite sprite, SKSize size, Borders borders, bool preservesAspect, bool isGrey, bool isGround = false) : Picture
{
    /// <summary>Weights of red, green and blue in what the eye takes for brightness.</summary>
    private static readonly float[] Greys =
    [
        0.299f, 0.587f, 0.114f, 0, 0,
        0.299f, 0.587f, 0.114f, 0, 0,
        0.299f, 0.587f, 0.114f, 0, 0,
        0, 0, 0, 1, 0,
    ];

    public override object Key { get; } = (sprite, size, borders, preservesAspect, isGrey);

    internal override bool MayComeLate => sprite.IsLarge && !isGround;

    public override void Paint(SKCanvas canvas)
    {
        using var grey = isGrey ? SKColorFilter.CreateColorMatrix(Greys) : null;
        using var paint = new SKPaint { ColorFilter = grey };
        if (borders == Borders.None)
        {
            sprite.Paint(canvas, Bounds, paint);
            return;
        }

        // In a box that is too small for its borders, they shrink.
        var share = Math.Min(1, Math.Min(size.Width / (borders.Left + borders.Right), size.Height / (borders.Top + borders.Bottom)));
        float[] fromX = [0, borders.Left, sprite.Size.X - borders.Right, sprite.Size.X];
        float[] fromY = [0, borders.Top, sprite.Size.Y - borders.Bottom, sprite.Size.Y];
        float[] toX = [0, borders.Left * share, size.Width - borders.Right * share, size.Width];
        float[] toY = [0, borders.Top * share, size.Height - borders.Bottom * share, size.Height];
        for (var x = 0; x < 3; x++)
        {
            for (var y = 0; y < 3; y++)
            {
                var part = new SKRect(fromX[x], fromY[y], fromX[x + 1], fromY[y + 1]);
                var target = new SKRect(toX[x], toY[y], toX[x + 1], toY[y + 1]);
                if (part.Width > 0 && part.Height > 0 && !target.IsEmpty) sprite.Paint(canvas, part, target, paint);
            }
        }
    }

    protected override SKRect Measure()
    {
        if (!preservesAspect) return SKRect.Create(size);
        var scale = Math.Min(size.Width / sprite.Size.X, size.Height / sprite.Size.Y);
        var shown = new SKSize(sprite.Size.X * scale, sprite.Size.Y * scale);
        return SKRect.Create((size.Width - shown.Width) / 2, (size.Height - shown.Height) / 2, shown.Width, shown.Height);
    }
}
