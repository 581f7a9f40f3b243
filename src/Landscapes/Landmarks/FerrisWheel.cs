/*
 * Draws the supports and the rim of a wheel, then a spoke and a cabin at each of sixteen angles,
 * and last the hub over the crossing spokes. It works directly on the sketch, with y growing
 * downwards.
 */
namespace Cardwise.Landscapes;

/// <summary>A ferris wheel with coloured cabins.</summary>
internal static class FerrisWheel
{
    public static void Draw(Pen pen)
    {
        var (sketch, x, y, s) = pen;
        var light = pen.Light;
        var frame = light.On(0xFFFFFF);
        var radius = s * .42;
        var cy = y - s * .54;
        sketch.Stroke($"M{x} {cy}L{x - s * .2} {y}M{x} {cy}L{x + s * .2} {y}", frame, s * .026);
        // Two half circles, because an arc that ends where it starts would draw nothing.
        sketch.Stroke(
            $"M{x - radius} {cy}A{radius} {radius} 0 1 0 {x + radius} {cy}A{radius} {radius} 0 1 0 {x - radius} {cy}",
            frame, s * .02);
        Tone[] colours = [0xF26B5E, 0xFFC24B, 0x4FB0E6, 0x62C48A];
        for (var i = 0; i < 16; i++)
        {
            var a = i * Math.PI / 8;
            var px = x + radius * Math.Cos(a);
            var py = cy + radius * Math.Sin(a);
            sketch.Stroke($"M{x} {cy}L{px} {py}", frame, s * .006, .8);
            // Cabins hang .02 s below the rim. Sixteen is a multiple of four, so the colours also
            // alternate where the circle closes.
            sketch.Circle(px, py + s * .02, s * .032, light.On(colours[i % 4]));
        }
        sketch.Circle(x, cy, s * .035, frame);
    }
}
