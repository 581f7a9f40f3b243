using SkiaSharp;

namespace Cardwise.Host;

/// <summary>One weight of the font with its measures. Lengths are shares of the font size.</summary>
internal sealed class FontFace
{
    private const float MeasuredSize = 1000;

    private readonly Dictionary<char, FontGlyph> glyphs = [];
    private readonly SKTypeface typeface;
    private readonly SKFont measured;
    private readonly Kerning kerning;
    private readonly float digitWidth;

    public FontFace(SKTypeface typeface)
    {
        this.typeface = typeface;
        measured = CreateFont(typeface, MeasuredSize);
        kerning = new(typeface);
        measured.GetFontMetrics(out var metrics);
        Ascent = -metrics.Ascent / MeasuredSize;
        Descent = metrics.Descent / MeasuredSize;
        digitWidth = "0123456789".Max(digit => Measure(digit).Width);
    }

    public float Ascent { get; }

    public float Descent { get; }

    public static SKFont CreateFont(SKTypeface typeface, float size) =>
        new(typeface, size) { Subpixel = true, LinearMetrics = true, Hinting = SKFontHinting.None, Edging = SKFontEdging.Antialias };

    /// <summary>The glyph's id is 0 when the font lacks the character.</summary>
    public FontGlyph Measure(char character)
    {
        lock (glyphs)
        {
            if (glyphs.TryGetValue(character, out var glyph)) return glyph;
            var id = measured.GetGlyph(character);
            Span<float> width = stackalloc float[1];
            measured.GetGlyphWidths([id], width, default);
            return glyphs[character] = new(id, width[0] / MeasuredSize) { Typeface = typeface };
        }
    }

    /// <summary>All digits as wide as the widest one, each standing in the middle of its cell.</summary>
    public float DigitWidth => digitWidth;

    /// <summary>How much closer the second letter stands to the first than their widths say.</summary>
    public float Kern(char first, char second) => kerning.Between(first, second);
}
