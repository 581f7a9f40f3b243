/*
 * Paints a pointed glass tower among low city blocks, with a bus at its foot. Draw lays down the
 * blocks first, then the whole outline of the tower, and then facets, floor lines and bright edges
 * on top of it. Bus is called near the end, so that it stands in front of the tower's base.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A tower like a splinter of glass, open at its top.</summary>
internal static class GlassShard
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var pale = light.On(0xE4F4FC);
        var glass = light.On(0x9CCBE6);
        var deep = light.On(0x4F86B4);
        CityBlocks.Draw(
            pen, 0xD08A6C, (-.42, .1, .1), (-.3, .07, .16), (-.24, .12, .09), (.13, .09, .12), (.22, .08, .18), (.3, .12, .1));
        // The outline dips to .93 between the points at .97 and 1, which leaves the top split.
        pen.Fill($"M-.15 0L-.022 .97L.0 .93L.02 1L.155 0Z", glass);
        pen.Shade($"M-.15 0L-.022 .97L-.03 .6L-.07 0Z", deep, .9);
        pen.Shade($"M-.07 0L-.03 .6L-.022 .97L0 .93L.035 0Z", Mix(glass, deep, .4));
        pen.Shade($"M.035 0L.004 .93L.012 .97L.1 0Z", pale);
        for (var up = .06; up < .86; up += .035)
        {
            // The floor lines shorten as the sides close in. At .5 the half width is .0825, just
            // inside the outline, which is about .084 wide on the left and .0875 on the right.
            var half = .15 * (1 - up * .9);
            pen.Rect(-half, up, half * 2, .004, deep, .35);
        }
        pen.Stroke($"M-.15 0L-.022 .97M.155 0L.02 1", 0xFFFFFF, .005, .8);
        pen.Stroke($"M-.012 .86L-.012 .94M.01 .86L.01 .95", deep, .004, .7);
        pen.Rect(-.18, -.004, .36, .03, Mix(glass, deep, .6));
        Bus(pen, light.Side * .27, .0, .03);
        pen.Glow(0, .5, .4, .3);
    }

    /// <summary>A red bus with two decks passes by.</summary>
    private static void Bus(Pen pen, double x, double y, double k)
    {
        var red = pen.Light.On(0xE2382E);
        pen.Rect(x - k * 1.3, y + k * .15, k * 2.6, k * 2, red, 1, k * .2);
        foreach (var up in new[] { .75, 1.45 }) pen.Rect(x - k * 1.14, y + k * up, k * 2.28, k * .42, pen.Light.On(0xDDF0FA));
        // Five red posts cut both window bands into panes. They run from .7 to 1.9 times k, past
        // the bands at .75 to 1.87, and so must follow them.
        for (var i = -2; i <= 2; i++) pen.Rect(x + i * k * .46 - k * .03, y + k * .7, k * .06, k * 1.2, red);
        foreach (var m in new[] { -1, 1 }) pen.Circle(x + m * k * .8, y + k * .2, k * .24, 0x22293C);
    }
}
