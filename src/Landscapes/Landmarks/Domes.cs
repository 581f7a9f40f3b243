/*
 * Unpacks the pen into sketch, origin and size and draws straight on the sketch, where y grows
 * downwards, so heights are subtracted from y and lengths multiplied by s. The local functions
 * Tower and Dome share the tones and the sketch of Draw. Towers come first, then the hall with its
 * arches, then the domes that rest on it.
 */
namespace Cardwise.Landscapes;

/// <summary>A hall with onion domes and two slender towers.</summary>
internal static class Domes
{
    public static void Draw(Pen pen)
    {
        var (sketch, x, y, s) = pen;
        var light = pen.Light;
        var face = light.On(0xFFF0DA);
        var dark = light.On(0xC49AA0);
        var tile = light.On(0x3FA6A6);
        var tileShade = light.On(0x1F6F80);

        // Takes the middle of the foot, a width and a height. The cap adds 1.7 widths on top: the
        // towers are .72 s high and end near .865 s.
        void Tower(double tx, double w, double h)
        {
            sketch.Rect(tx - w / 2, y - h, w, h, face);
            sketch.Rect(light.Side > 0 ? tx - w / 2 : tx, y - h, w / 2, h, dark, .5);
            sketch.Rect(tx - w * .8, y - h * .78, w * 1.6, w * .3, face);
            sketch.Fill(
                $"M{tx - w * .55} {y - h}Q{tx - w * .6} {y - h - w} {tx} {y - h - w * 1.7}" +
                $"Q{tx + w * .6} {y - h - w} {tx + w * .55} {y - h}Z",
                tile);
        }

        Tower(x - s * .62, s * .085, s * .72);
        Tower(x + s * .62, s * .085, s * .72);
        sketch.Rect(x - s * .42, y - s * .34, s * .84, s * .34, face);
        sketch.Rect(light.Side > 0 ? x - s * .42 : x, y - s * .34, s * .42, s * .34, dark, .4);
        // Five arches with axes from -.32 s to .32 s; the middle one, i == 2, is the door and gets
        // its own tone. The curve's control point is at .25 s, but the arch itself peaks at .2 s.
        for (var i = 0; i < 5; i++)
        {
            var cx = x - s * .32 + i * s * .16;
            sketch.Fill(
                $"M{cx - s * .045} {y}V{y - s * .15}Q{cx} {y - s * .25} {cx + s * .045} {y - s * .15}V{y}Z",
                i == 2 ? light.On(0x7B5470) : light.Window);
        }

        // Here by is the foot, and the sizes are multiples of r. The tip of the spike is 1.95 r
        // above by.
        void Dome(double cx, double by, double r)
        {
            sketch.Rect(cx - r * .8, by - r * .22, r * 1.6, r * .24, face);
            sketch.Fill(
                $"M{cx - r * .82} {by - r * .2}" +
                $"C{cx - r * 1.15} {by - r * .9} {cx - r * .3} {by - r * 1.25} {cx} {by - r * 1.65}" +
                $"C{cx + r * .3} {by - r * 1.25} {cx + r * 1.15} {by - r * .9} {cx + r * .82} {by - r * .2}Z",
                tile);
            // Follows the outer contour on the side that Side selects and returns on a bulging
            // curve, which gives a crescent instead of a straight half.
            sketch.Fill(
                $"M{cx} {by - r * .2}H{cx - light.Side * r * .82}" +
                $"C{cx - light.Side * r * 1.15} {by - r * .9} {cx - light.Side * r * .3} {by - r * 1.25} {cx} {by - r * 1.65}" +
                $"C{cx - light.Side * r * .5} {by - r * .9} {cx - light.Side * r * .4} {by - r * .6} {cx} {by - r * .2}Z",
                tileShade, .5);
            sketch.Stroke($"M{cx} {by - r * 1.6}V{by - r * 1.95}", light.On(0xE8B04A), r * .07);
        }

        // The feet lie at .33 s, just under the hall's top at .34 s, so no gap shows. The middle
        // dome comes last because it overlaps the inner edges of the other two.
        Dome(x - s * .3, y - s * .33, s * .12);
        Dome(x + s * .3, y - s * .33, s * .12);
        Dome(x, y - s * .33, s * .24);
    }
}
