/*
 * Holds colour stops and turns them into one colour, interpolated in At, or into a Skia shader
 * laid over a box by CreateShader. Both take Stops in the order given and nothing here sorts them,
 * so the shares must rise from first to last. Angle has no effect on a radial gradient, whose
 * branch returns before it is read.
 */
using SkiaSharp;

namespace Cardwise.Host;

/// <summary>Colours from top to bottom; with an <see cref="Angle"/> turned against the clock, or from the middle outwards.</summary>
public sealed record Gradient(params ColorStop[] Stops)
{
    /// <summary>Degrees; 0 runs from top to bottom, 90 from left to right.</summary>
    public float Angle { get; init; }

    public bool IsRadial { get; init; }

    public static Gradient Plain(Color color) => new(new ColorStop(0, color));

    public static Gradient Down(Color top, Color bottom) => new(new ColorStop(0, top), new ColorStop(1, bottom));

    public bool IsOpaque => Stops.All(stop => stop.Color.A >= 1);

    /// <summary>The colour at a share of the way.</summary>
    public Color At(float share)
    {
        for (var i = 0; i < Stops.Length; i++)
        {
            if (share > Stops[i].At) continue;
            if (i == 0) return Stops[0].Color;
            // The round before ruled out a share up to before.At, so after.At is the larger and
            // the divisor is above zero. Stops at 0 and 0.8 with a share of 0.2 give 0.25.
            var (before, after) = (Stops[i - 1], Stops[i]);
            return Color.Lerp(before.Color, after.Color, (share - before.At) / (after.At - before.At));
        }
        return Stops[^1].Color;
    }

    internal SKShader CreateShader(SKRect box)
    {
        if (Stops.Length == 1) return SKShader.CreateColor(Stops[0].Color.ToSkia());
        var colors = Array.ConvertAll(Stops, stop => stop.Color.ToSkia());
        var places = Array.ConvertAll(Stops, stop => stop.At);
        var middle = new SKPoint(box.MidX, box.MidY);
        if (IsRadial)
        {
            var stretch = SKMatrix.CreateScale(1, box.Height / box.Width, middle.X, middle.Y);
            return SKShader.CreateRadialGradient(middle, box.Width / 2, colors, places, SKShaderTileMode.Clamp, stretch);
        }

        var (sin, cos) = MathF.SinCos(Angle * MathF.PI / 180);
        // Half the box's extent along the direction: 100 by 40 gives 20 at 0 degrees and 50 at 90,
        // so the end colours land on the edges.
        var half = (Math.Abs(sin) * box.Width + Math.Abs(cos) * box.Height) / 2;
        var way = new SKPoint(sin * half, cos * half);
        return SKShader.CreateLinearGradient(middle - way, middle + way, colors, places, SKShaderTileMode.Clamp);
    }
}
