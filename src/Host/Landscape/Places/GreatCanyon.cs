/*
 * Builds depth by painting pairs of walls from the farthest to the nearest, each pair lower in the
 * picture and wider apart. Draw slips the buttes and the river in between pairs, so that nearer
 * walls cover their edges. Wall and Butte both stack the colours of Layers from the bottom up, and
 * each upper layer laps over the one below. Walls, river and plants take their numbers from the
 * same land.Random, so the order of calls shapes the result.
 */
using static Cardwise.Host.Landscapes.Tone;

namespace Cardwise.Host.Landscapes;

/// <summary>A canyon so deep that its river is a ribbon: stepped walls of red and pale layers on both sides.</summary>
internal static class GreatCanyon
{
    /// <summary>From the rim down.</summary>
    private static readonly Tone[] Layers = [0xF0CFA0, 0xD98656, 0xEDB27C, 0xC7613F, 0xE09A66, 0xB2503A, 0x96443A];

    /// <summary>
    /// Wall divides by Walls - 1, so this must stay above 1. The indexes 1 and 2 in Draw and 4 in
    /// Wall are chosen for six pairs and do not follow this number.
    /// </summary>
    private const int Walls = 6;

    public static void Draw(Land land)
    {
        var (sketch, height) = (land.Sketch, land.Height);
        var middle = land.Width / 2;
        land.Top = land.Horizon - height * .07;
        sketch.Rect(0, land.Horizon + 8, land.Width, height, Gradient.Down(
            land.Horizon, land.Horizon + height * .4, new(0, land.Light.Depth(Layers[1], .5)), new(1, land.Light.Depth(Layers[6], .1))));
        for (var i = 0; i < Walls; i++)
        {
            foreach (var side in (int[])[-1, 1]) Wall(land, i, side);
            if (i == 1)
            {
                Butte(land, middle - land.Side * land.Frame * .14, land.Horizon + height * .12, height * .105, .36);
                Butte(land, middle + land.Side * land.Frame * .12, land.Horizon + height * .15, height * .12, .26);
            }
            if (i == 2) River(land);
        }
    }

    /// <summary>One wall from the edge of the picture towards the river: each layer ends farther out than the one below it.</summary>
    private static void Wall(Land land, int index, int side)
    {
        var random = land.Random;
        // Runs 0, .2, .4, .6, .8, 1 from the farthest pair to the nearest. With it the floor sinks
        // from .08 to .5 of the height below the horizon, and the gap to the middle grows from .03
        // to .16 of the width before the random part.
        var part = index / (Walls - 1.0);
        var rim = land.Horizon + land.Height * (-.012 + part * part * .1 + random.Next() * .012);
        var floor = land.Horizon + land.Height * (.08 + part * .42);
        var gap = land.Width * (.03 + part * .13 + random.Next() * .03);
        var run = land.Width * (.34 - part * .1);
        var edge = land.Width / 2 + 40;
        var noise = random.NextNoise();
        for (var i = Layers.Length - 1; i >= 0; i--)
        {
            var tone = land.Light.Depth(Layers[i], .5 * (1 - part));
            // The wall on land.Side faces away from that side and is shaded, as if the light came
            // from there; Butte darkens its opposite half for the same reason.
            tone = side == land.Side ? Mix(tone, land.Hour.Shade, .3) : Mix(tone, land.Hour.Lit, .14);
            // A layer reaches 2 into the next one so that no seam shows, and the lowest runs to
            // the foot of the picture.
            double
                top = rim + (floor - rim) * i / Layers.Length,
                low = i == Layers.Length - 1 ? land.Height : rim + (floor - rim) * (i + 1) / Layers.Length + 2;
            // The top layer ends at gap + run from the middle. The lowest, i = 6, ends at gap +
            // .09 * run, because (1/7)^1.25 is about .09.
            var end = gap + run * Math.Pow(1 - i / (double)Layers.Length, 1.25);
            // The edge of a layer runs in and out, as if water had cut it.
            var points = new List<Spot> { (land.Width / 2 + side * edge, top) };
            // Goes from outside in, so that the outline continues from the outer corner to the tip
            // at k = 0 and then down the face.
            for (var k = 6; k >= 0; k--)
                points.Add(
                    (land.Width / 2 + side * (end + k * (edge - end) / 6 * .9), top + (noise.At(i * 3 + k) - .5) * (3 + part * 12)));
            points.Add((land.Width / 2 + side * (end - 6 - part * 14), top + (low - top) * .55));
            points.Add((land.Width / 2 + side * (end - 16 - part * 30), low));
            points.Add((land.Width / 2 + side * edge, low));
            land.Sketch.Polygon([.. points], tone);
            for (var k = 0; k < 9; k++)
            {
                var x = land.Width / 2 + side * (end + 10 + random.Next() * (edge - end) * .9);
                // Measured to the floor at most, since the lowest layer's own end is the foot of
                // the picture and would make its cracks far too long.
                land.Sketch.Stroke(
                    $"M{x} {top + 5}V{top + (Math.Min(low, floor) - top) * (.4 + random.Next() * .5)}",
                    Mix(tone, land.Hour.Shade, .3), 2 + part * 4, .4);
            }
        }
        if (index < 4) return;
        for (var k = 0; k < 7; k++)
        {
            // Starts 20 beyond gap + run, where the top layer ends, so plants stand on the rim and
            // not over the drop.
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
            // Half the width grows by .1 of the size per layer. Even layers widen by only .02 and
            // leave a ledge of .08, odd ones slope out by .09 and leave .01, which gives cliffs
            // and scree in turn.
            double
                top = foot - size * (1 - i / (double)Layers.Length), low = top + size / Layers.Length + 1,
                half = size * (.3 + i * .1), wider = i % 2 == 0 ? size * .02 : size * .09;
            land.Sketch.Polygon(
                [(x - half, top), (x + half, top), (x + half + wider, low), (x - half - wider, low)],
                Mix(tone, land.Hour.Lit, .14));
            var far = -land.Side;
            // The inner edge swings between .1 and .15 of the size: layer 0 ends at .15, where
            // layer 1 begins, so the shadow's edge is one unbroken zigzag.
            land.Sketch.Polygon(
                [(x + far * half, top), (x + far * size * (.1 + i % 2 * .05), top), (x + far * size * (.15 - i % 2 * .05), low), (x + far * (half + wider), low)],
                Mix(tone, land.Hour.Shade, .34));
        }
    }

    private static void River(Land land)
    {
        var (sketch, hour, height, middle) = (land.Sketch, land.Hour, land.Height, land.Width / 2);
        var water = land.Light.Tinted(0x2FB0B0);
        double Y(double down) => land.Horizon + height * down;
        // Runs down the left bank and back up the right one, from 13 wide at .14 of the height
        // below the horizon to 360 wide at .5.
        sketch.Fill(
            $"M{middle - 5} {Y(.14)}C{middle + 46} {Y(.17)} {middle - 84} {Y(.2)} {middle - 44} {Y(.25)}" +
            $"C{middle + 10} {Y(.32)} {middle - 80} {Y(.4)} {middle - 170} {Y(.5)}H{middle + 190}" +
            $"C{middle + 110} {Y(.4)} {middle + 110} {Y(.31)} {middle + 26} {Y(.245)}" +
            $"C{middle - 40} {Y(.2)} {middle + 76} {Y(.17)} {middle + 8} {Y(.14)}Z",
            Gradient.Down(Y(.16), Y(.45), new(0, Mix(water, hour.Sky[3], .55)), new(1, water)));
        for (var k = 0; k < 22; k++)
        {
            var y = Y(.27 + land.Random.Next() * .16);
            sketch.Rect(middle - 20 + (land.Random.Next() - .5) * 60, y, 20 + land.Random.Next() * 50, 3, 0xFFFFFF, .5, 2);
        }
    }
}
