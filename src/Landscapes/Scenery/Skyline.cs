/*
 * Fills the width with towers from left to right, and x carries the place of the next one through
 * the loop. A tower gets its body, one of four tops, a shaded side and then its windows, in that
 * order, so that the windows lie over the shade. Widths, heights, tops, gaps and windows all come
 * from land.Random in turn.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>High-rise buildings side by side, higher towards the middle.</summary>
internal static class Skyline
{
    public static void Draw(Land land, double y, double height, Tone tone)
    {
        var (sketch, random, hour, light) = (land.Sketch, land.Random, land.Hour, land.Light);
        for (double x = -20; x < land.Width + 20;)
        {
            var w = 38 + random.Next() * 52;
            // Is 1 in the middle of the picture and .45 at its edges, so heights run from .7 to
            // 1.2 of the given height there and from about .45 to .95 here.
            var middle = 1 - Math.Abs((x + w / 2) / land.Width - .5) * 1.1;
            var h = height * (.25 + random.Next() * .5 + middle * .45);
            var top = y - h;
            var ink = Gradient.Down(top, y + 20, new(0, Mix(tone, hour.Lit, .1)), new(1, Mix(tone, hour.Haze, .6)));
            sketch.Rect(x, top, w, h + 40, ink);
            // One draw decides: .2 for a spire, .18 for a block with a mast, .12 for a dome, and
            // half stay flat.
            switch (random.Next())
            {
                case < .2:
                    sketch.Polygon([(x, top), (x + w / 2, top - w * .8), (x + w, top)], ink);
                    break;
                case < .38:
                    sketch.Rect(x + w * .2, top - w * .3, w * .6, w * .32, ink);
                    sketch.Rect(x + w * .47, top - w * .8, w * .06, w * .5, tone);
                    break;
                case < .5:
                    sketch.Fill($"M{x} {top + 1}Q{x + w / 2} {top - w * .7} {x + w} {top + 1}Z", ink);
                    break;
            }
            sketch.Rect(light.Side > 0 ? x : x + w * .6, top, w * .4, h, Mix(tone, hour.Shade, .3), .25);
            // Low towers can give no rows at all, and then no window is drawn. At h = 190 there
            // are 9 rows, the last ending 173 below the top.
            Windows(land, x, top, (int)(w / 13), (int)(h / 19) - 1, tone);
            x += w + (random.Next() < .3 ? 8 + random.Next() * 20 : 1);
        }
    }

    private static void Windows(Land land, double x, double top, int columns, int rows, Tone wall)
    {
        var lamps = land.Light.Lamps;
        var tone = lamps > 0 ? 0xFFDF94 : Mix(wall, 0xFFFFFF, .5);
        for (var column = 0; column < columns; column++)
        {
            for (var row = 0; row < rows; row++)
            {
                if (land.Random.Next() < (lamps > 0 ? .5 : .36))
                    land.Sketch.Rect(x + 6 + column * 12.4, top + 12 + row * 19, 5.5, 9, tone, lamps > 0 ? .35 + .5 * lamps : .4);
            }
        }
    }
}
