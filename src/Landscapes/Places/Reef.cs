/*
 * Paints from the surface downwards and from far to near: sky strip, water, light shafts, a
 * distant reef, fish and turtle, then the sea floor with its corals and three larger fish. Later
 * shapes cover earlier ones, so the order of the blocks is the order of depth. The Coral helper
 * serves both reefs, and the callers show distance by mixing its colour with the deep water tone.
 * Layout and shapes draw on the one random source of the Land.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A coral reef under clear water, with a turtle and many fish; above it a strip of sky and an island.</summary>
internal static class Reef
{
    /// <summary>
    /// The callers pick an entry by a random index below the array's length, so colours can be
    /// added without touching them.
    /// </summary>
    private static readonly Tone[] Corals = [0xF0627A, 0xF7934C, 0xB35FC4, 0xF6C445, 0xE5486B, 0x6ED0B0];

    public static void Draw(Land land)
    {
        var (sketch, hour, light, random, height, width) = (land.Sketch, land.Hour, land.Light, land.Random, land.Height, land.Width);
        var surface = land.Horizon + height * .035;
        Tone bright = light.Tinted(0x59DDD6), deep = light.Tinted(0x0E6FA8);
        // The gradient ends at the surface but the rectangle goes on below it, so no gap shows
        // under the troughs of the waves, which reach at most 12 units down.
        sketch.Rect(
            0, land.Horizon, width, height * .1, Gradient.Down(land.Horizon, surface, new(0, 0x7FD6DE), new(1, 0x1FA3C2)));
        var waves = Edge.Across(width, 12, x => surface + 7 * Math.Sin(x / 63) + 5 * Math.Sin(x / 29));
        waves.Fill(sketch, height, bright, deep, .3);
        sketch.Stroke(Outline.Along(waves.Points), 0xFFFFFF, 6, .75);

        // Nine shafts fan out: the foot of shaft 1 is not shifted, that of shaft -3 moves 360
        // units to the left and that of shaft 5 as far to the right. The gradient is fully clear
        // at .72 of the height, before the polygon ends at .74, so no lower edge shows.
        for (var i = -3; i < 6; i++)
        {
            var x = land.SunX + i * 150 + random.Next() * 50;
            double spread = 40 + random.Next() * 70, away = (i - 1) * 90;
            sketch.Polygon(
                [(x, surface + 20), (x + 50, surface + 20), (x + away + spread + 70, height * .74), (x + away, height * .74)],
                Gradient.Down(surface, height * .72, new(0, 0xFFFFFF, .2), new(1, 0xFFFFFF, 0)));
        }

        var far = Edges.Hills(width, height * .66, 150, 260, random);
        far.Fill(sketch, height * .8, Mix(light.Tinted(0x3F9DB8), deep, .3), deep);
        for (var i = 0; i < width / 42; i++)
        {
            var x = random.Next() * width;
            // The root sits 14 units below the ridge line, so the coral doesn't float where the
            // ground slopes.
            Coral(land, x, far.At(x) + 14, 46 + random.Next() * 40, Mix(Corals[random.Next(Corals.Length)], deep, .58));
        }

        var middle = width / 2;
        // The school stays between .42 and .465 of the height, and the turtle painted next goes
        // over it.
        for (var i = 0; i < 15; i++)
            ReefFish.Draw(
                sketch, middle - land.Frame * .05 + (random.Next() - .5) * land.Frame * .6, height * (.42 + random.Next() * .045), 34, 0xFFD644, 0xFFF3B4);
        SeaTurtle.Draw(land.Pen(middle, height * .53, land.Frame * .54));

        // The floor rises towards both sides, so that the middle stays open water.
        var noise = random.NextNoise();
        // Apart from the noise, the floor lies at .75 of the height in the middle and at .63 from
        // half a frame outwards. A quarter frame out, the squared ratio is .25, which gives .72.
        var floor = Edge.Across(width, 14, x =>
            height * (.75 - .12 * Math.Min(1, Math.Pow(Math.Abs(x - middle) / (land.Frame * .5), 2))) - 50 * noise.At(x / 130));
        var sand = light.Tinted(0xE9D9A6);
        floor.Fill(sketch, height, Mix(sand, bright, .3), Mix(sand, deep, .7), .2);
        // Rows run from back to front: each stands 60 units lower, is larger, and takes less of
        // the deep tone, .24, .17 and then .10.
        for (var row = 0; row < 3; row++)
        {
            for (var x = random.Next() * 80; x < width; x += 70 + random.Next() * 90)
                Coral(
                    land, x, floor.At(x) + 14 + row * 60, 84 + row * 14 + random.Next() * 70,
                    Mix(Corals[random.Next(Corals.Length)], deep, .24 - row * .07));
        }
        ReefFish.Draw(sketch, middle - land.Frame * .19, height * .645, 88, 0xFF7A2E, 0xFFFFFF);
        ReefFish.Draw(sketch, middle + land.Frame * .2, height * .665, -72, 0xFF7A2E, 0xFFFFFF);
        ReefFish.Draw(sketch, middle + land.Frame * .27, height * .46, 76, 0x3466D8, 0xFFDA4A);
        land.Top = height * .375;
    }

    /// <summary>
    /// Grows one of four shapes upwards from its foot at x and y, all scaled by size. The shape is
    /// drawn by lot, and the tubes take three more random numbers, so the choice also shifts what
    /// later corals get.
    /// </summary>
    private static void Coral(Land land, double x, double y, double size, Tone tone)
    {
        var (sketch, random) = (land.Sketch, land.Random);
        var dark = Mix(tone, land.Hour.Shade, .3);
        switch (random.Next(4))
        {
            case 0:
                sketch.Ellipse(x, y, size * .6, size * .48, dark);
                sketch.Ellipse(x, y - size * .05, size * .52, size * .4, tone);
                for (var i = -2; i <= 2; i++)
                    sketch.Stroke(
                        $"M{x + i * size * .1} {y}Q{x + i * size * .26} {y - size * .2} {x + i * size * .12} {y - size * .4}",
                        dark, size * .03, .5);
                break;
            case 1:
                for (var i = -2; i <= 2; i++)
                {
                    // The middle branch has the full size and the outermost .72 of it, which
                    // rounds the crown.
                    double tip = x + i * size * .24, top = y - size * (1 - .14 * Math.Abs(i));
                    sketch.Stroke(
                        $"M{x} {y}Q{x + i * size * .22} {y - size * .3} {tip} {top}M{x + i * size * .17} {y - size * .42}" +
                        $"L{x + (i + .7) * size * .24} {top + size * .16}",
                        tone, size * .085);
                }
                break;
            case 2:
                for (var i = -1; i <= 1; i++)
                {
                    // The middle tube is .9 to 1.06 of the size tall and the outer ones .68 to
                    // .84; the dark ellipse just under the top makes each look hollow.
                    double at = x + i * size * .26, tall = size * (.9 - .22 * Math.Abs(i) + random.Next() * .16);
                    sketch.Rect(at - size * .12, y - tall, size * .24, tall, tone, 1, size * .1);
                    sketch.Ellipse(at, y - tall + size * .07, size * .11, size * .05, dark);
                }
                break;
            default:
                sketch.Fill(
                    $"M{x} {y}C{x - size * .9} {y - size * .4} {x - size * .6} {y - size * 1.1} {x} {y - size}" +
                    $"C{x + size * .6} {y - size * 1.1} {x + size * .9} {y - size * .4} {x} {y}Z",
                    tone);
                // The ribs stop at .86 of the size, short of the fan's upper rim at 1.
                for (var i = -2; i <= 2; i++)
                    sketch.Stroke(
                        $"M{x} {y}Q{x + i * size * .2} {y - size * .4} {x + i * size * .22} {y - size * .86}",
                        dark, size * .035, .7);
                break;
        }
    }
}
