/*
 * Stacks eight storeys into a tower and slants them by passing each of its points through At. The
 * nave is drawn without At, so it stays upright beside the tower.
 */
using static Cardwise.Host.Landscapes.Tone;

namespace Cardwise.Host.Landscapes;

/// <summary>A round tower that leans, beside a low nave.</summary>
internal static class LeaningTower
{
    private const double Storey = .122;

    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        Tone face = light.On(0xFFF3DE), dark = light.On(0xBFA592), deep = light.On(0x7E6C74);
        for (var i = 0; i < 8; i++)
        {
            // The top storey is the belfry-like narrow one, .1 to each side instead of .135. Eight
            // storeys of .122 end at .976.
            double b = i * Storey, t = b + Storey, w = i == 7 ? .1 : .135;
            var far = -light.Side * w;
            pen.Fill($"M{At(-w, b)}L{At(-w, t)}L{At(w, t)}L{At(w, b)}Z", face);
            pen.Fill($"M{At(far, b)}L{At(far, t)}L{At(far * .3, t)}L{At(far * .3, b)}Z", dark, .5);
            for (var j = -3; j <= 3; j++)
            {
                // Openings are spaced by the sine and narrowed by the cosine of their angle, which
                // makes the flat wall look round: q falls from .02 in the middle to about .006 at
                // the sides.
                double a = Math.Sin(j * .42) * w * 1.02, q = .02 * Math.Cos(j * .42);
                pen.Fill(
                    $"M{At(a - q, b + .02)}L{At(a - q, b + .075)}L{At(a, b + .09)}L{At(a + q, b + .075)}L{At(a + q, b + .02)}Z",
                    deep, .75);
            }
            pen.Fill(
                $"M{At(-w - .014, t - .014)}L{At(-w - .014, t)}L{At(w + .014, t)}L{At(w + .014, t - .014)}Z",
                Mix(face, 0xFFFFFF, .5));
        }
        pen.Rect(-.7, 0, .44, .22, face);
        pen.Fill($"M-.72 .22L-.48 .32L-.24 .22Z", light.On(0xB9785C));
        for (var i = 0; i < 4; i++) pen.Arch(-.63 + i * .1, .03, .05, .12, deep, .7);
        pen.Stroke($"M{At(0, .97)}L{At(0, 1.05)}", dark, .01);

        // Moves a point right by a tenth of its height and leaves the height alone, so storeys
        // stay level while the tower leans.
        static Spot At(double x, double y) => (x + y * .1, y);
    }
}
