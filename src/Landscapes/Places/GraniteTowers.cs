/*
 * Stacks the scene from back to front: Massif paints the mountains, then come lake and forest, and
 * the banks with the animals last. Massif works in the pen's own units, with 0 at the foot and 1
 * at the tip of the middle tower, so the pen alone sets size and place. The first bank must be
 * drawn before the guanacos, because its edge tells where they stand; the second follows them and
 * lies in front.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>Three bare towers of granite over a glacier and a turquoise lake, a guanaco on the steppe in front.</summary>
internal static class GraniteTowers
{
    public static void Draw(Land land)
    {
        var (sketch, hour, light, height) = (land.Sketch, land.Hour, land.Light, land.Height);
        var x = land.LandmarkX(.02);
        // The foot lies 12 below the shore, so the water painted later covers the massif's lower
        // edge.
        Massif(land.Pen(x, land.Horizon + 34, height * .3), hour);
        land.Top = land.Horizon - height * .3;

        Sea.Draw(land, open: false);
        var shore = land.Horizon + 22;
        var water = light.Tinted(0x37BFC0);
        sketch.Rect(
            0, shore, land.Width, height * .3,
            Gradient.Down(shore, shore + height * .25, new(0, Mix(water, hour.Sky[3], .35), .8), new(1, water, .55)));
        Edges.Forest(land.Width, shore + 4, 30, 260, land.Random, 8).Fill(sketch, shore + 10, light.Depth(0x7A7A5A, .25), light.Depth(0x5E6A56, .2));
        sketch.Rect(0, shore + 7, land.Width, 4, 0xFFFFFF, .5);

        var bank = Bank.Draw(land, land.Horizon + height * .17, 0);
        foreach (var (at, down, size) in new[] { (.04, 54, .13), (.24, 26, .09) })
        {
            var foot = land.Width / 2 + land.Side * at * land.Frame;
            Guanaco.Draw(land.Pen(foot, bank.At(foot) + down, height * size));
        }
        Bank.Draw(land, land.Horizon + height * .32, 1);
    }

    private static void Massif(Pen pen, Hour hour)
    {
        Tone
            rock = pen.Light.On(0xD9A98E, .08), dark = Mix(pen.Light.On(0x8A6E86, .1), hour.Shade, .25),
            slope = pen.Light.On(0x76789C, .25), white = Mix(0xFFFFFF, hour.Lit, .14);
        pen.Shade($"M-3.4 0L-2.4 .26L-1.9 .2L-1.3 .42L-.95 .34L-.6 .42L0 .3L.6 .42L.9 .34L1.3 .46L1.8 .22L2.4 .32L3.4 0Z", slope);
        pen.Shade($"M-1.3 .42L-1.14 .38L-1.2 .31L-1.34 .33L-1.46 .35ZM1.3 .46L1.42 .4L1.36 .34L1.24 .36L1.14 .4Z", white);
        // The middle tower comes last because the feet overlap: each reaches half * 1.9 = .38
        // sideways, while the centres are only .33 apart.
        foreach (var (x, top, half) in new[] { (-.33, .86, .2), (.33, .8, .2), (.0, 1, .2) })
        {
            // Only the upper points scale with top; the shoulders are the same for all three. A
            // top under about .68 would put the .76 point below the .52 shoulder and fold the
            // outline.
            pen.Shade(
                $"M{x - half * 1.9} .1L{x - half * 1.1} .36L{x - half * .72} .5L{x - half * .6} {top * .82}" +
                $"L{x - half * .34} {top - .07}L{x - half * .1} {top - .05}L{x} {top}L{x + half * .26} {top - .09}" +
                $"L{x + half * .5} {top * .76}L{x + half * .66} .52L{x + half * 1.1} .36L{x + half * 1.9} .1Z",
                rock);
            // Repeats the rock's left outline up to the tip, then turns back down inside it, so
            // both paths must change together.
            pen.Shade(
                $"M{x - half * 1.9} .1L{x - half * 1.1} .36L{x - half * .72} .5L{x - half * .6} {top * .82}" +
                $"L{x - half * .34} {top - .07}L{x - half * .1} {top - .05}L{x} {top}L{x - half * .06} {top * .8}" +
                $"L{x + half * .12} {top * .62}L{x - half * .14} .44L{x + half * .1} .3L{x - half * .2} .1Z",
                dark, .85);
            pen.Shade(
                $"M{x + half * .2} {top * .84}L{x + half * .4} {top * .64}L{x + half * .24} {top * .66}ZM{x + half * .5} .5" +
                $"L{x + half * .7} .36L{x + half * .44} .38Z",
                dark, .5);
        }
        // Painted after the towers to hide their feet, which are cut off flat at .1.
        pen.Shade(
            $"M-.86 .08L-.6 .22L-.44 .32L-.34 .24L-.2 .3L-.12 .24L.02 .3L.14 .22L.26 .3L.42 .24L.56 .3L.66 .2L.9 .08Z",
            white);
        pen.Shade(
            $"M-.86 .08L-.6 .22L-.44 .32L-.42 .18L-.52 .08ZM-.2 .3L-.12 .24L-.1 .14L-.2 .08H-.3ZM.14 .22L.26 .3L.3 .16" +
            $"L.24 .08H.1Z",
            pen.Light.On(0xA9BEDC), .6);
        pen.Shade($"M-3.4 -.02L-1.6 .1L-.7 .05L0 .13L.8 .05L1.7 .12L3.4 -.02Z", Mix(slope, hour.Shade, .25));
    }
}
