/*
 * Paints two giraffes and two elephants, each from one method that is called with a place and a
 * size. Within a method the animal is described in its own units, and the local function P moves
 * and scales the points of its paths. Every animal is built from back to front: shadow on the
 * ground, far legs, near legs, body, and then the details of the head. Their heads point to the
 * left.
 */
namespace Cardwise.Landscapes;

/// <summary>Two giraffes and a family of elephants under an acacia.</summary>
internal static class Herd
{
    public static void Draw(Pen pen)
    {
        // The elephants come last because they stand lower and so nearer. The small one spans
        // about -.3 to .15 and covers part of the first giraffe's legs.
        Giraffe(pen, .02, 0, 1);
        Giraffe(pen, .34, .015, .74);
        Elephant(pen, -.48, -.03, .56);
        Elephant(pen, -.08, -.07, .3);
    }

    /// <summary>
    /// The point x, y lies on the ground and size is the full height, as the horns end at 1.
    /// </summary>
    private static void Giraffe(Pen pen, double x, double y, double size)
    {
        var light = pen.Light;
        Tone coat = light.On(0xF0BC62), spot = light.On(0x9C5A2A), dark = light.On(0x7A4522);
        pen.Ellipse(x + .1 * size, y, .3 * size, .02 * size, light.Shade, .3);
        // The far legs are dark and come first. Both pairs run up to .4, so that the body painted
        // next hides their upper ends.
        pen.Stroke($"M{P(.04, .4)}L{P(.06, .01)}M{P(.26, .4)}L{P(.3, .2)}L{P(.28, .01)}", dark, .034 * size);
        pen.Stroke($"M{P(-.02, .4)}L{P(-.04, .01)}M{P(.21, .4)}L{P(.22, .2)}L{P(.2, .01)}", coat, .036 * size);
        pen.Stroke($"M{P(.3, .46)}Q{P(.35, .4)} {P(.33, .28)}", dark, .014 * size);
        pen.Fill(
            $"M{P(-.07, .44)}C{P(-.02, .34)} {P(.2, .34)} {P(.29, .38)}C{P(.33, .42)} {P(.31, .5)} {P(.25, .51)}" +
            $"C{P(.12, .53)} {P(.07, .56)} {P(.03, .62)}L{P(-.1, .9)}L{P(-.17, .89)}L{P(-.09, .56)}Z",
            coat);
        pen.Fill(
            $"M{P(-.1, .96)}C{P(-.08, .9)} {P(-.13, .86)} {P(-.17, .87)}L{P(-.29, .83)}" +
            $"C{P(-.32, .84)} {P(-.31, .88)} {P(-.28, .89)}L{P(-.18, .96)}Z",
            coat);
        pen.Stroke($"M{P(-.12, .94)}L{P(-.11, 1)}M{P(-.16, .95)}L{P(-.16, 1)}", dark, .014 * size);
        pen.Stroke($"M{P(-.1, .94)}L{P(-.03, .95)}", coat, .022 * size);
        // Each entry is a place and a radius in the animal's own units. The first six lie on the
        // body, the others follow the neck upwards, and a new one must be kept inside the outline
        // by hand.
        foreach (var (a, b, r) in new[]
        {
            (0, .46, .035), (.08, .49, .03), (.08, .41, .034), (.16, .46, .035), (.24, .46, .03), (.2, .4, .022),
            (-.02, .54, .026),
            (-.05, .61, .024), (.0, .6, .018), (-.08, .68, .022), (-.03, .68, .016), (-.1, .75, .02), (-.12, .82, .018),
            (-.07, .77, .014),
        })
            pen.Ellipse(x + a * size, y + b * size, r * size, r * size * .82, spot, .9);
        pen.Circle(x - .19 * size, y + .915 * size, .009 * size, light.On(0x3A2418));

        // Serves the paths only; circles and ellipses scale their place and radius themselves.
        Spot P(double a, double b) => (x + a * size, y + b * size);
    }

    /// <summary>
    /// Here too x, y is on the ground, but the trunk reaches .72 of the size to the left of x and
    /// the tail .76 to the right, so leave room on both sides.
    /// </summary>
    private static void Elephant(Pen pen, double x, double y, double size)
    {
        var light = pen.Light;
        Tone skin = light.On(0x8D8790), dark = light.On(0x625C6C), ivory = light.On(0xFFF6E0);
        pen.Ellipse(x + .1 * size, y, .75 * size, .04 * size, light.Shade, .3);
        // The two far legs go before the near ones. All are .5 tall although the belly hangs
        // lower, so no gap opens under the body.
        foreach (var (a, tone) in new[] { (.02, dark), (.5, dark), (-.14, skin), (.36, skin) })
            pen.Rect(x + a * size, y, .17 * size, .5 * size, tone, 1, .04 * size);
        pen.Stroke($"M{P(.68, .66)}Q{P(.76, .5)} {P(.72, .36)}", dark, .03 * size);
        pen.Fill(
            $"M{P(-.2, .62)}C{P(-.2, .98)} {P(.1, .96)} {P(.3, .95)}C{P(.62, .95)} {P(.74, .74)} {P(.68, .4)}" +
            $"C{P(.5, .28)} {P(.1, .28)} {P(-.14, .36)}Z",
            skin);
        // Head and trunk are one shape that overlaps the body in the same colour, so no seam
        // shows.
        pen.Fill(
            $"M{P(-.14, .96)}C{P(-.36, 1.04)} {P(-.54, .88)} {P(-.53, .64)}C{P(-.52, .4)} {P(-.6, .2)} {P(-.72, .13)}" +
            $"L{P(-.68, .06)}C{P(-.5, .08)} {P(-.4, .3)} {P(-.38, .46)}C{P(-.24, .44)} {P(-.1, .54)} {P(-.1, .7)}Z",
            skin);
        pen.Fill(
            $"M{P(-.42, .48)}C{P(-.52, .36)} {P(-.62, .34)} {P(-.7, .36)}C{P(-.6, .28)} {P(-.42, .32)} {P(-.36, .46)}Z",
            ivory);
        // The ear lies across the place where head and body meet and has to follow both.
        pen.Fill(
            $"M{P(-.2, .94)}C{P(.06, 1.02)} {P(.16, .8)} {P(.1, .6)}C{P(.06, .46)} {P(-.04, .4)} {P(-.08, .46)}" +
            $"C{P(-.2, .56)} {P(-.26, .74)} {P(-.2, .94)}Z",
            dark);
        pen.Circle(x - .35 * size, y + .74 * size, .022 * size, light.On(0x2C2430));

        Spot P(double a, double b) => (x + a * size, y + b * size);
    }
}
