/*
 * Paints the land from back to front on land.Sketch: Massif sets slopes, towers and glacier, then
 * sea, lake and far shore cover its foot, and the guanacos stand between two banks. Later shapes
 * hide the cut edges of earlier ones, so the order of calls matters. The steps draw from one
 * land.Random, so an added or moved draw shifts those after it.
 */
using static Cardwise.Host.Landscapes.Tone;

namespace Cardwise.Host.Landscapes;

/// <summary>Three bare towers of granite over a glacier and a turquoise lake, a guanaco on the steppe in front.</summary>
internal static class GraniteTowers
{
    public static void Draw(Land land)
    {
        var (sketch, hour, light, height) = (land.Sketch, land.Hour, land.Light, land.Height);
        var x = land.LandmarkX(.02);
        Massif(new Pen(sketch, x, land.Horizon + 34, height * .3, light, land.Random), hour);
        // The tallest tower ends at 1 pen unit, .3 of the height above a foot that lies 34 below
        // the horizon, so this mark is 34 above its tip.
        land.Top = land.Horizon - height * .3;

        Sea.Draw(land, open: false);
        var shore = land.Horizon + 22;
        var water = light.Tinted(0x37BFC0);
        sketch.Rect(0, shore, land.Width, height * .3, Gradient.Down(shore, shore + height * .25, new(0, Mix(water, hour.Sky[3], .35), .8), new(1, water, .55)));
        Edges.Forest(land.Width, shore + 4, 30, 260, land.Random, 8).Fill(sketch, shore + 10, light.Depth(0x7A7A5A, .25), light.Depth(0x5E6A56, .2));
        sketch.Rect(0, shore + 7, land.Width, 4, 0xFFFFFF, .5);

        var bank = Bank.Draw(land, land.Horizon + height * .17, 0);
        foreach (var (at, down, size) in new[] { (.04, 54, .13), (.24, 26, .09) })
        {
            var foot = land.Width / 2 + land.Side * at * land.Frame;
            Guanaco.Draw(new Pen(sketch, foot, bank.At(foot) + down, height * size, light, land.Random));
        }
        Bank.Draw(land, land.Horizon + height * .32, 1);
    }

    private static void Massif(Pen pen, Hour hour)
    {
        Tone rock = pen.Light.On(0xD9A98E, .08), dark = Mix(pen.Light.On(0x8A6E86, .1), hour.Shade, .25), slope = pen.Light.On(0x76789C, .25), white = Mix(0xFFFFFF, hour.Lit, .14);
        pen.Shade($"M-3.4 0L-2.4 .3L-1.9 .24L-1.3 .46L-.95 .36L-.6 .4L0 .3L.6 .42L.9 .36L1.3 .5L1.8 .26L2.4 .36L3.4 0Z", slope);
        // The patches begin at the slope's own peaks, (-1.3, .46) and (1.3, .5), and have to move
        // with them.
        pen.Shade($"M-1.3 .46L-1.14 .41L-1.2 .34L-1.34 .36L-1.46 .38ZM1.3 .5L1.42 .44L1.36 .38L1.24 .4L1.14 .44Z", white);
        foreach (var (x, top, half) in new[] { (-.36, .84, .135), (.03, 1, .15), (.4, .88, .14) })
        {
            pen.Shade($"M{x - half * 1.5} .3L{x - half} .46L{x - half * .8} {top * .8}L{x - half * .34} {top - .05}L{x} {top}L{x + half * .4} {top - .07}L{x + half * .7} {top * .76}L{x + half * .95} .46L{x + half * 1.5} .3Z", rock);
            // The first five points repeat the rock's left edge up to the tip, so the dark face
            // fits it without a gap.
            pen.Shade($"M{x - half * 1.5} .3L{x - half} .46L{x - half * .8} {top * .8}L{x - half * .34} {top - .05}L{x} {top}L{x - half * .1} {top * .78}L{x + half * .1} {top * .6}L{x - half * .16} .42L{x} .3Z", dark, .85);
            pen.Shade($"M{x + half * .3} {top * .8}L{x + half * .5} {top * .62}L{x + half * .36} {top * .64}Z", dark, .5);
        }
        // Between the towers' feet the upper edge stays above .3, which hides their straight
        // bottoms.
        pen.Shade($"M-1.02 .06L-.74 .34L-.52 .42L-.3 .36L-.12 .42L.1 .37L.24 .42L.48 .38L.7 .42L.86 .3L1.08 .06Z", white);
        pen.Shade($"M-1.02 .06L-.74 .34L-.52 .42L-.46 .26L-.56 .16L-.4 .06ZM-.3 .36L-.12 .42L-.06 .28L-.14 .16L0 .06H-.24L-.3 .2ZM.1 .37L.24 .42L.34 .24L.26 .06H.12L.2 .2Z", pen.Light.On(0xA9BEDC), .55);
        pen.Shade($"M-3.4 -.02L-1.6 .1L-.7 .05L0 .13L.8 .05L1.7 .12L3.4 -.02Z", Mix(slope, hour.Shade, .25));
    }
}
