using SkiaSharp;

namespace Cardwise.Landscapes;

/// <summary>What a shape is filled with: one colour or a gradient.</summary>
internal readonly record struct Ink(Tone Tone, Gradient? Gradient = null)
{
    public static implicit operator Ink(Tone tone) => new(tone);

    public static implicit operator Ink(int rgb) => new(rgb);

    public static implicit operator Ink(Gradient gradient) => new(default, gradient);

    internal static SKColor Color(Tone tone, double opacity) =>
        new(tone.Red, tone.Green, tone.Blue, (byte)Math.Clamp(opacity * 255 + .5, 0, 255));
}
