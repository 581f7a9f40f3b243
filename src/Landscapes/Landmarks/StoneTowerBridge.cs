/*
 * Paints a suspension bridge from back to front in the pen's units, where y grows upward. Ropes
 * and cables come first, then the road, then each tower over both, so a later shape hides the ends
 * of earlier ones. The local functions Gate and Cable use the tones mixed at the start of Draw, so
 * these must be set before either is called.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A suspension bridge on stone towers, each with two pointed gates, under a net of steel ropes.</summary>
internal static class StoneTowerBridge
{
    private const double Tower = .95, Road = .42, Half = .17;

    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var face = light.On(0xE2BE98);
        var dark = light.On(0x96705F);
        var rope = light.On(light.Lamps > 0 ? 0xF4EADB : 0x7C6264);
        var road = light.On(0x6E5A66);

        foreach (var m in new[] { -1, 1 })
        {
            // The feet lie .245 to .845 from the tower's middle, so the two inner fans stop .105
            // short of the picture's centre.
            for (var i = 1; i <= 9; i++)
            {
                // Ropes fan out from the tower's head, others hang down from the cable.
                foreach (var way in new[] { -1, 1 })
                    pen.Stroke($"M{m * Tower + way * Half} .95L{m * Tower + way * (Half + i * .075)} {Road}", rope, .005, .7);
            }
            // The side cable's curve bottoms out near .426, just over Road at .42, so its hangers
            // are all still drawn.
            Cable(m * Tower, m * (Tower + 2.4), .94, Road + .02, .34);
        }
        Cable(-Tower, Tower, .94, .94, .06);

        pen.Rect(-6, Road - .045, 12, .05, road);
        pen.Rect(-6, Road, 12, .012, rope);
        for (var x = -5.95; x < 6; x += .1) pen.Stroke($"M{x} {Road - .04}L{x + .05} {Road}L{x + .1} {Road - .04}", Mix(road, rope, .5), .006, .8);
        foreach (var m in new[] { -1, 1 })
        {
            var x = m * Tower;
            pen.Fill($"M{x - Half * 1.25} -.03L{x - Half * 1.12} .3L{x + Half * 1.12} .3L{x + Half * 1.25} -.03Z", Mix(face, dark, .25));
            Gate(x);
            pen.Fill($"M{x} -.03L{x} .3L{x - light.Side * Half * 1.12} .3L{x - light.Side * Half * 1.25} -.03Z", dark, .35);
            // The tower has just covered the road, so this stretch is painted again to pass in
            // front of the piers.
            pen.Rect(x - Half, Road - .045, Half * 2, .05, road);
            pen.Rect(x - Half, Road, Half * 2, .012, rope);
            pen.Glow(x, .5, .4, .5);
        }

        void Gate(double x)
        {
            // Three piers and the wall above the gates: the sky shows through.
            foreach (var (u, w) in new[] { (-1, .3), (-.17, .34), (.7, .3) })
            {
                pen.Rect(x + u * Half, .28, w * Half, .6, face);
                pen.Rect(light.Side > 0 ? x + u * Half : x + (u + w * .5) * Half, .28, w * Half * .5, .6, dark, .4);
            }
            // Each piece is wall with a pointed notch cut from below, rising from .66 to .83. It
            // is .54 of Half wide against a gap of .53 between the piers, so no seam shows.
            foreach (var u in new[] { -.435, .435 })
            {
                double l = x + (u - .27) * Half, r = x + (u + .27) * Half, c = x + u * Half;
                pen.Fill(
                    $"M{l} .66L{l} .9L{r} .9L{r} .66C{r} .73 {c + Half * .12} .79 {c} .83C{c - Half * .12} .79 {l} .73 {l} .66Z",
                    face);
            }
            pen.Rect(x - Half, .88, Half * 2, .07, face);
            pen.Half(x - Half, .88, Half * 2, .07, dark, .3);
            pen.Rect(x - Half * 1.14, .945, Half * 2.28, .04, Mix(face, 0xFFFFFF, .3));
            pen.Rect(x - Half * 1.05, .985, Half * 2.1, .02, dark);
        }

        // The value lowest is the height of the curve's control point, which the cable does not
        // touch: the main span gives .25 * .94 * 2 + .5 * .06 = .5 at its middle.
        void Cable(double from, double to, double high, double end, double lowest)
        {
            var middle = (from + to) / 2;
            pen.Stroke($"M{from} {high}Q{middle} {lowest} {to} {end}", rope, .018);
            for (var i = 1; i < 24; i++)
            {
                var u = i / 24.0;
                // This is the same quadratic curve worked out at u. Its control point lies halfway
                // in x, so x grows evenly with u and each hanger meets the cable.
                var y = (1 - u) * (1 - u) * high + 2 * u * (1 - u) * lowest + u * u * end;
                if (y > Road) pen.Stroke($"M{from + (to - from) * u} {y}L{from + (to - from) * u} {Road}", rope, .005, .8);
            }
        }
    }
}
