/*
 * Draws three pyramids in the picture's own units, the full-size one last so that it stands in
 * front.
 */
namespace Cardwise.Landscapes;

/// <summary>Three pyramids.</summary>
internal static class Pyramids
{
    public static void Draw(Pen pen)
    {
        var (sketch, x, y, s) = pen;
        var light = pen.Light;
        var face = light.On(0xF2C27E);
        var dark = light.On(0xA4623F);
        foreach (var (dx, k) in new (double, double)[] { (-1.05, .62), (1, .5), (0, 1) })
        {
            var cx = x + dx * s;
            var h = s * k;
            var w = h * .82;
            sketch.Polygon([(cx, y - h), (cx + w, y), (cx - w, y)], face);
            // The shadow runs from the corner away from the light to a ridge foot .28 of w past
            // the middle.
            sketch.Polygon([(cx, y - h), (cx - light.Side * w, y), (cx - light.Side * -w * .28, y)], dark, .85);
        }
    }
}
