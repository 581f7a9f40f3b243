namespace Cardwise.Host;

/// <summary>
/// The shape once more in one colour: behind it as an edge or a soft shadow, or inside it as a line of light or a hollow.
/// </summary>
/// <param name="Down">How much lower it lies.</param>
/// <param name="Blur">0 gives a hard edge.</param>
/// <param name="Grow">How much larger it is on every side.</param>
public readonly record struct Shade(Color Color, float Down, float Blur = 0, float Grow = 0, float Right = 0);
