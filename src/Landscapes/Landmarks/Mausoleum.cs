/*
 * Paints the tomb from back to front: plinth, four towers, the main block with its arches, the two
 * small domes and last the great one. Onion draws each dome, on towers and roof alike, so a change
 * to its shape shows in all seven. Shade falls on the side away from light.Side.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A white domed tomb between four towers.</summary>
internal static class Mausoleum
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var white = light.On(0xFFFBF2);
        var grey = light.On(0xC3BBCB);
        var deep = Mix(light.On(0x8E7F9C), light.Shade, .1);

        // Draws a dome whose base is centred at (a, b), with all sizes in proportion to r. The tip
        // is at b + 1.6r and the gold point ends at b + 1.95r; the great dome, with b = .53 and r
        // = .21, ends near .94. The drum rises .04r above b, which leaves no seam.
        void Onion(double a, double b, double r)
        {
            pen.Rect(a - r * .8, b - r * .3, r * 1.6, r * .34, white);
            pen.Fill(
                $"M{a - r * .8} {b}C{a - r * 1.2} {b + r * .7} {a - r * .5} {b + r * 1.2} {a} {b + r * 1.6}" +
                $"C{a + r * .5} {b + r * 1.2} {a + r * 1.2} {b + r * .7} {a + r * .8} {b}Z",
                white);
            var m = -light.Side;
            pen.Fill(
                $"M{a + m * r * .8} {b}C{a + m * r * 1.2} {b + r * .7} {a + m * r * .5} {b + r * 1.2} {a} {b + r * 1.6}" +
                $"C{a + m * r * .5} {b + r * .9} {a + m * r * .5} {b + r * .5} {a + m * r * .2} {b}Z",
                grey, .55);
            pen.Stroke($"M{a} {b + r * 1.56}L{a} {b + r * 1.95}", light.On(0xE8B04A), r * .07);
        }

        pen.Rect(-1.05, 0, 2.1, .07, grey);
        pen.Rect(-1.05, .05, 2.1, .025, white);
        foreach (var a in new[] { -.95, .95, -.68, .68 })
        {
            // The outer towers are taller than the inner pair.
            var h = Math.Abs(a) > .8 ? .72 : .6;
            pen.Rect(a - .026, .06, .052, h, white);
            pen.Rect(light.Side > 0 ? a - .026 : a, .06, .026, h, grey, .5);
            foreach (var v in new[] { .35, .68, .98 })
                pen.Rect(a - .036, .06 + h * v, .072, .02, grey);
            Onion(a, .08 + h, .034);
        }
        pen.Rect(-.5, .07, 1, .36, white);
        pen.Half(-.5, .07, 1, .36, grey, .3);
        pen.Rect(-.17, .07, .34, .42, white);
        pen.Arch(0, .07, .22, .34, deep, .85);
        foreach (var a in new[] { -.4, -.27, .27, .4 })
        {
            pen.Arch(a, .09, .075, .13, deep, .8);
            pen.Arch(a, .26, .075, .12, deep, .8);
        }
        Onion(-.33, .44, .085);
        Onion(.33, .44, .085);
        pen.Rect(-.17, .43, .34, .1, white);
        Onion(0, .53, .21);
        pen.Glow(0, .4, .8, .35);
    }
}
