/*
 * Loads an SVG, correcting the offsets of its colour matrices in the text before the library
 * parses it, and renders it to an image at a chosen scale. A file that yields no picture is
 * refused in the constructor, so the other members can rely on having one. The caller owns the
 * image that is returned and disposes of it apart from the drawing.
 */
using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;
using SkiaSharp;
using Svg.Skia;

namespace Cardwise.Art;

/// <summary>One SVG file; its width and height are the sprite's size in canvas units.</summary>
public sealed partial class SvgDrawing : IDisposable
{
    private readonly SKSvg svg = new();
    private readonly bool filtered;

    public SvgDrawing(string path)
    {
        var text = File.ReadAllText(path);
        filtered = text.Contains("<filter", StringComparison.Ordinal);
        using var stream = new MemoryStream(Encoding.UTF8.GetBytes(ColorMatrix().Replace(text, ScaleOffsets)));
        svg.Load(stream);
        if (svg.Picture == null) throw new InvalidDataException($"{path}: no picture in this file");
    }

    public SKSizeI Size => new((int)MathF.Round(svg.Picture!.CullRect.Width), (int)MathF.Round(svg.Picture.CullRect.Height));

    public SKImage Draw(int pixelsPerUnit)
    {
        // Filters work on hard edges: draw them larger and let the reduction smooth them.
        var oversampling = filtered ? 4 : 1;
        var info = new SKImageInfo(Size.Width * pixelsPerUnit, Size.Height * pixelsPerUnit, SKColorType.Rgba8888, SKAlphaType.Premul);
        // With filters, 100 x 50 units at 2 pixels each are drawn as 800 x 400 and then reduced to
        // 200 x 100.
        using var surface = SKSurface.Create(info.WithSize(info.Width * oversampling, info.Height * oversampling));
        var canvas = surface.Canvas;
        canvas.Scale(pixelsPerUnit * oversampling);
        // Coming after the scale, this shift counts in canvas units; it moves the picture's top
        // left corner to 0, 0.
        canvas.Translate(-svg.Picture!.CullRect.Left, -svg.Picture.CullRect.Top);
        canvas.DrawPicture(svg.Picture);
        var image = surface.Snapshot();
        if (oversampling == 1) return image;

        using (image)
        using (var reduced = SKSurface.Create(info))
        {
            reduced.Canvas.DrawImage(image, info.Rect, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Nearest));
            return reduced.Snapshot();
        }
    }

    public void Dispose() => svg.Dispose();

    /// <summary>The library hands a colour matrix's offsets on as 0 to 255 where the canvas takes 0 to 1.</summary>
    private static string ScaleOffsets(Match match)
    {
        var numbers = match.Groups[1].Value.Split(' ').Select(n => double.Parse(n, CultureInfo.InvariantCulture)).ToArray();
        // Each row of the matrix has five numbers and the fifth is its offset, so 20 numbers have
        // theirs at 4, 9, 14 and 19. A single number, as other filter types take, stays as it is.
        for (var i = 4; i < numbers.Length; i += 5) numbers[i] /= 255;
        return $"values=\"{string.Join(' ', numbers.Select(n => n.ToString("R", CultureInfo.InvariantCulture)))}\"";
    }

    /// <summary>
    /// The lookbehind keeps the element's start out of the match, so only the attribute is
    /// replaced.
    /// </summary>
    [GeneratedRegex("(?<=<feColorMatrix[^>]*)values=\"([^\"]+)\"")]
    private static partial Regex ColorMatrix();
}
