/*
 * Draws straight on the sketch instead of through the pen, because the deck has to cross the full
 * width. Heights therefore grow downwards here, and s is the unit of length.
 */
namespace Cardwise.Host.Landscapes;

/// <summary>A suspension bridge across the whole picture.</summary>
internal static class SuspensionBridge
{
    public static void Draw(Pen pen)
    {
        var (sketch, x, y, s) = pen;
        var red = pen.Light.On(0xD75F4E);
        // With x = 400, y = 300 and s = 100 the towers stand at 320 and 480, their tops at 200 and
        // the deck at 270.
        double left = x - s * .8, right = x + s * .8, top = y - s, deck = y - s * .3;
        sketch.Stroke($"M-20 {deck}H{sketch.Width + 20}", red, s * .05);
        foreach (var tower in new[] { left, right })
        {
            sketch.Rect(tower - s * .05, top, s * .035, s, red);
            sketch.Rect(tower + s * .03, top, s * .035, s, red);
            foreach (var beam in new[] { .94, .72, .5 }) sketch.Rect(tower - s * .05, y - s * beam, s * .11, s * .03, red);
        }
        // The last argument is the curve's control height, not its lowest point: in the example
        // 336 gives a lowest point of 268, just above the deck.
        Cable((left, top), (right, top), y + s * .36);
        Cable((left - s * 1.9, deck), (left, top), y - s * .4);
        Cable((right, top), (right + s * 1.9, deck), y - s * .4);

        void Cable(Spot from, Spot to, double sag)
        {
            var middle = (from.X + to.X) / 2;
            sketch.Stroke($"M{from}Q{middle} {sag} {to}", red, s * .022);
            for (var i = 1; i < 12; i++)
            {
                var u = i / 12.0;
                var at = Curve(from.Y, sag, to.Y, u);
                // Smaller means higher, so hangers are drawn only where the cable is above the
                // deck.
                if (at < deck) sketch.Stroke($"M{Curve(from.X, middle, to.X, u)} {at}V{deck}", red, s * .008);
            }
        }

        // The same quadratic curve as the path's Q, so hangers start on the cable.
        static double Curve(double from, double bend, double to, double u) =>
            (1 - u) * (1 - u) * from + 2 * u * (1 - u) * bend + u * u * to;
    }
}
