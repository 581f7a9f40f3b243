/*
 * Builds a hillside from 17 overlapping layers, painted from the farthest to the nearest after a
 * strip of forest on the horizon. Step computes the edge of one layer, and Draw fills it, lays a
 * field along it and sets palms, hut and farmer on it by asking the edge for its height. Because
 * this happens inside the loop, the following layers can cover the feet of what stands behind
 * them.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>Rice grows on narrow steps that follow the hillsides; palms, a hut and a farmer stand on them.</summary>
internal static class RiceTerraces
{
    /// <summary>
    /// Draw and Step both divide by this, so the part runs from 0 to 16/17 and doesn't reach 1.
    /// </summary>
    private const int Steps = 17;

    public static void Draw(Land land)
    {
        var (sketch, hour, light, height, random) = (land.Sketch, land.Hour, land.Light, land.Height, land.Random);
        Tone
            far = light.Depth(0x6FB86A, .34), near = light.Depth(0x4FA63C, .02),
            middleTone = Mix(light.Tinted(0xA9E0E0), hour.Sky[2], .4);
        var woods = light.Depth(0x1F7050, .3);
        var middle = land.Width / 2;
        Edges.Forest(land.Width, land.Horizon - height * .02, 110, 300, random, 15).Fill(sketch, land.Horizon + 120, woods, Mix(woods, hour.Haze, .35));
        for (var i = 0; i < land.Width / 60; i++)
        {
            var x = random.Next() * land.Width;
            land.Plant(x, land.Horizon - height * .015 + random.Next() * 40, 100 + random.Next() * 70, .22);
        }
        land.Top = land.Horizon - height * .13;

        // One noise serves all steps; Step shifts it by only .33 per index, so neighbouring edges
        // have related curves.
        var wobble = random.NextNoise();
        for (var i = 0; i < Steps; i++)
        {
            var part = i / (double)Steps;
            var edge = Step(land, i, wobble);
            // The lip grows from 5 to about 15 units. The field reaches from .3 of it above the
            // edge to 1.5 below, and the dark line at 1.7 closes it off.
            var lip = 5 + part * 11;
            // The near tone is reached at two thirds of the way, from step 12 on.
            var tone = Mix(far, near, Math.Min(1, part * 1.5));
            var floor = land.Horizon + height * (.14 + part * .5);
            edge.Fill(sketch, floor, Mix(tone, hour.Lit, .42), Mix(tone, hour.Shade, .3), .22);
            // The field itself lies behind its lip: a strip of young rice, or of water with the sky in it.
            sketch.Polygon(
                [.. edge.Lowered(-lip * .3).Points, .. edge.Lowered(lip * 1.5).Points.Reverse()], i % 3 == 1 ? middleTone : Mix(tone, 0xE6F58A, .45), .95);
            sketch.Stroke(Outline.Along(edge.Lowered(lip * 1.7).Points), Mix(tone, hour.Shade, .5), 2 + part * 3, .7);
            if (i is 3 or 6 or 9 or 13)
            {
                for (var k = 0; k < 3; k++)
                {
                    var side = k % 2 == 0 ? 1 : -1;
                    // The frame cancels out here, so the palms stand .27 to .47 of the whole width
                    // from the middle, two on the right and one on the left.
                    var x = middle + side * land.Frame * (.27 + random.Next() * .2) * (land.Width / land.Frame);
                    land.Plant(x, edge.At(x) + 8, 150 + part * 230 + random.Next() * 50, .12 - part * .1);
                }
            }
            var (hut, farmer) = (middle + land.Side * land.Frame * .13, middle - land.Side * land.Frame * .1);
            if (i == 5) Hut(land.Pen(hut, edge.At(hut) + 8, height * .085));
            if (i == 9) Farmer.Draw(land.Pen(farmer, edge.At(farmer) + 14, height * .1));
        }
    }

    /// <summary>Both hillsides fall towards the middle, the near steps hang lower.</summary>
    private static Edge Step(Land land, int index, Noise wobble)
    {
        var part = index / (double)Steps;
        var depth = land.Height * (.012 + .42 * Math.Pow(part, 1.25));
        return Edge.Across(land.Width, 12, x =>
        {
            var away = (x - land.Width / 2) / (land.Width / 2);
            // The bowl is 0 where away equals -.12 times Side, so the valley's lowest point is a
            // little off centre. At part 0 and Side 1, the right edge gives 1.12 to the power 1.7,
            // about 1.21, times .085: a rise of about .1 of the height.
            var bowl = Math.Pow(Math.Abs(away + land.Side * .12), 1.7) * land.Height * (.085 + part * .05);
            return land.Horizon + depth - bowl - (30 + part * 44) * (wobble.At(x / 150 + index * .33) - .5);
        });
    }

    private static void Hut(Pen pen)
    {
        var light = pen.Light;
        foreach (var x in new[] { -.4, .36 }) pen.Rect(x, 0, .05, .55, light.On(0x7A5236));
        pen.Rect(-.46, .22, .92, .08, light.On(0x9A6B44));
        pen.Fill($"M-.68 .5L-.2 1H.2L.68 .5Z", light.On(0xC9A264));
        pen.Shade($"M-.68 .5L-.2 1H0V.5Z", light.Shade, .25);
    }
}
