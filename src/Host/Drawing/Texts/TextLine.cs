namespace Cardwise.Host;

/// <summary>The characters of a line, without the blanks at its end, and its width and largest font size before shrinking.</summary>
internal readonly record struct TextLine(int Start, int End, float Width, float Size);
