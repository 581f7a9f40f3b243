using System.Text.RegularExpressions;
using Cardwise.Host;
using MainGame.Playing;
using SkiaSharp;

namespace Cardwise.Look;

/// <summary>
/// Measures in the drawn picture how well its texts can be read: the contrast, as WCAG counts it, between the letters and what
/// touches them, be it an outline or the ground.
/// </summary>
public static partial class Legibility
{
    /// <summary>Canvas units from which letters count as large: those of a button.</summary>
    private const float Large = 50;

    /// <summary>Letters that cover less of what is behind them lie under a dim, or are just coming or going.</summary>
    private const int Faint = 170;

    /// <summary>The share of the letters' rim that may be weaker. A shadow on one side is no outline.</summary>
    private const float WeakRim = 0.25f;

    /// <summary>Nodes whose letters are not there to be read: the breath of a sleeping sloth.</summary>
    private static readonly string[] Drawings = ["Snore"];

    /// <summary>Throws when a text is hard to read, and says which.</summary>
    public static void Check(Node root)
    {
        var weak = FindWeak(root);
        if (weak.Count > 0) throw new PlayException($"Hard to read:\n{string.Join('\n', weak)}");
    }

    /// <summary>A line for each text below 4.5 to 1, or 3 to 1 for large letters.</summary>
    public static List<string> FindWeak(Node root)
    {
        var size = new SKSizeI((int)root.Width, (int)root.Height);
        var texts = root.AllBelow<Text>()
            .Where(text => text.Enabled && text.GlyphCount > 0 && !PlaceOf(text, root, size).IsEmpty && !Drawings.Contains(text.Node.Parent?.Name)).ToList();
        var looks = texts.Select(text => (text.StyleName, text.Style, text.Value, text.Color)).ToList();
        var shown = Draw(root, size);

        // What changes from black letters to coloured ones is letter. Red and blue tell whose, where texts lie over each other.
        foreach (var text in texts) (text.Style, text.Value, text.Color) = (Bare(text.Style), ColorMark().Replace(text.Value, ""), Color.Black);
        var dark = Draw(root, size);
        for (var i = 0; i < texts.Count; i++) texts[i].Color = new(i % 8 / 7f, 1, i / 8 % 8 / 7f);
        var light = Draw(root, size);
        var cover = light.Zip(dark, (lit, unlit) => Math.Max(0, lit.Green - unlit.Green)).ToArray();

        var weak = new List<string>();
        foreach (var text in texts)
        {
            var contrasts = Rim(text).Order().ToList();
            if (contrasts.Count == 0) continue;
            var contrast = contrasts[(int)(contrasts.Count * WeakRim)];
            var letters = text.FontSize * text.ShownShare * text.Node.WorldPlace.Scale.Y;
            if (contrast < (letters < Large ? 4.5 : 3)) weak.Add($"{contrast:0.0} at size {letters:0}: \"{text.Value}\" ({text.Node.PathName})");
        }

        foreach (var (text, look) in texts.Zip(looks))
        {
            (text.Style, text.Value, text.Color) = (look.Style, look.Value, look.Color);
            if (look.StyleName != "") text.StyleName = look.StyleName;
        }
        return weak;

        // The contrast of each pixel that touches a letter with the letter.
        IEnumerable<double> Rim(Text text)
        {
            var place = PlaceOf(text, root, size);
            for (var y = place.Top; y < place.Bottom; y++)
            {
                for (var x = place.Left; x < place.Right; x++)
                {
                    var at = y * size.Width + x;
                    if (IsLetter(at) || !IsLetter(Strongest(at, 1))) continue;
                    var letter = Strongest(at, 2);
                    if (cover[letter] >= Faint && IsOf(text, letter)) yield return Contrast(shown[letter], shown[at]);
                }
            }
        }

        bool IsLetter(int at) => cover[at] > 4;

        bool IsOf(Text text, int at) =>
            Math.Abs(light[at].Red - dark[at].Red - text.Color.R * cover[at]) < 12 && Math.Abs(light[at].Blue - dark[at].Blue - text.Color.B * cover[at]) < 12;

        int Strongest(int at, int reach)
        {
            var best = at;
            for (var y = -reach; y <= reach; y++)
                for (var x = -reach; x <= reach; x++)
                    if (at + y * size.Width + x is var other && cover[other] > cover[best]) best = other;
            return best;
        }
    }

    /// <summary>The letters alone, in a picture of the same size, so that they come to lie on the same pixels.</summary>
    private static TextStyle Bare(TextStyle style) => style with
    {
        Fill = null, OutlineColor = Color.Clear, Behind = [.. style.Behind.Select(shade => shade with { Color = Color.Clear })],
    };

    private static SKColor[] Draw(Node root, SKSizeI size)
    {
        using var pixels = new SKBitmap(size.Width, size.Height);
        using var canvas = new SKCanvas(pixels);
        Snapshot.TakeSprite("", root, size.Width, size.Height).Paint(canvas, pixels.Info.Rect);
        return pixels.Pixels;
    }

    /// <summary>The pixels around a text, without the outermost ones of the picture.</summary>
    private static SKRectI PlaceOf(Text text, Node root, SKSizeI size)
    {
        var corners = Enumerable.Range(0, text.GlyphCount).Select(text.GlyphBox)
            .SelectMany(box => new[] { box.Min, box.Max, new(box.Min.X, box.Max.Y), new(box.Max.X, box.Min.Y) })
            .Select(corner => root.ToLocal(text.Node.ToWorldPoint(corner)) - root.Rect.Min).ToList();
        var place = new SKRectI(
            (int)corners.Min(corner => corner.X) - 3, size.Height - (int)corners.Max(corner => corner.Y) - 3,
            (int)corners.Max(corner => corner.X) + 3, size.Height - (int)corners.Min(corner => corner.Y) + 3);
        return SKRectI.Intersect(place, new(2, 2, size.Width - 2, size.Height - 2));
    }

    private static double Contrast(SKColor one, SKColor other)
    {
        var (a, b) = (Luminance(one), Luminance(other));
        return (Math.Max(a, b) + 0.05) / (Math.Min(a, b) + 0.05);
    }

    private static double Luminance(SKColor color) => 0.2126 * Linear(color.Red) + 0.7152 * Linear(color.Green) + 0.0722 * Linear(color.Blue);

    private static double Linear(byte part) => part <= 10 ? part / 255.0 / 12.92 : Math.Pow((part / 255.0 + 0.055) / 1.055, 2.4);

    [GeneratedRegex("</?color[^>]*>")]
    private static partial Regex ColorMark();
}
