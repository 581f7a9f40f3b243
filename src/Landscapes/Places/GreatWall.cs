/*
 * Draws the ridges from far to near, each complete with trees, wall and towers, so that a nearer
 * one covers the lower parts of the one behind. Draw smooths a row of Ridges, maps it to the
 * picture and turns it into an Edge; Trees, Wall and the placing of towers read their heights from
 * that Edge and so follow the crest. The ridge's index also serves as its nearness, which sets
 * tones and sizes.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A stone wall with watchtowers climbs from ridge to ridge.</summary>
internal static class GreatWall
{
    /// <summary>
    /// Across in half frames from the middle, down from the horizon in heights of the picture.
    /// Each ridge meets the next where both are level.
    /// </summary>
    private static readonly (Spot[] Crest, double Wall, double[] Towers)[] Ridges =
    [
        ([(-4, .03), (-1.5, -.01), (-.95, -.055), (-.62, -.1), (-.3, -.07), (.02, -.085), (.34, -.04), (.62, -.02), (1.2, .05), (4, .06)], .0125, [-.62, .02]),
        ([(-4, .12), (-1.3, .1), (-.62, .055), (-.34, .06), (-.05, .035), (.26, -.012), (.5, -.04), (.74, -.01), (1.3, .05), (4, .03)], .021, [.5, -.05]),
        ([(-4, .16), (-1.3, .13), (-.86, .075), (-.55, .045), (-.24, .08), (.12, .13), (.5, .155), (.9, .21), (1.4, .25), (4, .3)], .038, [-.55, .5]),
    ];

    public static void Draw(Land land)
    {
        var (hour, light) = (land.Hour, land.Light);
        Tone far = light.Depth(0x6E9C72, .42), near = light.Depth(0x4B8745, .04);
        for (var i = 0; i < Ridges.Length; i++)
        {
            var (crest, wall, towers) = Ridges[i];
            // At mirrors the crest when land.Side is 1, which reverses its points; sorting
            // restores the order from left to right.
            var edge = new Edge([.. Smooth(crest).Select(At).OrderBy(point => point.X)]);
            var tone = Mix(far, near, i / 2.0);
            edge.Fill(
                land.Sketch, land.Horizon + land.Height * (.2 + i * .14), Mix(tone, hour.Lit, .24),
                Mix(tone, i < 2 ? hour.Haze : hour.Shade, .3));
            Trees(land, edge, i, tone);
            // The distance falls from .3 over .16 to .02; a fourth ridge would take it below zero.
            Wall(land, edge, wall * land.Height, .3 - i * .14, i);
            foreach (var tower in towers)
            {
                // Has to match the mapping in At, or towers leave their spots on the crest.
                var x = land.Width / 2 - land.Side * tower * land.Frame / 2;
                Tower(
                    land.Pen(x, edge.At(x) + wall * land.Height * .3, wall * land.Height * 2.9),
                    .3 - i * .14);
            }
        }
        land.Top = land.Horizon - land.Height * .17;
        Bank.Draw(land, land.Horizon + land.Height * .36, 1);

        Spot At(Spot point) =>
            (land.Width / 2 - land.Side * point.X * land.Frame / 2, land.Horizon + point.Y * land.Height);
    }

    private static void Trees(Land land, Edge edge, int nearness, Tone tone)
    {
        for (var i = 0; i < land.Width / 26; i++)
        {
            var x = land.Random.Next() * land.Width;
            var r = 8 + nearness * 9 + land.Random.Next() * 8;
            // A tree sits at least 16 + 16 * nearness below the crest, while r stays under 16 + 9
            // * nearness, so its top does not rise above the crest there.
            var y = edge.At(x) + 16 + nearness * 16 + land.Random.Next() * land.Height * (.05 + nearness * .045);
            land.Sketch.Ellipse(x, y, r * 1.3, r, Mix(tone, land.Hour.Shade, .26));
            land.Sketch.Ellipse(x + land.Side * r * .3, y - r * .25, r * .8, r * .6, Mix(tone, land.Hour.Lit, .2));
        }
    }

    private static void Wall(Land land, Edge edge, double size, double distance, int nearness)
    {
        var sketch = land.Sketch;
        Tone stone = land.Light.On(0xE8D0A4, distance), dark = land.Light.On(0xB08C66, distance);
        var top = edge.Lowered(-size);
        sketch.Polygon([.. top.Points, .. edge.Lowered(size * .22).Points.Reverse()], dark);
        // Covers only the upper .34 of the wall; the dark shape beneath stays visible as its lower
        // face.
        sketch.Polygon([.. top.Points, .. edge.Lowered(-size * .66).Points.Reverse()], stone);
        if (nearness > 0)
        {
            for (var k = 1; k < 3; k++)
                sketch.Stroke(
                    Outline.Along(edge.Lowered(-size * (.66 - k * .3)).Points), Mix(dark, land.Hour.Shade, .3), size * .035, .5);
        }
        // Battlements are .34 of size wide with gaps of .28, and reach .1 into the wall so that
        // slopes leave no slit. The size must be above zero, or x would never advance.
        for (var x = 0.0; x < land.Width; x += size * .62)
            sketch.Rect(x, top.At(x + size * .17) - size * .24, size * .34, size * .34, stone);
    }

    private static void Tower(Pen pen, double distance)
    {
        Tone
            stone = pen.Light.On(0xF0DAB0, distance), dark = pen.Light.On(0xB08C66, distance),
            hole = Mix(dark, pen.Light.Shade, .5);
        pen.Fill($"M-.3 0L-.26 .74H.26L.3 0Z", stone);
        pen.Shade($"M-.3 0L-.26 .74H0V0Z", dark, .55);
        pen.Rect(-.31, .72, .62, .07, stone);
        // The fifth one ends at -.31 + 4 * .1325 + .09 = .31, flush with the platform's right end.
        for (var i = 0; i < 5; i++) pen.Rect(-.31 + i * .1325, .78, .09, .1, stone);
        foreach (var x in new[] { -.15, 0, .15 }) pen.Arch(x, .46, .08, .15, hole);
        pen.Fill($"M-.2 .86L-.15 1H.15L.2 .86Z", hole);
    }

    /// <summary>A soft line through the points.</summary>
    private static IEnumerable<Spot> Smooth(Spot[] points)
    {
        for (var i = 0; i < points.Length - 1; i++)
        {
            // At either end the missing neighbour is replaced by the end point itself, so the
            // slope there is that of the one segment.
            var (a, b, c, d) = (points[Math.Max(0, i - 1)], points[i], points[i + 1], points[Math.Min(points.Length - 1, i + 2)]);
            for (var k = 0; k < 8; k++)
            {
                var t = k / 8.0;
                // A cubic Hermite curve: it meets b and c with the slopes taken across their
                // neighbours, and adjoining pieces share that slope, so no kink shows. The x
                // values must rise strictly, since the slopes divide by their differences.
                double
                    ease = t * t * (3 - 2 * t), slope = (c.Y - a.Y) / (c.X - a.X), next = (d.Y - b.Y) / (d.X - b.X), w = c.X - b.X;
                yield return (
                    b.X + w * t, b.Y + (c.Y - b.Y) * ease + w * slope * t * (1 - t) * (1 - t) - w * next * t * t * (1 - t));
            }
        }
        yield return points[^1];
    }
}
