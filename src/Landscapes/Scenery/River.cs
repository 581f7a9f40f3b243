/*
 * Turns a short table of bends into a dense centre line with half widths, and paints water, banks,
 * glints and a bridge from it. The constructor fills Course once, through Smooth; Draw and Bridge
 * read it by index and Covers searches it. Band widens the line into a closed outline, so banks
 * and water follow the same bends. Bridge paints its arches in the water's colour, so it belongs
 * on top of a river that is already drawn.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A winding river: far away a thread, in front as wide as the view.</summary>
internal sealed class River
{
    /// <summary>How much thinner a band on the ground is from the side than from above.</summary>
    private const double Flatness = 3.4;

    /// <summary>
    /// Down is a share of the picture's height below the horizon, Half is for a picture 1080 wide.
    /// The rows must run from far to near, because Course keeps their order.
    /// </summary>
    private static readonly (double Across, double Down, double Half)[] Bends =
    [
        (.6, .016, 3), (.53, .03, 6), (.6, .05, 11), (.77, .079, 18), (.76, .112, 28), (.52, .15, 42),
        (.33, .2, 62), (.37, .262, 92), (.62, .34, 140), (.78, .45, 215), (.6, .6, 310),
    ];

    private readonly Land land;
    private readonly Tone water;

    public River(Land land, Func<double, double> across)
    {
        this.land = land;
        water = land.Light.Tinted(land.Theme.Water ?? 0x3E9DA8);
        // Eleven bends give ten stretches of twelve points and the last bend: 121 points, so
        // Bridge takes an index from 0 to 120.
        Course = Smooth(Array.ConvertAll(Bends, bend =>
            (across(bend.Across), land.Horizon + bend.Down * land.Height, bend.Half * land.Width / 1080)));
    }

    /// <summary>The middle of the river and half its width, from far to near.</summary>
    public List<(double X, double Y, double Half)> Course { get; }

    /// <summary>Whether a point is too near to the water: by <paramref name="margin"/> up and down, or half the river's width.</summary>
    public bool Covers(double x, double y, double? margin = null, double widths = 1.5) => Course.Exists(point =>
        Math.Abs(point.Y - y) <= (margin ?? point.Half * .5) && Math.Abs(point.X - x) <= point.Half * widths);

    public void Draw(Tone farBank, Tone near)
    {
        var (sketch, hour) = (land.Sketch, land.Hour);
        var (top, sky) = (land.Horizon, hour.Sky);
        var bank = land.Theme.Sand is { } sand ? land.Light.Tinted(sand) : Mix(near, hour.Lit, .5);
        // The widest band comes first; the dark rim and the water then cover its middle and leave
        // 1.22 - 1.1 of the half width as visible bank on either side.
        sketch.Polygon(
            Band(1.22), Gradient.Down(top, land.Height, new(0, farBank), new(.3, bank), new(1, Mix(bank, hour.Shade, .16))));
        sketch.Polygon(Array.ConvertAll(Band(1.1), point => new Spot(point.X, point.Y - 1)), Mix(near, hour.Shade, .4), .35);
        sketch.Polygon(Band(1), Gradient.Down(
            top, top + land.Height * .5,
            new(0, Mix(water, sky[3], .75)), new(.14, Mix(water, sky[3], .55)),
            new(.45, Mix(water, sky[2], .22)), new(1, Mix(water, hour.Shade, .3))));

        var random = land.Random;
        // Skips the thin far end and the last points. A glint moves by up to .3 of the half width
        // and reaches .325 to either side, so it stays within .625 of it.
        for (var i = 26; i < Course.Count - 6; i++)
        {
            var (x, y, half) = Course[i];
            x += (random.Next() - .5) * half * .6;
            y += (random.Next() - .5) * half * .2;
            var w = half * (.25 + random.Next() * .4);
            sketch.Rect(x - w / 2, y, w, Math.Max(1.5, w * .045), i % 3 == 0 ? hour.Sun : 0xFFFFFF, .25 + random.Next() * .25, 3);
        }
    }

    /// <summary>A stone bridge with three arches.</summary>
    public void Bridge(int at, double widths, double heights)
    {
        var (sketch, hour) = (land.Sketch, land.Hour);
        var (x, middle, half) = Course[at];
        // A quadratic curve rises half as high as its control point, so the body of the bridge
        // peaks at .85 * h above y.
        double w = half * widths, h = half * heights, y = middle + half * .2;
        var stone = land.Light.On(0xEBD6B2);
        sketch.Fill($"M{x - w} {y}Q{x} {y - h * 1.7} {x + w} {y}Z", Mix(stone, hour.Shade, .35));
        // Place and size are shares of w, the half span. The arches are no holes but shapes in
        // dark water colour laid over the stone.
        foreach (var (place, size) in new[] { (-.48, .16), (0, .21), (.48, .16) })
        {
            double left = x + w * (place - size), right = x + w * (place + size), top = y - w * size * 1.5;
            sketch.Fill($"M{left} {y + 2}C{left} {top} {right} {top} {right} {y + 2}Z", Mix(water, hour.Shade, .3));
        }
        sketch.Stroke($"M{x - w * 1.04} {y - 2}Q{x} {y - h * 1.85} {x + w * 1.04} {y - 2}", stone, half * .2);
    }

    /// <summary>The outline of a band along the river, lying flat on the ground.</summary>
    private Spot[] Band(double widths)
    {
        List<Spot> left = [], right = [];
        for (var i = 0; i < Course.Count; i++)
        {
            var (before, after) = (Course[Math.Max(0, i - 1)], Course[Math.Min(Course.Count - 1, i + 1)]);
            // The direction is measured as if seen from above, and the sideways step is then
            // flattened again. Where the river runs straight down, the band reaches the full half
            // width sideways; where it runs straight across, it reaches that width / 3.4 up and
            // down.
            double along = after.X - before.X, down = (after.Y - before.Y) * Flatness, length = double.Hypot(along, down);
            // Neighbours at the same spot would otherwise cause a division by zero.
            if (length == 0) length = 1;
            var (x, y, half) = Course[i];
            var reach = half * widths / length;
            left.Add((x - down * reach, y + along * reach / Flatness));
            right.Add((x + down * reach, y - along * reach / Flatness));
        }
        // One side runs from far to near and the other back again, so the outline does not cross
        // itself at the ends.
        right.Reverse();
        return [.. left, .. right];
    }

    /// <summary>A smooth line through the bends, twelve points from each to the next.</summary>
    private static List<(double, double, double)> Smooth((double X, double Y, double Half)[] bends)
    {
        const int steps = 12;
        var course = new List<(double, double, double)>();
        for (var i = 0; i < bends.Length - 1; i++)
        {
            // The curve needs a neighbour on both sides; at the ends the outermost bend stands in
            // for the missing one.
            var (a, b, c, d) = (bends[Math.Max(0, i - 1)], bends[i], bends[i + 1], bends[Math.Min(bends.Length - 1, i + 2)]);
            for (var k = 0; k < steps; k++)
            {
                var t = k / (double)steps;
                course.Add(
                    (Curve(a.X, b.X, c.X, d.X, t), Curve(a.Y, b.Y, c.Y, d.Y, t), Curve(a.Half, b.Half, c.Half, d.Half, t)));
            }
        }
        // The steps stop at t = 11/12, so the last bend has to be added by hand.
        course.Add(bends[^1]);
        return course;

        // A Catmull-Rom curve: t = 0 gives b and t = 1 gives c, so the line passes through the
        // bends themselves, while a and d shape the slope.
        static double Curve(double a, double b, double c, double d, double t) =>
            .5 * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
    }
}
