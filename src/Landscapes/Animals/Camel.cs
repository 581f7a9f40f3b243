/*
 * Paints a loaded camel from back to front through a Pen, in fractions of one size with heights
 * growing upwards from the ground at 0, so that later shapes cover the joints of earlier ones.
 */
namespace Cardwise.Landscapes;

/// <summary>A dromedary with a load, walking to the left.</summary>
internal static class Camel
{
    public static void Draw(Pen pen, Tone cloth)
    {
        var light = pen.Light;
        Tone coat = light.On(0xB8793F), dark = light.On(0x7C4A2C), edge = light.On(0xFFE2A6);
        pen.Ellipse(.02, .01, .5, .03, light.Shade, .25);
        // The dark legs are those of the far side and must come before the coat-coloured pair. The
        // body then hides the tops of both.
        pen.Stroke($"M-.2 .45L-.27 .23L-.25 .02M.25 .45L.19 .23L.24 .02", dark, .05);
        pen.Stroke($"M-.13 .45L-.11 .23L-.15 .02M.3 .47L.33 .24L.31 .02", coat, .055);
        pen.Fill(
            $"M-.27 .56C-.3 .46 -.2 .38 -.05 .39C.1 .4 .2 .38 .3 .42C.4 .47 .38 .62 .3 .66C.22 .7 .16 .72 .12 .8" +
            $"C.08 .88 -.02 .88 -.06 .8C-.1 .7 -.2 .7 -.27 .56Z",
            coat);
        pen.Fill(
            $"M-.2 .62C-.32 .6 -.36 .52 -.43 .6C-.47 .66 -.46 .76 -.47 .86L-.41 .87C-.4 .76 -.38 .7 -.32 .72" +
            $"C-.24 .74 -.2 .7 -.16 .66Z",
            coat);
        pen.Fill($"M-.39 .84C-.38 .94 -.46 .95 -.51 .92C-.57 .9 -.62 .88 -.61 .84C-.58 .82 -.5 .84 -.46 .82Z", coat);
        pen.Stroke($"M-.42 .92L-.4 .96", coat, .02);
        pen.Stroke($"M.36 .6Q.42 .52 .39 .4", dark, .02);
        // Reaches up to .9, just above the hump, so no coat shows over the cloth.
        pen.Fill($"M-.12 .68C-.1 .84 -.02 .9 .03 .9C.1 .9 .16 .82 .2 .68L.21 .5L-.13 .5Z", cloth);
        pen.Stroke($"M-.13 .53H.21M-.12 .6H.21", light.On(0xFFE9B8), .018);
        pen.Fill($"M-.06 .84C-.06 .97 .13 .97 .13 .84Z", edge);
    }
}
