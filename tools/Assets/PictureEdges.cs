using Cardwise.Host;
using SkiaSharp;

namespace Cardwise.Assets;

/// <summary>Finds drawings that are cut off in a straight line at the edge of their file.</summary>
internal static class PictureEdges
{
    private const byte VisibleAlpha = 40;

    /// <summary>More visible pixels than that along an edge are seen as a line.</summary>
    private const int MostPixels = 5;

    /// <summary>Parts that something else joins at their edge, by the beginning of their names.</summary>
    private static readonly string[] Joined =
    [
        "bag-open", "beam", "book-", "climb-row", "climb-rungs", "cove-gold", "dive-surface", "journal-book",
    ];

    /// <summary>One sentence a picture.</summary>
    public static IEnumerable<string> Problems() =>
        Directory.EnumerateFiles(PackageFolder.Combine("sprites"), "*.png", SearchOption.AllDirectories).Order(StringComparer.Ordinal)
            .Where(file => !Joined.Any(Path.GetFileName(file).StartsWith))
            .AsParallel().AsOrdered().Where(IsCut)
            .Select(file => $"'{Path.GetRelativePath(PackageFolder.Path, file)}' touches its edge: give the drawing a larger view box.");

    /// <summary>Grounds and plates fill their file up to all four edges, and nothing of them is missing.</summary>
    private static bool IsCut(string file)
    {
        using var picture = SKBitmap.Decode(file);
        var (right, bottom) = (picture.Width - 1, picture.Height - 1);
        bool[] touched =
        [
            IsTouched(picture.Width, x => picture.GetPixel(x, 0)), IsTouched(picture.Width, x => picture.GetPixel(x, bottom)),
            IsTouched(picture.Height, y => picture.GetPixel(0, y)), IsTouched(picture.Height, y => picture.GetPixel(right, y)),
        ];
        return touched.Contains(true) && touched.Contains(false);
    }

    private static bool IsTouched(int length, Func<int, SKColor> pixel) =>
        Enumerable.Range(0, length).Count(at => pixel(at).Alpha > VisibleAlpha) > MostPixels;
}
