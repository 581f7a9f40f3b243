/*
 * Paints the palace front with its three projecting blocks, the windows and the flag, then the
 * railing across it, then the monument, and last the guards. Things nearer to the viewer come
 * later and reach down to negative heights. The tones made at the start are shared by these parts;
 * Guard is a local function that adds its own for the coat and the cap.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A long grey palace behind gilded gates; before it a golden angel on a white monument, and guards in tall black caps.</summary>
internal static class RoyalPalace
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var stone = light.On(0xF4E8D2);
        var dark = light.On(0xAFA091);
        var pale = Mix(stone, 0xFFFFFF, .5);
        var gold = light.On(0xF7BE3E);
        var deep = Mix(light.On(0x56607C), light.Shade, .15);

        pen.Rect(-1.62, .08, 3.24, .5, stone);
        // The middle of a block, then half its width. The five pilasters stand at steps of .42 of
        // that half, so the outermost reach .84 and stay inside the block.
        foreach (var (x, half) in new[] { (-1.45, .2), (1.45, .2), (0, .3) })
        {
            pen.Rect(x - half, .08, half * 2, .54, Mix(stone, 0xFFFFFF, .2));
            pen.Half(x - half, .08, half * 2, .54, dark, .16);
            pen.Fill($"M{x - half * 1.05} .62L{x} {.66 + half * .24}L{x + half * 1.05} .62Z", pale);
            for (var i = -2; i <= 2; i++) pen.Rect(x + i * half * .42 - .012, .24, .024, .36, pale);
        }
        for (var i = -14; i <= 14; i++)
        {
            // The axis is left out because the middle pilaster of the central block stands there.
            if (i == 0) continue;
            var x = i * .11;
            pen.Rect(x - .02, .12, .04, .07, deep, .85);
            pen.Rect(x - .02, .27, .04, .11, light.Window, .95);
            pen.Rect(x - .02, .45, .04, .07, light.Window, .95);
        }
        foreach (var up in new[] { .215, .56 }) pen.Rect(-1.64, up, 3.28, .022, pale);
        pen.Stroke($"M0 .72L0 1", pale, .012);
        pen.Fill($"M0 .99L.21 .98L.21 .85L0 .86Z", light.On(0x2F5DA8));
        // The white diagonals come first, so that the red cross lies over them.
        pen.Stroke($"M.01 .98L.2 .86M.01 .87L.2 .97", 0xFFFFFF, .02);
        pen.Stroke($"M.105 .985L.105 .855M0 .925L.21 .915", light.On(0xE0483E), .024);

        // The railing with its golden points.
        pen.Rect(-1.75, .0, 3.5, .02, deep);
        pen.Rect(-1.75, .12, 3.5, .012, deep);
        // The bars run from -1.72 to 1.72, just inside the rails at 1.75. The golden points start
        // at .138, a little below the tops of the bars, so no gap opens.
        for (var i = -43; i <= 43; i++)
        {
            pen.Rect(i * .04 - .003, 0, .006, .14, deep);
            pen.Rect(i * .04 - .006, .138, .012, .018, gold);
        }

        // The monument.
        var x0 = -light.Side * .02;
        // The same ellipse twice: the dark one is .025 lower and shows as the edge under the pale
        // one.
        pen.Ellipse(x0, -.1, .56, .06, dark);
        pen.Ellipse(x0, -.075, .56, .06, pale);
        pen.Rect(x0 - .3, -.08, .6, .08, stone);
        pen.Rect(x0 - .2, 0, .4, .08, pale);
        pen.Fill($"M{x0 - .11} .08L{x0 - .075} .5L{x0 + .075} .5L{x0 + .11} .08Z", pale);
        pen.Shade($"M-.11 .08L-.075 .5L-.01 .5L-.02 .08Z", dark, .45);
        pen.Rect(x0 - .1, .49, .2, .03, pale);
        pen.Fill($"M{x0 - .04} .52L{x0 - .02} .68L{x0 + .02} .68L{x0 + .04} .52Z", gold);
        foreach (var m in new[] { -1, 1 })
            pen.Fill(
                $"M{x0 + m * .015} .62C{x0 + m * .06} .7 {x0 + m * .1} .76 {x0 + m * .14} .78" +
                $"C{x0 + m * .13} .68 {x0 + m * .08} .6 {x0 + m * .02} .58Z",
                gold);
        pen.Circle(x0, .7, .022, gold);

        foreach (var x in new[] { -1.2, -.92, .92, 1.2 }) Guard(x);
        pen.Glow(0, .4, 1.2, .3);

        // Feet are at -.2, in front of the railing. The cap comes last because it starts at .112
        // and must cover the upper part of the face, which reaches .138.
        void Guard(double x)
        {
            var coat = light.On(0xE23E34);
            var black = light.On(0x2C3448);
            pen.Ellipse(x, -.2, .08, .016, light.Shade, .3);
            foreach (var m in new[] { -1, 1 }) pen.Rect(x + m * .021 - .018, -.2, .036, .14, black);
            pen.Rect(x - .05, -.08, .1, .17, coat, 1, .02);
            foreach (var m in new[] { -1, 1 }) pen.Rect(x + m * .057 - .014, -.06, .028, .14, Mix(coat, light.Shade, .2), 1, .014);
            pen.Rect(x - .05, -.035, .1, .014, 0xFFFFFF);
            pen.Rect(x - .004, -.02, .008, .1, gold);
            pen.Circle(x, .108, .03, light.On(0xF3C3A0));
            pen.Rect(x - .044, .112, .088, .115, black, 1, .042);
        }
    }
}
