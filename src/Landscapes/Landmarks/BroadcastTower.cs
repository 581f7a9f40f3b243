/*
 * Stacks sixteen bands of lattice up to .8 and a mast in four pieces from there to 1. Half gives
 * the half width at a height, and legs and braces both use it, so they meet at the band edges. The
 * decks are painted over the finished lattice.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A slim lattice tower in bands of orange and white, with two decks.</summary>
internal static class BroadcastTower
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        // Lamps blend the colours towards warmer ones; at 0 Mix returns the first tone unchanged.
        Tone
            orange = Mix(light.On(0xF0502A), 0xFF7A3C, light.Lamps * .55),
            white = Mix(light.On(0xFFFFFF), 0xFFE9CC, light.Lamps * .5), deck = light.On(0xF4F1EA);
        pen.Glow(0, .34, .55, .75);
        pen.Rect(-.13, 0, .26, .05, light.On(0xD9D4CC));
        const int bands = 16;
        for (var i = 0; i < bands; i++)
        {
            double low = i / (double)bands * .8, high = (i + 1.0) / bands * .8;
            var tone = i is 5 or 9 or 11 or 13 or 15 ? white : orange;
            foreach (var side in (int[])[-1, 1])
            {
                // Legs thin from .038 at the foot. In the top band the leg (.017) is wider than
                // the half width (.014), so both cross the middle and merge.
                double from = Half(low), to = Half(high), leg = .01 + .028 * (1 - low);
                pen.Fill(
                    $"M{side * from} {low}L{side * to} {high}L{side * (to - leg)} {high}L{side * (from - leg)} {low}Z",
                    tone);
            }
            if (low > .12)
                pen.Stroke(
                    $"M{-Half(low)} {low}L{Half(high)} {high}M{Half(low)} {low}L{-Half(high)} {high}M{-Half(high)} {high}H{Half(high)}",
                    tone, .009);
        }
        pen.Stroke($"M-.17 .05C-.11 .18 .11 .18 .17 .05M-.14 .12H.14", orange, .013);
        pen.Rect(-.086, .315, .172, .05, deck);
        pen.Rect(-.08, .33, .16, .02, light.Window);
        pen.Rect(-.034, .618, .068, .032, deck);
        pen.Rect(-.03, .627, .06, .012, light.Window);
        foreach (var (low, tone) in new[] { (.8, orange), (.85, white), (.9, orange), (.95, white) })
            pen.Rect(-.007, low, .014, .05, tone);

        // Stay below .84: beyond it the base turns negative and Math.Pow gives NaN. The highest
        // call here is .8.
        static double Half(double y) => .014 + .215 * Math.Pow(1 - y / .84, 2.1);
    }
}
