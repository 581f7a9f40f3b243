/*
 * Paints a wall with a niche, a pillar carrying a small figure, a jet of water, a basin and
 * railings, from back to front. Draw works on a scaled part of the pen it is given and hands a
 * still smaller part to Boy, which draws the figure in coordinates of its own, about 1 high. The
 * jet is drawn by Draw in the outer coordinates, so its start has to match the figure's place and
 * scale.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A small bronze boy on a pillar, in a niche much too grand for him, who waters a basin in his own way.</summary>
internal static class FountainBoy
{
    public static void Draw(Pen whole)
    {
        // The gable stands above the niche.
        var pen = whole.Part(0, 0, .88);
        var light = pen.Light;
        Tone stone = light.On(0xF4E6CE), dark = light.On(0xB49C88), pale = Mix(stone, 0xFFFFFF, .5), water = light.On(0x8FDCF2);

        pen.Rect(-.34, 0, .68, 1, stone);
        for (var row = 0; row < 11; row++)
            for (var i = 0; i < 4; i++)
                pen.Rect(-.25 + i * .14 - row % 2 * .07, .06 + row * .085, .002 + .12, .003, dark, .35);
        pen.Half(-.34, 0, .68, 1, dark, .14);
        foreach (var m in new[] { -1, 1 })
        {
            pen.Rect(m * .3 - .045, 0, .09, .98, pale);
            // The strip lies on the left or the right part of the pilaster. Rect takes a left
            // edge, so the two cases need different offsets, not a change of sign.
            pen.Rect(m * .3 + (light.Side > 0 ? -.045 : .01), 0, .035, .98, dark, .25);
            foreach (var up in new[] { .1, .9 }) pen.Rect(m * .3 - .055, up, .11, .022, pale);
            pen.Rect(m * .3 - .02, 1.03, .04, .05, stone);
            pen.Circle(m * .3, 1.1, .034, pale);
        }
        pen.Arch(0, .3, .44, .64, pale);
        pen.Arch(0, .3, .38, .61, Mix(dark, stone, .3));
        // The innermost arch shifts with Side, which makes one reveal wider and gives the niche
        // depth. With Side at 1 the margins are .055 on the left and .005 on the right.
        pen.Arch(light.Side * .025, .3, .32, .575, Mix(dark, stone, .52));

        // A shell closes the niche.
        for (var i = -3; i <= 3; i++)
            pen.Stroke(
                $"M0 .74L{Math.Sin(i * .44) * .165} {.74 + Math.Cos(i * .44) * .15}", i % 2 == 0 ? pale : stone, .018, .85);
        pen.Circle(0, .74, .022, pale);
        pen.Rect(-.4, .98, .8, .05, pale);
        pen.Rect(-.4, .98, .8, .012, dark, .4);
        pen.Fill($"M-.25 1.03C-.2 1.05 -.14 1.14 0 1.15C.14 1.14 .2 1.05 .25 1.03Z", stone);
        pen.Circle(0, 1.08, .03, dark, .5);

        // The pillar, narrow at its foot, with a rim for him to stand on.
        pen.Fill($"M-.075 .08L-.05 .38H.05L.075 .08Z", pale);
        pen.Shade($"M-.075 .08L-.05 .38H-.012L-.012 .08Z", dark, .4);
        pen.Rect(-.085, .375, .17, .03, pale, 1, .008);
        pen.Rect(-.085, .375, .17, .009, dark, .45);
        // The figure's feet are at .405, the top of the rim (.375 + .03), and its scale is .27.
        Boy(pen.Part(0, .405, .27));

        // The jet starts at (.036, .527), which is about (.13, .45) in the figure's own
        // coordinates, at the hip. It comes before the basin so that the basin covers its lower
        // end at .14; the white ring below marks the same x, .165.
        pen.Stroke($"M.036 .527C.09 .555 .15 .46 .165 .14", water, .013);
        pen.Stroke($"M.036 .528C.088 .55 .14 .46 .156 .24", 0xFFFFFF, .005, .9);
        pen.Fill($"M-.4 .12C-.38 .04 -.3 -.01 -.24 -.04H.24C.3 -.01 .38 .04 .4 .12Z", pale);
        pen.Shade($"M-.4 .12C-.38 .04 -.3 -.01 -.24 -.04H-.04V.12Z", dark, .35);
        pen.Ellipse(0, .12, .4, .04, stone);
        pen.Ellipse(0, .12, .36, .03, Mix(water, light.Shade, .15));
        pen.Ellipse(.165, .12, .05, .01, 0xFFFFFF, .9);
        // The basin has just been painted over the pillar's foot; this piece brings it back, so
        // that the pillar seems to rise out of the water.
        pen.Fill($"M-.075 .1L-.07 .16H.07L.075 .1Z", pale);

        // Railings keep everybody else out.
        var iron = light.On(0x35435E);
        foreach (var m in new[] { -1, 1 })
        {
            for (var i = 0; i < 5; i++)
            {
                pen.Rect(m * (.43 + i * .045) - .004, -.03, .008, .19, iron);
                pen.Circle(m * (.43 + i * .045), .165, .008, light.On(0xE8B04A));
            }
            // The rails cover .42 to .625 on the right and the mirror image on the left, where the
            // left edge is -.625. They must span the posts, which run from .43 to .61.
            foreach (var up in new[] { .0, .12 }) pen.Rect(m > 0 ? .42 : -.625, up, .205, .009, iron);
        }
        pen.Glow(0, .6, .6, .6);
    }

    /// <summary>A plump child with curls who leans back a little, one hand on his hip.</summary>
    private static void Boy(Pen pen)
    {
        var light = pen.Light;
        Tone bronze = light.On(0x5E4433), shine = light.On(0xB98A58), deep = Mix(bronze, light.Shade, .4);

        // The leg that carries him, the one that rests, the arm behind.
        pen.Fill(
            $"M-.13 .46C-.17 .34 -.13 .26 -.12 .2C-.12 .12 -.1 .08 -.1 .02L-.15 0H-.02C-.02 .1 0 .18 0 .24" +
            $"C.01 .32 .02 .4 .02 .46Z",
            bronze);
        pen.Fill(
            $"M-.02 .46C-.01 .36 .03 .28 .05 .22C.06 .14 .08 .08 .09 .03L.07 0H.2L.17 .05C.17 .12 .17 .18 .16 .24" +
            $"C.17 .32 .15 .42 .12 .47Z",
            bronze);
        pen.Stroke($"M-.13 .7C-.24 .64 -.27 .56 -.14 .49", deep, .07);

        pen.Fill(
            $"M-.15 .44C-.17 .52 -.14 .58 -.15 .64C-.17 .7 -.13 .76 -.05 .77H.05C.12 .76 .14 .7 .12 .64" +
            $"C.17 .58 .17 .5 .13 .43C.06 .38 -.08 .38 -.15 .44Z",
            bronze);
        pen.Fill(
            $"M.0 .75C.06 .7 .05 .62 .08 .57C.1 .52 .08 .46 .04 .42C.1 .41 .15 .46 .15 .52C.15 .58 .11 .62 .12 .66" +
            $"C.13 .72 .08 .76 .0 .75Z",
            shine, .6);
        pen.Fill(
            $"M.09 .42C.1 .32 .12 .28 .11 .2C.11 .12 .13 .08 .13 .04C.15 .1 .15 .18 .15 .24C.16 .32 .14 .4 .12 .45Z", shine, .6);
        // The near arm goes out to the elbow and back to the hip, and needs to follow the body to
        // lie on top of it.
        pen.Stroke($"M.1 .71C.19 .64 .2 .56 .1 .47", bronze, .066);
        pen.Stroke($"M.12 .69C.19 .63 .2 .57 .14 .5", shine, .02, .7);

        // The head bends forward; curls all over.
        pen.Fill($"M-.05 .75H.05L.05 .82H-.04Z", bronze);
        pen.Ellipse(.012, .88, .098, .105, bronze);
        pen.Ellipse(.045, .865, .058, .074, shine, .6);
        pen.Circle(.1, .86, .018, shine);
        pen.Circle(.055, .885, .012, deep);
        foreach (var (x, y) in new[] { (-.085, .84), (-.1, .9), (-.08, .95), (-.03, .985), (.03, .99), (.08, .965), (-.04, .93), (.02, .95) })
            pen.Circle(x, y, .036, deep);
        // Smaller, lighter spots on top of the curls. They move by .008 in the direction of Side,
        // so the gleam follows the light.
        foreach (var (x, y) in new[] { (-.07, .955), (-.015, .99), (.045, .985), (-.03, .94) })
            pen.Circle(x + light.Side * .008, y + .008, .016, bronze);
    }
}
