/*
 * Draws one mountain range as a filled edge with details on each peak. Jagged builds the edge and
 * tells which of its points are peaks; Draw fills it, then uses those indices to find each peak's
 * shadow flank and snow. Snow goes on before the shadow, so the shadow darkens it too. The peak
 * indices hold only for the list returned with them, so points must not be added or removed in
 * between.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A jagged range with shaded flanks and snow on its peaks.</summary>
internal static class Alps
{
    public static void Draw(Land land, double y, double height, int count, Tone tone, double distance, int index)
    {
        var (sketch, random, hour, side) = (land.Sketch, land.Random, land.Hour, land.Side);
        // Only the range with index 0 gets a full-height peak, placed by the plan or else in the
        // middle; the others pass null.
        var (points, peaks) = Jagged(land, y, height, count, index == 0 ? land.Plan.HighPeak ?? .5 : null);
        new Edge(points).Fill(sketch, y + 80, tone, Mix(tone, hour.Haze, .72));

        // The shadow weakens with distance: its share falls from .3 at distance 0 to .15 at 1.
        var shade = Mix(tone, hour.Shade, .3 * (1 - distance * .5));
        var white = Mix(Mix(0xFFFFFF, hour.Lit, .35), hour.Haze, distance * .55);
        var snow = index < 2 || land.Theme.Snow;
        foreach (var peak in peaks)
        {
            var top = points[peak];
            var rise = y - top.Y;
            var flank = Flank(points, peak, -side, land.Width * .3);
            var ridge = new List<Spot>();
            // Runs from the base back up to the peak, to close the polygon that the flank began.
            // Odd and even steps swing apart: with a rise of 100 and side 1 the offsets are 13,
            // 1.8, 10.6, -.6 and 8.2.
            for (var k = 5; k >= 1; k--)
                ridge.Add((top.X + side * rise * (.06 * k / 5 + (k % 2 == 0 ? -.03 : .07)), top.Y + rise * k / 5));
            if (snow && rise > height * .35) SnowCap(sketch, random, points, peak, rise, white);
            // The shadow fades to nothing at y, so the part of the polygon that reaches 20 below
            // it leaves no visible edge.
            sketch.Polygon(
                [.. flank, (flank[^1].X, y + 20), .. ridge],
                Gradient.Down(top.Y, y, new(0, shade, .9), new(1, shade, 0)));
        }
    }

    /// <summary>The range's edge and the places of its peaks; <paramref name="highest"/> tells which part of it has the highest.</summary>
    private static (List<Spot> Points, List<int> Peaks) Jagged(Land land, double y, double height, int count, double? highest)
    {
        var random = land.Random;
        var step = land.Width / count;
        var x = -step * (.3 + random.Next() * .4);
        var points = new List<(Spot At, bool IsPeak)> { ((x - step / 2, y - height * .1), false) };
        // With a count of 5 and a part of .5 this gives 2, the third peak; -1 matches no peak.
        var high = highest is { } part ? (int)(count * part) : -1;
        // Two more peaks than the count let the range run past both sides of the picture.
        for (var i = 0; i <= count + 1; i++)
        {
            var tall = i == high ? 1 : .45 + random.Next() * .38;
            var at = x + (random.Next() - .5) * step * .35;
            points.Add(((at, y - height * tall), true));
            // The hollow lies at most .795 of a step after the place x, and the next peak at least
            // .825, so the edge keeps running from left to right. Wider random ranges could fold
            // it back.
            points.Add(((at + step * (.42 + random.Next() * .2), y - height * tall * (.18 + random.Next() * .3)), false));
            x += step;
        }

        var roughness = .16;
        // Each round puts a shifted midpoint into every gap. Peaks keep their place and flag, and
        // new points are never flagged, so the indices are gathered only after the last round.
        for (var round = 0; round < 4; round++)
        {
            var finer = new List<(Spot, bool)>();
            for (var i = 0; i < points.Count - 1; i++)
            {
                Spot from = points[i].At, to = points[i + 1].At;
                var distance = Math.Abs(to.X - from.X);
                finer.Add(points[i]);
                finer.Add((
                    ((from.X + to.X) / 2 + (random.Next() - .5) * distance * .2,
                    (from.Y + to.Y) / 2 + (random.Next() - .5) * distance * roughness * 2), false));
            }
            finer.Add(points[^1]);
            points = finer;
            roughness *= .9;
        }
        var peaks = Enumerable.Range(0, points.Count).Where(i => points[i].IsPeak);
        return (points.ConvertAll(point => point.At), [.. peaks]);
    }

    /// <summary>From the peak down its shadow side, as far as it falls.</summary>
    private static List<Spot> Flank(List<Spot> points, int peak, int direction, double reach)
    {
        var flank = new List<Spot> { points[peak] };
        for (var i = peak + direction; i >= 0 && i < points.Count; i += direction)
        {
            // Compares with the last point taken, so small bumps are passed over: after a Y of
            // 300, 290 is accepted, but 280 ends the flank.
            if (points[i].Y < flank[^1].Y - 16 || Math.Abs(points[i].X - points[peak].X) >= reach) break;
            flank.Add(points[i]);
        }
        return flank;
    }

    private static void SnowCap(Sketch sketch, LandRandom random, List<Spot> points, int peak, double rise, Tone white)
    {
        var line = points[peak].Y + rise * .36;
        List<Spot> left = Above(-1), right = Above(1);
        // Both lists begin with the peak, so a side needs at least one more point for the cap to
        // have any width.
        if (left.Count < 2 || right.Count < 2) return;

        const int teeth = 7;
        var hem = new List<Spot>();
        for (var k = 1; k < teeth; k++)
        {
            // The hem goes from right to left, because the outline arrives at its right end. Its
            // teeth swing by .065 of the rise, upwards for odd k and downwards for even k.
            var x = right[^1].X + (left[^1].X - right[^1].X) * k / teeth;
            hem.Add((x, line + (k % 2 == 0 ? 1 : -1) * rise * .065 + (random.Next() - .5) * rise * .04));
        }
        left.Reverse();
        sketch.Polygon([.. left, .. right, .. hem], white, .95);

        List<Spot> Above(int direction)
        {
            var found = new List<Spot>();
            for (var i = peak; i > 0 && i < points.Count - 1; i += direction)
            {
                if (points[i].Y >= line || (points[i].X - points[peak].X) * direction >= rise * .42) break;
                found.Add(points[i]);
            }
            return found;
        }
    }
}
