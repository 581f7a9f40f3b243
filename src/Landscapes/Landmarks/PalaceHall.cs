/*
 * Works upwards from the terraces and stairs to the red wall, the lower roof, the short upper wall
 * and the upper roof. Both roofs come from the local function Roof, which shares the tones of
 * Draw.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A wide hall with two golden roofs on terraces.</summary>
internal static class PalaceHall
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var white = light.On(0xFFF7E8);
        var grey = light.On(0xC2B3A4);
        var red = light.On(0xB93E34);
        var gold = light.On(0xF2B53C);
        var goldShade = light.On(0xB06F1C);

        // a is half the width at the eaves, u half the ridge, b the height of the eaves and h the
        // rise to the ridge.
        void Roof(double a, double b, double h, double u)
        {
            pen.Fill(
                $"M{-a} {b + .04}C{-a * .92} {b} {-a * .8} {b + .01} {-u - .12} {b + h * .6}L{-u} {b + h}L{u} {b + h}" +
                $"L{u + .12} {b + h * .6}C{a * .8} {b + .01} {a * .92} {b} {a} {b + .04}L{a * .96} {b - .02}" +
                $"L{-a * .96} {b - .02}Z",
                gold);
            pen.Rect(-a * .95, b - .03, a * 1.9, .03, goldShade);
            pen.Rect(-u - .02, b + h - .01, u * 2 + .04, .04, goldShade);
            // The ribs run closer together towards the top: on the lower roof the outermost goes
            // from .95 at the eaves to .77 at the ridge.
            for (var i = -6; i <= 6; i++)
                pen.Stroke($"M{i * a * .13} {b}L{i * u * .15} {b + h}", goldShade, .006, .5);
        }

        pen.Rect(-1.35, 0, 2.7, .12, grey);
        pen.Rect(-1.35, .1, 2.7, .03, white);
        pen.Rect(-1.2, .12, 2.4, .1, Mix(grey, 0xFFFFFF, .35));
        pen.Rect(-1.2, .205, 2.4, .025, white);
        pen.Rect(-.2, 0, .4, .22, white);
        pen.Rect(-1, .23, 2, .24, red);
        for (var i = -5; i <= 5; i++)
        {
            pen.Rect(i * .18 - .018, .23, .036, .24, Mix(red, light.Shade, .35));
            if (i % 2 == 0)
                pen.Rect(i * .18 + .045, .26, .09, .16, light.Window, .85);
        }
        Roof(1.22, .48, .14, .86);
        // Has to come between the two roofs: it covers the middle of the lower ridge, and the
        // upper eaves then cover its top.
        pen.Rect(-.78, .61, 1.56, .08, red);
        Roof(1, .7, .26, .6);
        pen.Glow(0, .35, 1.1, .4);
    }
}
