/*
 * Fills the sky between the top of the picture and the horizon. Draw picks place, size and opacity
 * from the land's random source, paints the clouds first and then three streaks over them. Cloud
 * joins six points with arcs into one outline, while Streak needs only two rounded bars.
 */
namespace Cardwise.Landscapes;

/// <summary>Clouds with a flat base and round heads, and thin streaks near the horizon.</summary>
internal static class Clouds
{
    /// <summary>
    /// One radius for each arc between two neighbouring joints, so there must be one fewer than
    /// there are joints in Cloud.
    /// </summary>
    private static readonly double[] Radii = [.32, .52, .62, .46, .3];

    public static void Draw(Land land)
    {
        var (random, hour, horizon) = (land.Random, land.Hour, land.Horizon);
        var count = 4 + random.Next(3);
        for (var i = 0; i < count; i++)
        {
            // Each cloud gets a height band of its own, which ends .11 of the picture's height
            // above the horizon. Lower clouds come out smaller.
            var y = land.Height * .06 + (i + random.Next() * .7) / count * (horizon - land.Height * .17);
            var size = (60 + random.Next() * 80) * (1.15 - y / horizon * .6);
            // Steps of .618, wrapped at 1, spread neighbours sideways: 0, .618, .236, .854 before
            // the random part. The scaling lets clouds start up to 5% outside the picture.
            var x = (i * .618 + random.Next() * .25) % 1 * land.Width * 1.1 - land.Width * .05;
            Cloud(land, x, y, size, hour.IsNight ? .35 : .55 + random.Next() * .3);
        }
        for (var i = 0; i < 3; i++)
        {
            var x = land.Width * (.1 + .8 * random.Next());
            Streak(land, x, horizon - land.Height * (.075 + i * .04), 120 + random.Next() * 190, .3 + random.Next() * .22);
        }
    }

    private static void Cloud(Land land, double x, double y, double size, double opacity)
    {
        var turned = land.Random.Next() < .5;
        var high = .9 + land.Random.Next() * .2;
        Spot[] joints = [(-1.75, 0), (-1.2, -.3), (-.42, -.62 * high), (.55, -.5 * high), (1.2, -.22), (1.75, 0)];
        var radii = Radii;
        if (turned)
        {
            // Mirroring also reverses the order, so the joints still run from left to right, as
            // the arcs need to bulge upwards. The radii are reversed to stay with their arcs.
            joints = [.. joints.Reverse().Select(joint => new Spot(-joint.X, joint.Y))];
            radii = [.. radii.Reverse()];
        }

        var outline = new Outline();
        outline.AppendLiteral("M");
        outline.AppendFormatted(new Spot(x + joints[0].X * size, y));
        for (var i = 1; i < joints.Length; i++)
        {
            Spot from = joints[i - 1], to = joints[i];
            // An arc cannot span its chord with a radius below half of it, so .52 of the chord is
            // the minimum. The first chord is about .627 long, so .326 replaces the listed .32.
            var radius = size * Math.Max(radii[i - 1], double.Hypot(to.X - from.X, to.Y - from.Y) * .52);
            outline.AppendLiteral("A");
            outline.AppendFormatted(new Spot(radius, radius));
            outline.AppendLiteral("0 0 1");
            outline.AppendFormatted(new Spot(x + to.X * size, y + to.Y * size));
        }
        var tone = land.Hour.Cloud;
        land.Sketch.Fill(outline, Gradient.Down(
            y - size * 1.1, y, new(0, tone, opacity), new(.6, tone, opacity * .62), new(1, tone, opacity * .1)));
    }

    private static void Streak(Land land, double x, double y, double width, double opacity)
    {
        land.Sketch.Rect(x - width / 2, y, width, 7, land.Hour.Cloud, opacity, 3.5);
        land.Sketch.Rect(x - width * .18, y + 14, width * .66, 6, land.Hour.Cloud, opacity * .8, 3);
    }
}
