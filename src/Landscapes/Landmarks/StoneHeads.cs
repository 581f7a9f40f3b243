/*
 * Sets four heads on one low platform. All share the same outline, written in the head's own
 * measures and turned into pen positions by the local Q, so size and place come from one pair of
 * numbers per head. Shade, brow, nose, mouth and ears are laid over the face in that order.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>Four great stone heads in a row.</summary>
internal static class StoneHeads
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var face = light.On(0xA79A8C);
        var dark = light.On(0x5F5560);
        var pale = Mix(face, 0xFFFFFF, .25);
        pen.Fill($"M-1.1 0L-1.02 .1L1.02 .1L1.1 0Z", Mix(face, dark, .35));
        pen.Rect(-1.03, .085, 2.06, .03, pale, .7);
        foreach (var (a, h) in new (double, double)[] { (-.76, .74), (.79, .7), (-.27, .9), (.28, .84) })
        {
            // For h = .9 the scale k is .81, so the crown corner at .97 lands at .1 + .7857, about
            // .886. The .1 puts the foot of the head on the platform.
            var k = h * .9;
            (double, double) Q(double u, double v) => (a + u * k, .1 + v * k);
            var m = light.Side;
            pen.Fill(
                $"M{Q(-.235, 0)}C{Q(-.24, .2)} {Q(-.15, .24)} {Q(-.115, .32)}L{Q(-.15, .42)}" +
                $"C{Q(-.165, .6)} {Q(-.17, .75)} {Q(-.145, .97)}C{Q(-.06, 1.02)} {Q(.06, 1.02)} {Q(.145, .97)}" +
                $"C{Q(.17, .75)} {Q(.165, .6)} {Q(.15, .42)}L{Q(.115, .32)}C{Q(.15, .24)} {Q(.24, .2)} {Q(.235, 0)}Z",
                face);
            // The minus sign puts this shade on the side away from the light; its outer edge
            // repeats the face outline.
            pen.Fill(
                $"M{Q(-m * .235, 0)}C{Q(-m * .24, .2)} {Q(-m * .15, .24)} {Q(-m * .115, .32)}L{Q(-m * .15, .42)}" +
                $"C{Q(-m * .165, .6)} {Q(-m * .17, .75)} {Q(-m * .145, .97)}L{Q(-m * .06, 1)}" +
                $"C{Q(-m * .09, .7)} {Q(-m * .06, .4)} {Q(-m * .08, 0)}Z",
                dark, .4);
            pen.Fill(
                $"M{Q(-.15, .78)}L{Q(.15, .78)}L{Q(.13, .68)}L{Q(.045, .67)}L{Q(.06, .53)}" +
                $"C{Q(.03, .505)} {Q(-.03, .505)} {Q(-.06, .53)}L{Q(-.045, .67)}L{Q(-.13, .68)}Z",
                dark, .62);
            // The nose must follow the dark brow and eye shape, which spans the same place and
            // would cover it.
            pen.Fill($"M{Q(-.03, .76)}L{Q(.03, .76)}L{Q(.05, .55)}L{Q(-.05, .55)}Z", pale, .8);
            // Q scales only positions, so a line's thickness has to be multiplied by k by hand.
            pen.Stroke($"M{Q(-.065, .455)}L{Q(.065, .455)}", dark, .022 * k, .9);
            pen.Stroke($"M{Q(-.165, .74)}L{Q(-.16, .5)}M{Q(.165, .74)}L{Q(.16, .5)}", Mix(face, dark, .3), .03 * k);
        }
    }
}
