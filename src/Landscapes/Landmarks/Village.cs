/*
 * Paints a village straight onto the sketch, where y grows downward and s sets the scale. The hill
 * comes first, then a raised back row of houses, the bell tower, and a front row near the ground
 * line, each over the one before. Every house draws its colours, and then one number for each
 * window, from the pen's shared random source, so an added or removed draw changes all the houses
 * that follow.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A hill village around its bell tower.</summary>
internal static class Village
{
    public static void Draw(Pen pen)
    {
        var (sketch, x, y, s) = pen;
        var light = pen.Light;
        var random = pen.Random;
        Tone[] walls = [0xFBE3C0, 0xF6C79A, 0xF3A98B, 0xFFF2DE, 0xEFC0B0, 0xCFE0D8];
        Tone[] roofs = [0xC65B46, 0xA9483F, 0xD07A4C];

        // The point (hx2, hy) is the middle of the house's foot. The walls go on 12 units below
        // it, so a house on the slope does not seem to float.
        void House(double hx2, double hy, double w, double h)
        {
            var c = light.On(random.Pick(walls));
            var r = light.On(random.Pick(roofs));
            sketch.Rect(hx2 - w / 2, hy - h, w, h + 12, c);
            sketch.Rect(light.Side > 0 ? hx2 - w / 2 : hx2 + w * .2, hy - h, w * .3, h + 12, light.Shade, .16);
            // The eaves reach .6 w from the middle, past the walls at .5 w, and the ridge is .42 w
            // above them.
            sketch.Polygon(
                [(hx2 - w * .6, hy - h), (hx2 - w * .42, hy - h - w * .42), (hx2 + w * .42, hy - h - w * .42), (hx2 + w * .6, hy - h)],
                r);
            // Windows are counted by the room there is, never fewer than two across and one up: a
            // width of .13 s gives 1.73, so 2, and .19 s gives 2.53, so 3.
            var nx = Math.Max(2, (int)Math.Round(w / (s * .075)));
            var ny = Math.Max(1, (int)Math.Round(h / (s * .1)));
            for (var i = 0; i < nx; i++)
            {
                for (var j = 0; j < ny; j++)
                    sketch.Rect(
                        hx2 - w / 2 + (i + .5) * w / nx - s * .013, hy - h + (j + .35) * h / ny, s * .026, s * .042,
                        random.Next() < .7 ? light.Window : Mix(c, light.Shade, .5));
            }
        }

        // The path and the gradient both end at y + 44; move one and the other must follow, or the
        // hill no longer fades out at its foot.
        sketch.Fill(
            $"M{x - s * .98} {y + 44}C{x - s * .84} {y - s * .3} {x - s * .45} {y - s * .5} {x} {y - s * .5}" +
            $"C{x + s * .45} {y - s * .5} {x + s * .84} {y - s * .3} {x + s * .98} {y + 44}Z",
            Gradient.Down(
                y - s * .5, y + 44, new(0, light.On(0xA9C07E)), new(.72, light.On(0x86A66E)), new(1, light.On(0x86A66E), 0)));
        var n = 9;
        // The index is centred, so nine houses run from -.68 s to .68 s. The sine lifts the middle
        // one by .16 s and the outer ones by nothing, as the hill does.
        for (var i = 0; i < n; i++)
            House(
                x + (i - n / 2.0 + .5) * s * .17 + (random.Next() - .5) * s * .04,
                y - s * .2 - random.Next() * s * .1 - Math.Sin(i / (double)(n - 1) * Math.PI) * s * .16,
                s * (.13 + random.Next() * .05), s * (.14 + random.Next() * .08));
        var tx = x + s * .04;
        sketch.Rect(tx - s * .05, y - s * .92, s * .1, s * .6, light.On(0xFBE9CE));
        sketch.Rect(light.Side > 0 ? tx - s * .05 : tx, y - s * .92, s * .05, s * .6, light.Shade, .16);
        sketch.Polygon([(tx - s * .068, y - s * .92), (tx, y - s * 1.12), (tx + s * .068, y - s * .92)], light.On(0xB24C42));
        sketch.Circle(tx, y - s * .84, s * .026, light.On(0xFFFFFF));
        // The front row is set slightly wider, out to .72 s, and stays almost level.
        for (var i = 0; i < n; i++)
            House(
                x + (i - n / 2.0 + .5) * s * .18 + (random.Next() - .5) * s * .04, y - random.Next() * s * .02,
                s * (.14 + random.Next() * .05), s * (.15 + random.Next() * .07));
    }
}
