/*
 * Draws with the sketch directly, in its own coordinates, where y shrinks upward; hence each
 * height is subtracted from the foot at y and scaled by s. The lamp's glow comes last.
 */
namespace Cardwise.Landscapes;

/// <summary>A white lighthouse with two red bands.</summary>
internal static class Lighthouse
{
    public static void Draw(Pen pen)
    {
        var (sketch, x, y, s) = pen;
        var light = pen.Light;
        var w = s * .17;
        var face = light.On(0xFFF6E6);
        var dark = light.On(0xD9564A);
        sketch.Fill($"M{x - w * .62} {y}L{x - w * .38} {y - s * .76}H{x + w * .38}L{x + w * .62} {y}Z", face);
        foreach (var i in new[] { .1, .42 })
        {
            // Half the tower's width falls from .62 at the foot to .38 at .76. For the band at .1
            // this gives about .588 below and .538 above, so its ends follow the walls.
            var a = .62 - .24 * (i + 0) / .76;
            var b2 = .62 - .24 * (i + .16) / .76;
            sketch.Fill(
                $"M{x - w * a} {y - s * i}L{x - w * b2} {y - s * (i + .16)}H{x + w * b2}L{x + w * a} {y - s * i}Z",
                dark);
        }
        sketch.Fill(
            $"M{x} {y}L{x} {y - s * .76}L{x - light.Side * w * .38} {y - s * .76}L{x - light.Side * w * .62} {y}Z",
            light.Shade, .22);
        sketch.Rect(x - w * .52, y - s * .8, w * 1.04, s * .035, light.On(0x3C4668), 1, 3);
        sketch.Rect(x - w * .28, y - s * .9, w * .56, s * .1, 0xFFE9A0);
        sketch.Fill($"M{x - w * .4} {y - s * .9}Q{x} {y - s * 1.03} {x + w * .4} {y - s * .9}Z", dark);
        light.Glow(sketch, x, y - s * .85, s * .5, .55, 0xFFF2B8);
    }
}
