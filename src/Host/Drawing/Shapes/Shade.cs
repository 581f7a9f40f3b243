using SkiaSharp;

namespace Cardwise.Host;

/// <summary>
/// The shape once more in one colour: behind it as an edge or a soft shadow, or inside it as a line of light or a hollow.
/// </summary>
/// <param name="Down">How much lower it lies.</param>
/// <param name="Blur">Width of the soft rim; 0 gives a hard edge.</param>
/// <param name="Grow">How much larger it is on every side.</param>
public readonly record struct Shade(Color Color, float Down, float Blur = 0, float Grow = 0, float Right = 0)
{
    /// <summary>Null for a hard edge.</summary>
    internal SKMaskFilter? CreateBlur() => Blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, Blur / 2) : null;

    /// <summary>The rectangle with all that the shades around it cover.</summary>
    internal static SKRect Reach(SKRect bounds, IReadOnlyList<Shade> shades)
    {
        var all = bounds;
        foreach (var shade in shades)
        {
            var one = bounds;
            one.Inflate(shade.Grow + 1.5f * shade.Blur, shade.Grow + 1.5f * shade.Blur);
            one.Offset(shade.Right, shade.Down);
            all = SKRect.Union(all, one);
        }
        return all;
    }
}
