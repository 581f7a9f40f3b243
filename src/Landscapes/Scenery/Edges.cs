/*
 * Builds edges as heights above a base line y, where a larger height means a smaller Y. Hills,
 * Forest and Dunes pass a height function to Edge.Across, which samples it at even steps, while
 * Tables lays out its corner points itself. A random start shifts the waves, so two calls with the
 * same sizes can differ.
 */
namespace Cardwise.Landscapes;

/// <summary>The forms that ground takes against what lies behind it.</summary>
internal static class Edges
{
    /// <summary>Rolling hills: two octaves of noise.</summary>
    public static Edge Hills(double width, double y, double height, double wave, LandRandom random)
    {
        var noise = random.NextNoise();
        var start = random.Next() * 50;
        // The shares .78 and .22 add up to 1, so the finer wave adds detail without raising the
        // overall height.
        return Edge.Across(width, 12, x => y - height * (noise.At(x / wave + start) * .78 + noise.At(x / wave * 2.7 + start * 3) * .22));
    }

    /// <summary>Rolling ground under tree tops.</summary>
    public static Edge Forest(double width, double y, double height, double wave, LandRandom random, double tops)
    {
        Noise ground = random.NextNoise(), trees = random.NextNoise();
        var start = random.Next() * 50;
        // Samples every 6 rather than 12, as tree tops are narrow: with tops at 10 one arch is
        // about 31 wide, before the noise shifts it.
        return Edge.Across(width, 6, x =>
        {
            var top = Math.Abs(Math.Sin(x / tops + trees.At(x / 40) * 5));
            return y - height * ground.At(x / wave + start) - top * tops * (.35 + .65 * trees.At(x / 23));
        });
    }

    /// <summary>Sharp crests and soft hollows.</summary>
    public static Edge Dunes(double width, double y, double height, double wave, LandRandom random)
    {
        var noise = random.NextNoise();
        var start = random.Next() * 7;
        return Edge.Across(width, 10, x =>
        {
            // At whole numbers the sine is 0 and its absolute value has a kink, which makes the
            // sharp crest; halfway between it is 1, and the ground lies at y.
            var hollow = Math.Pow(Math.Abs(Math.Sin(Math.PI * (x / wave + start))), .8);
            return y - height * (1 - hollow) * (.7 + .5 * noise.At(x / wave));
        });
    }

    /// <summary>Table mountains with steep, stepped sides.</summary>
    public static Edge Tables(double width, double y, double height, int count, LandRandom random)
    {
        var points = new List<Spot> { (-20, y) };
        var x = -60 + random.Next() * 60;
        for (var i = 0; i < count; i++)
        {
            var wide = width / count * (.5 + random.Next() * .55);
            var high = height * (.45 + random.Next() * .55);
            var step = 12 + random.Next() * 22;
            var gap = width / count * (.12 + random.Next() * .4);
            // Nine points from the left foot over the top to the right foot. With a step of 20 and
            // a width of 200 the top runs from x + 36 to x + 164.
            points.AddRange(
            [
                (x, y - height * .05), (x + step, y - high * .45), (x + step * 1.3, y - high * .55), (x + step * 1.8, y - high),
                (x + wide * .45, y - high - 6 * random.Next()), (x + wide - step * 1.8, y - high + 4),
                (x + wide - step * 1.2, y - high * .5), (x + wide - step, y - high * .42), (x + wide, y - height * .05),
            ]);
            x += wide + gap;
        }
        points.Add((width + 20, y));
        // The first table can start left of the point at -20 and the last can pass the closing
        // point. Sorting restores the left-to-right order that Edge.At relies on.
        return new([.. points.OrderBy(point => point.X)]);
    }
}
