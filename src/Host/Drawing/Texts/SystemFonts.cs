using System.Text;
using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace Cardwise.Host;

/// <summary>
/// What players write and the game's font lacks, such as emoji, in whatever font of their system has it. The game's own texts need
/// none of this.
/// </summary>
internal static class SystemFonts
{
    private static readonly Dictionary<string, FontGlyph[]> Known = [];

    /// <summary>All families of the machine: first those with coloured emoji, then those in the manner of the game's font.</summary>
    private static readonly Lazy<List<SKTypeface>> Families = new(() =>
    [
        .. SKFontManager.Default.FontFamilies.OrderByDescending(name => name.Contains("Emoji")).ThenByDescending(name => name.Contains("Sans"))
            .Select(name => SKFontManager.Default.MatchFamily(name, SKFontStyle.Bold)).OfType<SKTypeface>(),
    ]);

    /// <param name="character">What the player sees as one, of one or more units.</param>
    /// <returns>One for each unit; empty ones for what is drawn with those before, and for what no font has.</returns>
    public static FontGlyph[] Get(string character)
    {
        lock (Known) return Known.TryGetValue(character, out var glyphs) ? glyphs : Known[character] = Create(character);
    }

    private static FontGlyph[] Create(string character)
    {
        var glyphs = new FontGlyph[character.Length];
        if (!Rune.TryGetRuneAt(character, 0, out var first) || Find(first.Value) is not { } typeface) return glyphs;
        using var font = FontFace.CreateFont(typeface, 1);
        if (first.Utf16SequenceLength == character.Length)
        {
            var id = font.GetGlyph(first.Value);
            glyphs[0] = new(id, font.GetGlyphWidths([id])[0]) { Typeface = typeface };
            return glyphs;
        }

        // A flag or a family is one shape made of several.
        using var shaper = new SKShaper(typeface);
        var shape = shaper.Shape(character, font);
        for (var i = 0; i < Math.Min(glyphs.Length, shape.Codepoints.Length); i++)
        {
            if (shape.Codepoints[i] == 0) continue;
            var end = i + 1 < shape.Points.Length ? shape.Points[i + 1].X : shape.Width;
            glyphs[i] = new((ushort)shape.Codepoints[i], end - shape.Points[i].X) { Typeface = typeface };
        }
        return glyphs;
    }

    /// <summary>On Linux the drawing library does not know which font has what.</summary>
    private static SKTypeface? Find(int codepoint) => !OperatingSystem.IsLinux()
        ? SKFontManager.Default.MatchCharacter(null, SKFontStyle.Bold, null, codepoint)
        : Families.Value.Find(typeface =>
        {
            using var font = new SKFont(typeface);
            return font.ContainsGlyph(codepoint);
        });
}
