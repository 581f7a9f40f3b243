/*
 * Paints a temple front straight onto the sketch, where y grows downward, so each height is
 * subtracted from the ground line y and scaled by s.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A temple front with seven columns.</summary>
internal static class Temple
{
    public static void Draw(Pen pen)
    {
        var (sketch, x, y, s) = pen;
        var light = pen.Light;
        var face = light.On(0xFBEBD3);
        var dark = light.On(0xC9A994);
        var w = s * 1.5;
        sketch.Rect(x - w * .56, y - s * .08, w * 1.12, s * .08, dark);
        sketch.Rect(x - w * .52, y - s * .15, w * 1.04, s * .08, face);
        // This dark wall goes behind the columns and shows between them as depth.
        sketch.Rect(x - w * .44, y - s * .62, w * .88, s * .48, Mix(dark, light.Shade, .35));
        // The steps of .1433 w carry the centres from -.43 w to about +.43 w, which keeps the row
        // even on both sides; another count needs another step.
        for (var i = 0; i < 7; i++)
        {
            var cx = x - w * .43 + i * w * .1433;
            sketch.Rect(cx - s * .04, y - s * .62, s * .08, s * .48, face);
            sketch.Rect(light.Side > 0 ? cx - s * .04 : cx + s * .01, y - s * .62, s * .03, s * .48, dark, .8);
        }
        sketch.Rect(x - w * .5, y - s * .7, w, s * .09, face);
        sketch.Fill($"M{x - w * .54} {y - s * .7}L{x} {y - s}L{x + w * .54} {y - s * .7}Z", face);
        sketch.Fill($"M{x - w * .38} {y - s * .73}L{x} {y - s * .93}L{x + w * .38} {y - s * .73}Z", dark, .7);
    }
}
