namespace Cardwise.Host;

/// <summary>Widths along the four sides, in canvas units: the parts of a picture that keep their size when it is stretched.</summary>
public readonly record struct Borders(float Left, float Bottom, float Right, float Top)
{
    public static readonly Borders None = default;

    public static Borders All(float width) => new(width, width, width, width);
}
