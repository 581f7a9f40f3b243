using SkiaSharp;

namespace Cardwise.Host;

/// <summary>A character's shape in the font and its width as a share of the font size.</summary>
internal readonly record struct FontGlyph(ushort Id, float Width)
{
    /// <summary>Null when there is nothing to draw.</summary>
    public SKTypeface? Typeface { get; init; }
}
