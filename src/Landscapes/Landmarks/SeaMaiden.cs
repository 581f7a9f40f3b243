/*
 * Builds the scene from back to front: distant boulders, the great rock with its foam, two nearer
 * boulders, then tail, body, arms and head. The local Boulder calls Foam before it fills the
 * stone, so stone hides the middle of the foam and only a rim shows. Only the boulder highlights
 * follow light.Side; the pale parts of the figure stay on the right.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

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

        // Boulders lie in the shallows: each has its own waterline, with foam around it.
        foreach (var (x, w, h, foot) in new[] { (-.92, .17, .1, .03), (.96, .2, .11, .02), (-.64, .27, .19, -.01), (.66, .3, .22, -.02) })
            Boulder(x, w, h, foot, Mix(rock, deep, .25));
        // The great rock is not made by Boulder, so its foam is laid by hand, and before the rock.
        // It spans -.59 to .61 and thus shows beyond the rock's sides at -.54 and .55.
        Foam(.01, -.07, .6, .075);
        pen.Fill(
            $"M-.54 -.02C-.56 .16 -.46 .34 -.32 .41C-.2 .47 .14 .48 .26 .44C.42 .38 .56 .18 .55 -.02" +
            $"C.48 -.08 .3 -.09 .2 -.1C.04 -.13 -.14 -.09 -.26 -.1C-.38 -.1 -.5 -.07 -.54 -.02Z",
            rock);
        pen.Shade(
            $"M-.54 -.02C-.56 .16 -.46 .34 -.32 .41L-.14 .43C-.24 .3 -.2 .12 -.28 -.1C-.38 -.1 -.5 -.07 -.54 -.02Z", deep, .7);
        pen.Stroke($"M-.1 .38C-.02 .28 -.08 .18 0 .06M.3 .34C.24 .24 .34 .14 .3 .04", deep, .012, .5);
        // These two stand lower than the great rock's own foot and come after it, so they overlap
        // its front.
        Boulder(-.4, .15, .1, -.09, Mix(rock, deep, .12));
        Boulder(.4, .19, .09, -.11, Mix(rock, deep, .12));

        // The tail winds round the stone, from the knees back to the fin.
        pen.Fill(
            $"M.26 .53C.3 .46 .24 .38 .12 .37C-.04 .36 -.16 .36 -.26 .3C-.32 .26 -.4 .26 -.44 .3C-.4 .31 -.38 .33 -.37 .35" +
            $"C-.41 .36 -.43 .39 -.42 .43C-.36 .4 -.3 .39 -.24 .41C-.1 .47 .06 .47 .14 .47Z",
            dark);
        pen.Fill($"M-.17 .46C-.2 .54 -.15 .6 -.04 .6C.08 .6 .24 .6 .3 .54C.33 .49 .28 .45 .2 .45C.06 .44 -.1 .42 -.17 .46Z", bronze);
        pen.Fill($"M-.1 .57C.02 .59 .18 .59 .27 .55C.2 .53 .04 .54 -.1 .53Z", pale, .8);

        // The arm she leans on, the body, the other arm on her knee.
        pen.Stroke($"M-.085 .78C-.14 .74 -.18 .62 -.2 .46", dark, .042);
        // The body follows the dark leaning arm so that it covers the arm's upper end at the
        // shoulder.
        pen.Fill($"M-.16 .52C-.17 .62 -.1 .66 -.11 .72C-.13 .78 -.1 .83 -.04 .84C.03 .84 .08 .8 .07 .74C.07 .68 .02 .64 .05 .53Z", bronze);
        // Ends with the same curve as the body's right edge. If that edge moves, this one must
        // move with it, or the highlight slips off the body.
        pen.Fill($"M-.02 .53C0 .62 0 .7 .03 .83C.07 .8 .08 .78 .07 .74C.07 .68 .02 .64 .05 .53Z", pale, .75);
        pen.Stroke($"M.045 .8C.1 .74 .12 .68 .1 .64L.2 .58", bronze, .036);
        pen.Stroke($"M.052 .806C.104 .744 .124 .69 .108 .65", pale, .012);
        pen.Rect(-.022, .82, .044, .05, bronze);
        pen.Ellipse(.018, .915, .05, .062, bronze);
        pen.Ellipse(.036, .908, .026, .042, pale, .7);
        pen.Fill(
            $"M.05 .955C.02 1 -.05 .99 -.065 .93C-.075 .9 -.11 .89 -.1 .85C-.07 .83 -.04 .85 -.03 .88" +
            $"C-.02 .92 .02 .93 .05 .955Z",
            dark);
        pen.Glow(0, .6, .7, .5);

        // Here x is the middle, w the half-width, h the height above foot, and foot the waterline.
        // The tone colours the stone, while the highlight takes the shared rock tone.
        void Boulder(double x, double w, double h, double foot, Tone tone)
        {
            Foam(x, foot, w * 1.14, .034);
            // The control points of the underside lie .03 and .035 below foot whatever the size of
            // the stone, so large and small boulders dip about equally into the water.
            pen.Fill(
                $"M{x - w} {foot}C{x - w} {foot + h * .7} {x - w * .4} {foot + h} {x} {foot + h}" +
                $"C{x + w * .6} {foot + h} {x + w} {foot + h * .5} {x + w} {foot}" +
                $"C{x + w * .6} {foot - .03} {x - w * .5} {foot - .035} {x - w} {foot}Z",
                tone);
            // The highlight reaches at most .7 of the half-width towards the light and .86 of the
            // height, so it keeps clear of the stone's outermost points.
            pen.Ellipse(x + light.Side * w * .3, foot + h * .66, w * .4, h * .2, rock);
        }

        // A wide faint ellipse under a smaller, denser one gives the foam a soft edge. For a
        // boulder with w = .2 the inner one is .228 wide to each side, the outer about .255.
        void Foam(double x, double y, double halfWidth, double halfHeight)
        {
            pen.Ellipse(x, y, halfWidth * 1.12, halfHeight * 1.3, 0xFFFFFF, .18);
            pen.Ellipse(x, y, halfWidth, halfHeight, 0xFFFFFF, .5);
        }
    }
}
