using static Cardwise.Host.Landscapes.Tone;

namespace Cardwise.Host.Landscapes;

/// <summary>Roofless stone houses on terraces under a steep peak.</summary>
internal static class HillRuins
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var grass = light.On(0x5FA565);
        var forest = light.On(0x2F7454);
        var stone = light.On(0xD9CDB6);
        var stoneShade = light.On(0x93877C);
        var m = -light.Side;
        pen.Fill($"M-.1 .1C.1 .3 .3 .9 .5 1C.72 .94 .86 .4 1.25 .1Z", forest);
        if (light.Side > 0)
            pen.Fill($"M-.1 .1C.1 .3 .3 .9 .5 1C.48 .7 .34 .4 .44 .1Z", light.Shade, .25);
        else
            pen.Fill($"M1.25 .1C.86 .4 .72 .94 .5 1C.52 .7 .66 .4 .56 .1Z", light.Shade, .25);
        pen.Fill($"M-1.5 -.02C-1.2 .34 -.7 .42 -.2 .4C.4 .38 .9 .3 1.4 -.02Z", grass);
        for (var i = 0; i < 5; i++)
        {
            var b = .02 + i * .075;
            var a = 1.3 - i * .2;
            pen.Rect(-a, b, a * 1.9, .03, stone);
            pen.Rect(-a, b, a * 1.9, .01, stoneShade, .6);
        }
        foreach (var (a, b, k) in new (double, double, double)[]
        {
            (-.95, .16, .8), (-.55, .3, .8), (-.1, .32, 1), (.3, .3, .8), (-.75, .03, 1), (-.2, .1, 1.1), (.4, .06, 1),
            (.85, .06, .8)
        })
        {
            var w = .13 * k;
            var h = .12 * k;
            pen.Rect(a - w, b, w * 2, h, stone);
            pen.Fill($"M{a - w} {b + h}L{a - w * .5} {b + h * 1.9}L{a} {b + h}Z", stone);
            pen.Rect(m < 0 ? a - w : a + w * .3, b, w * .7, h, stoneShade, .45);
            pen.Rect(a - w * .2, b, w * .5, h * .66, Mix(stoneShade, light.Shade, .4));
        }
    }
}
