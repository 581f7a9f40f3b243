/*
 * Paints two kinds of boat from curves in shares of size, so they scale without other changes.
 * Hulls and sails take their colour through land.Light, whereas the rowboat's rim and the streaks
 * on the water are plain white. Neither method uses random numbers; place, size and colour are up
 * to the caller.
 */
namespace Cardwise.Landscapes;

/// <summary>Small boats on the water; the given point is the middle of the water line.</summary>
internal static class Boats
{
    /// <summary>The colours of sails and hulls, in the order of use.</summary>
    public static readonly Tone[] Colours = [0xE9665A, 0xF2A03D, 0x3E8FCB, 0x5FAE78];

    public static void Sailboat(Land land, double x, double y, double size, Tone sail)
    {
        var (sketch, light) = (land.Sketch, land.Light);
        // The two sails end .03 * size to either side of x, and the gap between them reads as the
        // mast.
        sketch.Polygon(
            [(x + size * .03, y - size * 1.02), (x + size * .03, y - size * .16), (x + size * .52, y - size * .16)],
            light.On(0xFFFBF0));
        sketch.Fill(
            $"M{x - size * .03} {y - size * .86}Q{x - size * .14} {y - size * .4} {x - size * .42} {y - size * .18}H{x - size * .03}Z",
            light.On(sail));
        sketch.Fill(
            $"M{x - size * .56} {y - size * .11}H{x + size * .6}Q{x + size * .48} {y + size * .06} {x + size * .34} {y + size * .06}" +
            $"H{x - size * .34}Q{x - size * .5} {y + size * .06} {x - size * .56} {y - size * .11}Z",
            light.On(0x4C3A55));
        sketch.Ellipse(x, y + size * .1, size * .6, size * .03, 0xFFFFFF, .35);
    }

    public static void Rowboat(Land land, double x, double y, double size, Tone hull)
    {
        var sketch = land.Sketch;
        // Here size is half the length: the hull spans 2 * size, while a sailboat of the same size
        // is 1.16 * size long.
        sketch.Fill(
            $"M{x - size} {y - size * .2}Q{x} {y - size * .02} {x + size} {y - size * .2}" +
            $"Q{x + size * .8} {y + size * .2} {x + size * .5} {y + size * .2}" +
            $"H{x - size * .5}Q{x - size * .8} {y + size * .2} {x - size} {y - size * .2}Z",
            land.Light.On(hull));
        sketch.Stroke(
            $"M{x - size * .96} {y - size * .18}Q{x} {y} {x + size * .96} {y - size * .18}", 0xFFFFFF, size * .07, .8);
        sketch.Ellipse(x, y + size * .24, size * .8, size * .05, 0xFFFFFF, .35);
    }
}
