using static Cardwise.Host.Landscapes.Tone;

namespace Cardwise.Host.Landscapes;

/// <summary>Waterfalls over a long green edge, in their own mist.</summary>
internal static class Waterfalls
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var random = pen.Random;
        var grass = light.On(0x4FA065);
        var rock = light.On(0x8A6F5E);
        var rockShade = light.On(0x574A54);
        var water = Mix(0xFFFFFF, light.On(0xBFE8F2), .25);
        pen.Fill($"M-2.4 -.1L-2.3 .78C-1.8 .92 -1.4 .8 -1 .9C-.5 1 .4 .86 .9 .94C1.4 1 1.9 .82 2.3 .86L2.4 -.1Z", rock);
        for (var i = 0; i < 14; i++)
        {
            var a = -2.2 + i * .33;
            pen.Stroke($"M{a} .72L{a + (random.Next() - .5) * .1} {.1 + random.Next() * .3}", rockShade, .03, .4);
        }
        pen.Fill(
            $"M-2.42 .74C-1.8 .98 -1.4 .82 -1 .93C-.5 1.05 .4 .9 .9 .98C1.4 1.05 1.9 .86 2.42 .9L2.4 .74C1.9 .72 1.4 .86 .9 .8" +
            $"C.4 .74 -.5 .86 -1 .76C-1.4 .7 -1.8 .8 -2.42 .62Z",
            grass);
        foreach (var (a, q) in new (double, double)[]
        {
            (-1.75, .16), (-1.15, .28), (-.42, .36), (.42, .3), (1.05, .2), (1.7, .24)
        })
        {
            var h = .84 + random.Next() * .05;
            pen.Fill(
                $"M{a - q * .8} {h}L{a - q} -.05L{a + q} -.05L{a + q * .8} {h}" +
                $"C{a + q * .3} {h + .05} {a - q * .3} {h + .05} {a - q * .8} {h}Z",
                water);
            for (var i = -2; i <= 2; i++)
                pen.Stroke(
                    $"M{a + i * q * .32} {h - .06 - random.Next() * .1}L{a + i * q * .38} {.04 + random.Next() * .2}",
                    light.On(0x7FC6DC), .022, .6);
        }
        for (var i = 0; i < 16; i++)
            pen.Ellipse(
                -2.2 + i * .29 + random.Next() * .1, random.Next() * .05 - .03, .2 + random.Next() * .14,
                .09 + random.Next() * .06, 0xFFFFFF, .42);
    }
}
