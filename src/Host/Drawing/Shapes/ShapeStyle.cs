namespace Cardwise.Host;

/// <summary>How a <see cref="Shape"/> looks. Styles are data: most come by name from <see cref="Styles"/>.</summary>
public sealed record ShapeStyle
{
    /// <summary>A radius that always gives round ends.</summary>
    public const float Pill = 10000;

    private static readonly Dictionary<(ShapeStyle, float), ShapeStyle> SunkStyles = [];

    public static readonly ShapeStyle White = new() { Fill = Gradient.Plain(Color.White) };

    public ShapeForm Form { get; init; }

    public float Radius { get; init; }

    /// <summary>Radius of the notches of a ticket and the bites of a stamp.</summary>
    public float NotchRadius { get; init; } = 30;

    public Gradient? Fill { get; init; }

    /// <summary>Edges and shadows behind the shape, the first one on top.</summary>
    public IReadOnlyList<Shade> Behind { get; init; } = [];

    /// <summary>Lines of light and hollows inside the shape, the first one on top.</summary>
    public IReadOnlyList<Shade> Inside { get; init; } = [];

    /// <summary>A curved reflection on the upper part; its strength from 0 to 1.</summary>
    public float Sheen { get; init; }

    public Color StrokeColor { get; init; }

    /// <summary>Width of a line along the inner side of the outline.</summary>
    public float StrokeWidth { get; init; }

    /// <summary>Length of the line's dashes and gaps; 0 draws it in one go.</summary>
    public float StrokeDash { get; init; }

    /// <summary>The dots along a ticket's dividing lines.</summary>
    public Color DotColor { get; init; }

    /// <summary>Makes the shape a ribbon: the colour of the tails at both sides.</summary>
    public Color TailColor { get; init; }

    /// <summary>The colour of the small folds between a ribbon and its tails.</summary>
    public Color FoldColor { get; init; }

    /// <summary>How far the lower edge of a button can be seen.</summary>
    public float Edge => Behind.Count > 0 && Behind[0].Blur == 0 ? Behind[0].Down : 0;

    /// <summary>One colour and nothing else.</summary>
    internal bool IsPlain =>
        Fill is { Stops.Length: 1 } && Behind.Count == 0 && Inside.Count == 0 && Sheen <= 0 && StrokeWidth <= 0 && DotColor.A <= 0 && TailColor.A <= 0;

    /// <summary>The look of a face that was pressed down into its edge; always the same style for the same depth.</summary>
    public ShapeStyle SinkBy(float depth)
    {
        if (SunkStyles.TryGetValue((this, depth), out var sunk)) return sunk;
        Shade[] behind = [.. Behind.Select(shade => shade with { Down = shade.Down - depth })];
        return SunkStyles[(this, depth)] = this with { Behind = behind, Sheen = 0 };
    }
}
