using System.Numerics;
using SkiaSharp;

namespace Cardwise.Host;

/// <summary>A picture file.</summary>
public sealed class Sprite
{
    private const int MostPixels = 4096;

    /// <summary>Reading so many takes a good part of a frame.</summary>
    private const int ManyPixels = 300_000;

    private readonly SKImage? image;

    /// <summary>Pixels to a canvas unit.</summary>
    private readonly float density;

    internal Sprite(string name, SKImage? image, float scale = 1)
    {
        Name = name;
        this.image = image;
        density = Sprites.PixelsPerUnit / scale;
        Size = image == null ? new(100) : new Vector2(image.Width, image.Height) / density;
    }

    public string Name { get; }

    /// <summary>In canvas units.</summary>
    public Vector2 Size { get; }

    /// <summary>The parts that keep their size when the sprite is stretched, unless the image has borders of its own.</summary>
    public Borders Borders { get; private init; }

    internal SKImage? Pixels => image;

    internal bool IsLarge => image != null && image.Width * image.Height > ManyPixels;

    /// <summary>A picture that did not ship with the game; null when the bytes are none, or a far too large one.</summary>
    public static Sprite? Decode(string name, byte[] bytes)
    {
        var image = bytes.Length > 0 ? SKImage.FromEncodedData(bytes) : null;
        if (image is { Width: <= MostPixels, Height: <= MostPixels }) return new(name, image);
        HostLog.Error($"{name} is no picture that can be shown.");
        return null;
    }

    /// <summary>Pixels that are in memory already.</summary>
    public static Sprite Of(string name, SKImage pixels) => new(name, pixels);

    /// <summary>Draws the whole sprite into a rectangle, for a <see cref="Picture"/> that code draws.</summary>
    public void Paint(SKCanvas canvas, SKRect target, SKPaint? paint = null) =>
        Paint(canvas, SKRect.Create(Size.X, Size.Y), target, paint);

    /// <summary>The same pixels with these borders, at a multiple of their usual size.</summary>
    public Sprite WithBorders(Borders borders, float scale = 1) => new(Name, image, scale) { Borders = borders };

    /// <summary>The sprite stretched over the square from (0, 0) to (1, 1), y down; null for one that is missing.</summary>
    internal SKShader? CreateTexture() => image?.ToShader(
        SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear),
        SKMatrix.CreateScale(1f / image.Width, 1f / image.Height));

    /// <summary>Draws a part of the sprite, given in canvas units, into a rectangle.</summary>
    internal void Paint(SKCanvas canvas, SKRect part, SKRect target, SKPaint? paint)
    {
        if (image == null)
        {
            PaintPlaceholder(canvas, target);
            return;
        }
        var pixels = SKMatrix.CreateScale(density, density).MapRect(part);
        canvas.DrawImage(image, pixels, target, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Nearest), paint);
    }

    /// <summary>Draws the sprite at its place and fills the rest of the target: see <see cref="Panorama"/>.</summary>
    internal void PaintOnwards(SKCanvas canvas, SKRect target, SKRect place, bool repeats)
    {
        if (image == null)
        {
            PaintPlaceholder(canvas, target);
            return;
        }
        var matrix = SKMatrix.CreateScaleTranslation(place.Width / image.Width, place.Height / image.Height, place.Left, place.Top);
        using var shader = image.ToShader(
            repeats ? SKShaderTileMode.Mirror : SKShaderTileMode.Clamp, SKShaderTileMode.Clamp,
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Nearest), matrix);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(target, paint);
    }

    /// <summary>What is missing must be seen by whoever looks at the screen.</summary>
    private static void PaintPlaceholder(SKCanvas canvas, SKRect target)
    {
        using var paint = new SKPaint { Color = new(0xFF, 0x00, 0xC8, 0x60) };
        canvas.DrawRect(target, paint);
        paint.Color = new(0xFF, 0x00, 0xC8);
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = 4;
        canvas.DrawRect(target, paint);
        canvas.DrawLine(target.Left, target.Top, target.Right, target.Bottom, paint);
        canvas.DrawLine(target.Left, target.Bottom, target.Right, target.Top, paint);
    }
}
