/*
 * Paints the open sea, a small islet far off, the main island with the landmark and, last, the
 * shore in front. Island builds both islands from one recipe and returns the edge of their green
 * top, which the callers use to stand trees and the landmark on the ground. Shore makes its own
 * edge and needs nothing from the islands but the random source, whose state depends on what was
 * drawn before. Side decides which half gets the islet and which corner the shore.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>Composition 2: the open sea, one island with the landmark, a strip of shore at the bottom.</summary>
internal static class IslandView
{
    public static void Draw(Land land, double landmarkX, string landmark)
    {
        var sea = land.Horizon + 16;
        Sea.Draw(land, open: true);
        Islet(land, land.Width * (land.Side > 0 ? .86 : .14), sea + land.Height * .022);

        var x = landmarkX;
        // A landmark that stands in water takes the place of the main island, and with it go the
        // trees, the reflection and the boats.
        if (Landmark.Get(landmark).InWater) land.PlaceLandmark(landmark, x, sea + land.Height * .117);
        else MainIsland(land, x, sea, landmark);
        Shore(land);
    }

    private static void MainIsland(Land land, double x, double sea, string landmark)
    {
        var (sketch, random) = (land.Sketch, land.Random);
        var y = sea + land.Height * .072;
        var room = land.Height * Landmark.Get(landmark).Room;
        var reach = Math.Max(land.Frame * .3, room * 1.2);
        var ground = Island(land, x, y, reach, land.Height * .058, large: true);
        var trees = new List<double>();
        // All places are drawn before the first tree is planted. Those too close to the landmark
        // are dropped, so there may be fewer than 14 trees.
        for (var i = 0; i < 14; i++)
        {
            var at = x + (random.Next() - .5) * reach * 1.8;
            if (Math.Abs(at - x) > land.Height * .02 + room) trees.Add(at);
        }
        foreach (var at in trees) land.Plant(at, ground.At(at) + 5, 44 + random.Next() * 38, .14);

        land.PlaceLandmark(landmark, x, ground.At(x) + 7);

        var reflection = Mix(land.Light.Depth(land.Theme.Middle, .14), land.Hour.Shade, .4);
        // Each strip is .15 of the reach shorter at both ends, so the stack narrows around x from
        // 1.74 to .54 of the reach.
        for (var i = 0; i < 5; i++)
            sketch.Rect(
                x - reach * (.87 - i * .15), y + 16 + i * 13, reach * (1.74 - i * .3), 6, reflection, .24 - i * .04,
                3);
        for (var i = 0; i < (land.Theme.Snow ? 1 : 3); i++)
        {
            // With Side at 1 the boats start from .8, .64 and .48 of the width, larger the nearer
            // they are.
            var at = land.Width * (.5 + land.Side * (.3 - i * .16)) + (random.Next() - .5) * 60;
            Boats.Sailboat(land, at, sea + land.Height * (.062 + i * .048), 54 + i * 34, Boats.Colours[i]);
        }
    }

    private static void Islet(Land land, double x, double y)
    {
        var (width, height) = (land.Width * .075, land.Height * .016);
        var ground = Island(land, x, y, width, height, large: false);
        for (var i = 0; i < 2; i++)
        {
            var at = x + (land.Random.Next() - .5) * width * .9;
            land.Plant(at, ground.At(at) + 4, height * (1 + land.Random.Next() * .5), .2);
        }
    }

    /// <summary>Shallows, a beach, a cliff and a green top, whose edge is returned.</summary>
    private static Edge Island(Land land, double x, double y, double w, double h, bool large)
    {
        var (sketch, random, theme, hour, light) = (land.Sketch, land.Random, land.Theme, land.Hour, land.Light);
        const int steps = 40;
        var noise = random.NextNoise();
        var top = new List<Spot>();
        for (var i = 0; i <= steps; i++)
        {
            var at = i / (double)steps * 2 - 1;
            // The cube keeps a large island flat on top and steep at its ends: halfway out it
            // still has .875, where the square gives a small one .75. At both ends the height is
            // 0, so the top meets the waterline.
            var height = Math.Max(0, 1 - Math.Pow(Math.Abs(at), large ? 3 : 2));
            top.Add((x + at * w, y - h * Math.Pow(height, .62) * (.86 + .28 * noise.At(i / 6.0))));
        }

        var water = light.Tinted(theme.Water ?? 0x2A9DB8);
        var sand = light.Tinted(theme.Sand ?? 0xF2DBB0);
        // Three ellipses, each smaller than the last, leave rings of shallow water, paler water
        // and sand around the island.
        sketch.Ellipse(x, y + w * .03, w * 1.34, w * .13, Mix(water, 0xBFF3EE, .5), .35);
        sketch.Ellipse(x, y + w * .02, w * 1.17, w * .09, Mix(water, 0xE4FFF8, .6), .5);
        sketch.Ellipse(x, y, w * 1.06, w * .055, Mix(sand, hour.Lit, .2));

        var green = Mix(light.Depth(theme.Middle, .14), light.Depth(theme.Near, .06), .4);
        sketch.Polygon([.. top], Gradient.Down(y - h, y, new(0, Mix(green, hour.Lit, .28)), new(1, Mix(green, hour.Shade, .12))));

        var rock = Mix(theme.Snow ? 0xC9DDEE : light.Tinted(0xC9A98A), hour.Shade, .12);
        // The cliff begins .34 to .74 of the island's height below the top edge, but not below the
        // waterline. It reads the noise from 20 on, away from the stretch that shaped the top, so
        // the two lines do not run in parallel.
        List<Spot> cliff = [.. top.Select((point, i) => new Spot(point.X, Math.Min(y, point.Y + h * (.34 + .4 * noise.At(20 + i / 4.0)))))];
        sketch.Polygon(
            [.. cliff, (x + w, y), (x - w, y)], Gradient.Down(y - h * .5, y, new(0, rock), new(1, Mix(rock, hour.Shade, .34))));
        for (var i = 0; i < (large ? 15 : 4); i++)
        {
            // Picks from points 3 to 36 of 0 to 40, which leaves out the thin ends. Where the rock
            // is 12 high or less no crack is drawn; elsewhere it ends at .5 to .9 of the depth,
            // above the water.
            var from = cliff[3 + random.Next(steps - 6)];
            var depth = y - from.Y;
            if (depth > 12)
            {
                sketch.Stroke(
                    $"M{from.X} {from.Y + 4}L{from.X + (random.Next() - .5) * 12} {from.Y + depth * (.5 + random.Next() * .4)}",
                    Mix(rock, hour.Shade, .45), 3, .5);
            }
        }
        // Keeps the points more than a tenth of the half width from the middle, on the side
        // opposite to Side, and darkens the rock and beach below them.
        List<Spot> shaded = [.. cliff.Where(point => (point.X - x) * land.Side < -w * .1)];
        if (shaded.Count > 3) sketch.Polygon([.. shaded, (shaded[^1].X, y), (shaded[0].X, y)], hour.Shade, .16);
        sketch.Rect(x - w * 1.02, y - 2, w * 2.04, 6, 0xFFFFFF, .5, 3);
        return new(top);
    }

    /// <summary>Sand and a green bank in one corner; the rest stays water.</summary>
    public static void Shore(Land land)
    {
        var (sketch, random, theme, hour, light) = (land.Sketch, land.Random, land.Theme, land.Hour, land.Light);
        var noise = random.NextNoise();
        var edge = Edge.Across(land.Width, 12, x =>
        {
            // Counts from the corner that holds the land: 0 there, 1 at the far side.
            var away = land.Side > 0 ? x / land.Width : 1 - x / land.Width;
            // Falls from about .695 of the height in the corner to .865 from .89 of the width on.
            // The clamp keeps the power from getting a negative base.
            return land.Height * (.865 - .17 * Math.Pow(Math.Max(0, 1 - away * 1.12), 1.7)) - 18 * noise.At(x / 150);
        });
        var water = light.Tinted(theme.Water ?? 0x2A9DB8);
        var sand = light.Tinted(theme.Sand ?? 0xF2DBB0);
        var near = light.Depth(theme.Near, .06);
        // Water, sand and grass are filled one over the other down to the bottom, each starting
        // lower, so a rim of each stays in sight.
        edge.Lowered(-30).Fill(sketch, land.Height, Mix(water, 0xFFFFFF, .6), water, .2);
        edge.Lowered(-20).Fill(sketch, land.Height, Mix(sand, hour.Lit, .3), Mix(sand, hour.Shade, .2));
        var grass = new Edge([.. edge.Points.Select(point => new Spot(point.X, point.Y + 14 + 26 * noise.At(point.X / 90)))]);
        grass.Fill(sketch, land.Height, Mix(near, hour.Lit, .26), Mix(near, hour.Shade, .36), .4);
        Ground.Grass(land, edge, land.Height * .09, Mix(near, hour.Lit, .5), 1);

        var places = new List<double>();
        for (var i = 0; i < 8; i++)
        {
            // The power draws plants towards the corner: .5 becomes .22 of the width, and none
            // stands beyond .62.
            var inwards = Math.Pow(random.Next(), 1.5) * .62;
            places.Add(land.Width * (land.Side > 0 ? inwards : 1 - inwards));
        }
        // Sorted by height in the picture, so nearer plants cover those behind them. Sizes are
        // drawn in this order, from 96 to 160.
        foreach (var x in places.OrderBy(edge.At)) land.Plant(x, edge.At(x) + 26, 128 * (.75 + random.Next() * .5), 0);
    }
}
