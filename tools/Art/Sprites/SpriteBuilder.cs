/*
 * Rebuilds the sprites folder from the SVG tree in three steps whose order matters. Files that are
 * neither drawings nor name lists are copied, then the drawings are rendered in parallel, and last
 * the lists copy finished PNGs under second names. Drawing and copying each return a table row,
 * and the rows end up in the folder's README.
 */
using SkiaSharp;

namespace Cardwise.Art;

/// <summary>Draws every SVG of the tool as a PNG of twice its canvas size and lists them all in one table.</summary>
public static class SpriteBuilder
{
    private const int PixelsPerUnit = 2;

    /// <summary>Pictures that are also known by another name, because tables and code ask for them by it.</summary>
    private const string SameList = "same.tsv";

    public static void Build(SourceTree tree) => tree.Rebuild("sprites", target => Build(Path.Combine(tree.Sources, "svg"), target));

    private static void Build(string source, string target)
    {
        foreach (var file in Directory.GetFiles(source, "*", SearchOption.AllDirectories))
            if (Path.GetExtension(file) != ".svg" && Path.GetFileName(file) != SameList) File.Copy(file, TargetOf(file, Path.GetExtension(file)));

        // Four drawings are rendered at once, yet the rows keep the ordinal order of the paths, so
        // the table does not change from run to run. ToList finishes all drawing here, because the
        // lists look for PNGs in the target.
        var rows = Directory.GetFiles(source, "*.svg", SearchOption.AllDirectories)
            .Order(StringComparer.Ordinal)
            .AsParallel().AsOrdered().WithDegreeOfParallelism(4)
            .Select(Draw)
            .ToList();
        // Nothing is copied yet: the sequence is lazy, and Copy runs when the next line joins its
        // rows.
        var same = Directory.GetFiles(source, SameList, SearchOption.AllDirectories).Order(StringComparer.Ordinal).SelectMany(Copy);
        File.WriteAllText(Path.Combine(target, "README.md"), Introduction + string.Concat(rows) + string.Concat(same));

        string Draw(string file)
        {
            using var drawing = new SvgDrawing(file);
            using var image = drawing.Draw(PixelsPerUnit);
            var picture = TargetOf(file, ".png");
            File.WriteAllBytes(picture, Encode(image));
            var (name, group) = (Path.GetFileNameWithoutExtension(file), Path.GetFileName(Path.GetDirectoryName(file)));
            return $"| `{name}` | {group} | {drawing.Size.Width} x {drawing.Size.Height} |\n";
        }

        IEnumerable<string> Copy(string list)
        {
            var group = Path.GetFileName(Path.GetDirectoryName(list))!;
            foreach (var line in File.ReadLines(list))
            {
                // A row holds the new name, a tab and the name of the picture to copy; a row
                // without a tab throws.
                var (name, original) = (line.Split('\t')[0], line.Split('\t')[1]);
                // Single throws when no picture or more than one has this name, whatever its
                // folder.
                var picture = Directory.GetFiles(target, original + ".png", SearchOption.AllDirectories).Single();
                // The copy goes to a folder directly under the target, named like the list's own.
                // File.Copy does not create it, so an earlier step must have put something there.
                File.Copy(picture, Path.Combine(target, group, name + ".png"));
                yield return $"| `{name}` | {group} | as `{original}` |\n";
            }
        }

        string TargetOf(string file, string suffix)
        {
            // Keeps the path below the source: `logo/a.svg` with ".png" becomes `logo/a.png` in
            // the target.
            var path = Path.Combine(target, Path.ChangeExtension(Path.GetRelativePath(source, file), suffix));
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            return path;
        }
    }

    public static byte[] Encode(SKImage image)
    {
        using var pixels = image.PeekPixels();
        using var data = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.AllFilters, zLibLevel: 9));
        return data?.ToArray() ?? throw new InvalidOperationException("The picture could not be written as PNG.");
    }

    private const string Introduction =
        """
        # sprites
        Drawn from `tools/Art/svg` by `dotnet run --project tools/Art -- sprites`; change the drawings there, not the pictures here.
        A sprite is named by its file alone, whatever its folder. Its size below is in canvas units, half its pixels.
        Cards: the card's own box of 126 x 170 stands 14 from the left and top of the picture; `-over` goes on top of letter and score.
        Glyphs are white, to be tinted. Screens write on two of the pictures: the day on `calendar` (Black 0.45 of its size,
        baseline at 0.78) and the factor on `booster-multiplier` (Black 0.43, white, baseline at 0.645).

        | sprite | folder | size |
        |---|---|---|

        """;
}
