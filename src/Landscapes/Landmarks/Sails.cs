/*
 * Sets the bridge far behind on the side away from the light, then the plinth, and then six shells
 * that open to the left or right. The two tallest shells come first, and the smaller ones overlap
 * them outwards. Shell works in its own units through Q, so one shape serves both directions and
 * all sizes.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A concert hall whose roofs are sails.</summary>
internal static class Sails
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var face = light.On(0xFFFDF6);
        var dark = light.On(0xAFC0D2);
        var plinth = light.On(0xD3B592);
        var glass = Mix(light.On(0x6E5A62), light.Shade, .15);
        Bridge(pen, -light.Side * .62, light.On(0x6F7F94, .45));
        pen.Fill($"M-1.25 0L-1.2 .12L1.2 .12L1.25 0Z", plinth);
        pen.Rect(-1.2, .11, 2.4, .035, Mix(plinth, 0xFFFFFF, .4));
        pen.Rect(-1.05, .035, 2.1, .035, glass, .5);

        void Shell(double tip, double w, double h, double m)
        {
            (double, double) Q(double u, double v) => (tip - m * (1 - u) * w, .14 + v * h);
            pen.Fill($"M{Q(.62, 0)}L{Q(.66, .5)}L{Q(1, 1)}L{Q(.86, .52)}L{Q(.84, 0)}Z", glass, .9);
            pen.Fill($"M{Q(0, 0)}C{Q(.08, .42)} {Q(.42, .84)} {Q(1, 1)}C{Q(.78, .72)} {Q(.66, .36)} {Q(.68, 0)}Z", face);
            // The back of the shell is darker, .6 instead of .28, when it is turned away from the
            // light.
            pen.Fill(
                $"M{Q(0, 0)}C{Q(.08, .42)} {Q(.42, .84)} {Q(1, 1)}C{Q(.6, .78)} {Q(.34, .4)} {Q(.3, 0)}Z",
                dark, m * light.Side < 0 ? .28 : .6);
            pen.Stroke($"M{Q(.3, 0)}C{Q(.34, .4)} {Q(.6, .78)} {Q(1, 1)}", dark, .008, .8);
        }

        Shell(.5, .74, .8, 1);
        Shell(-.42, .86, .98, -1);
        Shell(.86, .62, .56, 1);
        Shell(-.84, .7, .68, -1);
        Shell(1.12, .44, .32, 1);
        Shell(-1.14, .5, .4, -1);
        pen.Glow(0, .2, 1.1, .35);
    }

    /// <summary>The steel arch across the harbour, far behind.</summary>
    private static void Bridge(Pen pen, double x, Tone steel)
    {
        pen.Stroke($"M{x - 1.3} .3Q{x} 1.72 {x + 1.3} .3M{x - 1.22} .22Q{x} 1.46 {x + 1.22} .22", steel, .03);
        for (var i = 1; i < 20; i++)
        {
            var t = i / 20.0;
            double at = x - 1.26 + 2.52 * t, high = Height(t, 1.72, .3), low = Height(t, 1.46, .22);
            pen.Stroke($"M{at} {high}V{low}", steel, .014);
            // Hangers are drawn only where the lower arch is above the deck at .4, which leaves
            // out the first and last posts.
            if (low > .4) pen.Stroke($"M{at} {low}V.4", steel, .01);
        }
        pen.Stroke($"M{x - 4} .4H{x + 4}", steel, .045);
        foreach (var end in new[] { -1.34, 1.34 }) pen.Rect(x + end - .07, .05, .14, .56, steel);

        // The height of a quadratic curve with both ends at foot and its control point at bend, as
        // in the arches above: for 1.72 and .3 the middle is 1.01.
        static double Height(double t, double bend, double foot) => foot + 2 * t * (1 - t) * (bend - foot);
    }
}
