/*
 * Returns an action that sets the named landmark into a square, with everything placed from its x
 * and from foot, the line where houses and paving meet. Row runs twice, the paler back row first;
 * then the paving, landmark, lamps and plants cover what lies behind them.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A paved square in an old town: the landmark stands among the houses behind it.</summary>
internal static class OldSquare
{
    public static Action<Land> With(string landmark) => land =>
    {
        var (sketch, hour, random, height) = (land.Sketch, land.Hour, land.Random, land.Height);
        var x = land.LandmarkX(0);
        var foot = land.Horizon + height * .066;
        Row(land, x, foot - 34, height * .02, .8, .22);
        // The front row leaves a gap fitted to the landmark's Room; the back row's gap is
        // narrower, so its houses can show through there.
        Row(land, x, foot, height * Landmark.Get(landmark).Room * 1.04, 1, .05);

        var stone = land.Light.Tinted(land.Theme.Sand ?? 0xD9CBB8);
        sketch.Rect(0, foot, land.Width, height, Gradient.Down(
            foot, height, new(0, Mix(stone, hour.Lit, .35)), new(.25, Mix(stone, hour.Lit, .12)), new(1, Mix(stone, hour.Shade, .34))));
        sketch.Rect(0, foot, land.Width, 12, hour.Shade, .16);
        var joint = Mix(stone, hour.Shade, .4);
        for (var i = 1; i < 17; i++)
        {
            // Rows of stones in wide arcs, as pavers lay them.
            var y = foot + (height - foot) * Math.Pow(i / 16.0, 1.9);
            var step = 60 + i * 26;
            // Starts at or left of 0, so the arcs cover the whole width, and odd rows shift by
            // half a step. With x = 500 and i = 1, step is 86 and at begins at -16 - 43 = -59.
            for (var at = x - step * Math.Ceiling(x / step) - step * (i % 2) / 2.0; at < land.Width; at += step)
                sketch.Stroke($"M{at} {y}Q{at + step / 2} {y - step * .16} {at + step} {y}", joint, 1.4 + i * .14, .26);
        }
        land.PlaceLandmark(landmark, x, foot + 6);
        foreach (var side in new[] { -1, 1 })
        {
            StreetLamp.Draw(land, x + side * land.Frame * .4, foot + height * .24, 330);
            for (var i = 0; i < 4; i++)
                land.Plant(x + side * (land.Frame * .36 + i * 150 + random.Next() * 40), foot + 22, 96 + random.Next() * 20, .06);
        }
    };

    private static void Row(Land land, double middle, double foot, double free, double scale, double distance)
    {
        var fronts = land.Theme.Fronts;
        foreach (var side in new[] { -1, 1 })
        {
            // Going a full picture width to each side fills the row wherever middle lies; houses
            // out of view are skipped but still take their random numbers. The fronts' width must
            // be above zero for the loop to end.
            for (var from = free; from < land.Width;)
            {
                var w = fronts.Width * scale * (.82 + land.Random.Next() * .4);
                var h = fronts.Height * scale * (.84 + land.Random.Next() * .5);
                var left = side > 0 ? middle + from : middle - from - w;
                if (left < land.Width && left + w > 0) House.Draw(land, left, foot, w, h, distance);
                from += w;
            }
        }
    }
}
