/*
 * Paints a guanaco through a Pen from the ground at height 0 upwards, where the order of the
 * shapes decides what hides what.
 */
namespace Cardwise.Landscapes;

/// <summary>A slender brown relative of the camel, looking to the left.</summary>
internal static class Guanaco
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        Tone coat = light.On(0xC98A52), dark = light.On(0x8A5A38), white = light.On(0xFFF3E0);
        pen.Ellipse(.08, .005, .34, .022, light.Shade, .3);
        pen.Stroke($"M.0 .34L.01 .01M.3 .34L.33 .18L.31 .01", dark, .036);
        pen.Stroke($"M-.07 .36L-.08 .01M.24 .36L.25 .18L.23 .01", coat, .04);
        // Body and neck are one outline, painted after the legs to hide their tops.
        pen.Fill(
            $"M-.16 .5C-.14 .36 -.06 .3 .06 .31C.2 .32 .34 .3 .35 .42C.36 .54 .28 .58 .18 .58H.02L-.1 .92L-.2 .9L-.16 .66Z",
            coat);
        pen.Fill($"M-.12 .4C-.04 .3 .2 .3 .3 .34C.2 .4 0 .42 -.12 .46Z", white);
        // The head starts at .84, below the neck's end at .9 to .92, and so covers the cut.
        pen.Fill($"M-.08 .94C-.14 1 -.22 .96 -.3 .9C-.33 .86 -.28 .84 -.24 .845L-.1 .84Z", dark);
        pen.Fill($"M-.13 .95L-.12 1.06L-.08 .95ZM-.1 .94L-.06 1.04L-.05 .92Z", coat);
        pen.Circle(-.18, .92, .013, light.On(0x1E1A22));
    }
}
