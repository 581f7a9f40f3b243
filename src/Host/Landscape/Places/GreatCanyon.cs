using static Cardwise.Host.Landscapes.Tone;

namespace Cardwise.Host.Landscapes;

/// <summary>A canyon so deep that its river is a ribbon: stepped walls of red and pale layers on both sides.</summary>
internal static class GreatCanyon
{
    /// <summary>From the rim down.</summary>
    private static readonly Tone[] Layers = [0xF0CFA0, 0xD98656, 0xEDB27C, 0xC7613F, 0xE09A66, 0xB2503A, 0x96443A];

    private const int Walls = 6;

    public static void Draw(Land land)
    {
        var (sketch, height) = (land.Sketch, land.Height);
        var middle = land.Width / 2;
        land.Top = land.Horizon - height * .14;
        sketch.Rect(0, land.Horizon + 8, land.Width, height, land.Light.Depth(Layers[1], .5));
        for (var i = 0; i < Walls; i++)
        {
            foreach (var side in (int[])[-1, 1]) Wall(land, i, side);
            if (i == 1)
            {
                Butte(land, middle - land.Side * land.Frame * .13, land.Horizon + height * .12, height * .135, .36);
                Butte(land, middle + land.Side * land.Frame * .1, land.Horizon + height * .15, height * .13, .26);
            }
            if (i == 2) River(land);
        }
    }

    /// <summary>One wall from the edge of the picture towards the river: each layer ends farther out than the one below it.</summary>
    private static void Wall(Land land, int index, int side)
    {
        var random = land.Random;
        var part = index / (Walls - 1.0);
        var rim = land.Horizon + land.Height * (-.012 + part * part * .1 + random.Next() * .012);
        var floor = land.Horizon + land.Height * (.08 + part * .42);
        var gap = land.Frame * (.03 + part * .2 + random.Next() * .04);
        var run = land.Frame * (.34 - part * .1);
        var edge = land.Width / 2 + 40;
        var noise = random.NextNoise();
        for (var i = Layers.Length - 1; i >= 0; i--)
        {
            var tone = land.Light.Depth(Layers[i], .5 * (1 - part));
            tone = side == land.Side ? Mix(tone, land.Hour.Shade, .3) : Mix(tone, land.Hour.Lit, .14);
            double top = rim + (floor - rim) * i / Layers.Length, low = i == Layers.Length - 1 ? land.Height : rim + (floor - rim) * (i + 1) / Layers.Length + 2;
            var end = gap + run * Math.Pow(1 - i / (double)Layers.Length, 1.25);
            // The edge of a layer runs in and out, as if water had cut it.
            var points = new List<Spot> { (land.Width / 2 + side * edge, top) };
            for (var k = 6; k >= 0; k--)
                points.Add((land.Width / 2 + side * (end + k * (edge - end) / 6 * .9), top + (noise.At(i * 3 + k) - .5) * (3 + part * 12)));
            points.Add((land.Width / 2 + side * (end - 6 - part * 14), top + (low - top) * .55));
            points.Add((land.Width / 2 + side * (end - 16 - part * 30), low));
            points.Add((land.Width / 2 + side * edge, low));
            land.Sketch.Polygon([.. points], tone);
            for (var k = 0; k < 9; k++)
            {
                var x = land.Width / 2 + side * (end + 10 + random.Next() * (edge - end) * .9);
                land.Sketch.Stroke($"M{x} {top + 5}V{top + (Math.Min(low, floor) - top) * (.4 + random.Next() * .5)}", Mix(tone, land.Hour.Shade, .3), 2 + part * 4, .4);
            }
        }
        if (index < 4) return;
        for (var k = 0; k < 7; k++)
        {
            var x = land.Width / 2 + side * (gap + run + 20 + random.Next() * (edge - gap - run));
            land.Plant(x, rim + 10, 60 + random.Next() * 60, .05);
        }
    }

    /// <summary>A hill that water has left standing, in the same layers.</summary>
    private static void Butte(Land land, double x, double foot, double size, double distance)
    {
        for (var i = Layers.Length - 1; i >= 0; i--)
        {
            var tone = land.Light.Depth(Layers[i], distance);
            double top = foot - size * (1 - i / (double)Layers.Length), low = top + size / Layers.Length + 1, half = size * (.1 + i * .085);
            land.Sketch.Polygon([(x - half, top), (x + half, top), (x + half * 1.04 + size * .05, low), (x - half * 1.04 - size * .05, low)], Mix(tone, land.Hour.Lit, .14));
            var far = -land.Side;
            land.Sketch.Polygon([(x + far * half, top), (x + far * half * .1, top), (x + far * half * .2, low), (x + far * (half * 1.04 + size * .05), low)], Mix(tone, land.Hour.Shade, .34));
        }
    }

    private static void River(Land land)
    {
        var (sketch, hour, height, middle) = (land.Sketch, land.Hour, land.Height, land.Width / 2);
        var water = land.Light.Tinted(0x2FB0B0);
        double Y(double down) => land.Horizon + height * down;
        sketch.Rect(middle - land.Frame * .4, Y(.17), land.Frame * .8, height, Gradient.Down(Y(.16), Y(.5), new(0, land.Light.Depth(Layers[5], .2)), new(1, land.Light.Depth(Layers[6], 0))));
        sketch.Fill(
            $"M{middle - 6} {Y(.165)}C{middle + 70} {Y(.19)} {middle - 120} {Y(.22)} {middle - 66} {Y(.27)}C{middle} {Y(.33)} {middle - 90} {Y(.4)} {middle - 210} {Y(.5)}H{middle + 230}" +
            $"C{middle + 160} {Y(.4)} {middle + 150} {Y(.32)} {middle + 40} {Y(.26)}C{middle - 50} {Y(.22)} {middle + 110} {Y(.19)} {middle + 12} {Y(.165)}Z",
            Gradient.Down(Y(.16), Y(.45), new(0, Mix(water, hour.Sky[3], .55)), new(1, water)));
        for (var k = 0; k < 22; k++)
        {
            var y = Y(.27 + land.Random.Next() * .16);
            sketch.Rect(middle - 20 + (land.Random.Next() - .5) * 130, y, 20 + land.Random.Next() * 50, 3, 0xFFFFFF, .5, 2);
        }
    }
}
