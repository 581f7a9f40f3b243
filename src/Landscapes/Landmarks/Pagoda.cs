/*
 * Stacks five shrinking storeys from the ground up, each with a wall, a lit window and a curved
 * roof, and sets a golden spire on top. It takes the pen apart and draws on the sketch itself, so
 * y grows downwards here and going up means subtracting.
 */
namespace Cardwise.Landscapes;

/// <summary>A pagoda of five storeys.</summary>
internal static class Pagoda
{
    public static void Draw(Pen pen)
    {
        var (sketch, x, y, s) = pen;
        var light = pen.Light;
        var n = 5;
        var roof = light.On(0xB8453F);
        var roofShade = light.On(0x7E2F3C);
        var plaster = light.On(0xFBE7C6);
        for (var i = 0; i < n; i++)
        {
            var k = 1 - i * .15;
            var w = s * .2 * k;
            var h = s / (n + 1.3);
            // Storeys rise by a little less than h, so each overlaps the roof below. The fifth
            // roof ends at 4.9 / 6.3, about .778 of s, which is why the spire starts at .78;
            // another n would part them.
            var yb = y - i * h * .98;
            sketch.Rect(x - w * .62, yb - h * .62, w * 1.24, h * .62, plaster);
            sketch.Rect(light.Side > 0 ? x - w * .62 : x, yb - h * .62, w * .62, h * .62, roofShade, .22);
            sketch.Rect(x - w * .14, yb - h * .45, w * .28, h * .45, light.Window);
            sketch.Fill(
                $"M{x - w * 1.35} {yb - h * .6}Q{x - w * .8} {yb - h * .66} {x - w * .55} {yb - h * .98}H{x + w * .55}" +
                $"Q{x + w * .8} {yb - h * .66} {x + w * 1.35} {yb - h * .6}Q{x} {yb - h * .48} {x - w * 1.35} {yb - h * .6}Z",
                roof);
            sketch.Fill(
                $"M{x} {yb - h * .54}Q{x - light.Side * w * .8} {yb - h * .54} {x - light.Side * w * 1.35} {yb - h * .6}" +
                $"Q{x - light.Side * w * .8} {yb - h * .66} {x - light.Side * w * .55} {yb - h * .98}H{x}Z",
                roofShade, .4);
        }
        sketch.Fill($"M{x - s * .012} {y - s * .78}L{x} {y - s}L{x + s * .012} {y - s * .78}Z", light.On(0xE8B04A));
    }
}
