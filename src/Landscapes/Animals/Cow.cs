/*
 * Paints a cow from simple shapes through a Pen, far parts first, with the ground at height 0 and
 * the head at negative x.
 */
namespace Cardwise.Landscapes;

/// <summary>A brown and white cow with a bell, looking to the left.</summary>
internal static class Cow
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        Tone coat = light.On(0xA9663C), white = light.On(0xFFF8EC), dark = light.On(0x5E3A2C);
        pen.Ellipse(.05, .01, .72, .05, light.Shade, .25);
        // The dark legs stand .12 to the right of the coat-coloured ones, which sets them on the
        // far side. Their tops at .44 end inside the body painted next.
        foreach (var (x, tone) in new[] { (-.3, dark), (.48, dark), (-.42, coat), (.36, coat) })
            pen.Rect(x, 0, .11, .44, tone, 1, .03);
        pen.Fill(
            $"M-.52 .8C-.3 .92 .3 .9 .56 .84C.66 .76 .64 .44 .54 .36C.3 .3 -.2 .3 -.42 .36C-.54 .46 -.58 .66 -.52 .8Z",
            coat);
        pen.Fill($"M-.14 .87C.06 .88 .2 .88 .26 .87C.22 .72 .3 .56 .12 .5C-.08 .46 -.16 .7 -.14 .87Z", white);
        pen.Stroke($"M.58 .8Q.72 .7 .66 .36", coat, .045);
        pen.Fill($"M-.4 .88C-.5 1.02 -.66 1 -.74 .92L-.9 .72C-.92 .62 -.8 .58 -.74 .62L-.46 .66Z", coat);
        pen.Fill($"M-.8 .84L-.92 .7C-.92 .6 -.78 .58 -.74 .64Z", white);
        pen.Stroke($"M-.62 .98L-.68 1.1M-.54 .99L-.5 1.1", white, .04);
        pen.Fill($"M-.5 .94L-.32 .98L-.42 .84Z", dark);
        pen.Circle(-.7, .85, .025, dark);
        pen.Stroke($"M-.46 .84L-.52 .58", dark, .04);
        // The bell's top, .53 + .06 = .59, overlaps the end of the strap at .58, so no gap shows.
        pen.Circle(-.54, .53, .06, light.On(0xF3C24A));
    }
}
