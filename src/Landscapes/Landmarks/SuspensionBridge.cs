/*
 * Paints a red suspension bridge in the pen's units, y upward, as layers that hide one another:
 * road, cables, towers, then fog over the towers' feet. The local function Cable draws a curve and
 * its hangers from one formula, and it uses the red tone set up at the start of Draw.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A red suspension bridge across the whole picture, its feet in low fog.</summary>
internal static class SuspensionBridge
{
    private const double Tower = .8, Road = .3;

    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var red = light.On(0xE4593F);
        var dark = Mix(red, light.Shade, .3);
        var stone = light.On(0xCDBFB4);

        // The road leads to dry land at both ends of the widest window.
        pen.Rect(-9, Road - .035, 18, .05, red);
        pen.Rect(-9, Road - .035, 18, .018, dark);
        for (var x = -8.9; x < 9; x += .12) pen.Rect(x, Road - .055, .05, .02, dark, .8);
        // The control height of -.29 lies far below the road, yet the curve only sinks to .5 *
        // .985 - .5 * .29 = .3475, a little above Road at .3.
        Cable(-Tower, Tower, .985, .985, -.29);
        Cable(-Tower, -Tower - 2, .985, Road, .4);
        Cable(Tower, Tower + 2, .985, Road, .4);
        foreach (var x in new[] { -Tower, Tower })
        {
            pen.Fill($"M{x - .13} -.04L{x - .11} .07L{x + .11} .07L{x + .13} -.04Z", stone);
            pen.Half(x - .11, -.04, .22, .11, light.Shade, .2);
            foreach (var m in new[] { -1, 1 })
            {
                // Each leg grows slimmer in steps.
                foreach (var (width, bottom, top) in new[] { (.05, .07, Road), (.043, Road, .55), (.036, .55, .78), (.03, .78, 1) })
                {
                    pen.Rect(x + m * .06 - width / 2, bottom, width, top - bottom, red);
                    pen.Half(x + m * .06 - width / 2, bottom, width, top - bottom, dark, .6);
                }
            }
            foreach (var up in new[] { .5, .67, .82, .95 }) pen.Rect(x - .06, up, .12, .034, red);
            // The crossed braces end at .25, below the road's underside at .265, while the beams
            // above all sit higher than the road.
            pen.Stroke($"M{x - .05} .09L{x + .05} .25M{x + .05} .09L{x - .05} .25", dark, .012);
            pen.Circle(x, 1.02, .012, light.Lamps > 0 ? 0xFFDE8C : red);
        }
        // Each pair gives a centre and a half width. The second, smaller patch ends at .9 of that
        // half width, so it stays within the first one's sides.
        foreach (var (x, half) in new[] { (-1.3, .7), (-.5, .5), (.55, .55), (1.5, .8), (-2.6, .9), (2.9, 1) })
        {
            pen.Ellipse(x, .02, half, .045, 0xFFFFFF, .4);
            pen.Ellipse(x + half * .3, .06, half * .6, .04, 0xFFFFFF, .34);
        }

        void Cable(double from, double to, double high, double end, double sag)
        {
            var middle = (from + to) / 2;
            pen.Stroke($"M{from} {high}Q{middle} {sag} {to} {end}", red, .024);
            for (var i = 1; i < 20; i++)
            {
                var u = i / 20.0;
                var y = (1 - u) * (1 - u) * high + 2 * u * (1 - u) * sag + u * u * end;
                // Hangers need a cable above the road; where the curve is at or below it, nothing
                // is drawn.
                if (y > Road) pen.Stroke($"M{from + (to - from) * u} {y}L{from + (to - from) * u} {Road}", red, .006);
            }
        }
    }
}
