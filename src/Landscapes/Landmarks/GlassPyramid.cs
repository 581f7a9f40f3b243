/*
 * Paints a palace front with three glass pyramids before it, straight onto the pen it is given.
 * Draw mixes its colours from the pen's light, then works from back to front: two long wings, five
 * pavilions over them, and last the pyramids with their frames. The local functions Wing and
 * Pavilion share those colours, so the colours have to be set before the first call. Heights are
 * measured up from the ground at 0.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A pyramid of glass in the court of an old palace.</summary>
internal static class GlassPyramid
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var stone = light.On(0xF4E2C2);
        var dark = light.On(0xAE947F);
        var slate = light.On(0x6F84A6);
        var deep = Mix(light.On(0x5B5670), light.Shade, .2);

        Wing(-2.1, 1.86);
        Wing(.24, 1.86);
        // The wings end at -.24 and begin again at .24. The middle pavilion reaches .27 to either
        // side, so it closes that gap and has to come after them.
        foreach (var x in new[] { -1.75, -.95, .95, 1.75 }) Pavilion(x, .17, .58, .2);
        Pavilion(0, .27, .64, .3);

        // Lit from within at the hours that have lamps.
        var glass = light.Lamps > 0 ? Mix(0xFFE2A0, light.On(0x9CC8E0), .25) : light.On(0xBFE4F2);
        var frame = light.On(0xF8FCFF);
        foreach (var (x, half, top) in new[] { (-1.02, .17, .2), (1.02, .17, .2), (0, .62, .72) })
        {
            pen.Fill($"M{x - half} -.06L{x} {top}L{x + half} -.06Z", glass, .94);
            // Darkens the face turned from the light: with Side at 1 it runs from the left corner
            // to .16 of the half width left of the middle.
            pen.Fill($"M{x} {top}L{x - light.Side * half} -.06L{x - light.Side * half * .16} -.06Z", light.On(0x5F96BC), .5);
            const int panes = 9;
            var step = half * 2 / panes;
            for (var i = 1; i < panes; i++)
            {
                // Each line runs parallel to one edge, so that the panes are diamonds.
                var part = i / (double)panes;
                // For the middle pyramid and i = 3, part is 1/3: the first line starts on the base
                // at -.207 and ends on the right edge at (.207, .46). The second is its mirror
                // image.
                pen.Stroke(
                    $"M{x - half + step * i} -.06L{x + half * part} {top - (top + .06) * part}" +
                    $"M{x + half - step * i} -.06L{x - half * part} {top - (top + .06) * part}",
                    frame, .006, .75);
            }
            pen.Stroke($"M{x - half} -.06L{x} {top}L{x + half} -.06Z", frame, .014);
        }
        pen.Rect(-.07, -.06, .14, .13, deep, .8);
        pen.Glow(0, .25, 1, .8);

        void Wing(double left, double width)
        {
            pen.Rect(left, 0, width, .44, stone);
            pen.Rect(left, .2, width, .016, Mix(stone, 0xFFFFFF, .5));
            pen.Rect(left, .43, width, .022, Mix(stone, 0xFFFFFF, .5));
            pen.Fill($"M{left} .45L{left + .04} .55L{left + width - .04} .55L{left + width} .45Z", slate);
            for (var x = left + .05; x < left + width - .03; x += .09)
            {
                pen.Arch(x, .03, .05, .13, deep, .8);
                pen.Arch(x, .25, .045, .13, light.Window, .95);
            }
        }

        void Pavilion(double x, double half, double wall, double roof)
        {
            pen.Rect(x - half, 0, half * 2, wall, stone);
            pen.Half(x - half, 0, half * 2, wall, dark, .28);
            // The bands at .2 and .43 continue those of the wings; the third sits just under the
            // eaves.
            foreach (var up in new[] { .2, .43, wall - .01 }) pen.Rect(x - half * 1.04, up, half * 2.08, .018, Mix(stone, 0xFFFFFF, .5));
            foreach (var u in new[] { -.6, 0, .6 })
            {
                pen.Arch(x + u * half, .03, half * .34, .14, deep, .85);
                pen.Arch(x + u * half, .25, half * .3, .14, light.Window, .95);
            }
            pen.Fill(
                $"M{x - half} {wall}" +
                $"C{x - half * .8} {wall + roof * .5} {x - half * .7} {wall + roof * .9} {x - half * .55} {wall + roof}" +
                $"L{x + half * .55} {wall + roof}" +
                $"C{x + half * .7} {wall + roof * .9} {x + half * .8} {wall + roof * .5} {x + half} {wall}Z",
                slate);
            pen.Half(x - half * .55, wall, half * 1.1, roof, light.Shade, .16);
            pen.Rect(x - half * .58, wall + roof - .012, half * 1.16, .02, light.On(0xE8B04A));
        }
    }
}
