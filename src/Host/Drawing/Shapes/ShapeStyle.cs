namespace Cardwise.Host;

/// <summary>How a <see cref="Shape"/> looks. Styles are data: most come by name from <see cref="Styles"/>.</summary>
public sealed record ShapeStyle
{
    /// <summary>A radius that always gives round ends.</summary>
    public const float Pill = 10000;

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

    /// <summary>Length of dashes and gaps of the line; 0 draws it in one go.</summary>
    public float StrokeDash { get; init; }

    /// <summary>Dots along the dividing lines of a ticket, and the fold of a ribbon's tail.</summary>
    public Color DetailColor { get; init; }
}
