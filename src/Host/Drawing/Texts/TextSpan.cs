namespace Cardwise.Host;

/// <summary>A part of a text with its own colour, size or link; null where the text's own values hold.</summary>
internal sealed record TextSpan(int Start, int End)
{
    public Color? Color { get; init; }

    public float? Size { get; init; }

    public string? Link { get; init; }
}
