/*
 * Paints the ice stream first, then mountains that cover its spreading sides, the ice wall at its
 * lower edge, the sea with floes and a whale, and a near bank. Draw works out the shore line, the
 * cliff height and the ice colours once and hands them to Wall and Water, so that stream, wall and
 * sea meet. The steps share land.Random, so their order also decides which numbers each one gets.
 */
using static Cardwise.Host.Landscapes.Tone;

namespace Cardwise.Host.Landscapes;

/// <summary>A glacier flows down between mountains and breaks off into the sea as a wall of blue ice.</summary>
internal static class TidewaterGlacier
{
    public static void Draw(Land land)
    {
        var (sketch, hour, light, height, random) = (land.Sketch, land.Hour, land.Light, land.Height, land.Random);
        var (middle, side) = (land.Width / 2, land.Side);
        double shore = land.Horizon + height * .085, cliff = height * .095, top = land.Horizon - height * .15;
        Tone ice = Mix(light.Tinted(0xEAF7FF), hour.Lit, .1), blue = light.Tinted(0x7CC8EC), deep = light.Tinted(0x2F8FCB), rock = light.Depth(0x5F7396, .18), dark = Mix(rock, hour.Shade, .34);
        land.Top = top - height * .02;

        // The stream of ice, with the dark lines of rubble that it carries.
        sketch.Fill(
            $"M{middle + side * 70} {top}C{middle - side * 60} {top + 100} {middle - side * 260} {land.Horizon - 90} {middle - land.Width * .6} {shore - cliff}H{middle + land.Width * .6}" +
            $"C{middle + side * 330} {land.Horizon - 80} {middle + side * 150} {top + 120} {middle + side * 130} {top}Z",
            Gradient.Down(top, shore, new(0, Mix(ice, hour.Haze, .3)), new(1, ice)));
        // Three lines on each side of the middle start 7 apart and end 150 apart, so they fan out
        // with the stream. The even ones, -2 and 2, are rubble and the odd ones blue; comparing
        // with 0 also works for negative i, where the remainder is -1.
        for (var i = -3; i <= 3; i++)
        {
            if (i == 0) continue;
            sketch.Stroke(
                $"M{middle + side * 100 + i * 7} {top + 10}C{middle + i * 26} {top + 130} {middle + i * 76 - side * 40} {land.Horizon - 60} {middle + i * 150 - side * 30} {shore - cliff}", i % 2 == 0 ? rock : blue, i % 2 == 0 ? 7 : 12, .5);
        }
        for (var i = 0; i < 60; i++)
        {
            // The power draws the cracks towards the wall: a random .5 becomes about .38 and lies
            // 42 up instead of 55.
            var (x, y) = (middle + (random.Next() - .5) * land.Frame * .8, shore - cliff - 6 - Math.Pow(random.Next(), 1.4) * 110);
            sketch.Stroke($"M{x} {y}L{x + 18 + random.Next() * 20} {y - 5}", blue, 4, .55);
        }
        foreach (var at in (int[])[-1, 1])
        {
            var x = middle + at * land.Frame * .27;
            // Runs outwards from the glacier's edge, and at, -1 or 1, mirrors it. The first point
            // lies 8 below the stream's lower edge, so the two overlap.
            Spot[] ridge = [(x, shore - cliff + 8), (x + at * 60, land.Horizon - 40), (x + at * 90, land.Horizon - height * .09), (x + at * 170, land.Horizon - height * .16), (x + at * 220, land.Horizon - height * .14), (x + at * 330, land.Horizon - height * .22), (x + at * 480, land.Horizon - height * .12), (x + at * 700, land.Horizon - height * .18), (x + at * 980, land.Horizon - height * .1), (x + at * 1500, land.Horizon - height * .14)];
            sketch.Polygon([.. ridge, (x + at * 1500, shore)], at == side ? dark : rock);
            // The first numbers are indexes of the three summits in ridge, so a point added before
            // one of them would shift its snow cap.
            foreach (var (from, size) in new[] { (3, 60), (5, 110), (7, 90) })
            {
                var peak = ridge[from];
                sketch.Polygon([peak, (peak.X + size * .7, peak.Y + size * .9), (peak.X + size * .3, peak.Y + size * .7), (peak.X, peak.Y + size * 1.2), (peak.X - size * .3, peak.Y + size * .75), (peak.X - size * .6, peak.Y + size * .9)], ice);
            }
        }

        Wall(land, shore, cliff, ice, blue, deep);
        Water(land, shore, ice, blue);
        Bank.Draw(land, land.Horizon + height * .35, 1);
    }

    private static void Wall(Land land, double shore, double cliff, Tone ice, Tone blue, Tone deep)
    {
        var (sketch, random) = (land.Sketch, land.Random);
        var left = land.Width / 2 - land.Frame * .47;
        // Columns have random widths of 24 to 68, so x moves on at the end of the body, and the
        // last column may stick out past the end.
        for (var x = left; x < left + land.Frame * .94;)
        {
            var w = 24 + random.Next() * 44;
            // Columns sink towards both ends: half height at the very end, .7 at 18 from it and
            // full height from 45 on.
            var edge = Math.Min(1, Math.Min(x - left, left + land.Frame * .94 - x) / 90 + .5);
            var h = cliff * (.8 + random.Next() * .36) * edge;
            var tone = Mix(blue, ice, random.Next() * .6);
            // One unit wider than its step, so that the next column overlaps it and no gap shows.
            sketch.Polygon([(x, shore), (x, shore - h * .94), (x + w * .3, shore - h - 6), (x + w * .8, shore - h * .97), (x + w + 1, shore - h * .9), (x + w + 1, shore)],
                Gradient.Down(shore - h, shore, new(0, Mix(tone, 0xFFFFFF, .5)), new(.4, tone), new(1, deep)));
            // A dark sliver along the left side parts each column from its neighbour.
            sketch.Polygon([(x, shore), (x, shore - h * .92), (x + w * .24, shore - h * .7), (x + w * .14, shore)], deep, .45);
            x += w;
        }
        // Foam covers the foot of the columns and reaches 20 past the wall on the left.
        sketch.Rect(left - 20, shore - 4, land.Frame * .94 + 40, 10, 0xFFFFFF, .7, 5);
    }

    private static void Water(Land land, double shore, Tone ice, Tone blue)
    {
        var (sketch, hour, height, random) = (land.Sketch, land.Hour, land.Height, land.Random);
        var water = land.Light.Tinted(0x2E86B8);
        // The gradient's ends are heights in the picture, not distances from the shore.
        sketch.Rect(0, shore + 2, land.Width, height, Gradient.Down(shore, height * .85, new(0, Mix(water, 0xBFEFFF, .5)), new(.3, water), new(1, Mix(water, hour.Shade, .5))));
        sketch.Rect(land.Width / 2 - land.Frame * .42, shore + 8, land.Frame * .84, 100, Gradient.Down(shore, shore + 110, new(0, ice, .5), new(1, ice, 0)));
        for (var i = 0; i < land.Width / 34; i++)
        {
            // One number sets both place and size, so lower floes are larger: half widths run from
            // 9.6 to 30 at the far end and from 33.6 to 105 at the near one.
            var near = random.Next();
            var (x, y, w) = (random.Next() * land.Width, shore + 26 + near * height * .2, (16 + random.Next() * 34) * (.6 + near * 1.5));
            sketch.Rect(x - w, y + w * .1, w * 2, w * .14, 0xFFFFFF, .28, 4);
            sketch.Polygon([(x - w, y + 3), (x - w * .7, y - w * .34), (x - w * .1, y - w * .62), (x + w * .5, y - w * .3), (x + w, y + 3)], ice);
            // Repeats the floe's first three points, so the blue side fits its left outline.
            sketch.Polygon([(x - w, y + 3), (x - w * .7, y - w * .34), (x - w * .1, y - w * .62), (x - w * .2, y + 3)], blue, .6);
        }

        // A whale dives between the floes.
        double at = land.Width / 2 - land.Side * land.Frame * .06, sea = shore + height * .115, s = height * .05;
        Tone skin = land.Light.On(0x2C3A54);
        // The tail is measured in s from the point where it leaves the water, and its tips rise 2
        // * s, a tenth of the height.
        sketch.Fill(
            $"M{at - s * .16} {sea}C{at - s * .1} {sea - s * .7} {at - s * .1} {sea - s} {at - s * .1} {sea - s * 1.2}C{at - s * .5} {sea - s * 1.3} {at - s * 1} {sea - s * 1.5} {at - s * 1.1} {sea - s * 2}" +
            $"C{at - s * .7} {sea - s * 1.86} {at - s * .2} {sea - s * 1.9} {at} {sea - s * 1.6}C{at + s * .2} {sea - s * 1.9} {at + s * .7} {sea - s * 1.86} {at + s * 1.1} {sea - s * 2}" +
            $"C{at + s} {sea - s * 1.5} {at + s * .5} {sea - s * 1.3} {at + s * .1} {sea - s * 1.2}C{at + s * .1} {sea - s} {at + s * .1} {sea - s * .7} {at + s * .16} {sea}Z", skin);
        // Comes after the tail to hide its flat cut at the water line.
        sketch.Ellipse(at, sea, s * .9, s * .11, 0xFFFFFF, .8);
    }
}
