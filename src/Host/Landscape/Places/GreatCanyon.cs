using static Cardwise.Host.Landscapes.Tone;

namespace Cardwise.Host.Landscapes;

/// <summary>A canyon so deep that its river is a ribbon: stepped walls of red and pale layers on both sides.</summary>
internal static class GreatCanyon
{
    private static readonly Tone[] Layers = [0xE9C08E, 0xC96B46, 0xE8A56E, 0xB4523C, 0xDE8E5E, 0xA24A3C, 0xC87850, 0x8E4038];

    public static void Draw(Land land)
    {
        var (sketch, hour, light, height, random) = (land.Sketch, land.Hour, land.Light, land.Height, land.Random);
        var middle = land.Width / 2;
        var bottom = land.Horizon + height * .46;
        land.Top = land.Horizon - height * .13;
        var far = light.Depth(Layers[1], .45);
        Walls(land, land.Horizon + 30, height * .07, .5, land.Horizon + 100, .5, gap: 0);
        sketch.Rect(0, land.Horizon + 90, land.Width, height, Gradient.Down(land.Horizon, bottom, new(0, far), new(1, light.Depth(Layers[5], .1))));

        for (var i = 0; i < 5; i++)
        {
            var part = i / 4.0;
            Walls(land, land.Horizon + height * (-.035 + part * .1), height * (.13 + part * .24), .4 * (1 - part), land.Horizon + height * (.12 + part * .4), .1, gap: .06 + part * .26);
            if (i != 1) continue;
            var water = light.Tinted(0x2FA6A8);
            sketch.Fill(
                $"M{middle - 4} {land.Horizon + height * .1}C{middle + 60} {land.Horizon + height * .15} {middle - 130} {land.Horizon + height * .18} {middle - 40} {land.Horizon + height * .25}" +
                $"C{middle + 60} {land.Horizon + height * .32} {middle - 60} {land.Horizon + height * .4} {middle - 190} {bottom + 90}H{middle + 260}" +
                $"C{middle + 170} {land.Horizon + height * .4} {middle + 190} {land.Horizon + height * .3} {middle + 60} {land.Horizon + height * .24}" +
                $"C{middle - 50} {land.Horizon + height * .18} {middle + 110} {land.Horizon + height * .15} {middle + 10} {land.Horizon + height * .1}Z",
                Gradient.Down(land.Horizon, bottom, new(0, Mix(water, hour.Sky[3], .5)), new(1, water)));
            for (var k = 0; k < 26; k++)
            {
                var y = land.Horizon + height * (.22 + random.Next() * .2);
                sketch.Rect(middle - 10 + (random.Next() - .5) * 120, y, 20 + random.Next() * 40, 3, 0xFFFFFF, .4, 2);
            }
        }
    }

    /// <summary>A wall from each side of the picture: level on top, then down to the river in cliffs and slopes.</summary>
    private static void Walls(Land land, double top, double depth, double distance, double floor, double rough, double gap)
    {
        foreach (var side in (int[])[-1, 1])
        {
            var noise = land.Random.NextNoise();
            var reach = land.Frame * (gap * .9 + .02 + land.Random.Next() * .05);
            var rise = land.Random.Next() * land.Height * .02;
            var points = new List<Spot>();
            for (var i = 0; i <= 90; i++)
            {
                // Steep and flat in turn: the steps of the wall.
                var away = i / 90.0 * land.Width / 2;
                var climb = Math.Min(1, Math.Max(0, (away - reach) / (land.Frame * .3)));
                var steps = climb * 5;
                var step = (Math.Floor(steps) + Math.Min(1, (steps - Math.Floor(steps)) * 2.6)) / 5;
                if (gap == 0) step = .8 + .2 * Math.Round(noise.At(i / 9.0) * 3) / 3;
                points.Add((land.Width / 2 + side * away, top - rise + depth * (1 - Math.Min(1, step)) + (noise.At(i / 2.5) - .5) * 9 * (1 + rough)));
            }
            points.Add((land.Width / 2 + side * (land.Width / 2 + 30), points[^1].Y));
            var lit = side != land.Side;
            Strata(land, points, top - rise, Math.Max(depth, floor - top), distance, lit);
        }
    }

    private static void Strata(Land land, List<Spot> edge, double top, double depth, double distance, bool lit)
    {
        for (var i = 0; i < Layers.Length; i++)
        {
            double from = top - 20 + depth * i / Layers.Length, to = i == Layers.Length - 1 ? top + depth * 1.2 : top + 4 + depth * (i + 1) / Layers.Length;
            var tone = land.Light.Depth(Layers[i], distance);
            tone = lit ? Mix(tone, land.Hour.Lit, .16) : Mix(tone, land.Hour.Shade, .22);
            land.Sketch.Polygon(
                [.. edge.Select(point => new Spot(point.X, Math.Clamp(point.Y, from, Math.Max(from, to)))), .. Enumerable.Reverse(edge).Select(point => new Spot(point.X, Math.Max(point.Y, to)))], tone);
        }
    }
}
