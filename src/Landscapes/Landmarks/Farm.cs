/*
 * Draws two houses and a tower straight on the sketch, where y grows downwards, with lengths
 * scaled by s. The local function House draws both houses from an axis, a width and a height; the
 * tower is painted last because it stands in front.
 */
namespace Cardwise.Landscapes;

/// <summary>A farmhouse with a tower.</summary>
internal static class Farm
{
    public static void Draw(Pen pen)
    {
        var (sketch, x, y, s) = pen;
        var light = pen.Light;
        var face = light.On(0xF8DDB2);
        var tiles = light.On(0xB9603F);

        void House(double hx2, double w, double h)
        {
            sketch.Rect(hx2 - w / 2, y - h, w, h, face);
            sketch.Rect(light.Side > 0 ? hx2 - w / 2 : hx2, y - h, w / 2, h, light.Shade, .13);
            // The roof's height is .3 of the width, so the wider house also gets the higher roof.
            sketch.Polygon(
                [(hx2 - w * .58, y - h), (hx2 - w * .4, y - h - w * .3), (hx2 + w * .4, y - h - w * .3), (hx2 + w * .58, y - h)],
                tiles);
            for (var i = 0; i < 3; i++)
                sketch.Rect(hx2 - w * .34 + i * w * .27, y - h * .62, w * .12, h * .3, light.Window, 1, 2);
        }

        House(x - s * .3, s * .62, s * .34);
        House(x + s * .3, s * .44, s * .26);
        // The houses end at .01 s and begin again at .08 s; the tower, from 0 to .17 s, covers
        // that gap.
        sketch.Rect(x + s * 0, y - s * .78, s * .17, s * .78, face);
        sketch.Rect(light.Side > 0 ? x : x + s * .085, y - s * .78, s * .085, s * .78, light.Shade, .13);
        sketch.Polygon([(x - s * .03, y - s * .78), (x + s * .085, y - s * .9), (x + s * .2, y - s * .78)], tiles);
    }
}
