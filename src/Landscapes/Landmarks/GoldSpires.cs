/*
 * Paints two golden bell-shaped spires and a hall whose three roofs are stacked one above the
 * other. Draw picks the colours, and its local functions Bell and Hall share them. Each takes a
 * middle and a scale, and a small helper Q turns its own units into those of the scene. The side
 * of the light decides both which flank is shaded and which way round the group stands.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>Golden spires beside a hall with three roofs.</summary>
internal static class GoldSpires
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var gold = light.On(0xF6C24C);
        var goldShade = light.On(0xB5771F);
        var white = light.On(0xFFF7E6);
        var roof = light.On(0xE0703C);
        var rim = light.On(0x3F9A72);
        var m = light.Side;

        // The foot lies at 0 and the tip at k, so the scale is also the height of the spire.
        void Bell(double a, double k)
        {
            (double, double) Q(double u, double v) => (a + u * k, v * k);
            pen.Fill($"M{Q(-.25, 0)}L{Q(-.23, .07)}L{Q(.23, .07)}L{Q(.25, 0)}Z", white);
            // Three steps narrow from .21 to .17 to either side and end at .175, where the bell
            // begins.
            for (var i = 0; i < 3; i++)
                pen.Rect(
                    a - (.21 - i * .02) * k, (.07 + i * .035) * k, (.42 - i * .04) * k, .035 * k,
                    Mix(gold, goldShade, i % 2 != 0 ? .35 : 0));
            pen.Fill(
                $"M{Q(-.16, .175)}C{Q(-.155, .33)} {Q(-.1, .4)} {Q(-.05, .45)}L{Q(.05, .45)}" +
                $"C{Q(.1, .4)} {Q(.155, .33)} {Q(.16, .175)}Z",
                gold);
            // Multiplying by -m puts the shadow on the flank away from the light.
            pen.Fill(
                $"M{Q(-m * .16, .175)}C{Q(-m * .155, .33)} {Q(-m * .1, .4)} {Q(-m * .05, .45)}L{Q(0, .45)}" +
                $"C{Q(-m * .05, .4)} {Q(-m * .06, .3)} {Q(-m * .05, .175)}Z",
                goldShade, .5);
            pen.Rect(a - .06 * k, .445 * k, .12 * k, .04 * k, goldShade);
            pen.Fill($"M{Q(-.052, .485)}L{Q(0, 1)}L{Q(.052, .485)}Z", gold);
            // Seven rings climb from .52 to .808 while their half width falls from .046 to .0148,
            // so they stay within the tapering spire.
            for (var i = 0; i < 7; i++)
                pen.Stroke(
                    $"M{Q(-.046 + i * .0052, .52 + i * .048)}L{Q(.046 - i * .0052, .52 + i * .048)}",
                    goldShade, .012 * k, .75);
        }

        void Hall(double a, double k)
        {
            pen.Rect(a - .34 * k, 0, .68 * k, .26 * k, white);
            pen.Half(a - .34 * k, 0, .68 * k, .26 * k, light.Shade, .14);
            for (var i = -2; i <= 2; i++)
                pen.Rect(a + (i * .13 - .028) * k, .03 * k, .056 * k, .16 * k, i != 0 ? light.Window : goldShade);
            // The lowest and widest roof comes first. Each next one starts below the top of the
            // last, as .36 lies below .24 + .17 = .41, and covers it.
            foreach (var (ww, b, h) in new (double, double, double)[] { (.47, .24, .17), (.37, .36, .17), (.27, .47, .2) })
            {
                (double, double) Q(double u, double v) => (a + u * k, v * k);
                pen.Fill(
                    $"M{Q(-ww, b)}C{Q(-ww * .72, b + .03)} {Q(-ww * .62, b + h * .6)} {Q(-ww * .5, b + h)}L{Q(ww * .5, b + h)}" +
                    $"C{Q(ww * .62, b + h * .6)} {Q(ww * .72, b + .03)} {Q(ww, b)}Z",
                    rim);
                // The same curve drawn a little narrower and higher leaves a green border showing
                // along the eaves.
                pen.Fill(
                    $"M{Q(-ww * .84, b + .022)}C{Q(-ww * .62, b + .05)} {Q(-ww * .55, b + h * .6)} {Q(-ww * .44, b + h)}" +
                    $"L{Q(ww * .44, b + h)}C{Q(ww * .55, b + h * .6)} {Q(ww * .62, b + .05)} {Q(ww * .84, b + .022)}Z",
                    roof);
                pen.Stroke(
                    $"M{Q(-ww + .012, b + .004)}C{Q(-ww - .012, b + .012)} {Q(-ww - .022, b + .03)} {Q(-ww - .02, b + .055)}" +
                    $"M{Q(ww - .012, b + .004)}C{Q(ww + .012, b + .012)} {Q(ww + .022, b + .03)} {Q(ww + .02, b + .055)}",
                    gold, .016 * k);
            }
            pen.Fill($"M{a - .03 * k} {.66 * k}L{a} {.86 * k}L{a + .03 * k} {.66 * k}Z", gold);
        }

        // The order matters where they overlap. With m at 1 the hall reaches to about .09 and the
        // small spire starts at .355, while the great one spans -.05 to .45 and stands before
        // both.
        Bell(m * .52, .66);
        Hall(-m * .34, .92);
        Bell(m * .2, 1);
        pen.Glow(0, .3, .9, .35);
    }
}
