/*
 * Draws small boulders, the large stone and a line of foam, then the figure on top of them. Her
 * parts follow from the far ones to the near ones: tail, thighs, the arm she leans on, body, the
 * arm on her knee, and head with hair. Each hides the open end of the part before it, so a change
 * of order would bare the joints.
 */
using static Cardwise.Host.Landscapes.Tone;

namespace Cardwise.Host.Landscapes;

/// <summary>A bronze girl with a fish's tail on a boulder at the water's edge.</summary>
internal static class SeaMaiden
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var bronze = light.On(0x6FA890);
        var pale = light.On(0xB4DCC4);
        var dark = Mix(light.On(0x35665E), light.Shade, .15);
        var rock = light.On(0xC2AE9C);
        var deep = Mix(light.On(0x7A6C74), light.Shade, .2);

        // Middle, half width and height of the smaller stones. Their light caps shift by .3 of the
        // half width towards the light, .09 for the first.
        foreach (var (x, w, h) in new[] { (-.66, .3, .16), (.64, .34, .2), (.92, .2, .1), (-.95, .18, .09) })
        {
            pen.Fill(
                $"M{x - w} -.03C{x - w} {h * .7} {x - w * .4} {h} {x} {h}C{x + w * .6} {h} {x + w} {h * .5} {x + w} -.03Z",
                Mix(rock, deep, .25));
            pen.Ellipse(x + light.Side * w * .3, h * .66, w * .4, h * .2, rock);
        }
        pen.Fill($"M-.5 -.05C-.56 .16 -.46 .34 -.32 .41C-.2 .47 .14 .48 .26 .44C.42 .38 .54 .18 .52 -.05Z", rock);
        pen.Shade($"M-.5 -.05C-.56 .16 -.46 .34 -.32 .41L-.14 .43C-.24 .3 -.2 .12 -.26 -.05Z", deep, .7);
        pen.Stroke($"M-.1 .38C-.02 .28 -.08 .18 0 .06M.3 .34C.24 .24 .34 .14 .3 .04", deep, .012, .5);
        // The corner radius is half the strip's height, so the foam line gets round ends. It
        // crosses the foot of the large stone.
        pen.Rect(-1.1, -.055, 2.2, .022, 0xFFFFFF, .7, .011);

        // The tail winds round the stone, from the knees back to the fin.
        pen.Fill(
            $"M.26 .53C.3 .46 .24 .38 .12 .37C-.04 .36 -.16 .36 -.26 .3C-.32 .26 -.4 .26 -.44 .3C-.4 .31 -.38 .33 -.37 .35" +
            $"C-.41 .36 -.43 .39 -.42 .43C-.36 .4 -.3 .39 -.24 .41C-.1 .47 .06 .47 .14 .47Z",
            dark);
        // Covers the upper end of the tail, so that the dark shape seems to come out from under
        // the knees.
        pen.Fill($"M-.17 .46C-.2 .54 -.15 .6 -.04 .6C.08 .6 .24 .6 .3 .54C.33 .49 .28 .45 .2 .45C.06 .44 -.1 .42 -.17 .46Z", bronze);
        pen.Fill($"M-.1 .57C.02 .59 .18 .59 .27 .55C.2 .53 .04 .54 -.1 .53Z", pale, .8);

        // The arm she leans on, the body, the other arm on her knee.
        pen.Stroke($"M-.085 .78C-.14 .74 -.18 .62 -.2 .46", dark, .042);
        // The body is drawn over the shoulder of the leaning arm and the top of the thighs.
        pen.Fill($"M-.16 .52C-.17 .62 -.1 .66 -.11 .72C-.13 .78 -.1 .83 -.04 .84C.03 .84 .08 .8 .07 .74C.07 .68 .02 .64 .05 .53Z", bronze);
        pen.Fill($"M-.02 .53C0 .62 0 .7 .03 .83C.07 .8 .08 .78 .07 .74C.07 .68 .02 .64 .05 .53Z", pale, .75);
        pen.Stroke($"M.045 .8C.1 .74 .12 .68 .1 .64L.2 .58", bronze, .036);
        pen.Stroke($"M.052 .806C.104 .744 .124 .69 .108 .65", pale, .012);
        pen.Rect(-.022, .82, .044, .05, bronze);
        // The head reaches down to about .853 and the neck up to .87, so they overlap. The lighter
        // ellipse after it is set to the right, which turns her face that way.
        pen.Ellipse(.018, .915, .05, .062, bronze);
        pen.Ellipse(.036, .908, .026, .042, pale, .7);
        pen.Fill(
            $"M.05 .955C.02 1 -.05 .99 -.065 .93C-.075 .9 -.11 .89 -.1 .85C-.07 .83 -.04 .85 -.03 .88" +
            $"C-.02 .92 .02 .93 .05 .955Z",
            dark);
        pen.Glow(0, .6, .7, .5);
    }
}
