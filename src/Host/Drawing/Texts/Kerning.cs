using HarfBuzzSharp;
using SkiaSharp;
using SkiaSharp.HarfBuzz;
using Buffer = HarfBuzzSharp.Buffer;

namespace Cardwise.Host;

/// <summary>Which pairs of letters stand closer or wider than their widths say. The shaping library is asked once for each pair.</summary>
internal sealed class Kerning
{
    /// <summary>Texts are drawn letter by letter, so no two may melt into one.</summary>
    private static readonly Feature[] NoLigatures = [Feature.Parse("-liga"), Feature.Parse("-clig"), Feature.Parse("-calt")];

    private readonly Dictionary<int, float> pairs = [];
    private readonly Font font;
    private readonly float unitsPerEm;

    public Kerning(SKTypeface typeface)
    {
        // A machine without any font gives a typeface without data.
        using var blob = typeface.OpenStream()?.ToHarfBuzzBlob();
        using var face = new Face(blob ?? Blob.Empty, 0);
        font = new(face);
        unitsPerEm = face.UnitsPerEm;
    }

    /// <summary>As a share of the font size.</summary>
    public float Between(char first, char second)
    {
        var pair = first << 16 | second;
        lock (pairs) return pairs.TryGetValue(pair, out var known) ? known : pairs[pair] = Shape(first, second);
    }

    private float Shape(char first, char second)
    {
        using var buffer = new Buffer();
        buffer.AddUtf16([first, second]);
        buffer.GuessSegmentProperties();
        font.Shape(buffer, NoLigatures);
        if (buffer.Length != 2) return 0;
        return (buffer.GetGlyphPositionSpan()[0].XAdvance - font.GetHorizontalGlyphAdvance(buffer.GetGlyphInfoSpan()[0].Codepoint)) / unitsPerEm;
    }
}
