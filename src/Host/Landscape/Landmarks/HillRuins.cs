/*
 * Builds the hill town in layers: the peaks, mist before them, the green hill, seven terraces and
 * finally the houses. The houses come from a fixed table, and House turns each entry into one ruin
 * with its shaded side chosen by the light. Later layers cover the lower edges of earlier ones, so
 * the order matters.
 */
using static Cardwise.Host.Landscapes.Tone;

namespace Cardwise.Host.Landscapes;

/// <summary>A city of roofless stone houses on green terraces, a steep peak right behind it.</summary>
internal static class HillRuins
{
    /// <summary>
    /// Each entry is the middle of a house's foot and its relative size. The rows run from the back
    /// to the front, so that nearer, larger houses overlap those behind, and the middle stays free
    /// for the green.
    /// </summary>
    private static readonly (double X, double Y, double Size)[] Houses =
    [
        (-.5, .34, .8), (-.36, .36, .9), (.34, .33, .8), (.48, .3, .8), (-.56, .25, 1), (-.42, .26, 1), (-.28, .27, 1),
        (.3, .24, 1), (.46, .22, 1), (.6, .2, .9), (-.46, .155, 1.1), (-.3, .165, 1.1), (.36, .14, 1.1), (.52, .13, 1.1),
    ];

    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        Tone
            forest = light.On(0x4F8A68, .1), rock = light.On(0x7E8C84, .12), grass = light.On(0x86BE5E), low = light.On(0x4E8E52);
        Tone stone = light.On(0xE4DCCB), dark = light.On(0x8F867F), line = light.On(0xC9BFA8);

        pen.Shade($"M-.66 .2C-.52 .3 -.5 .5 -.38 .56C-.28 .58 -.2 .4 -.1 .3Z", rock);
        pen.Shade($"M-.32 .2C-.16 .34 -.1 .6 -.02 .82C.02 .93 .07 1 .13 1C.2 1 .22 .92 .27 .8C.34 .62 .4 .38 .66 .2Z", forest);
        pen.Shade(
            $"M-.1 .2C-.05 .5 -.04 .62 -.02 .82C.02 .93 .07 1 .13 1C.1 .84 .16 .72 .1 .58C.05 .44 .14 .34 .1 .2Z", light.Shade, .3);
        pen.Shade(
            $"M.16 .92L.21 .74L.18 .76ZM.22 .7L.27 .52L.24 .54ZM.04 .72L.04 .56L.01 .56ZM.1 .82L.11 .64L.085 .66ZM.3 .5L.38 .36L.34 .38Z",
            rock, .9);
        foreach (var (x, y, r) in new[] { (-.46, .36, .16), (-.1, .4, .2), (.5, .37, .18), (.3, .42, .12) })
            pen.Ellipse(x, y, r, .026, 0xFFFFFF, .4);

        pen.Fill($"M-.92 0C-.84 .2 -.7 .32 -.5 .37C-.3 .4 -.16 .36 0 .34C.2 .34 .36 .38 .52 .33C.72 .28 .84 .14 .92 0Z", low);
        pen.Fill($"M-.2 .33C-.06 .35 .1 .35 .24 .33L.2 .13C.06 .1 -.1 .1 -.2 .14Z", grass);
        for (var i = 0; i < 7; i++)
        {
            // Each strip is .034 high, the same as the step down, so it starts where the last one
            // ended: y goes from .105 to -.099 while reach grows from .66 to .96.
            double y = .105 - i * .034, reach = .66 + i * .05;
            pen.Fill(
                $"M{-reach} {y}Q0 {y - .05} {reach} {y}L{reach + .02} {y - .034}Q0 {y - .084} {-reach - .02} {y - .034}Z",
                i % 2 == 0 ? grass : Mix(grass, low, .35));
            pen.Stroke($"M{-reach} {y}Q0 {y - .05} {reach} {y}", line, .01);
        }
        foreach (var (x, y, size) in Houses) House(pen, x, y, size * .064, stone, dark);
    }

    private static void House(Pen pen, double x, double y, double size, Tone stone, Tone dark)
    {
        // The gable end takes the left 1.1 sizes and the long wall the right .9. With x = .3, y =
        // .24 and size .064 the gable's tip is at about (.271, .349).
        pen.Fill(
            $"M{x - size} {y}V{y + size}L{x - size * .45} {y + size * 1.7}L{x + size * .1} {y + size}H{x + size}V{y}Z", stone);
        // The face turned from the light is darkened: the gable end when Side is positive,
        // otherwise the long wall.
        if (pen.Light.Side > 0)
            pen.Fill($"M{x - size} {y}V{y + size}L{x - size * .45} {y + size * 1.7}L{x + size * .1} {y + size}V{y}Z", dark, .4);
        else pen.Rect(x + size * .1, y, size * .9, size, dark, .45);
        pen.Rect(x + size * .4, y, size * .3, size * .6, Mix(dark, pen.Light.Shade, .4));
        pen.Rect(x - size * .6, y + size * .35, size * .28, size * .35, Mix(dark, pen.Light.Shade, .4));
    }
}
