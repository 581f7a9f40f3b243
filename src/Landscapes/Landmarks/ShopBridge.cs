/*
 * Draws both banks first, then the bridge body over their ends, then the shops, the open middle
 * and the long upper passage over the shop tops. The local House serves banks and bridge alike and
 * shares the roof, window and light tones of Draw. Sizes and colours vary by remainders of the
 * loop index, so the street looks irregular yet comes out the same each time.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>An old stone bridge of three flat arches that carries a street of small shops.</summary>
internal static class ShopBridge
{
    private static readonly Tone[] Walls = [0xF2BE62, 0xE99A5B, 0xF7DDA0, 0xD97F55, 0xF4CB84, 0xEBAA72];

    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var stone = light.On(0xDDB98E);
        var dark = light.On(0x9A7664);
        var roof = light.On(0xC2604A);
        var deep = Mix(light.On(0x6A4A55), light.Shade, .2);

        // Both banks: a quay wall with houses.
        foreach (var m in new[] { -1, 1 })
        {
            for (var i = 0; i < 26; i++)
            {
                var w = .3 + i * 7 % 5 * .03;
                var h = .68 + i * 5 % 7 * .06;
                // On the left bank the width is taken off too, so that both rows start 1.62 from
                // the middle and grow outward. The tops lie between .68 and 1.04, and the height
                // passed on is measured from the quay at .28. As m + 1 is 0 or 2, the palette
                // index is never negative.
                House(m > 0 ? 1.62 + i * .33 : -1.62 - i * .33 - w, .28, w, h - .28, light.On(Walls[(i + m + 1) % 6], .08));
            }
            // The left quay starts at -11.56 and is 10 wide, so it ends at -1.56, the mirror of
            // the right one. The bridge reaches 1.6 and overlaps both.
            pen.Rect(m > 0 ? 1.56 : -11.56, -.06, 10, .38, stone);
            pen.Rect(m > 0 ? 1.56 : -11.56, .28, 10, .035, Mix(stone, 0xFFFFFF, .35));
            pen.Rect(m > 0 ? 1.56 : -11.56, -.06, 10, .12, dark, .4);
        }

        pen.Fill(
            $"M-1.6 -.06L-1.6 .44L1.6 .44L1.6 -.06L1.5 -.06C1.4 .3 .7 .3 .6 -.06L.44 -.06C.36 .37 -.36 .37 -.44 -.06" +
            $"L-.6 -.06C-.7 .3 -1.4 .3 -1.5 -.06Z",
            stone);
        // Middles and half-widths repeat the openings cut into the bridge outline, as in -1.05
        // with .45 for -1.5 to -.6, so both must change together.
        foreach (var (a, w, h) in new[] { (-1.05, .45, .26), (0, .44, .325), (1.05, .45, .26) })
            pen.Stroke($"M{a - w} -.04C{a - w * .8} {h} {a + w * .8} {h} {a + w} -.04", dark, .03, .7);
        foreach (var a in new[] { -.52, .52 })
            pen.Fill($"M{a - .09} -.08L{a - .06} .2L{a} .26L{a + .06} .2L{a + .09} -.08Z", Mix(stone, dark, .3));

        // The shops hang over the water on brackets; in the middle one looks through three arches.
        for (var i = 0; i < 12; i++)
        {
            // Places 5 and 6 would fill -.26 to .26, exactly where the open middle with its three
            // arches goes.
            if (i is 5 or 6) continue;
            var left = -1.56 + i * .26;
            // Heights cycle through .34, .41 and .375. The step of 5 through six tones gives
            // neighbours different walls.
            House(left, .4, .255, .34 + i * 5 % 3 * .035, light.On(Walls[i * 5 % 6]));
            for (var k = 0; k < 3; k++) pen.Fill($"M{left + .04 + k * .08} .4L{left + .08 + k * .08} .4L{left + .06 + k * .08} .33Z", deep, .8);
        }
        pen.Rect(-.26, .4, .52, .32, light.On(0xF7DDA0));
        foreach (var a in new[] { -.165, 0, .165 }) pen.Arch(a, .42, .125, .22, light.Lamps > 0 ? light.Window : deep);
        // The passage runs from the left end only to .26, the right edge of the middle, so the
        // shops beyond it keep their own roofs in view.
        pen.Rect(-1.6, .78, 1.86, .09, light.On(0xF7E3B4));
        for (var i = 0; i < 13; i++) pen.Rect(-1.54 + i * .14, .805, .045, .035, deep, .8);
        pen.Fill($"M-1.64 .865L-1.6 .92L.26 .92L.3 .865Z", roof);
        pen.Fill($"M-.3 .72L-.26 .77L.26 .77L.3 .72Z", roof);
        pen.Glow(0, .5, 1, .35);

        void House(double left, double bottom, double w, double h, Tone wall)
        {
            pen.Rect(left, bottom, w, h, wall);
            // The darker strip takes the 30% of the wall that lies away from the light.
            pen.Rect(light.Side > 0 ? left : left + w * .7, bottom, w * .3, h, light.Shade, .12);
            pen.Fill(
                $"M{left - .015} {bottom + h}L{left + .02} {bottom + h + .07}L{left + w - .02} {bottom + h + .07}" +
                $"L{left + w + .015} {bottom + h}Z",
                roof);
            // A window is .075 high, so the limit of .08 below the wall top keeps it under the
            // eaves. A shop from .4 with height .34 gets rows at .47 and .61; the next, at .75, is
            // past the limit of .66.
            for (var up = bottom + .07; up < bottom + h - .08; up += .14)
                foreach (var u in new[] { .25, .62 })
                {
                    pen.Rect(left + w * u - .012, up, .05, .075, light.Lamps > 0 ? light.Window : deep, .9);
                    pen.Rect(left + w * u - .03, up, .018, .075, light.On(0x4E8A6A));
                }
        }
    }
}
