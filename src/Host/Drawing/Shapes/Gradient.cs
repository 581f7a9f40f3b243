namespace Cardwise.Host;

/// <summary>Colours from top to bottom; with an <see cref="Angle"/> turned against the clock, or from the middle outwards.</summary>
public sealed record Gradient(params ColorStop[] Stops)
{
    /// <summary>Degrees; 0 runs from top to bottom.</summary>
    public float Angle { get; init; }

    public bool IsRadial { get; init; }

    public static Gradient Plain(Color color) => new(new ColorStop(0, color));

    public static Gradient Down(Color top, Color bottom) => new(new ColorStop(0, top), new ColorStop(1, bottom));
}
