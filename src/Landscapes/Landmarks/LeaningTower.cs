/*
 * Draws the church upright, then stacks eight storeys of the tower beside it from the ground up.
 * Every corner of the tower goes through At, which makes the lean, so the storeys are worked out
 * as if the tower stood straight. The church uses plain coordinates and stays level.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A round tower that leans, beside a marble church with a dome.</summary>
internal static class LeaningTower
{
    /// <summary>
    /// Eight storeys reach .976. The pole on top starts at a fixed .97, so it must be moved if this
    /// changes.
    /// </summary>
    private const double Storey = .122;

    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        Tone face = light.On(0xFFF3DE), dark = light.On(0xBFA592), deep = light.On(0x7E6C74);
        Church(pen, face, dark, deep);
        for (var i = 0; i < 8; i++)
        {
            double b = i * Storey, t = b + Storey, w = i == 7 ? .1 : .135;
            var far = -light.Side * w;
            pen.Fill($"M{At(-w, b)}L{At(-w, t)}L{At(w, t)}L{At(w, b)}Z", face);
            pen.Fill($"M{At(far, b)}L{At(far, t)}L{At(far * .3, t)}L{At(far * .3, b)}Z", dark, .5);
            for (var j = -3; j <= 3; j++)
            {
                // The openings sit at equal angles on a round wall: towards the edges the sine
                // crowds them and the cosine narrows them, from a half width of .02 to about .006.
                double a = Math.Sin(j * .42) * w * 1.02, q = .02 * Math.Cos(j * .42);
                pen.Fill(
                    $"M{At(a - q, b + .02)}L{At(a - q, b + .075)}L{At(a, b + .09)}L{At(a + q, b + .075)}L{At(a + q, b + .02)}Z",
                    deep, .75);
            }
            pen.Fill(
                $"M{At(-w - .014, t - .014)}L{At(-w - .014, t)}L{At(w + .014, t)}L{At(w + .014, t - .014)}Z",
                Mix(face, 0xFFFFFF, .5));
        }
        pen.Stroke($"M{At(0, .97)}L{At(0, 1.05)}", dark, .01);

        // Shifts x by a tenth of the height and leaves y alone, so floors stay level: (0, .5)
        // becomes (.05, .5).
        static Spot At(double x, double y) => (x + y * .1, y);
    }

    private static void Church(Pen pen, Tone face, Tone dark, Tone deep)
    {
        var lead = pen.Light.On(0x8FA6B4);
        pen.Rect(-.74, 0, .5, .2, face);
        pen.Fill($"M-.76 .2L-.72 .26H-.26L-.22 .2Z", lead);
        pen.Rect(-.7, .25, .42, .07, face);
        pen.Fill($"M-.72 .32L-.68 .37H-.3L-.26 .32Z", lead);
        pen.Rect(-.47, .34, .13, .05, face);
        pen.Fill($"M-.48 .385C-.48 .47 -.43 .5 -.405 .51C-.38 .5 -.33 .47 -.33 .385Z", lead);
        pen.Stroke($"M-.405 .5V.545", pen.Light.On(0xE8B04A), .008);
        pen.Half(-.74, 0, .5, .2, dark, .25);
        for (var i = 0; i < 8; i++) pen.Arch(-.705 + i * .061, .02, .032, .12, deep, .7);
        for (var i = 0; i < 9; i++) pen.Arch(-.67 + i * .045, .262, .02, .045, deep, .6);
        pen.Stroke($"M-.74 .16H-.24M-.74 .18H-.24", dark, .005);
    }
}
