/*
 * Paints three bands of land from far to near, each over the lower part of the one before. Band
 * sets one band's edge, fills it and adds what belongs on it: dune ridges or furrows, a road,
 * plants and, in the first band, the landmark. What is painted before the fill is partly hidden by
 * it, what comes after lies on top. Draw then returns the height where the near banks take over.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>The first composition where there is no water: three broad bands of fields or dunes come closer.</summary>
internal static class Fields
{
    /// <summary>
    /// One entry for each band, as parts of the width. Each band starts where the last one ended
    /// (.4, then .6), which joins the pieces into one winding road.
    /// </summary>
    private static readonly (double From, double To)[] RoadBends = [(.56, .4), (.4, .6), (.6, .42)];

    /// <summary>Draws everything up to the near banks and tells where those begin.</summary>
    public static double Draw(Land land, double landmarkX, string landmark)
    {
        land.Sketch.Rect(0, land.Horizon + 30, land.Width, land.Height, land.Light.Depth(land.Theme.Middle, .32));
        for (var band = 0; band < 3; band++) Band(land, band, landmarkX, landmark);
        // The third band is filled to beyond this height, so no gap opens above the banks.
        return land.Horizon + land.Height * .22;
    }

    private static void Band(Land land, int band, double landmarkX, string landmark)
    {
        var (sketch, random, theme, hour, light) = (land.Sketch, land.Random, land.Theme, land.Hour, land.Light);
        var y = land.Horizon + 62 + band * land.Height * .068;
        var tone = Mix(light.Depth(theme.Middle, .2), light.Depth(theme.Near, .06), band / 3.0);
        var edge = theme.Dunes
            ? Edges.Dunes(land.Width, y, 92 + band * 26, 560 + band * 170, random)
            : Edges.Hills(land.Width, y, 64 + band * 16, 420 + band * 90, random);

        // In the dunes the landmark is half hidden behind the first one.
        if (band == 0 && theme.Dunes) land.PlaceLandmark(landmark, landmarkX, y + 4);
        // Filled .13 of the height deep while the next band starts .068 lower, so the bands
        // overlap.
        edge.Fill(
            sketch, y + land.Height * .13, Mix(tone, hour.Lit, .26 - band * .05), Mix(tone, hour.Haze, theme.Dunes ? .12 : .2));
        if (theme.Dunes) DuneRidges(land, edge, Mix(tone, hour.Shade, .36));
        else if (theme.Farmland) Rows(land, edge, y, Mix(tone, hour.Shade, .25), band);
        if (theme.Road is { } road)
        {
            var (from, to) = RoadBends[band];
            Ground.Road(land, edge, land.Width * from, land.Width * to, y + land.Height * .12, 9 + band * 9, road);
        }
        // On fields the ground is already painted, so the landmark stands on the edge, sunk by 8.
        if (band == 0 && !theme.Dunes) land.PlaceLandmark(landmark, landmarkX, edge.At(landmarkX) + 8);

        // Of the dunes, the nearest band alone bears plants.
        if (theme.Dunes && band < 2) return;
        // These are attempts: a place too near the landmark or the road's far end is dropped
        // without a new try, and draws no size.
        for (var i = 0; i < 7 - band; i++)
        {
            var x = random.Next() * land.Width;
            var isTaken = band == 0
                ? Math.Abs(x - landmarkX) <= land.Height * (.02 + Landmark.Get(landmark).Room)
                : land.Road is { } way && Math.Abs(x - way.Far.X) < 70;
            if (!isTaken)
                land.Plant(x, edge.At(x) + 5, theme.PlantHeight + band * 26 + random.Next() * 26, .26 - band * .09);
        }
    }

    /// <summary>Furrows that run towards the viewer.</summary>
    private static void Rows(Land land, Edge edge, double y, Tone tone, int band)
    {
        var left = land.Random.Next() * land.Width * .4 + land.Width * .1;
        var reach = land.Height * .075;
        for (var i = 0; i < 9; i++)
        {
            // The furrows are 26 apart at the edge and 70 apart in front, so nine of them fan out
            // from 208 to 560 wide.
            double far = left + i * 26, near = left + (i - 4) * 70 + 60;
            land.Sketch.Stroke(
                $"M{far} {edge.At(far) + 6}Q{(far + near) / 2} {y + reach * .2} {near} {y + reach}", tone, 5 + band * 2, .3);
        }
    }

    /// <summary>From every crest a curved ridge runs towards the viewer; the side away from the light is dark.</summary>
    private static void DuneRidges(Land land, Edge edge, Tone shade)
    {
        var (points, side) = (edge.Points, land.Side);
        for (var i = 2; i < points.Count - 2; i++)
        {
            // A crest is a point with the smallest y nearby. The test is strict to one side, so a
            // flat top of two equal points counts once.
            if (points[i].Y >= points[i - 1].Y || points[i].Y > points[i + 1].Y) continue;
            var top = points[i];
            var run = new List<Spot> { top };
            // Follows the slope while it does not rise again. Side is the step here, so it must be
            // 1 or -1; with 0 the loop would not end.
            for (var j = i - side; j >= 0 && j < points.Count && points[j].Y >= run[^1].Y; j -= side) run.Add(points[j]);
            var low = run[^1];
            double w = side * Math.Abs(low.X - top.X), h = low.Y - top.Y;
            // Small bumps, with fewer than five points or a drop below 14, get no ridge.
            if (run.Count < 5 || h < 14) continue;

            var (endX, endY) = (top.X + w * .34, top.Y + h * 2.3);
            land.Sketch.Fill(
                $"M{run}C{low.X + w * .5} {low.Y + h * .5} {endX - w * .3} {endY - h * .1} {endX} {endY}" +
                $"C{endX - w * .16} {endY - h * .8} {top.X + w * .3} {top.Y + h * .8} {top.X} {top.Y}Z",
                Gradient.Down(top.Y, endY, new(0, shade, .8), new(1, shade, .12)));
        }
    }
}
