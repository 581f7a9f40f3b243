/*
 * Draws a tapering tower with a cap, then four sails around a hub, and the door last. It takes the
 * pen apart and works in the sketch's coordinates, where y grows downwards, so heights are
 * subtracted from the foot y and scaled by s.
 */
namespace Cardwise.Landscapes;

/// <summary>A windmill with four sails.</summary>
internal static class Windmill
{
    public static void Draw(Pen pen)
    {
        var (sketch, x, y, s) = pen;
        var light = pen.Light;
        var w = s * .2;
        var face = light.On(0xF7E9D2);
        var wood = light.On(0x7A4B3E);
        sketch.Fill($"M{x - w * .7} {y}L{x - w * .42} {y - s * .6}H{x + w * .42}L{x + w * .7} {y}Z", face);
        sketch.Fill($"M{x} {y}V{y - s * .6}H{x - light.Side * w * .42}L{x - light.Side * w * .7} {y}Z", light.Shade, .2);
        sketch.Fill($"M{x - w * .5} {y - s * .6}Q{x} {y - s * .82} {x + w * .5} {y - s * .6}Z", wood);
        var hub = y - s * .62;
        for (var i = 0; i < 4; i++)
        {
            // The turn of .42 sets the sails askew. The highest arm ends at .62 + .46 * cos(.42) =
            // 1.04 s above the foot, the lowest at .2 s.
            var angle = .42 + i * Math.PI / 2;
            double alongX = Math.Cos(angle) * s * .46, alongY = Math.Sin(angle) * s * .46;
            // This is the arm's direction turned by a quarter, so the cloth lies on the same side
            // of its arm on all four sails.
            double acrossX = -Math.Sin(angle) * s * .07, acrossY = Math.Cos(angle) * s * .07;
            sketch.Polygon(
                [
                    (x + alongX * .16, hub + alongY * .16), (x + alongX, hub + alongY),
                    (x + alongX + acrossX, hub + alongY + acrossY), (x + alongX * .16 + acrossX, hub + alongY * .16 + acrossY),
                ],
                light.On(0xFFFBF2), .95);
            sketch.Stroke($"M{x} {hub}L{x + alongX} {hub + alongY}", wood, s * .012);
        }
        sketch.Circle(x, hub, s * .022, wood);
        sketch.Rect(x - w * .14, y - s * .13, w * .28, s * .13, wood, 1, w * .12);
    }
}
