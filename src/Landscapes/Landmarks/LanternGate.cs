/*
 * Paints the gate from back to front, starting with a whole Pagoda on the side light.Side points
 * to. Then follow the dark opening, the side cells with bars and pillars, the beams, the roof, and
 * last the lantern, which has to cover the lower beam. When light.Lamps is above 0 the cells and
 * the lantern change to lit tones.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A red temple gate with one huge paper lantern, a pagoda behind it.</summary>
internal static class LanternGate
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var red = light.On(0xDB4A36);
        var dark = Mix(light.On(0x8A2E30), light.Shade, .15);
        var tiles = light.On(0x64789A);
        var white = light.On(0xFFF6E6);
        Pagoda.Draw(pen.Part(light.Side * .6, 0, 1.02));

        pen.Rect(-.62, -.02, 1.24, .04, light.On(0xCFC0B0));
        pen.Rect(-.5, 0, 1, .44, dark);
        foreach (var m in new[] { -1, 1 })
        {
            // A guardian's cell on each side.
            pen.Rect(m * .37 - .1, .05, .2, .25, light.Lamps > 0 ? light.Window : white, .9);
            for (var i = -3; i <= 3; i++) pen.Rect(m * .37 + i * .028 - .004, .05, .008, .25, red);
            foreach (var x in new[] { .24, .49 }) pen.Rect(m * x - .026, 0, .052, .46, red);
        }
        pen.Rect(-.55, .31, 1.1, .035, red);
        pen.Rect(-.55, .42, 1.1, .045, red);
        for (var i = -8; i <= 8; i++) pen.Rect(i * .062 - .014, .38, .028, .035, white);

        pen.Fill(
            $"M-.8 .5C-.7 .455 -.62 .46 -.55 .46L.55 .46C.62 .46 .7 .455 .8 .5C.62 .54 .46 .6 .4 .72L-.4 .72" +
            $"C-.46 .6 -.62 .54 -.8 .5Z",
            tiles);
        pen.Shade($"M-.8 .5C-.7 .455 -.62 .46 -.55 .46L-.3 .46L-.26 .72L-.4 .72C-.46 .6 -.62 .54 -.8 .5Z", light.Shade, .25);
        // The ribs lean inward with the roof: the outermost goes from .525 at the eaves to .35
        // near the ridge, inside the roof's own .55 and .4.
        for (var i = -7; i <= 7; i++) pen.Stroke($"M{i * .075} .475L{i * .05} .71", light.Shade, .006, .3);
        pen.Rect(-.43, .71, .86, .035, Mix(tiles, 0xFFFFFF, .3));
        foreach (var m in new[] { -1, 1 }) pen.Fill($"M{m * .4} .72L{m * .47} .8L{m * .44} .71Z", tiles);

        // The lantern hangs low between the pillars.
        Tone paper = light.Lamps > 0 ? 0xF0442E : light.On(0xE8412E);
        pen.Glow(0, .22, .42, 1);
        pen.Ellipse(0, .215, .155, .17, paper);
        // The cosine shortens the ribs away from the middle, as on a round body: half the length
        // is .15 at i = 0 and about .054 at i = 3, so they stay inside the ellipse.
        for (var i = -3; i <= 3; i++) pen.Rect(-.15 * Math.Cos(i * .4), .215 + i * .043, .3 * Math.Cos(i * .4), .005, dark, .5);
        pen.Rect(-.085, .365, .17, .03, light.On(0x3C3444));
        pen.Rect(-.085, .035, .17, .03, light.On(0xE8B04A));
        pen.Stroke(
            $"M-.045 .3L.045 .3M0 .32L0 .24M-.05 .245L.05 .245M-.03 .2L.03 .2M0 .215L0 .12M-.045 .15L.045 .15M-.04 .115" +
            $"L.04 .115",
            light.On(0x2C2434), .018);
    }
}
