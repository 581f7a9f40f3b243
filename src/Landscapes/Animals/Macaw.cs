/*
 * Paints a macaw through a Pen as overlapping layers, from the tail at height 0 to the crown near
 * 1, with the beak at negative x. Tail, body, wing and face follow each other, and changing that
 * order would bring hidden edges into sight.
 */
namespace Cardwise.Landscapes;

/// <summary>A scarlet macaw, seen from the side; its feet are at .42 of its length.</summary>
internal static class Macaw
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        Tone
            red = light.On(0xE8382C), dark = light.On(0xB1222A), yellow = light.On(0xFFC928), blue = light.On(0x2274D0),
            deep = light.On(0x174C9C);
        pen.Fill($"M.06 .42L.2 0L.13 .02L.1 .1L.06 .03L-.02 .42Z", dark);
        pen.Fill($"M.1 .4L.17 .06L.12 .08L.06 .4Z", blue);
        pen.Fill(
            $"M-.1 .97C.02 1.03 .13 .96 .14 .84C.15 .76 .2 .68 .2 .56C.2 .42 .12 .34 .04 .33C-.08 .36 -.17 .5 -.15 .64" +
            $"C-.14 .72 -.16 .78 -.17 .84C-.18 .9 -.15 .95 -.1 .97Z",
            red);
        pen.Fill($"M0 .7C.1 .76 .2 .7 .22 .56C.24 .42 .2 .3 .17 .2C.1 .28 0 .44 -.02 .56Z", red);
        // The wing is built in three bands: this one lies on the red, and the blue one after it
        // covers its lower edge, so the outlines need not meet exactly.
        pen.Fill($"M-.015 .58C.06 .56 .16 .56 .225 .53C.23 .46 .22 .4 .205 .34C.12 .36 .06 .42 .01 .48Z", yellow);
        pen.Fill($"M.03 .455C.1 .41 .16 .38 .212 .37C.21 .28 .19 .2 .165 .12C.12 .22 .07 .34 .03 .455Z", blue);
        pen.Stroke($"M.07 .4L.16 .17M.11 .39L.18 .22", deep, .01);
        pen.Fill($"M-.15 .9C-.12 .96 -.04 .94 -.03 .87C-.04 .8 -.12 .78 -.16 .8Z", light.On(0xFFF7EA));
        pen.Fill($"M-.14 .93C-.22 .94 -.27 .87 -.25 .78C-.24 .8 -.2 .82 -.155 .82Z", light.On(0xF7E6C4));
        pen.Fill($"M-.16 .82C-.19 .82 -.21 .8 -.205 .77C-.18 .76 -.15 .78 -.145 .8Z", light.On(0x2C2A34));
        pen.Circle(-.085, .895, .017, light.On(0x26222C));
        // The glint is a plain white that does not pass through the light, unlike the other
        // colours here.
        pen.Circle(-.09, .9, .006, 0xFFFFFF);
        pen.Stroke($"M-.04 .34L-.05 .3M.03 .33L.02 .29", light.On(0x4A4048), .022);
    }
}
