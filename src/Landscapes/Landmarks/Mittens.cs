/*
 * Draws three rocks with one local function, Butte, which scales and shifts a list of top points.
 * It paints the rubble, the wall, their shaded parts, then cracks and layers on top. The lists run
 * from left to right, and their first and last points are the feet of the wall, where the rubble
 * begins.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>Three lonely rocks in a red plain, two of them like mittens.</summary>
internal static class Mittens
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var rock = light.On(0xE0754A);
        var dark = Mix(light.On(0x9A4238), light.Shade, .2);

        Butte(.18, .7, [(-.2, .5), (-.19, .96), (-.12, 1), (.1, .99), (.18, .95), (.2, .5)]);
        Butte(-1.02, 1, [(-.3, .46), (-.29, .72), (-.25, .86), (-.21, .72), (-.19, .62), (-.16, .96), (-.06, 1), (.14, .98), (.22, .93), (.25, .46)]);
        Butte(1.05, .92, [(-.25, .46), (-.22, .92), (-.12, .99), (.08, 1), (.17, .95), (.19, .62), (.21, .7), (.25, .84), (.29, .7), (.3, .46)]);

        void Butte(double x, double k, ReadOnlySpan<Spot> top)
        {
            // A width is stretched by 1.25 and a height is not: the second rock's first point,
            // (-.3, .46) with x = -1.02 and k = 1, lands at (-1.395, .46). An empty list would
            // fail on the next line.
            var wall = Array.ConvertAll(top.ToArray(), spot => new Spot(x + spot.X * k * 1.25, spot.Y * k));
            var (left, right) = (wall[0], wall[^1]);
            // Rubble slopes down from the wall on all sides.
            pen.Fill(
                $"M{left.X - .34 * k} -.02C{left.X - .16 * k} {.12 * k} {left.X - .04 * k} {.36 * k} {left.X} {left.Y}L{right}" +
                $"C{right.X + .04 * k} {.36 * k} {right.X + .16 * k} {.12 * k} {right.X + .34 * k} -.02Z",
                Mix(rock, dark, .24));
            pen.Fill(Outline.Through(wall), rock);
            var m = -light.Side;
            var far = m > 0 ? right : left;
            pen.Fill(
                $"M{far.X + m * .34 * k} -.02C{far.X + m * .16 * k} {.12 * k} {far.X + m * .04 * k} {.36 * k} {far}" +
                $"L{far.X - m * .16 * k} {far.Y}L{far.X - m * .1 * k} -.02Z",
                dark, .5);
            var shaded = wall.Where(spot => (spot.X - x) * m > -.01).ToList();
            // The inner corner goes in at the end nearest the middle, which keeps the points in
            // order from left to right and the outline from crossing itself.
            if (m > 0) shaded.Insert(0, new(x + .02 * k, left.Y));
            else shaded.Add(new(x - .02 * k, left.Y));
            pen.Fill(Outline.Through(shaded), dark, .45);
            for (var i = -3; i <= 3; i++)
                pen.Stroke(
                    $"M{x + i * .065 * k} {(.52 + Math.Abs(i) % 2 * .04) * k}L{x + i * .062 * k} {(.8 + i * i % 3 * .04) * k}",
                    dark, .012 * k, .55);
            // The layers stretch less far beyond the wall the higher they lie, .18k at .12 and
            // .06k at .36, as the rubble narrows.
            foreach (var up in new[] { .12, .24, .36 })
                pen.Stroke($"M{left.X - (.24 - up * .5) * k} {up * k}L{right.X + (.24 - up * .5) * k} {up * k}", dark, .012 * k, .35);
            pen.Stroke($"M{left}L{right}", Mix(rock, 0xFFFFFF, .25), .014 * k, .6);
        }
    }
}
