namespace Cardwise.Host;

/// <summary>What surrounds the letters of a text. Size, weight and colour are the <see cref="Text"/>'s own.</summary>
public sealed record TextStyle
{
    public static readonly TextStyle Plain = new();

    /// <summary>Colours from the top to the bottom of each line, in place of the text's colour.</summary>
    public Gradient? Fill { get; init; }

    public Color OutlineColor { get; init; }

    /// <summary>How far the outline reaches around the letters.</summary>
    public float OutlineWidth { get; init; }

    /// <summary>Edges and shadows behind the letters, the first one on top.</summary>
    public IReadOnlyList<Shade> Behind { get; init; } = [];
}
