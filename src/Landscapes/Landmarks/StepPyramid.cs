/*
 * Piles eight sloping steps up to .78, shades the side away from the light, then lays the stairway
 * and the shrine over them. The shade must come before the stairway, which keeps its own pale
 * tone.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A stepped pyramid with a stairway and a shrine on top.</summary>
internal static class StepPyramid
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var face = light.On(0xE2CBA0);
        var dark = light.On(0x9B7C66);
        var pale = Mix(face, 0xFFFFFF, .45);
        var n = 8;
        var top = .78;
        var foot = .95;
        var crown = .3;
        for (var i = 0; i < n; i++)
        {
            // The foot of each step lies on a straight line from foot to crown. Its top draws in
            // by only .55 of the way to the next, and the rest is the ledge: from .95 to .905,
            // with the next step starting at .869.
            var a = foot - (foot - crown) * i / n;
            var b = top * i / n;
            var h = top / n;
            var a2 = a - (foot - crown) / n * .55;
            pen.Fill($"M{-a} {b}L{-a2} {b + h}L{a2} {b + h}L{a} {b}Z", Mix(face, dark, i % 2 != 0 ? .1 : .02));
            pen.Rect(-a2, b + h - .016, 2 * a2, .016, pale, .8);
        }
        if (light.Side > 0)
            pen.Fill($"M{-foot} 0L{-crown} {top}L-.16 {top}L-.2 0Z", dark, .42);
        else
            pen.Fill($"M{foot} 0L{crown} {top}L.16 {top}L.2 0Z", dark, .42);
        pen.Fill($"M-.21 0L-.15 {top}L.15 {top}L.21 0Z", pale);
        // Each line is .0044 shorter than the one below, to follow the narrowing stairs.
        for (var i = 1; i < 22; i++)
            pen.Rect(-.2 + i * .0022, i * top / 22, .4 - i * .0044, .007, dark, .55);
        pen.Fill($"M-.21 0L-.15 {top}L-.122 {top}L-.178 0Z", face);
        pen.Fill($"M.21 0L.15 {top}L.122 {top}L.178 0Z", face);
        pen.Rect(-.23, top, .46, .17, face);
        pen.Half(-.23, top, .46, .17, dark, .4);
        pen.Rect(-.05, top, .1, .12, Mix(dark, light.Shade, .4));
        pen.Rect(-.255, top + .165, .51, .035, pale);
        pen.Rect(-.2, top + .2, .4, .03, face);
    }
}
