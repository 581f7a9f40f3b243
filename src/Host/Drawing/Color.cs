/*
 * Holds a colour as four floats that nothing here clamps; blending, multiplying and fading each
 * give a new value.
 */
using System.Globalization;

namespace Cardwise.Host;

/// <summary>A colour with shares from 0 to 1, not multiplied by its alpha.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    public static readonly Color Clear = new(0, 0, 0, 0);

    /// <summary>Reads "#RRGGBB" or "#RRGGBBAA", the "#" being optional; null when the text is neither.</summary>
    public static Color? Parse(ReadOnlySpan<char> text)
    {
        text = text.TrimStart('#');
        if (text.Length is not (6 or 8)) return null;
        if (!uint.TryParse(text, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out var bits)) return null;
        // Six digits get an opaque alpha appended, so that both lengths share one layout: "FF8000"
        // becomes 0xFF8000FF, which is read as 1, 128/255, 0 and 1.
        if (text.Length == 6) bits = bits << 8 | 0xFF;
        return new((bits >> 24) / 255f, (bits >> 16 & 0xFF) / 255f, (bits >> 8 & 0xFF) / 255f, (bits & 0xFF) / 255f);
    }

    /// <summary>
    /// The share is not clamped: one outside 0 to 1 goes beyond the two colours.
    /// </summary>
    public static Color Lerp(Color from, Color to, float share) => new(
        from.R + (to.R - from.R) * share,
        from.G + (to.G - from.G) * share,
        from.B + (to.B - from.B) * share,
        from.A + (to.A - from.A) * share);

    public static Color operator *(Color one, Color other) => new(one.R * other.R, one.G * other.G, one.B * other.B, one.A * other.A);

    public Color Fade(float alpha) => this with { A = alpha };
}
