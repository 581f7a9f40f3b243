/*
 * Draws straight on the sketch, where y grows downwards, so heights are subtracted from the foot
 * at y and all sizes are shares of s. The outer towers come first, then the wall, the two middle
 * towers and the gate, each covering what stands behind it.
 */
namespace Cardwise.Landscapes;

/// <summary>A castle with round towers.</summary>
internal static class Castle
{
    public static void Draw(Pen pen)
    {
        var (sketch, x, y, s) = pen;
        var light = pen.Light;
        var face = light.On(0xEAD9C4);
        var dark = light.On(0xB9A6A4);
        var roof = light.On(0xC4584C);

        // tx is the tower's middle. cone works as a switch: zero gives three battlements, any
        // other value a roof 1.5 widths high.
        void Tower(double tx, double w, double h, double cone)
        {
            sketch.Rect(tx - w / 2, y - h, w, h, face);
            sketch.Rect(light.Side > 0 ? tx - w / 2 : tx, y - h, w / 2, h, dark, .75);
            if (cone != 0)
                sketch.Fill($"M{tx - w * .68} {y - h}L{tx} {y - h - w * 1.5}L{tx + w * .68} {y - h}Z", roof);
            else
            {
                for (var i = 0; i < 3; i++)
                    sketch.Rect(tx - w / 2 + i * w * .4, y - h - w * .16, w * .2, w * .18, face);
            }
            sketch.Rect(tx - w * .08, y - h * .72, w * .16, w * .34, light.Window, 1, w * .08);
        }

        Tower(x - s * .3, s * .16, s * .42, 1);
        Tower(x + s * .34, s * .17, s * .36, 1);
        sketch.Rect(x - s * .3, y - s * .3, s * .62, s * .3, face);
        sketch.Rect(light.Side > 0 ? x - s * .3 : x, y - s * .3, s * .31, s * .3, dark, .5);
        // Seven battlements end at .602 of s, within the wall's .62.
        for (var i = 0; i < 7; i++)
            sketch.Rect(x - s * .3 + i * s * .092, y - s * .335, s * .05, s * .04, face);
        Tower(x - s * .08, s * .17, s * .62, 1);
        Tower(x + s * .13, s * .14, s * .5, 1);
        sketch.Fill(
            $"M{x - s * .05} {y}V{y - s * .1}Q{x + .02 * s} {y - s * .19} {x + s * .09} {y - s * .1}V{y}Z",
            light.On(0x5B4A5A));
    }
}
