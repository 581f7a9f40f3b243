/*
 * Paints a lake scene from back to front: hill and trees, cable car, row of houses, quay, then the
 * steamer over them all. The hill, its trees and the cable are multiplied by light.Side, so they
 * swap sides with the light, while the houses and the ship keep their places. Nothing here is
 * random: variation comes from remainders of the loop index, so the picture keeps its shape.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>An old steamer with a red funnel on a mountain lake; behind it a small town, and a cable car up the hill.</summary>
internal static class LakeSteamer
{
    public static void Draw(Pen whole)
    {
        // The hill is higher than the ship.
        var pen = whole.Part(0, 0, .83);
        var light = pen.Light;
        var white = light.On(0xFFFBF2);
        var black = light.On(0x35405A);
        var red = light.On(0xE2483C);
        var woods = light.On(0x3F7F5E);
        var m = light.Side;

        // The wooded hill and the town at its foot.
        pen.Fill(
            $"M{-m * 2.2} .22C{-m * 1.6} .6 {-m * 1.3} 1.1 {-m * .85} 1.16C{-m * .4} 1.1 {-m * .1} .6 {m * .5} .4" +
            $"L{m * 1.8} .22Z",
            woods);
        pen.Fill($"M{-m * 2.2} .22C{-m * 1.6} .6 {-m * 1.3} 1.1 {-m * .85} 1.16C{-m * 1} .9 {-m * .8} .6 {-m * .9} .22Z", light.Shade, .22);
        for (var i = 0; i < 40; i++)
        {
            // Here u runs from 0 to 1 and x from the hill's outer flank past its foot. The
            // remainder gives 0 to 8 in a scattered order, and the last factor peaks at u = .45,
            // where x is -m * .85, the summit. The highest base possible is .3 + 8 * .085 = .98,
            // so a tip reaches at most 1.15 and stays under the summit at 1.16.
            double u = i / 39.0, x = -m * (1.75 - u * 2), up = .3 + i * 7 % 9 * .085 * Math.Max(.1, 1 - Math.Abs(u - .45) * 2.1);
            pen.Fill(
                $"M{x - .05} {up}L{x} {up + .17}L{x + .05} {up}Z",
                Mix(woods, i % 2 == 0 ? light.Shade : 0xFFFFFF, i % 2 == 0 ? .25 : .08));
        }
        pen.Stroke($"M{-m * .85} 1.17L{m * .3} .36", black, .008);
        foreach (var u in new[] { .22, .45, .7 })
        {
            // A point on the cable, whose ends differ by 1.15 across and .81 down; at u = .45 y is
            // about .81. If the cable moves, these numbers must move too.
            double x = -m * .85 + m * 1.15 * u, y = 1.17 - .81 * u;
            pen.Stroke($"M{x} {y}L{x} {y - .05}", black, .008);
            pen.Rect(x - .045, y - .13, .09, .085, red, 1, .02);
            pen.Rect(x - .032, y - .09, .064, .03, white);
        }
        pen.Rect(-m * .85 - .12, 1.12, .24, .07, white);
        pen.Rect(-m * .85 - .14, 1.18, .28, .025, red);
        for (var i = 0; i < 17; i++)
        {
            double x = -1.5 + i * .18, h = .1 + i * 5 % 4 * .025;
            pen.Rect(x, .2, .14, h, i % 3 == 0 ? light.On(0xF2D7A8) : white);
            pen.Fill($"M{x - .02} {.2 + h}L{x + .07} {.28 + h}L{x + .16} {.2 + h}Z", light.On(i % 2 == 0 ? 0xC2604A : 0x5C7396));
            pen.Rect(x + .05, .22, .04, .05, light.Window);
        }
        pen.Rect(-2.4, .17, 4.8, .035, light.On(0xD9C8A8), 1, .017);

        // The steamer.
        pen.Fill($"M-.98 .12L-.9 -.1L.82 -.1L1 .14L.96 .14C.6 .08 -.5 .08 -.98 .12Z", black);
        // The lower edge repeats the curve of the hull's top, so both paths have to change
        // together.
        pen.Fill($"M-.98 .12L-.97 .17C-.5 .12 .6 .12 1 .2L1 .14C.6 .08 -.5 .08 -.98 .12Z", white);
        pen.Rect(-.93, -.115, 1.77, .03, red, 1, .01);
        pen.Rect(-.66, .12, 1.25, .13, white);
        for (var i = 0; i < 14; i++) pen.Rect(-.62 + i * .085, .155, .05, .055, light.Lamps > 0 ? light.Window : black, .85);
        pen.Rect(-.74, .25, 1.44, .025, light.On(0xE9D3A8));
        pen.Rect(.1, .27, .34, .13, white);
        for (var i = 0; i < 4; i++) pen.Rect(.125 + i * .077, .31, .05, .05, light.Lamps > 0 ? light.Window : black, .85);
        pen.Rect(.07, .4, .4, .02, light.On(0xE9D3A8));
        pen.Fill($"M-.2 .27L-.22 .66L-.05 .66L-.03 .27Z", red);
        pen.Half(-.21, .27, .17, .39, light.Shade, .18);
        pen.Rect(-.225, .62, .18, .05, black);
        pen.Stroke($"M.72 .16L.72 .7M-.62 .2L-.62 .62", light.On(0xC9A070), .018);
        foreach (var (x, y, r) in new[] { (-.2, .76, .07), (-.32, .86, .1), (-.5, .95, .13) }) pen.Circle(x, y, r, 0xFFFFFF, .55);
        // The pale strip lies over the hull's bottom edge at -.1 to -.13 and must come after it.
        pen.Rect(-1.05, -.13, 2.1, .02, 0xFFFFFF, .6, .01);
        pen.Glow(0, .3, 1, .3);
    }
}
