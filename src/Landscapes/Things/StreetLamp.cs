/*
 * Paints a street lamp from flat shapes that all scale with h: x is its middle, y its foot, and
 * smaller y lies higher, so the cap's tip stands at 1.02 h.
 */
namespace Cardwise.Landscapes;

/// <summary>A lantern on a post.</summary>
internal static class StreetLamp
{
    public static void Draw(Land land, double x, double y, double h)
    {
        var (sketch, light) = (land.Sketch, land.Light);
        var iron = light.On(0x35435E);
        sketch.Rect(x - h * .014, y - h * .82, h * .028, h * .82, iron);
        sketch.Rect(x - h * .035, y - h * .04, h * .07, h * .04, iron, 1, 3);
        // With lamps lit, the pane's colour skips light.On.
        sketch.Polygon(
            [(x - h * .045, y - h * .96), (x + h * .045, y - h * .96), (x + h * .03, y - h * .82), (x - h * .03, y - h * .82)],
            light.Lamps > 0 ? 0xFFEBA6 : light.On(0xF4F6EA));
        sketch.Polygon([(x - h * .06, y - h * .95), (x, y - h * 1.02), (x + h * .06, y - h * .95)], iron);
        light.Glow(sketch, x, y - h * .9, h * .55, .55, 0xFFE9A0);
    }
}
