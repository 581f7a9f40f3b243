/*
 * Paints a row of rounded towers whose gaps, places, sizes and leans come from the land's shared
 * random numbers. A tower is built in layers: the body, then the shaded flank, then the tree
 * crowns, so later shapes cover earlier ones. Ranges calls Draw for its karst backdrop and asks
 * for one tower more on nearer rows.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>Steep round towers of rock with trees on top.</summary>
internal static class Karst
{
    public static void Draw(Land land, double y, double height, int count, Tone tone, Tone green)
    {
        var (sketch, random, hour) = (land.Sketch, land.Random, land.Hour);
        var step = land.Width / count;
        var foot = y + 30;
        // Both ends count, so a count of 4 gives five places, the outer two centred near the
        // picture's edges.
        for (var i = 0; i <= count; i++)
        {
            if (random.Next() < .16) continue;
            var x = i * step + (random.Next() - .5) * step * .5;
            var w = step * (.34 + random.Next() * .24);
            var h = height * (.4 + random.Next() * .62);
            var lean = (random.Next() - .5) * .2;
            sketch.Fill(
                $"M{x - w * .62} {foot}C{x - w * .6} {y - h * .4} {x - w * (.5 + lean)} {y - h} {x + lean * w} {y - h}" +
                $"C{x + w * (.5 - lean)} {y - h} {x + w * .52} {y - h * .45} {x + w * .66} {foot}Z",
                Gradient.Down(y - h, foot, new(0, Mix(tone, hour.Lit, .12)), new(1, Mix(tone, hour.Haze, .62))));

            // Points away from land.Side; the flank starts at the same leaning summit as the body,
            // so both paths must change together.
            var far = -land.Side * w;
            var shade = Mix(tone, hour.Shade, .3);
            sketch.Fill(
                $"M{x + lean * w} {y - h}C{x + far * .5} {y - h} {x + far * .54} {y - h * .42} {x + far * .62} {foot}" +
                $"H{x + far * .1}C{x + far * .2} {y - h * .3} {x + far * .05} {y - h * .6} {x + lean * w} {y - h}Z",
                Gradient.Down(y - h, y, new(0, shade, .75), new(1, shade, 0)));
            for (var tree = 0; tree < 6; tree++)
            {
                sketch.Circle(
                    x + lean * w + (tree - 2.5) * w * .12, y - h + Math.Abs(tree - 2.5) * h * .035 + 3, w * .1,
                    Mix(green, hour.Lit, tree % 2 == 0 ? .04 : .18), .85);
            }
        }
    }
}
