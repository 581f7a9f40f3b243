/*
 * Paints a church from back to front: two bell towers, a side block with a small dome, then the
 * front with its porch, scrolls, drum and great dome, and last the quay. The order matters, since
 * the front hides the lower parts of what stands behind it. The domes, from the bell towers' caps
 * to the great one, come from the one method Dome, which scales its shape by a radius.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A white baroque church at the water: a great dome with scrolls around its foot, a smaller one and two bell towers behind.</summary>
internal static class DomedChurch
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        Tone
            white = light.On(0xFBF3E6), shade = light.On(0xB9AEB4), lead = light.On(0x93A9BC),
            deep = Mix(light.On(0x77708A), light.Shade, .2);
        foreach (var x in new[] { .42, .58 })
        {
            pen.Rect(x - .04, 0, .08, .56, white);
            pen.Half(x - .04, 0, .08, .56, shade, .5);
            pen.Arch(x, .44, .035, .08, deep);
            Dome(pen, x, .56, .045, lead, white);
        }
        pen.Rect(.2, 0, .28, .36, shade);
        Dome(pen, .38, .38, .14, lead, white);

        pen.Rect(-.44, 0, .88, .3, white);
        pen.Half(-.44, 0, .88, .3, shade, .45);
        pen.Rect(-.46, .29, .92, .022, white);
        pen.Fill($"M-.16 .3H.16V.36L0 .42L-.16 .36Z", white);
        pen.Rect(-.18, 0, .36, .3, white);
        pen.Arch(0, 0, .13, .25, deep);
        foreach (var x in new[] { -.14, -.1, .1, .14 }) pen.Rect(x - .01, .02, .02, .26, shade, .7);
        foreach (var x in new[] { -.32, .32 }) pen.Arch(x, .07, .08, .15, deep, .8);
        // The scrolls reach from .307 to .423, so they bridge the step between the cornice at .312
        // and the foot of the drum at .4.
        foreach (var x in new[] { -.34, -.23, .23, .34 })
        {
            pen.Circle(x, .365, .058, white);
            pen.Circle(x, .365, .03, shade);
        }
        // The drum is .48 wide, twice the radius .24 of the dome that sits on its top at .54.
        // Change these together.
        pen.Rect(-.24, .4, .48, .14, white);
        pen.Half(-.24, .4, .48, .14, shade, .45);
        foreach (var x in new[] { -.17, -.06, .06, .17 }) pen.Arch(x, .42, .05, .095, deep, .8);
        Dome(pen, 0, .54, .24, lead, white);
        // The quay runs from -.6 to .7, further to the right than to the left, because the outer
        // bell tower reaches .62.
        pen.Rect(-.6, -.03, 1.3, .035, light.On(0xE2D6C6));
    }

    /// <summary>
    /// Here (x, y) is the middle of the dome's foot, and every other measure is a multiple of r.
    /// Shell, lantern, cap and spike end 1.94 r above y: with y .54 and r .24 the great dome tops
    /// out at about 1.006.
    /// </summary>
    private static void Dome(Pen pen, double x, double y, double r, Tone lead, Tone white)
    {
        pen.Fill(
            $"M{x - r} {y}C{x - r * 1.02} {y + r * .9} {x - r * .4} {y + r * 1.26} {x} {y + r * 1.3}" +
            $"C{x + r * .4} {y + r * 1.26} {x + r * 1.02} {y + r * .9} {x + r} {y}Z",
            lead);
        // A signed radius towards the shaded side: with Side at 1 and r .24 it is -.24, the left.
        // Using it in place of r mirrors the shade's whole path without a branch.
        var far = -pen.Light.Side * r;
        pen.Fill(
            $"M{x + far} {y}C{x + far * 1.02} {y + r * .9} {x + far * .4} {y + r * 1.26} {x} {y + r * 1.3}" +
            $"C{x + far * .3} {y + r} {x + far * .4} {y + r * .5} {x + far * .3} {y}Z",
            pen.Light.Shade, .26);
        pen.Rect(x - r * 1.06, y - r * .05, r * 2.12, r * .1, white);
        pen.Rect(x - r * .16, y + r * 1.26, r * .32, r * .3, white);
        pen.Fill(
            $"M{x - r * .2} {y + r * 1.54}" +
            $"C{x - r * .18} {y + r * 1.74} {x + r * .18} {y + r * 1.74} {x + r * .2} {y + r * 1.54}Z",
            lead);
        pen.Stroke($"M{x} {y + r * 1.66}V{y + r * 1.94}", pen.Light.On(0xE8B04A), r * .05);
    }
}
