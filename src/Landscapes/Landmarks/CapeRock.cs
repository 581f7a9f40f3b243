/*
 * Paints a headland, its surf, a lighthouse and, in front, a boulder with penguins, in that order
 * so that nearer things cover farther ones. The cliff and lighthouse are mirrored by the side of
 * the light, so the sea end faces the sun and the land runs off the other way. The boulder keeps
 * its place, and Penguin turns only the birds' bellies and beaks.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>The last cliffs of a continent, a small white lighthouse on their highest point, surf all round.</summary>
internal static class CapeRock
{
    public static void Draw(Pen whole)
    {
        // The lighthouse stands on top.
        var pen = whole.Part(0, 0, .88);
        var light = pen.Light;
        var rock = light.On(0xD2BB9C);
        var dark = Mix(light.On(0x84736E), light.Shade, .15);
        var scrub = light.On(0x6E9A58);
        // Multiplying x by m mirrors the cliff without changing its size only while Side is 1 or
        // -1. With 1 the peak is at -.2 and the land runs to -4.4; with -1 they are at .2 and 4.4.
        var m = light.Side;

        // From the land it rises to the peak and falls to the sea in steps.
        pen.Fill(
            $"M{-m * 4.4} -.04L{-m * 4.4} .3C{-m * 2.4} .36 {-m * 1.7} .5 {-m * 1.2} .55L{-m * .8} .5L{-m * .45} .72" +
            $"L{-m * .2} .84L{m * .04} .82L{m * .16} .64L{m * .34} .58L{m * .44} .42L{m * .66} .36L{m * .74} .2L{m * .98} .14" +
            $"L{m * 1.1} -.04Z",
            rock);
        // The upper edge repeats the rock's points as far as the flat top at .82; the two outlines
        // must change together or rock shows above the scrub.
        pen.Fill(
            $"M{-m * 4.4} .12L{-m * 4.4} .3C{-m * 2.4} .36 {-m * 1.7} .5 {-m * 1.2} .55L{-m * .8} .5L{-m * .45} .72" +
            $"L{-m * .2} .84L{m * .04} .82L{m * .02} .72L{-m * .2} .66L{-m * .36} .5L{-m * .7} .32L{-m * 1.1} .36" +
            $"C{-m * 1.7} .28 {-m * 2.4} .2 {-m * 4.4} .12Z",
            scrub);
        // Starts along the scrub's lower edge, point for point, so that the dark face joins it
        // without a gap.
        pen.Fill($"M{-m * .2} .66L{-m * .36} .5L{-m * .7} .32L{-m * 1.1} .36L{-m * 1} -.04L{-m * .1} -.04L{-m * .16} .3Z", dark, .55);
        foreach (var (x, top, low) in new[] { (.1, .6, .1), (.3, .52, .06), (.5, .34, .04), (-.02, .6, .3), (.72, .18, 0), (-1.4, .3, .04), (-1.9, .24, .02) })
            pen.Stroke($"M{m * x} {top}L{m * (x + .04)} {(top + low) / 2}L{m * (x + .01)} {low}", dark, .022, .6);
        foreach (var (x, top) in new[] { (1.32, .12), (1.52, .07), (1.22, .05) })
            pen.Fill($"M{m * (x - .09)} -.04L{m * (x - .02)} {top}L{m * (x + .1)} -.04Z", Mix(rock, dark, .4));
        // Foam comes after the cliff and the stacks because it hides their straight feet at -.04.
        foreach (var (x, w) in new[] { (1.1, .34), (.6, .5), (-.1, .5), (-.9, .6), (-2, .9), (1.5, .14) })
        {
            pen.Ellipse(m * x, -.05, w, .045, 0xFFFFFF, .75);
            pen.Ellipse(m * x, -.02, w * .6, .05, 0xFFFFFF, .6);
        }

        // The lighthouse.
        var a = -m * .1;
        var white = light.On(0xFFFFFF);
        pen.Fill($"M{a - .06} .82L{a - .042} 1.04L{a + .042} 1.04L{a + .06} .82Z", white);
        pen.Half(a - .045, .82, .09, .22, light.Shade, .2);
        pen.Rect(a - .06, 1.03, .12, .016, white);
        pen.Rect(a - .032, 1.045, .064, .05, light.Lamps > 0 ? light.Window : light.On(0x6F93B4));
        pen.Fill($"M{a - .045} 1.093C{a - .03} 1.14 {a + .03} 1.14 {a + .045} 1.093Z", light.On(0xE0503F));
        pen.Rect(a - m * .17 - .08, .77, .16, .06, white);
        pen.Fill($"M{a - m * .17 - .095} .83L{a - m * .17} .875L{a - m * .17 + .095} .83Z", light.On(0xE0503F));
        pen.Glow(a, 1.07, .3, 1);

        // Penguins watch from a boulder in the bay.
        pen.Fill($"M-.52 -.3C-.5 -.17 -.36 -.13 -.1 -.13C.22 -.12 .4 -.18 .44 -.3Z", Mix(rock, 0xFFFFFF, .2));
        pen.Fill($"M-.52 -.3C-.5 -.23 -.2 -.21 .1 -.22C.3 -.22 .42 -.25 .44 -.3Z", dark, .45);
        pen.Ellipse(-.04, -.3, .56, .022, 0xFFFFFF, .7);
        foreach (var (x, k) in new[] { (-.3, .16), (-.14, .2), (.03, .18), (.25, .17) }) Penguin(pen, x, -.16, k);
    }

    /// <summary>
    /// x and y are the point between the feet. The head's curve peaks at .25 * .82 + .75 * 1.04,
    /// about .985, so k is very nearly the height. The feet are drawn first and the body covers
    /// their upper part.
    /// </summary>
    private static void Penguin(Pen pen, double x, double y, double k)
    {
        var black = pen.Light.On(0x2C3448);
        var m = pen.Light.Side;
        foreach (var u in new[] { -.12, .12 }) pen.Ellipse(x + u * k, y, k * .1, k * .04, black);
        pen.Fill(
            $"M{x - k * .2} {y + k * .06}C{x - k * .34} {y + k * .5} {x - k * .16} {y + k * .7} {x - k * .12} {y + k * .82}" +
            $"C{x - k * .1} {y + k * 1.04} {x + k * .1} {y + k * 1.04} {x + k * .12} {y + k * .82}" +
            $"C{x + k * .16} {y + k * .7} {x + k * .34} {y + k * .5} {x + k * .2} {y + k * .06}Z",
            black);
        pen.Ellipse(x + m * k * .06, y + k * .36, k * .15, k * .29, pen.Light.On(0xFFFFFF));
        pen.Circle(x + m * k * .04, y + k * .84, k * .07, pen.Light.On(0xFFFFFF));
        pen.Fill($"M{x + m * k * .08} {y + k * .88}L{x + m * k * .24} {y + k * .83}L{x + m * k * .08} {y + k * .8}Z", black);
    }
}
