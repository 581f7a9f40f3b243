/*
 * Renders the icon's SVG once at one pixel per unit, scales that picture to each side in the list
 * and packs the results as PNGs into one .ico file. The format puts a header and a table of
 * entries before the pictures, and each entry names its picture's length and offset. So all
 * pictures are encoded before the first byte is written.
 */
using SkiaSharp;

namespace Cardwise.Art;

/// <summary>Puts the game's icon, in the sizes that Windows shows, into the file that its program carries.</summary>
public static class IconBuilder
{
    private const short Icon = 1, BitsPerPixel = 32;
    private const int HeadBytes = 6, EntryBytes = 16;

    private static readonly int[] Sides = [16, 24, 32, 48, 64, 256];

    public static void Build(SourceTree tree)
    {
        using var drawing = new SvgDrawing(Path.Combine(tree.Sources, "svg/logo/cardwise-icon.svg"));
        using var image = drawing.Draw(pixelsPerUnit: 1);
        var pictures = Array.ConvertAll(Sides, side => Encode(image, side));
        using var file = new BinaryWriter(File.Create(Path.Combine(tree.Content, "../src/Desktop/Cardwise.ico")));
        file.Write((short)0);
        file.Write(Icon);
        file.Write((short)pictures.Length);
        // The first picture starts behind the header and all entries: 6 + 16 * 6 = 102 with six
        // sides. Each later one starts where the one before it ends, so the pictures must follow
        // in the order of their entries.
        var start = HeadBytes + EntryBytes * pictures.Length;
        foreach (var (side, picture) in Sides.Zip(pictures))
        {
            // A byte has no 256, so 0 stands for it.
            file.Write([(byte)side, (byte)side, 0, 0]);
            file.Write((short)1);
            file.Write(BitsPerPixel);
            file.Write(picture.Length);
            file.Write(start);
            start += picture.Length;
        }
        foreach (var picture in pictures) file.Write(picture);
    }

    private static byte[] Encode(SKImage image, int side)
    {
        using var surface = SKSurface.Create(new SKImageInfo(side, side, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.DrawImage(image, SKRect.Create(side, side), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        using var small = surface.Snapshot();
        return SpriteBuilder.Encode(small);
    }
}
