/*
 * Paints an arch from its wall outward in the pen's units, y upward; each ornament relies on the
 * wall and opening already being there.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A triumphal arch.</summary>
internal static class TriumphArch
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var face = light.On(0xF1DDB8);
        var dark = light.On(0xB79A7C);
        var deep = Mix(light.On(0x7C6470), light.Shade, .2);
        var pale = Mix(face, 0xFFFFFF, .45);
        pen.Rect(-.48, 0, .96, .9, face);
        pen.Half(-.48, 0, .96, .9, dark, .26);
        // The opening must come before the flag, whose stripes are .068 wide in steps of .066 and
        // so overlap without a gap.
        pen.Arch(0, 0, .34, .6, deep, .85);
        // The flag that hangs there on holidays.
        foreach (var (x, tone) in new (double, Tone)[] { (-.1, 0x3468B8), (-.034, 0xFFFFFF), (.032, 0xE0483E) })
            pen.Rect(x, .16, .068, .36, light.On(tone));
        foreach (var a in new[] { -.34, .34 })
        {
            pen.Rect(a - .07, .1, .14, .28, dark, .5);
            pen.Rect(a - .07, .47, .14, .12, dark, .5);
        }
        // The ledges are wider than the wall's .96, so they stand out by .04 and .06 on each side.
        pen.Rect(-.52, .66, 1.04, .04, pale);
        pen.Rect(-.54, .86, 1.08, .045, pale);
        pen.Rect(-.46, .9, .92, .1, face);
        for (var i = 0; i < 9; i++)
            pen.Circle(-.4 + i * .1, .95, .022, dark, .7);
        // Six panels from -.42 to .42, with gaps of .06, fill the band between the two ledges.
        for (var i = 0; i < 6; i++)
            pen.Rect(-.42 + i * .15, .73, .09, .1, dark, .5);
        pen.Rect(-.56, -.01, 1.12, .04, dark);
        pen.Glow(0, .3, .6, .4);
    }
}
