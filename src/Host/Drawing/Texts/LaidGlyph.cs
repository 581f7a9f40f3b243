using SkiaSharp;

namespace Cardwise.Host;

/// <summary>A character in its place: the left end of its cell on the base line, and the cell's width.</summary>
internal readonly record struct LaidGlyph(FontGlyph Glyph, TextSpan Span, float Size, float Width, float Inset)
{
    public SKPoint Place { get; init; }

    public int Line { get; init; }
}
