/*
 * Builds a headland that rises from the water around the landmark, then sets sailboats on the open
 * side. Rock computes an edge, keeps the part above the water and closes it with a curved
 * waterline; its local Body fills that outline twice, first bare and then with grass. Trees and
 * the landmark ask the same edge for their height. Noise, trees and boats draw from one random
 * source, so their order shapes the picture.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>The first composition where there is water: a headland carries the landmark, boats sail beside it.</summary>
internal static class Headland
{
    /// <summary>Draws everything up to the near banks and tells where those begin.</summary>
    public static double Draw(Land land, double landmarkX, string landmark)
    {
        var sea = land.Horizon + 16;
        // These two landmarks get no headland, and since Rock is what places a landmark, they are
        // not placed here either.
        if (landmark is not ("bridge" or "boat")) Rock(land, landmarkX, landmark, sea);

        var random = land.Random;
        // The random number is drawn just when the theme names no count; it gives one or two
        // boats. Boats.Colours needs an entry for each.
        var count = land.Theme.Boats ?? 1 + random.Next(2);
        for (var i = 0; i < count; i++)
        {
            // Boats go to the half without the landmark: from .62 of the width outwards, or from
            // .38 down.
            var x = land.Width * (landmarkX < land.Width / 2 ? .62 + i * .13 : .38 - i * .13) + (random.Next() - .5) * 50;
            Boats.Sailboat(land, x, sea + 70 + i * 62 + random.Next() * 14, 56 + i * 26, Boats.Colours[i]);
        }
        return land.Horizon + land.Height * .16;
    }

    private static void Rock(Land land, double landmarkX, string landmark, double sea)
    {
        var (sketch, random, hour) = (land.Sketch, land.Random, land.Hour);
        var rise = land.Height * .088;
        var floor = sea + 44;
        var room = land.Height * Landmark.Get(landmark).Room;
        var reach = Math.Max(land.Frame * .4, room * 2);
        var tone = Mix(land.Light.Depth(land.Theme.Middle, .2), hour.Lit, .2);

        // A long slope towards the near side of the picture, a cliff towards the open water.
        var slopeSide = landmarkX < land.Width / 2 ? -1 : 1;
        var noise = random.NextNoise();
        var edge = Edge.Across(land.Width, 10, x =>
        {
            var onSlope = (x - landmarkX) * slopeSide > 0;
            var away = Math.Abs((x - landmarkX) / (reach * (onSlope ? 1.9 : .84)));
            // The slope reaches 1.9 times `reach`, the cliff .84. Beyond that the height is held
            // at 0, as the fractional power of a negative number is not a number.
            var height = Math.Max(0, 1 - Math.Pow(away, onSlope ? 2 : 2.6));
            return sea + 40 - rise * Math.Pow(height, .72) * (1 + .22 * (noise.At(x / 70) - .5));
        });
        // Drops the flat stretches at sea + 40. The lines below need at least one point left,
        // which the rise at the landmark gives.
        Spot[] dry = [.. edge.Points.Where(point => point.Y < sea + 38)];
        double left = dry[0].X - 8, right = dry[^1].X + 8;

        // Seen from a little above, the waterline bends towards the viewer, in and out of small bays.
        var bays = random.NextNoise();
        // Runs from right to left, so it closes the outline after the dry points, which run from
        // left to right. The root is 0 at both ends and 1 in the middle, where the line lies 12 to
        // 28 below the floor.
        Spot[] waterline = [.. Enumerable.Range(0, 41).Select(i => i / 20.0 - 1).Select(at => new Spot(
            (left + right) / 2 - at * (right - left) / 2, floor - 8 + (20 + 16 * bays.At(at * 5 + 9)) * Math.Sqrt(1 - at * at)))];
        // Foam: the waterline and its reverse, lowered by up to 9 in the middle and by nothing at
        // the ends.
        sketch.Polygon(
            [.. waterline, .. waterline.Reverse().Select((point, i) => new Spot(point.X, point.Y + 9 * Math.Sin(i * Math.PI / 40)))], 0xFFFFFF, .5);
        Body(_ => 0, Gradient.Down(sea - rise, floor, new(0, tone), new(1, Mix(tone, hour.Shade, .12))));
        var grass = random.NextNoise();
        var foot = land.Theme.Sand is { } sand ? Mix(land.Light.Tinted(sand), hour.Shade, .1) : Mix(tone, hour.Shade, .46);
        // The grass starts 16 to 56 below the edge, which leaves a lighter rim along the top.
        Body(x => 16 + 40 * grass.At(x / 95), Gradient.Down(
            sea - rise, floor, new(0, Mix(tone, hour.Shade, .2)), new(.8, Mix(tone, hour.Shade, .36)), new(1, foot)));

        var trees = new List<double>();
        for (var i = 0; i < 16; i++)
        {
            var x = landmarkX + (random.Next() - .5) * reach * 1.55;
            if (Math.Abs(x - landmarkX) > room + land.Height * .02) trees.Add(x);
        }
        foreach (var x in trees.Where(x => edge.At(x) < sea + 30)) land.Plant(x, edge.At(x) + 5, 46 + random.Next() * 36, .2);

        // The whole of its foot is on the ground, also where that falls away.
        var lowest = new[] { -.85, 0, .85 }.Max(part => edge.At(landmarkX + part * room));
        land.PlaceLandmark(landmark, landmarkX, lowest + 5);

        var reflection = Mix(land.Light.Depth(land.Theme.Middle, .2), hour.Shade, .4);
        // The first strip lies at floor + 34, below the deepest waterline; each next one is 24
        // shorter at both ends and fainter.
        for (var i = 0; i < 4; i++)
            sketch.Rect(left + (right - left) * .1 + i * 24, floor + 34 + i * 11, (right - left) * .8 - i * 48, 6, reflection, .26 - i * .05, 3);

        void Body(Func<double, double> lower, Gradient ink) => sketch.Fill(
            Outline.Through(
                [.. dry.Select(point => new Spot(point.X, Math.Min(floor, point.Y + lower(point.X)))), .. waterline]),
            ink);
    }
}
