namespace Cardwise.Host;

/// <summary>A character's shape in the font and its width as a share of the font size.</summary>
internal readonly record struct FontGlyph(ushort Id, float Width);
