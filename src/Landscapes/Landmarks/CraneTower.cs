/*
 * Builds a tower from a table of five storeys, each a wall with windows, a white sill and a curved
 * roof drawn by the local function Roof. The storeys must be painted from the bottom up, because
 * each one covers the top of the roof beneath it. A gable, a knob and a spike then finish the
 * highest roof. All of it shares the tones that are set up from the pen's light at the start.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A broad tower of five storeys; the corners of its yellow roofs rise like wings.</summary>
internal static class CraneTower
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var gold = light.On(0xFBBE3A);
        var goldShade = light.On(0xC27A20);
        var red = light.On(0xC2483A);
        var white = light.On(0xFFF6E4);
        var deep = Mix(light.On(0x6A3440), light.Shade, .2);

        pen.Rect(-.56, -.02, 1.12, .05, light.On(0xD9C8B0));
        pen.Rect(-.48, .02, .96, .045, white);
        for (var i = -7; i <= 7; i++) pen.Rect(i * .066 - .006, .03, .012, .045, light.On(0xB9A590));
        // Body and eaves are half widths. A roof covers bottom + .105 to bottom + .18, so the
        // first ends at .24 while the next storey starts at .23: keep that overlap when changing a
        // row, or a gap opens.
        foreach (var (bottom, body, eaves) in new[] { (.06, .3, .46), (.23, .27, .42), (.39, .235, .38), (.55, .2, .335), (.7, .155, .28) })
        {
            pen.Rect(-body, bottom, body * 2, .13, red);
            pen.Half(-body, bottom, body * 2, .13, light.Shade, .16);
            // The windows scale with the storey: the outer ones end at .87 of the half width and
            // so stay on the wall.
            for (var i = -2; i <= 2; i++)
                pen.Rect(i * body * .38 - body * .11, bottom + .03, body * .22, .06, light.Lamps > 0 ? light.Window : white, .92);
            pen.Rect(-body * 1.12, bottom, body * 2.24, .018, white);
            Roof(0, bottom + .105, eaves, body * .95, .075);
        }

        // The last roof carries a small gable.
        pen.Fill($"M-.17 .86C-.1 .88 -.06 .92 -.035 .96L.035 .96C.06 .92 .1 .88 .17 .86Z", gold);
        pen.Fill($"M-.06 .87L0 .94L.06 .87Z", red);
        pen.Circle(0, .965, .022, gold);
        pen.Stroke($"M0 .97L0 1.02", goldShade, .01);
        pen.Glow(0, .4, .6, .45);

        // Here b is the height of the eaves, half their half width, ridge the half width further
        // up and h the roof's height. The eaves are level for .6 of the half width and then curve
        // up to b + .055 at the tips.
        void Roof(double x, double b, double half, double ridge, double h)
        {
            pen.Fill(
                $"M{x - half} {b + .055}C{x - half * .9} {b + .01} {x - half * .75} {b} {x - half * .6} {b}L{x + half * .6} {b}" +
                $"C{x + half * .75} {b} {x + half * .9} {b + .01} {x + half} {b + .055}C{x + half * .86} {b + .045} {x + ridge} {b + h * .6} {x + ridge * .8} {b + h}" +
                $"L{x - ridge * .8} {b + h}C{x - ridge} {b + h * .6} {x - half * .86} {b + .045} {x - half} {b + .055}Z",
                gold);
            pen.Rect(x - half * .66, b - .012, half * 1.32, .014, deep, .8);
            for (var i = -5; i <= 5; i++)
                pen.Stroke($"M{x + i * half * .115} {b + .008}L{x + i * ridge * .14} {b + h * .92}", goldShade, .006, .55);
            // The shade retraces one half of the outline above. Multiplying by Side mirrors it:
            // with Side at 1 it lies on the left, with -1 on the right. Changes to the outline
            // must be made here too.
            pen.Fill(
                $"M{x + light.Side * -half} {b + .055}" +
                $"C{x + light.Side * -half * .9} {b + .01} {x + light.Side * -half * .75} {b} {x + light.Side * -half * .6} {b}" +
                $"L{x + light.Side * -half * .3} {b}L{x + light.Side * -ridge * .6} {b + h}L{x + light.Side * -ridge * .8} {b + h}" +
                $"C{x + light.Side * -ridge} {b + h * .6} {x + light.Side * -half * .86} {b + .045} {x + light.Side * -half} {b + .055}" +
                $"Z",
                goldShade, .35);
        }
    }
}
