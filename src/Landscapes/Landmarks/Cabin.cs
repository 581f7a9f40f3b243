/*
 * Draws straight on the sketch instead of through the pen's own shapes, so y grows downwards and
 * heights are subtracted from the foot. The pen is taken apart into foot and size, and all lengths
 * are shares of that size.
 */
namespace Cardwise.Landscapes;

/// <summary>A log cabin with lit windows.</summary>
internal static class Cabin
{
    public static void Draw(Pen pen)
    {
        var (sketch, x, y, s) = pen;
        var light = pen.Light;
        var logs = light.On(0x9A5B3C);
        var dark = light.On(0x6A3B30);
        var roof = light.Snow ? light.On(0xFFFFFF) : light.On(0x3E5A6B);
        sketch.Rect(x - s * .42, y - s * .42, s * .84, s * .42, logs);
        // Four seams .084 apart split the wall of .42 into five logs.
        for (var i = 1; i < 5; i++)
            sketch.Rect(x - s * .42, y - s * .42 + i * s * .084, s * .84, s * .012, dark);
        sketch.Polygon([(x - s * .42, y - s * .42), (x, y - s * .8), (x + s * .42, y - s * .42)], logs);
        sketch.Polygon(
            [
                (x - s * .56, y - s * .36), (x - s * .5, y - s * .48), (x, y - s * .92),
                (x + s * .5, y - s * .48), (x + s * .56, y - s * .36), (x, y - s * .78),
            ],
            roof);
        // Drawn after the roof, so that its foot rests on the slope.
        sketch.Rect(x + s * .2, y - s * .92, s * .1, s * .26, dark);
        sketch.Rect(x - s * .08, y - s * .26, s * .16, s * .26, dark, 1, 4);
        // The window colour skips light.On, so it stays as bright at night as by day.
        sketch.Rect(x - s * .31, y - s * .28, s * .15, s * .14, 0xFFD98A, 1, 3);
        sketch.Rect(x + s * .16, y - s * .28, s * .15, s * .14, 0xFFD98A, 1, 3);
        light.Glow(sketch, x, y - s * .2, s * .9, .4, 0xFFD98A);
    }
}
