/*
 * Builds a drawing action for one named landmark: With only captures the name, and the work
 * happens once the returned action gets a Land. Painting goes from back to front, so ground,
 * landmark, swells, road, dashes and plants must keep that order. The landmark's x is also where
 * the road vanishes, so moving it moves the road and the strip kept free of plants.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A flat, dry plain; a straight road runs through it towards the landmark.</summary>
internal static class DesertRoad
{
    public static Action<Land> With(string landmark) => land =>
    {
        var (sketch, hour, light, random, height) = (land.Sketch, land.Hour, land.Light, land.Random, land.Height);
        var x = land.LandmarkX(0);
        var top = land.Horizon + 12;
        var near = light.Depth(land.Theme.Near, .04);
        sketch.Rect(0, top, land.Width, height, Gradient.Down(
            top, height, new(0, Mix(near, hour.Haze, .45)), new(.12, Mix(near, hour.Lit, .24)), new(.4, near), new(1, Mix(near, hour.Shade, .4))));
        land.PlaceLandmark(landmark, x, top + height * .016);

        for (var i = 0; i < 26; i++)
        {
            // Low swells of the ground, longer the nearer they are.
            var at = Math.Pow(random.Next(), 1.5) * .4;
            sketch.Ellipse(
                random.Next() * land.Width, top + 26 + height * at, 130 + at * 900, 5 + at * 34,
                i % 2 == 0 ? Mix(near, hour.Shade, .3) : Mix(near, hour.Lit, .4), .2);
        }
        var road = light.On(0x8A6F80);
        var far = top + height * .02;
        sketch.Polygon(
            [(x - 5, far), (x + 5, far), (x + height * .2, height), (x - height * .2, height)],
            Gradient.Down(far, height, new(0, Mix(road, hour.Haze, .4)), new(.3, road), new(1, Mix(road, hour.Shade, .4))));
        for (var i = 0; i < 10; i++)
        {
            // Squaring crowds the dashes towards the far end, as perspective does: the first
            // starts at .0004 of the stretch, the last at .8464.
            double from = far + height * .44 * Math.Pow((i + .2) / 10, 2), to = far + height * .44 * Math.Pow((i + .75) / 10, 2);
            double a = (from - far) * .012 + .8, b = (to - far) * .012 + .8;
            sketch.Polygon([(x - a, from), (x + a, from), (x + b, to), (x - b, to)], light.On(0xFFD45E));
        }

        var places = new List<(double X, double Away)>();
        for (var i = 0; i < 30; i++) places.Add((random.Next() * land.Width, .05 + Math.Pow(random.Next(), 1.3) * .36));
        // Sorted so that nearer plants paint over farther ones; the free strip widens with the
        // road, from .0525 of the height at away = .05 to .21 at .4.
        foreach (var (at, away) in places.OrderBy(place => place.Away))
            if (Math.Abs(at - x) > height * (away * .45 + .03)) land.Plant(at, top + height * away, 40 + height * away * .34, Math.Max(0, .3 - away));
    };
}
