/*
 * Paints a many-towered church from back to front in the pen's units, y upward. The crane and the
 * three rear spires come first, the low front wall then hides their feet, and the front spires and
 * doors go over that wall. Spire shapes a whole tower from its height and half width, so towers of
 * unlike size share one outline.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A church with many tall towers like ears of corn, cranes still beside it.</summary>
internal static class TaperedSpires
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        Tone
            stone = light.On(0xE9C795), dark = light.On(0xA87E62), back = Mix(stone, light.Shade, .16),
            deep = Mix(dark, light.Shade, .45);

        // The jib ends at x = 0, where the middle spire, painted next, covers its tip.
        Crane(pen, -.3, .9, light.On(0xF0B83A));
        Spire(pen, 0, .94, .075, back, dark, 0xFFE9A0, cross: true);
        Spire(pen, -.13, .74, .05, back, dark, 0xF2D27A, cross: false);
        Spire(pen, .13, .74, .05, back, dark, 0xF2D27A, cross: false);

        pen.Fill($"M-.36 0V.16L-.3 .2H.3L.36 .16V0Z", stone);
        pen.Shade($"M-.36 0V.16L-.3 .2H-.04V0Z", dark, .4);
        foreach (var (x, height) in new[] { (-.235, .62), (.235, .62), (-.085, .72), (.085, .72) })
            Spire(pen, x, height, .062, stone, dark, 0xE8503E, cross: false);

        // Three gabled doors, the middle one the highest.
        foreach (var (x, height) in new[] { (-.2, .24), (.2, .24), (0, .31) })
        {
            // The gable's sides and peak follow from the height: .31 gives sides up to .192 and a
            // peak at .34, with the dark opening inside ending at .248.
            pen.Fill($"M{x - .085} 0V{height * .62}L{x} {height + .03}L{x + .085} {height * .62}V0Z", Mix(stone, 0xFFFFFF, .2));
            pen.Fill(
                $"M{x - .048} 0V{height * .46}Q{x - .03} {height * .66} {x} {height * .8}" +
                $"Q{x + .03} {height * .66} {x + .048} {height * .46}V0Z",
                deep);
            pen.Circle(x, height * .56, .017, light.Window);
        }
        pen.Glow(0, .3, .6, .5);
    }

    /// <summary>
    /// The tones stone and dark come already lit, but tip is a plain colour that is lit in here;
    /// passing a lit tip would light it twice.
    /// </summary>
    private static void Spire(Pen pen, double x, double height, double half, Tone stone, Tone dark, Tone tip, bool cross)
    {
        pen.Fill(
            $"M{x - half} .1C{x - half} {height * .56} {x - half * .74} {height * .82} {x - half * .2} {height * .95}" +
            $"H{x + half * .2}C{x + half * .74} {height * .82} {x + half} {height * .56} {x + half} .1Z",
            stone);
        // The side away from the light: the shade follows the same outline on that side and closes
        // along the tower's axis, so both paths must change together.
        var far = -pen.Light.Side * half;
        pen.Fill(
            $"M{x + far} .1C{x + far} {height * .56} {x + far * .74} {height * .82} {x + far * .2} {height * .95}H{x}V.1Z",
            dark, .45);
        // Thirteen rows of openings run from .3 to .864 of the height. Each is .026 of it high in
        // steps of .047, which leaves a band of stone between rows.
        for (var row = 0; row < 13; row++)
        {
            var y = height * (.3 + row * .047);
            // The rows draw in as the tower narrows: full width at row 0, about .57 of it at row
            // 12.
            var w = half * (1 - Math.Pow(row / 15.0, 2.2) * .7);
            foreach (var at in new[] { -.62, -.1, .42 })
                pen.Rect(x + at * w, y, w * .26, height * .026, Mix(dark, pen.Light.Shade, .4), .85);
        }
        pen.Circle(x, height * .965, half * .3, pen.Light.On(tip));
        // The cross adds fixed lengths to the height, so it keeps its size on a tower of any
        // height; the plain tip scales with the tower.
        if (cross)
            pen.Stroke($"M{x} {height * .95}V{height + .06}M{x - .032} {height + .028}H{x + .032}", pen.Light.On(0xFFFFFF), .016);
        else pen.Stroke(
            $"M{x} {height * .96}V{height * 1.02}M{x - half * .3} {height * 1.0}H{x + half * .3}",
            pen.Light.On(tip), half * .2);
    }

    private static void Crane(Pen pen, double x, double height, Tone tone)
    {
        pen.Stroke(
            $"M{x} .1V{height}M{x - .13} {height - .05}H{x + .3}M{x} {height}L{x + .28} {height - .05}M{x} {height}" +
            $"L{x - .12} {height - .05}",
            tone, .009);
        pen.Rect(x - .14, height - .085, .04, .035, tone);
        pen.Stroke($"M{x + .22} {height - .05}V{height - .17}", tone, .004);
    }
}
