/*
 * Piles five ever narrower tiers on one another, each with a shaded half, a pale ledge and a grid
 * of windows, and puts a spire on top.
 */
using static Cardwise.Host.Landscapes.Tone;

namespace Cardwise.Host.Landscapes;

/// <summary>A stepped skyscraper with a spire.</summary>
internal static class Skyscraper
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var face = light.On(0xF6E9D6);
        var dark = light.On(0x8A7C96);
        var pale = 0xFFFFFF;
        // Half width, bottom and height. Each bottom is the sum of the one before, and the last
        // tier ends at .87, where the spire begins.
        foreach (var (a, b, h) in new (double, double, double)[]
        {
            (.17, 0, .2), (.135, .2, .26), (.1, .46, .22), (.066, .68, .12), (.034, .8, .07)
        })
        {
            pen.Rect(-a, b, a * 2, h, face);
            pen.Half(-a, b, a * 2, h, dark, .5);
            pen.Rect(-a - .006, b + h - .012, a * 2 + .012, .012, Mix(face, pale, .5));
            // The widest tier gets n = 7, so 15 columns; the narrowest gets 1, so 3. The floor of
            // 1 guards the division by n.
            var n = Math.Max(1, (int)Math.Round(a / .026));
            for (var i = -n; i <= n; i++)
            {
                // Stopping .03 short keeps the windows clear of the ledge. By lamplight a fixed
                // pattern dims about a third of them, so the same ones stay dark in each drawing.
                for (double v = b + .012; v < b + h - .03; v += .026)
                    pen.Rect(
                        i * a * .86 / n - .005, v, .009, .014, light.Lamps > 0 ? light.Window : 0xFFFFFF,
                        light.Lamps > 0 ? ((i * 7 + (int)Math.Round(v * 90)) % 3) != 0 ? .9 : .2 : .5);
            }
        }
        pen.Fill($"M-.01 .87L0 1.06L.01 .87Z", Mix(face, pale, .3));
        pen.Glow(0, .85, .3, .6);
    }
}
