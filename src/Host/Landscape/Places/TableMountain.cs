/*
 * Paints from the mountain forward: woods over its foot, the city over the woods, then water from
 * the shore line down, boats and a near bank. Draw fixes the shore, and City stands its houses on
 * that same line, so the water has to come after them. Mountain works in pen units, with the foot
 * at 0 and the table just below 1, while the rest uses the sketch's own measures.
 */
using static Cardwise.Host.Landscapes.Tone;

namespace Cardwise.Host.Landscapes;

/// <summary>A mountain as flat as a table, with a cloth of cloud, over a white city on a bay.</summary>
internal static class TableMountain
{
    public static void Draw(Land land)
    {
        var (sketch, hour, light, height, random) = (land.Sketch, land.Hour, land.Light, land.Height, land.Random);
        var shore = land.Horizon + height * .052;
        Mountain(land.Pen(land.Width / 2, land.Horizon + 40, height * .195), hour);
        // The table reaches about .985 * .195 = .19 of the height, so .24 leaves room for the
        // cloud on it.
        land.Top = land.Horizon - height * .24;

        var woods = light.Depth(0x4F8A58, .2);
        Edges.Forest(land.Width, land.Horizon + 40, 40, 260, random, 11).Fill(sketch, shore, woods, Mix(woods, hour.Haze, .2));
        City(land, shore);
        Sea.Calm(land, shore, light.Tinted(land.Theme.Water ?? 0x1C8FB4));
        sketch.Rect(0, shore - 2, land.Width, 6, 0xFFFFFF, .6);
        // The boats lie 60, 146 and 100 below the shore, so they do not form a line. Boats.Colours
        // needs at least three entries.
        for (var i = 0; i < 3; i++)
            Boats.Sailboat(
                land, land.Width / 2 + (i - 1) * land.Frame * .2, shore + 60 + i % 2 * 66 + i * 20, 74 + i * 20, Boats.Colours[i]);
        Bank.Draw(land, land.Horizon + height * .32, 1);
    }

    private static void City(Land land, double shore)
    {
        for (double x = -10; x < land.Width; x += 15 + land.Random.Next() * 16)
        {
            // 1 in the middle of the picture and 0 from .4 of the frame outwards; the clamp keeps
            // outer houses from shrinking below their base height. Houses are 16 to 42 high at the
            // sides and up to 112 in the middle.
            var middle = Math.Max(0, 1 - Math.Abs(x - land.Width / 2) / (land.Frame * .4));
            var (w, h) = (18 + land.Random.Next() * 18, 16 + land.Random.Next() * 26 + middle * land.Random.Next() * 70);
            var wall = land.Light.On(land.Random.Pick(Fronts.White.Walls), .08);
            land.Sketch.Rect(x, shore - h, w, h, wall);
            land.Sketch.Rect(land.Side > 0 ? x : x + w * .6, shore - h, w * .4, h, land.Light.Shade, .18);
            // Even the lowest house, 16 high, gets one row of windows: it starts 10 above the
            // shore, and rows stop at 8.
            for (var y = shore - h + 6; y < shore - 8; y += 11) land.Sketch.Rect(x + w * .2, y, w * .5, 4, land.Light.Window, .7);
        }
    }

    private static void Mountain(Pen pen, Hour hour)
    {
        Tone rock = pen.Light.On(0xB09484, .14), dark = Mix(rock, hour.Shade, .4), green = pen.Light.On(0x7FA06A, .16);
        pen.Fill(
            $"M-6 0L-3 .1L-2.2 .2L-1.62 .62L-1.5 .74L-1.4 .7L-1.28 .54L-1.14 .58L-1.02 .9L-.94 .965L-.5 .98L.1 .965L.7 .985" +
            $"L.96 .96L1.02 .86L1.12 .56L1.3 .4L1.46 .42L1.56 .64L1.66 .66L1.78 .4L2.2 .2L3 .1L6 0Z",
            rock);
        // Seventeen clefts from -.95 to .89 stay within the table's edges. The remainders by 3 and
        // 2 vary their shape, which repeats after six.
        for (var i = 0; i < 17; i++)
        {
            var x = -.95 + i * .115;
            pen.Fill(
                $"M{x} {.93 - i % 3 * .02}L{x + .035} {.88 - i % 2 * .05}L{x + .06} {.5 + i % 3 * .05}" +
                $"L{x + .0} {.56 - i % 2 * .06}L{x - .02} .72Z",
                dark, .6);
        }
        pen.Stroke($"M-1.02 .8L-.4 .82L.3 .8L1.04 .81M-1.06 .68L-.3 .69L.5 .67L1.08 .69", dark, .012, .5);
        // Shares its outermost points with the rock, so both run out along the same foot; change
        // them together.
        pen.Fill(
            $"M-6 0L-3 .1L-2.2 .2L-1.8 .44L-1.5 .42L-1.2 .36L-1 .48L-.76 .38L-.5 .52L-.26 .4L0 .54L.24 .4L.5 .53L.74 .4" +
            $"L1 .48L1.3 .3L1.5 .36L1.78 .4L2.2 .2L3 .1L6 0Z",
            green);
        // Each shadow holds one crest of the green slope, such as (-.5, .52) or (0, .54), and has
        // to move with it.
        pen.Fill(
            $"M-1.2 .36L-1 .48L-.9 .2L-1.1 0H-1.3ZM-.6 .46L-.5 .52L-.4 .2L-.5 0H-.7ZM-.1 .48L0 .54L.1 .2L0 0H-.2ZM.4 .48" +
            $"L.5 .53L.62 .2L.5 0H.3ZM.9 .45L1 .48L1.14 .2L1 0H.8Z",
            hour.Shade, .13);

        // The cloud lies on the table and runs over its edge.
        var cloud = Mix(0xFFFFFF, hour.Cloud, .4);
        for (var i = 0; i < 11; i++) pen.Ellipse(-.86 + i * .172, 1.0 + i % 3 * .012, .15, .04 + i % 2 * .02, cloud);
        pen.Fill(
            $"M-1.02 .99C-1.04 .9 -.92 .86 -.86 .9C-.8 .78 -.66 .78 -.6 .9C-.5 .84 -.42 .86 -.38 .92" +
            $"C-.3 .74 -.12 .74 -.08 .9C0 .84 .1 .86 .14 .92" +
            $"C.2 .8 .36 .8 .4 .91C.5 .85 .56 .86 .6 .92C.68 .76 .84 .78 .88 .9C.98 .88 1.06 .92 1.02 .99Z", cloud, .92);
    }
}
