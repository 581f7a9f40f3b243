/*
 * Draws the slanted legs first, then cables, two rims and 32 capsules, and last the hub, which
 * hides where the cables meet. At places cables and capsules on the same 32 directions.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A very large white wheel of thin cables with glass capsules, held from one side.</summary>
internal static class CapsuleWheel
{
    private const double Radius = .445, Hub = .53;

    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        Tone
            white = light.On(0xFFFFFF), grey = light.On(0xAFC0D2), glass = Mix(light.On(0x7FC4E8), light.Window, light.Lamps * .7);
        pen.Stroke($"M0 {Hub}L-.3 0M0 {Hub}L-.16 0", grey, .022);
        for (var i = 0; i < 32; i++)
        {
            var (x, y) = At(i, Radius - .02);
            pen.Stroke($"M0 {Hub}L{x} {y}", white, .004);
        }
        foreach (var (radius, width) in new[] { (Radius, .02), (Radius - .036, .011) })
            pen.Stroke(
                $"M{-radius} {Hub}A{radius} {radius} 0 1 0 {radius} {Hub}A{radius} {radius} 0 1 0 {-radius} {Hub}",
                white, width);
        for (var i = 0; i < 32; i++)
        {
            var (inX, inY) = At(i, Radius - .034);
            var (x, y) = At(i, Radius + .028);
            pen.Stroke($"M{inX} {inY}L{x} {y}", white, .005);
            pen.Ellipse(x, y, .027, .019, white);
            pen.Ellipse(x, y + .002, .021, .013, glass);
        }
        pen.Circle(0, Hub, .026, white);
        pen.Rect(-.34, -.01, .68, .03, grey);

        // Steps of a sixteenth of pi, 11.25 degrees, go once round in 32. Index 0 points right and
        // 8 straight up, where the rim reaches .53 + .445 = .975. Other loop counts would leave a
        // gap or draw twice.
        static Spot At(int i, double radius) => (Math.Cos(i * Math.PI / 16) * radius, Hub + Math.Sin(i * Math.PI / 16) * radius);
    }
}
