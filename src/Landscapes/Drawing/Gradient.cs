using SkiaSharp;

namespace Cardwise.Landscapes;

/// <summary>A colour at a place of a gradient, 0 at its start and 1 at its end.</summary>
internal readonly record struct Stop(double At, Tone Tone, double Opacity = 1);

/// <summary>Colours that change from top to bottom or outwards from a point.</summary>
internal sealed class Gradient
{
    private readonly Func<SKColor[], float[], SKShader> create;
    private readonly Stop[] stops;

    private Gradient(Stop[] stops, Func<SKColor[], float[], SKShader> create)
    {
        this.stops = stops;
        this.create = create;
    }

    public static Gradient Down(double top, double bottom, params Stop[] stops) => new(stops, (colors, places) =>
        SKShader.CreateLinearGradient(
            new SKPoint(0, (float)top), new SKPoint(0, (float)bottom), colors, places, SKShaderTileMode.Clamp));

    public static Gradient Round(double x, double y, double radius, params Stop[] stops) => new(stops, (colors, places) =>
        SKShader.CreateRadialGradient(new SKPoint((float)x, (float)y), (float)radius, colors, places, SKShaderTileMode.Clamp));

    internal SKShader CreateShader() => create(
        Array.ConvertAll(stops, stop => Ink.Color(stop.Tone, stop.Opacity)),
        Array.ConvertAll(stops, stop => (float)stop.At));
}
