/*
 * Paints the mountain with its cloud, a belt of forest over its foot, the city, and then the bay
 * with boats and a near bank. Draw sets the order and hands each part its place; Mountain calls
 * Cloth at its end so that the cloud lies over rock and slopes. City draws in picture units,
 * Mountain and Cloth mostly in pen units, where y grows upwards. The mountain's noise, the city
 * and the forest share the Land's random numbers, so their order matters.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A mountain as flat as a table, with a cloth of cloud, over a white city on a bay.</summary>
internal static class TableMountain
{
    public static void Draw(Land land)
    {
        var (sketch, hour, light, height, random) = (land.Sketch, land.Hour, land.Light, land.Height, land.Random);
        var shore = land.Horizon + height * .052;
        Mountain(land.Pen(land.Width / 2, land.Horizon + 40, height * .195), hour);
        land.Top = land.Horizon - height * .24;

        var woods = light.Depth(0x4F8A58, .2);
        Edges.Forest(land.Width, land.Horizon + 40, 40, 260, random, 11).Fill(sketch, shore, woods, Mix(woods, hour.Haze, .2));
        City(land, shore);
        // A theme without a water colour falls back to the fixed one.
        Sea.Calm(land, shore, light.Tinted(land.Theme.Water ?? 0x1C8FB4));
        sketch.Rect(0, shore - 2, land.Width, 6, 0xFFFFFF, .6);
        // The boats lie 60, 146 and 100 units below the shore, so they don't form a straight line.
        for (var i = 0; i < 3; i++)
            Boats.Sailboat(
                land, land.Width / 2 + (i - 1) * land.Frame * .2, shore + 60 + i % 2 * 66 + i * 20, 74 + i * 20, Boats.Colours[i]);
        Bank.Draw(land, land.Horizon + height * .32, 1);
    }

    private static void City(Land land, double shore)
    {
        for (double x = -10; x < land.Width; x += 15 + land.Random.Next() * 16)
        {
            // This is 1 in the middle of the picture and 0 from .4 of the frame outwards. It lets
            // houses, otherwise 16 to 42 units high, grow to as much as 112 in the centre.
            var middle = Math.Max(0, 1 - Math.Abs(x - land.Width / 2) / (land.Frame * .4));
            var (w, h) = (18 + land.Random.Next() * 18, 16 + land.Random.Next() * 26 + middle * land.Random.Next() * 70);
            var wall = land.Light.On(land.Random.Pick(Fronts.White.Walls), .08);
            land.Sketch.Rect(x, shore - h, w, h, wall);
            // The shadow covers two fifths of the wall, on the left when Side is positive and on
            // the right otherwise.
            land.Sketch.Rect(land.Side > 0 ? x : x + w * .6, shore - h, w * .4, h, land.Light.Shade, .18);
            // Window rows start 6 units below the roof and stop 8 above the shore. Even the lowest
            // house, 16 units high, gets one, at 10 above the shore.
            for (var y = shore - h + 6; y < shore - 8; y += 11) land.Sketch.Rect(x + w * .2, y, w * .5, 4, land.Light.Window, .7);
        }
    }

    private static void Mountain(Pen pen, Hour hour)
    {
        Tone rock = pen.Light.On(0xB09484, .14), dark = Mix(rock, hour.Shade, .4), green = pen.Light.On(0x7FA06A, .16);
        pen.Fill(
            $"M-6 0L-3 .1L-2.2 .2L-1.62 .62L-1.5 .74L-1.4 .7L-1.28 .54L-1.14 .58L-1.02 .9L-.94 .965L-.5 .98L.1 .965L.7 .985" +
            $"L.96 .96L1.02 .86L1.12 .56L1.3 .4L1.46 .42L1.56 .64L1.66 .66L1.78 .4L2.2 .2L3 .1L6 0Z",
            rock);
        // The remainders by 3 and 2 vary the clefts in a pattern that repeats after six, without
        // using random numbers.
        for (var i = 0; i < 17; i++)
        {
            var x = -.95 + i * .115;
            pen.Fill(
                $"M{x} {.93 - i % 3 * .02}L{x + .035} {.88 - i % 2 * .05}L{x + .06} {.5 + i % 3 * .05}" +
                $"L{x + .0} {.56 - i % 2 * .06}L{x - .02} .72Z",
                dark, .6);
        }
        pen.Stroke($"M-1.02 .8L-.4 .82L.3 .8L1.04 .81M-1.06 .68L-.3 .69L.5 .67L1.08 .69", dark, .012, .5);

        // Green slopes roll down from the cliffs, each lower one darker; gullies run between them.
        foreach (var (start, high, low, part) in new[] { (0.0, .54, .2, 0.0), (2.3, .4, .12, .16), (5.1, .25, .07, .32) })
        {
            var noise = pen.Random.NextNoise();
            // Gives the height of the slope at x. The exponential is 1 in the middle, about .37 at
            // 1.75 and almost 0 at 6, where about half of low is left. In the first slope, a noise
            // of .5 gives .1 + .44 * .92 + .01, about .51, at x = 0.
            double Slope(double x) =>
                low * .5 + (high - low * .5) * Math.Exp(-Math.Pow(Math.Abs(x) / 1.75, 3)) * (.74 + .36 * noise.At(x * 2.3 + 20 + start)) + .02 * noise.At(x * 9 + 60);
            var tone = Mix(green, hour.Shade, part);
            // The 241 points run from -6 to 6 in steps of .05, so they meet the closing corners of
            // the path.
            var edge = Enumerable.Range(-120, 241).Select(i => new Spot(i * .05, Slope(i * .05)));
            pen.Fill($"M-6 0L{edge}L6 0Z", tone);
            for (var x = -1.9; x < 1.9; x += .2 + pen.Random.Next() * .2)
            {
                // The gully takes its top from the same Slope as the outline, so it begins just
                // below the crest; its lean grows with x and points away from the middle.
                double y = Slope(x), lean = x * .12 + (pen.Random.Next() - .5) * .1, width = .05 + pen.Random.Next() * .07;
                pen.Fill(
                    $"M{x} {y - .02}C{x + width} {y * .7} {x + lean + width} {y * .5} {x + lean + width * 1.6} {y * .3}" +
                    $"C{x + lean} {y * .4} {x - width * .2} {y * .7} {x} {y - .02}Z",
                    hour.Shade, .12);
            }
        }
        Cloth(pen, Mix(0xFFFFFF, hour.Cloud, .4));
    }

    /// <summary>The cloud lies on the table, pours over its edge and melts away on the cliffs.</summary>
    private static void Cloth(Pen pen, Tone cloud)
    {
        // The pen is taken apart because the gradients and ellipses below need picture units: a
        // height y in the pen becomes foot - y * size.
        var (sketch, middle, foot, size) = pen;
        var noise = pen.Random.NextNoise();
        for (var i = 0; i < 60; i++)
        {
            // It falls far where the edge is low, and hardly at all elsewhere.
            double x = -.97 + i * .033, top = .99, fall = .05 + .3 * Math.Pow(noise.At(i * .21), 2) + pen.Random.Next() * .05, half = .05 + pen.Random.Next() * .03;
            // The strand is densest at the edge and fully clear at its lower end, so it has no
            // visible tip.
            pen.Fill(
                $"M{x - half} {top}C{x - half * 1.1} {top - fall * .5} {x - half * .6} {top - fall} {x} {top - fall}" +
                $"C{x + half * .6} {top - fall} {x + half * 1.1} {top - fall * .5} {x + half} {top}Z",
                Gradient.Down(foot - top * size, foot - (top - fall) * size, new(0, cloud, .6), new(.5, cloud, .3), new(1, cloud, 0)));
        }
        for (var i = 0; i < 34; i++)
        {
            // The last factor is 1.15 in the middle and about .25 at both ends, so the cloud thins
            // out towards the corners of the table.
            double x = -.95 + i * .0576, bulge = .035 + .07 * noise.At(i * .5 + 40) * (1.15 - x * x), width = bulge * 1.7, y = .985;
            sketch.Ellipse(middle + x * size, foot - y * size, width * size, bulge * size, Gradient.Down(
                foot - (y + bulge) * size, foot - (y - bulge) * size, new(0, cloud, .95), new(.45, cloud, .8), new(1, cloud, 0)));
        }
    }
}
