/*
 * Paints the tower from the ground up in units where y grows upward and the mast ends at 1. One
 * pass per side lays three stacked leg sections and the pale bracing over them; then come the
 * braces across the middle, the arch, the decks and the mast. Later strokes cover earlier ones, so
 * the order matters.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A lattice tower of iron on four legs.</summary>
internal static class IronTower
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var face = light.On(0x85543F);
        var dark = light.On(0x52303A);
        var pale = light.On(0xE6BE90);
        foreach (var m in new double[] { -1, 1 })
        {
            // The leg whose sign is opposite to light.Side lies in shade and takes 45% of the dark
            // tone.
            var f = light.Side * m < 0 ? Mix(face, dark, .45) : face;
            pen.Fill($"M{m * .235} 0L{m * .15} 0L{m * .072} .205L{m * .135} .205Z", f);
            pen.Fill($"M{m * .126} .225L{m * .066} .225L{m * .034} .425L{m * .076} .425Z", f);
            pen.Fill($"M{m * .067} .445C{m * .038} .6 {m * .022} .72 {m * .017} .84L0 .84L0 .445Z", f);
            for (var i = 0; i < 4; i++)
            {
                var b = i * .05;
                // The factors .49 and .38 are the slopes of the leg's outer and inner edge: .235
                // to .135 over .205 is about .49. The braces end on the edges only while these
                // agree with the path above.
                var o1 = .235 - b * .49;
                var i1 = .15 - b * .38;
                var o2 = o1 - .0245;
                var i2 = i1 - .019;
                pen.Stroke($"M{m * o1} {b}L{m * i2} {b + .05}M{m * i1} {b}L{m * o2} {b + .05}", pale, .0055, .75);
            }
            for (var i = 0; i < 4; i++)
            {
                var b = .225 + i * .05;
                var o1 = .126 - i * .0125;
                var i1 = .066 - i * .008;
                pen.Stroke(
                    $"M{m * o1} {b}L{m * (i1 - .008)} {b + .05}M{m * i1} {b}L{m * (o1 - .0125)} {b + .05}",
                    pale, .005, .7);
            }
        }
        for (var i = 0; i < 8; i++)
        {
            var b = .45 + i * .046;
            var w = .062 - i * .0058;
            pen.Stroke($"M{-w} {b}L{w - .006} {b + .046}M{w} {b}L{-w + .006} {b + .046}", pale, .0045, .65);
        }
        pen.Stroke($"M-.15 .03C-.12 .2 .12 .2 .15 .03", face, .014);
        // The decks hide the gaps between the leg sections: this one spans .2 to .23, over the gap
        // from .205 to .225.
        pen.Rect(-.155, .2, .31, .03, face);
        pen.Rect(-.155, .2, .31, .009, dark, .6);
        pen.Rect(-.092, .42, .184, .027, face);
        pen.Rect(-.092, .42, .184, .008, dark, .6);
        pen.Rect(-.036, .835, .072, .022, face);
        pen.Fill($"M-.024 .857L-.02 .89L.02 .89L.024 .857Z", Mix(face, dark, .4));
        pen.Stroke($"M0 .88L0 1", face, .009);
        pen.Rect(-.26, -.01, .13, .022, light.On(0xD9C3A0));
        pen.Rect(.13, -.01, .13, .022, light.On(0xD9C3A0));
        pen.Glow(0, .3, .42, .4);
        pen.Glow(0, .9, .12, .9);
    }
}
