/*
 * Builds a round wall from flat shapes: a low ring, a taller part over it, shade on the low side,
 * then arches and ledges on top. Everything uneven is mirrored by the light's side, so the tall
 * part stands towards the sun and the break faces away from it. The local function X turns an
 * angle around the wall into a place across the picture.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A round arena, its outer ring broken on one side.</summary>
internal static class Arena
{
    /// <summary>Where the arches of each storey begin.</summary>
    private static readonly double[] Rows = [.03, .27, .505, .78];

    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var face = light.On(0xEBCDA0);
        var dark = light.On(0xB98D6C);
        var deep = Mix(light.On(0x7A5560), light.Shade, .2);
        var radius = 1.12;
        var m = light.Side;
        double X(double a) => m * radius * Math.Sin(a);
        pen.Fill(
            $"M{-radius} 0C{-radius * .6} -.05 {radius * .6} -.05 {radius} 0L{radius} .64" +
            $"C{radius * .6} .6 {-radius * .6} .6 {-radius} .64Z",
            face);
        pen.Fill(
            $"M{X(-.5)} -.03L{X(-.5)} .66L{X(-.36)} .68L{X(-.34)} .8L{X(-.2)} .82L{X(-.18)} .96L{X(.2)} .95" +
            $"C{X(.8)} .955 {X(1.2)} .98 {m * radius} 1L{m * radius} 0C{X(1.2)} -.02 {X(.4)} -.04 {X(-.5)} -.03Z",
            face);
        pen.Fill(
            $"M{m * -radius} 0L{m * -radius} .64C{m * -radius * .8} .625 {m * -radius * .7} .62 {X(-.5)} .612L{X(-.5)} -.03" +
            $"C{m * -radius * .7} -.02 {m * -radius * .8} -.015 {m * -radius} 0Z",
            dark, .5);
        for (var row = 0; row < 4; row++)
        {
            // The angles reach 9 * .158 = 1.42, just short of the quarter turn where the wall
            // would be seen edge on.
            for (var i = -9; i <= 9; i++)
            {
                var a = i * .158;
                // The cosine narrows arches towards the rim: .098 in the middle, about .0145 at i
                // = 9. In the top row that is halved and falls under the .014 limit, so it is not
                // drawn.
                var w = .098 * Math.Cos(a) * (row == 3 ? .5 : 1);
                var b = Rows[row] + .03 * Math.Pow(Math.Abs(Math.Sin(a)), 3) * (row != 0 ? .8 : 0);
                // The upper rows stop where the wall is broken off; arches further along would
                // hang in the air.
                if (row == 2 && i < -2)
                    continue;
                if (row == 3 && i < 0)
                    continue;
                if (w > .014)
                    pen.Arch(X(a), b, w, row == 3 ? .1 : .165, deep, .78);
            }
        }
        foreach (var b in new[] { .225, .465 })
            pen.Stroke(
                $"M{-radius} {b + .02}C{-radius * .5} {b - .01} {radius * .5} {b - .01} {radius} {b + .02}",
                Mix(face, 0xFFFFFF, .35), .016);
        pen.Stroke($"M{X(-.2)} .715C{X(.3)} .705 {X(1)} .715 {m * radius} .745", Mix(face, 0xFFFFFF, .35), .016);
    }
}
