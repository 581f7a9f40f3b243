/*
 * Lays surf, rock, cave and greenery first, then sets two thatched towers and a small hut on the
 * rock, and ends with foam over the rock's foot. Tower stacks its roofs upward from a given base
 * and takes the tones that Draw has already lit, so both towers match. The towers start at .42,
 * inside the green cap, which hides no part of them because it is drawn earlier.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A temple with thatched towers on a rock in the surf.</summary>
internal static class SeaTemple
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        Tone
            rock = light.On(0x7A5A4C), dark = Mix(rock, light.Shade, .45), green = light.On(0x3F8A4E),
            thatch = light.On(0x3E3340), wall = light.On(0xC96E48);
        pen.Ellipse(0, -.01, .86, .035, 0xFFFFFF, .35);
        pen.Shade(
            $"M-.66 -.02C-.7 .1 -.62 .14 -.64 .24C-.66 .34 -.56 .4 -.42 .41C-.2 .44 .1 .42 .3 .42C.5 .43 .62 .36 .58 .26" +
            $"C.54 .18 .6 .1 .66 .06L.74 -.02Z",
            rock);
        pen.Shade(
            $"M-.66 -.02C-.7 .1 -.62 .14 -.64 .24C-.66 .34 -.56 .4 -.42 .41L-.2 .42C-.3 .3 -.2 .2 -.3 .12L-.24 -.02Z",
            dark, .6);
        pen.Stroke($"M-.46 .26Q-.2 .22 .1 .27M.1 .2Q.3 .22 .46 .19M-.4 .14Q-.2 .16 -.02 .12", dark, .014, .7);
        pen.Shade($"M.2 -.02C.2 .1 .26 .17 .33 .17C.4 .17 .44 .1 .44 -.02Z", Mix(dark, light.Shade, .5));
        pen.Shade(
            $"M-.66 .3C-.6 .42 -.42 .45 -.2 .45C.1 .46 .4 .47 .54 .4C.62 .35 .6 .28 .55 .3C.44 .37 .3 .34 .16 .37" +
            $"C0 .4 -.2 .35 -.34 .38C-.5 .38 -.58 .34 -.66 .3Z",
            green);
        // Each bush is a shaded disc with a smaller warm one moved towards the light.
        foreach (var (x, r) in new[] { (-.54, .07), (-.42, .08), (.5, .07), (.42, .06) })
        {
            pen.Circle(x, .45, r, Mix(green, light.Shade, .26));
            pen.Circle(x + light.Side * .02, .47, r * .66, Mix(green, 0xFFE6A0, .16));
        }

        Tower(pen, -.12, .42, 5, .17, wall, thatch);
        Tower(pen, .2, .42, 3, .14, wall, thatch);
        pen.Rect(-.4, .42, .13, .06, wall);
        pen.Fill($"M-.43 .475H-.24L-.29 .55H-.38Z", thatch);
        pen.Stroke($"M.32 .43V.52M.38 .43V.52", light.On(0xE2D3BE), .024);
        // This foam comes last so that it breaks up the straight line where the rock meets the
        // water; the broad faint ellipse at the start lies behind the rock.
        foreach (var (x, r) in new[] { (-.7, .1), (-.5, .07), (-.1, .06), (.08, .05), (.56, .08), (.74, .09) })
            pen.Ellipse(x, -.005, r, .022, 0xFFFFFF, .8);
    }

    /// <summary>Every roof is smaller than the one below it; little more than a gap lies between them.</summary>
    private static void Tower(Pen pen, double x, double y, int roofs, double half, Tone wall, Tone thatch)
    {
        // The base is centred on x and stands on y, and half is the half-width of the lowest roof.
        // The wall is .075 high, a little more than the .07 at which the first roof starts, so no
        // gap opens.
        pen.Rect(x - half * .62, y, half * 1.24, .075, wall);
        pen.Rect(x - half * .16, y, half * .32, .06, pen.Light.Window);
        var bottom = y + .07;
        for (var i = 0; i < roofs; i++)
        {
            // Each roof loses .16 of the lowest width: the fifth is left with .36 of it. The width
            // stays above zero for up to seven roofs.
            var w = half * (1 - i * .16);
            // This neck is .1 high, more than the .088 step, so it fills the gap of .014 above the
            // .074 high roof; the next roof then covers its upper end.
            pen.Rect(x - w * .4, bottom, w * .8, .1, Mix(wall, pen.Light.Shade, .3));
            pen.Fill(
                $"M{x - w} {bottom}C{x - w * .8} {bottom + .03} {x - w * .5} {bottom + .05} {x - w * .42} {bottom + .074}" +
                $"H{x + w * .42}C{x + w * .5} {bottom + .05} {x + w * .8} {bottom + .03} {x + w} {bottom}Z",
                thatch);
            pen.Stroke($"M{x - w} {bottom}H{x + w}", Mix(thatch, 0xFFC98A, .4), .008);
            bottom += .088;
        }
        // After the loop, bottom is a full step above the last roof's eaves, so the tip starts
        // .016 lower to touch the thatch. With five roofs from .42, bottom is .93 and the point
        // reaches .98.
        pen.Fill($"M{x - .02} {bottom - .016}L{x} {bottom + .05}L{x + .02} {bottom - .016}Z", pen.Light.On(0xE8B04A));
    }
}
