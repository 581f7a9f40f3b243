/*
 * Builds a hillside town from four rows of white cubes, with blue domes and a small tower set
 * between the rows. Draw works in the pen's own units, in which height grows upwards, and goes
 * from the top row down, so that a lower row covers the feet of what stands behind it. Its local
 * functions Cube and Dome share the colours mixed at the start.
 */
namespace Cardwise.Landscapes;

/// <summary>White cubes and blue domes on a slope.</summary>
internal static class WhiteTown
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var random = pen.Random;
        var face = light.On(0xFFFFFF);
        var cream = light.On(0xF7EBDD);
        var shadow = light.On(0x9FB2D0);
        var blue = light.On(0x2F7FD0);
        var blueShade = light.On(0x1C569C);
        var window = light.Window;

        void Cube(double a, double b0, double w, double h)
        {
            // The wall reaches .12 below b0 to leave no gap above the next row: cubes of the row
            // at .34 end at .26 or lower, while those at .17 rise to at least .17 + .18 * .8 =
            // .314.
            pen.Rect(a - w / 2, b0 - .12, w, h + .12, random.Next() < .2 ? cream : face);
            pen.Rect(light.Side > 0 ? a - w / 2 : a + w * .16, b0 - .12, w * .34, h + .12, shadow, .4);
            if (random.Next() < .75)
                pen.Arch(a + w * .1 * light.Side, b0 + h * .1, w * .17, h * .52, random.Next() < .5 ? blue : window, .9);
            if (w > .2)
                pen.Rect(a - w * .34, b0 + h * .52, w * .13, h * .22, window);
        }

        void Dome(double a, double b0, double r)
        {
            pen.Rect(a - r * 1.1, b0 - .05, r * 2.2, r * .9 + .05, face);
            pen.Half(a - r * 1.1, b0 - .05, r * 2.2, r * .9 + .05, shadow, .3);
            pen.Fill($"M{a - r} {b0 + r * .86}C{a - r} {b0 + r * 2.2} {a + r} {b0 + r * 2.2} {a + r} {b0 + r * .86}Z", blue);
            // The shaded part lies away from the sun. It peaks at 1.87 r because that is where the
            // dome's curve does: .86 + .75 * (2.2 - .86) = 1.865.
            var far = -light.Side * r;
            pen.Fill(
                $"M{a + far} {b0 + r * .86}C{a + far} {b0 + r * 1.6} {a + far * .5} {b0 + r * 1.87} {a} {b0 + r * 1.87}" +
                $"C{a + far * .4} {b0 + r * 1.6} {a + far * .4} {b0 + r * 1.1} {a + far * .3} {b0 + r * .86}Z",
                blueShade, .6);
            pen.Stroke(
                $"M{a} {b0 + r * 1.84}L{a} {b0 + r * 2.3}M{a - r * .14} {b0 + r * 2.12}L{a + r * .14} {b0 + r * 2.12}",
                face, r * .07);
        }

        foreach (var (n, b0, h, sp) in new (double, double, double, double)[]
        {
            (5, .52, .17, .2), (7, .34, .18, .21), (9, .17, .18, .2), (10, 0, .18, .2)
        })
        {
            // Domes and tower come before the cubes of their row, which then hide their feet. The
            // comparisons are exact, so a changed b0 in the table must be changed here too.
            if (b0 == .34)
            {
                Dome(.06, .52, .15);
                pen.Rect(-.37, .55, .13, .33, face);
                pen.Rect(light.Side > 0 ? -.37 : -.305, .55, .065, .33, shadow, .35);
                foreach (var v in new[] { .64, .76 })
                    pen.Arch(-.305, v, .06, .09, light.On(0x7FB5E0));
                pen.Fill($"M-.385 .88C-.385 .96 -.225 .96 -.225 .88Z", blue);
            }
            if (b0 == .17)
                Dome(-.52, .36, .1);
            if (b0 == 0)
                Dome(.56, .2, .115);
            // As n is a double, (n - 1) / 2 keeps its half and centres the row: ten cubes run from
            // -.9 to .9 before the jitter.
            for (var i = 0; i < n; i++)
                Cube(
                    (i - (n - 1) / 2) * sp + (random.Next() - .5) * .03, b0 + random.Next() * .04,
                    sp * (.86 + random.Next() * .2), h * (.8 + random.Next() * .4));
        }
        pen.Glow(0, .3, 1, .3);
    }
}
