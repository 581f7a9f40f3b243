using SkiaSharp;

namespace Cardwise.Landscapes;

/// <summary>
/// Draws one landmark in units of its own height: the origin is the middle of its foot, y grows upwards.
/// Deconstructed, it gives the sketch, the foot and the height instead, for landmarks drawn in the picture's own units.
/// </summary>
internal sealed class Pen(Sketch sketch, double x, double y, double size, LandLight light, LandRandom random)
{
    private readonly SKMatrix matrix = new((float)size, 0, (float)x, 0, -(float)size, (float)y, 0, 0, 1);

    public LandLight Light { get; } = light;

    public LandRandom Random { get; } = random;

    public void Deconstruct(out Sketch sheet, out double footX, out double footY, out double height) =>
        (sheet, footX, footY, height) = (sketch, x, y, size);

    /// <summary>A pen for something smaller that stands in this picture: its foot in this pen's units, its height as a part of this one's.</summary>
    public Pen Part(double middle, double bottom, double height) =>
        new(sketch, x + middle * size, y - bottom * size, height * size, Light, Random);

    public void Fill(Outline outline, Ink ink, double opacity = 1) => sketch.Fill(outline, matrix, ink, opacity);

    public void Stroke(Outline outline, Tone tone, double width, double opacity = 1) =>
        sketch.Stroke(outline, matrix, tone, width * size, opacity);

    /// <summary>A rectangle from its left lower corner.</summary>
    public void Rect(double left, double bottom, double width, double height, Ink ink, double opacity = 1, double radius = 0) =>
        sketch.Rect(x + left * size, y - (bottom + height) * size, width * size, height * size, ink, opacity, radius * size);

    public void Circle(double middle, double height, double radius, Ink ink, double opacity = 1) =>
        sketch.Circle(x + middle * size, y - height * size, radius * size, ink, opacity);

    public void Ellipse(double middle, double height, double radiusX, double radiusY, Ink ink, double opacity = 1) =>
        sketch.Ellipse(x + middle * size, y - height * size, radiusX * size, radiusY * size, ink, opacity);

    /// <summary>The half of a rectangle that lies away from the sun.</summary>
    public void Half(double left, double bottom, double width, double height, Ink ink, double opacity = 1) =>
        Rect(Light.Side > 0 ? left : left + width / 2, bottom, width / 2, height, ink, opacity);

    /// <summary>The shaded side of a symmetrical body: an outline on the left, turned over when the sun stands there.</summary>
    public void Shade(Outline outline, Ink ink, double opacity = 1)
    {
        var turned = matrix;
        turned.ScaleX *= Light.Side;
        sketch.Fill(outline, turned, ink, opacity);
    }

    /// <summary>A door or window with a round top; <paramref name="middle"/> and <paramref name="bottom"/> are its foot.</summary>
    public void Arch(double middle, double bottom, double width, double height, Ink ink, double opacity = 1)
    {
        double left = middle - width / 2, right = middle + width / 2, top = bottom + height;
        Fill(
            $"M{left} {bottom}L{left} {top - width / 2}" +
            $"C{left} {top + width * .16} {right} {top + width * .16} {right} {top - width / 2}L{right} {bottom}Z",
            ink, opacity);
    }

    /// <summary>Lamplight around a point, at the hours that have lamps.</summary>
    public void Glow(double middle, double height, double radius, double strength) =>
        Light.Glow(sketch, x + middle * size, y - height * size, radius * size, strength, 0xFFE9A8);
}
