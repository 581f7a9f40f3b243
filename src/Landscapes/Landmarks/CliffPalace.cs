/*
 * Stacks the palace on its hill from the outside in: low outer wings, taller inner ones, the white
 * middle and the red house on top, each overlapping those before. Wing draws one block with its
 * shade, coloured band and windows. Roofs and stairs come last, over the walls.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A white and red palace that grows out of a hill, with stairs in zigzags.</summary>
internal static class CliffPalace
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var white = light.On(0xFFF9EE);
        var red = light.On(0xA33A38);
        var gold = light.On(0xF4BC48);
        var dark = Mix(light.On(0x5B3D4A), light.Shade, .2);
        var rock = light.On(0xA08668);
        pen.Fill($"M-1.5 0C-1.3 .06 -1.2 .2 -1 .3L-.6 .42L.7 .42L1 .3C1.2 .2 1.3 .05 1.5 0Z", rock);
        pen.Shade($"M-1.5 0C-1.3 .06 -1.2 .2 -1 .3L-.6 .42L-.2 .42L-.5 .2L-.7 0Z", light.Shade, .2);

        Wing(-1.06, .3, .36, .26, white);
        Wing(.74, .28, .34, .24, white);
        Wing(-.74, .26, .46, .46, white);
        Wing(.36, .26, .44, .44, white);
        Wing(-.36, .2, .8, .46, white);
        Wing(-.3, .5, .64, .4, red);
        pen.Rect(-.285, .86, .61, .035, dark);
        pen.Rect(-.285, .89, .61, .014, white);
        // The roofs stand on the red house, whose top is .5 + .4 = .9; the middle one is the
        // widest.
        foreach (var (x, w) in new[] { (-.18, .13), (.02, .17), (.22, .12) })
        {
            pen.Rect(x - w * .36, .9, w * .72, .035, red);
            pen.Fill(
                $"M{x - w * .62} .93C{x - w * .4} .94 {x - w * .3} .97 {x - w * .24} .985L{x + w * .24} .985" +
                $"C{x + w * .3} .97 {x + w * .4} .94 {x + w * .62} .93Z",
                gold);
            pen.Rect(x - .006, .98, .012, .03, gold);
        }

        // Stairs climb the rock to both sides of the red house.
        foreach (var m in new[] { -1, 1 })
            pen.Stroke($"M{m * .1} .02L{m * .74} .12L{m * .2} .2L{m * .62} .29", white, .034);
        // The same zigzag .015 lower, as a thin darker line within the white stairs. Move both
        // together.
        foreach (var m in new[] { -1, 1 })
            pen.Stroke($"M{m * .1} .005L{m * .74} .105L{m * .2} .185L{m * .62} .275", light.On(0xB5A08E), .012, .8);
        pen.Glow(0, .5, 1, .3);

        void Wing(double left, double bottom, double width, double height, Tone tone)
        {
            // Both walls lean inwards by 7% of the height, about .03 for a wing .46 high. Shade,
            // band and windows are all kept within this narrower top.
            var lean = height * .07;
            pen.Fill(
                $"M{left} {bottom}L{left + lean} {bottom + height}L{left + width - lean} {bottom + height}L{left + width} {bottom}" +
                $"Z",
                tone);
            var side = light.Side > 0 ? left + lean : left + width * .66;
            pen.Rect(side, bottom, width * .34 - lean, height, light.Shade, .1);
            // The colour is compared to choose the band, gold on red and red on anything else.
            pen.Rect(left + lean, bottom + height - .03, width - lean * 2, .03, tone == red ? gold : red);
            var columns = (int)Math.Round(width / .075);
            // The margins of .07 keep windows off the foot and the band, so the height sets the
            // rows: .26 gives two and .46 gives four.
            for (var up = bottom + .07; up < bottom + height - .07; up += .085)
                for (var i = 0; i < columns; i++)
                    pen.Rect(left + lean + (width - lean * 2) * (i + .5) / columns - .012, up, .024, .042, light.Lamps > 0 ? light.Window : dark, .85);
        }
    }
}
