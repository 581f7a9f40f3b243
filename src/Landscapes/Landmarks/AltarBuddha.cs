/*
 * Paints a wooded hill, a stairway, three stacked terraces and a seated figure, from back to
 * front, so that each layer covers the foot of the next one behind. Heights count upwards from the
 * foot of the landmark. The figure itself comes from Buddha.Draw, and the raised arm is added over
 * it afterwards.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A great bronze figure on a round altar, at the head of a long flight of stairs.</summary>
internal static class AltarBuddha
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var hill = light.On(0x4F9A6A);
        var stone = light.On(0xF2E7D3);
        var grey = light.On(0xB2A59C);
        pen.Fill($"M-1.1 -.02C-.8 .06 -.6 .3 -.42 .33L.42 .33C.6 .3 .8 .06 1.1 -.02Z", hill);
        pen.Shade($"M-1.1 -.02C-.8 .06 -.6 .3 -.42 .33L-.14 .33L-.3 -.02Z", light.Shade, .22);
        for (var i = 0; i < 22; i++)
        {
            // The remainder runs 0, 2, 1, so neighbouring trees sit 0, .06 or .03 below the slope.
            // Those within .2 of the middle are left out to keep the stairs clear.
            double x = -.95 + i * .09, up = .27 * (1 - Math.Abs(x)) - i * 5 % 3 * .03;
            if (Math.Abs(x) > .2) pen.Circle(x, up, .05, i % 2 == 0 ? Mix(hill, light.Shade, .25) : Mix(hill, 0xFFFFFF, .1));
        }

        pen.Fill($"M-.17 -.03L-.075 .33L.075 .33L.17 -.03Z", stone);
        // Each step starts .0063 further in and is .0126 narrower, which keeps it centred as the
        // stairs taper.
        for (var i = 0; i < 15; i++) pen.Rect(-.165 + i * .0063, -.02 + i * .0235, .33 - i * .0126, .006, grey, .8);
        foreach (var m in new[] { -1, 1 }) pen.Stroke($"M{m * .18} -.03L{m * .082} .33", 0xFFFFFF, .014, .9);
        foreach (var (half, bottom) in new[] { (.42, .3), (.35, .345), (.28, .39) })
        {
            pen.Rect(-half, bottom, half * 2, .05, Mix(stone, grey, .35));
            pen.Half(-half, bottom, half * 2, .05, grey, .5);
            pen.Rect(-half - .012, bottom + .038, half * 2 + .024, .016, stone);
        }

        // The tones go in unlit because Buddha.Draw applies the light itself.
        Buddha.Draw(pen.Part(0, .42, .58), 0xC29A62, 0x7A5638);
        // One hand is raised, its palm towards the visitors.
        var bronze = light.On(0xD9B47C);
        pen.Stroke(
            $"M{light.Side * .135} .66C{light.Side * .19} .68 {light.Side * .18} .74 {light.Side * .135} .77",
            light.On(0xC29A62), .045);
        pen.Rect(light.Side * .125 - .02, .76, .04, .062, bronze, 1, .015);
        pen.Glow(0, .7, .5, .4);
    }
}
