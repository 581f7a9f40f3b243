/*
 * Paints from back to front: the tower from its legs up to the mast, then the shop fronts on both
 * sides, the blowfish and the glows. What is drawn later covers what came before, so the order of
 * the blocks is part of the picture. Sizes are in the pen's units, where the mast ends at 1 and
 * heights grow upwards.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A steel tower in coloured light above a street of signs, with a blowfish as a lantern.</summary>
internal static class NeonTower
{
    /// <summary>
    /// These tones reach the pen without light.On, so the hour's light does not change them. The
    /// street picks from them modulo 6, a number that must follow the length of this array.
    /// </summary>
    private static readonly Tone[] Signs = [0xFF5A4E, 0xFFC63E, 0x3EC6E8, 0xFF7AB8, 0x7ADB6A, 0xFFF0C8];

    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var steel = light.On(0xC9D6EC);
        var dark = light.On(0x55688E);
        var neon = Signs[2];

        foreach (var m in new[] { -1, 1 })
        {
            pen.Fill($"M{m * .15} 0L{m * .1} 0L{m * .052} .26L{m * .085} .26Z", steel);
            pen.Fill($"M{m * .085} .26L{m * .066} .26L{m * .042} .72L{m * .058} .72Z", m == light.Side ? steel : Mix(steel, dark, .4));
            pen.Stroke($"M{m * .13} .03L{m * .07} .26L{m * .05} .7", neon, .008, .4 + light.Lamps * .6);
        }
        // This makes eight crosses; the last starts at .655 and ends at .71, where the deck
        // begins. The half width shrinks from .074 to about .051, which keeps the ends of the
        // braces on the leaning legs.
        for (var up = .27; up < .7; up += .055)
        {
            var half = .074 - (up - .27) * .06;
            pen.Stroke($"M{-half} {up}L{half} {up + .055}M{half} {up}L{-half} {up + .055}", Mix(steel, dark, .3), .007);
        }
        pen.Rect(-.022, .27, .044, .44, Signs[0], .9);
        for (var i = 0; i < 6; i++) pen.Rect(-.012, .3 + i * .068, .024, .035, 0xFFFFFF, .95, .006);
        pen.Rect(-.1, .24, .2, .035, steel);
        pen.Stroke($"M-.09 .02C-.06 .2 .06 .2 .09 .02", Mix(steel, dark, .3), .016);

        pen.Fill($"M-.075 .71L-.105 .765L.105 .765L.075 .71Z", Mix(steel, dark, .2));
        pen.Rect(-.105, .765, .21, .035, light.Lamps > 0 ? light.Window : dark);
        pen.Rect(-.112, .8, .224, .014, Signs[3]);
        pen.Rect(-.085, .814, .17, .035, light.Lamps > 0 ? light.Window : dark);
        pen.Rect(-.092, .848, .184, .014, steel);
        pen.Fill($"M-.06 .862C-.06 .91 .06 .91 .06 .862Z", neon);
        pen.Stroke($"M0 .9L0 1", steel, .01);

        // The street: dark fronts full of signs on both sides.
        foreach (var m in new[] { -1, 1 })
        {
            // The outermost front comes first: fronts are .15 wide but .13 apart, so each inner
            // one covers the edge of its neighbour.
            for (var i = 4; i >= 0; i--)
            {
                double near = .2 + i * .13, h = .24 + i * .035;
                pen.Rect(m > 0 ? near - .02 : -near - .13, -.03, .15, h + .03, light.On(0x6C7498));
                for (var k = 0; k < 4; k++)
                {
                    // m + 1 is 0 on the left and 2 on the right, so the index cannot be negative
                    // and the two sides differ. With i = 4, k = 3 and m = 1 it is 13 % 6 = 1.
                    var tone = Signs[(i * 2 + k + m + 1) % 6];
                    var up = .02 + k * (h - .02) / 4;
                    double left = (m > 0 ? near - .005 : -near - .115) + k % 2 * .03, w = k % 2 == 0 ? .1 : .06, tall = (h - .06) / 4;
                    pen.Rect(left, up, w, tall, tone, .95, .008);
                    // The strokes imitate writing, .012 wide and .022 apart: four characters fit a
                    // wide sign and two a narrow one.
                    for (var at = left + .012; at < left + w - .012; at += .022)
                        pen.Stroke(
                            $"M{at} {up + tall * .3}L{at + .012} {up + tall * .3}M{at} {up + tall * .55}L{at + .012} {up + tall * .55}" +
                            $"M{at + .006} {up + tall * .2}L{at + .006} {up + tall * .76}",
                            light.Shade, .004, .75);
                }
                pen.Rect(m * near - .02, h * .3, .035, h * .66, Signs[(i + 3) % 6], 1, .008);
                for (var k = 0; k < 3; k++) pen.Rect(m * near - .01, h * (.38 + k * .18), .015, .022, 0xFFFFFF, .95);
            }
        }
        Blowfish(-light.Side * .23, .33, .085);
        pen.Glow(0, .3, .5, .6);
        pen.Glow(0, .8, .2, .8);

        void Blowfish(double x, double y, double r)
        {
            // The direction from the fish to the tower's axis: at x = .23 it is -1, so eye and
            // mouth look inwards and the tail points outwards.
            var m = Math.Sign(-x);
            pen.Fill($"M{x - m * r * .8} {y}L{x - m * r * 1.6} {y + r * .5}L{x - m * r * 1.5} {y - r * .4}Z", Signs[1]);
            pen.Ellipse(x, y, r * 1.1, r, 0xFFF4DC);
            pen.Fill(
                $"M{x - r * 1.1} {y}C{x - r} {y + r * 1.3} {x + r} {y + r * 1.3} {x + r * 1.1} {y}" +
                $"C{x + r * .4} {y + r * .3} {x - r * .4} {y + r * .3} {x - r * 1.1} {y}Z",
                0x5A8FC0);
            pen.Circle(x + m * r * .5, y + r * .26, r * .2, 0xFFFFFF);
            pen.Circle(x + m * r * .56, y + r * .26, r * .1, 0x22344F);
            pen.Ellipse(x + m * r * 1.06, y - r * .05, r * .12, r * .16, Signs[3]);
            pen.Fill($"M{x - m * r * .1} {y - r * .05}L{x - m * r * .6} {y - r * .3}L{x - m * r * .1} {y - r * .5}Z", Signs[1]);
        }
    }
}
