/*
 * Draws the bronze fountain from back to front: wall and niche first, then the column, the boy on
 * it and the jet, and the basin last. The order carries the picture, because each piece hides the
 * ends of those drawn before it. Heights grow upwards from the foot of the wall, and nearly every
 * tone comes from the scene's light.
 */
using static Cardwise.Host.Landscapes.Tone;

namespace Cardwise.Host.Landscapes;

/// <summary>A small bronze boy in a niche who waters a basin in his own way.</summary>
internal static class FountainBoy
{
    public static void Draw(Pen whole)
    {
        // The gable stands above the niche.
        var pen = whole.Part(0, 0, .88);
        var light = pen.Light;
        var stone = light.On(0xF4E6CE);
        var dark = light.On(0xB49C88);
        var pale = Mix(stone, 0xFFFFFF, .5);
        var bronze = light.On(0x7A5B42);
        var shine = light.On(0xC79A66);
        var water = light.On(0x8FDCF2);

        // A wall with a niche and a shell above it.
        pen.Rect(-.34, 0, .68, 1, stone);
        pen.Half(-.34, 0, .68, 1, dark, .16);
        foreach (var m in new[] { -1, 1 })
        {
            // For m = -1 the pilaster runs from -.36 to -.26, for m = 1 from .26 to .36, so one
            // formula serves both sides.
            pen.Rect(m * .31 - .05, 0, .1, .98, pale);
            pen.Circle(m * .31, 1.06, .04, stone);
        }
        pen.Arch(0, .32, .44, .66, Mix(dark, light.Shade, .3));
        // The inner arch is narrower and shifted towards the light, so the darker arch behind
        // shows as a wider rim on the far side.
        pen.Arch(light.Side * .02, .32, .38, .62, dark);
        // Seven ribs fan out from (0, .76) at steps of .42 radians from the vertical. The
        // outermost, at 1.26 radians, end near x = ±.18, y = .82.
        for (var i = -3; i <= 3; i++) pen.Stroke($"M0 .76L{Math.Sin(i * .42) * .19} {.76 + Math.Cos(i * .42) * .19}", pale, .012, .8);
        pen.Rect(-.4, .98, .8, .05, pale);
        pen.Fill($"M-.34 1.03L0 1.14L.34 1.03Z", stone);

        // The basin in front, the column in it.
        pen.Rect(-.055, .06, .11, .27, pale);
        pen.Rect(-.09, .31, .18, .035, stone);
        pen.Rect(light.Side > 0 ? -.09 : 0, .06, .055, .28, dark, .4);

        pen.Stroke($"M-.03 .36C-.03 .42 -.025 .46 -.022 .53M.032 .36C.034 .42 .026 .46 .02 .53", bronze, .046);
        pen.Stroke($"M-.05 .352L-.02 .352M.03 .352L.065 .352", bronze, .022);
        pen.Fill($"M-.058 .5C-.075 .58 -.07 .66 -.05 .71L.05 .71C.07 .66 .062 .58 .05 .5Z", bronze);
        pen.Fill($"M.0 .5C.02 .58 .01 .66 .02 .71L.05 .71C.07 .66 .062 .58 .05 .5Z", shine, .7);
        pen.Stroke($"M-.056 .69C-.12 .64 -.12 .59 -.06 .57M.054 .69C.1 .63 .09 .58 .045 .545", bronze, .03);
        pen.Circle(0, .775, .062, bronze);
        pen.Circle(.016, .77, .038, shine, .7);
        foreach (var x in new[] { -.014, .03 }) pen.Circle(x, .778, .007, Mix(bronze, light.Shade, .4));
        pen.Stroke($"M-.006 .748C.004 .742 .016 .742 .026 .748", Mix(bronze, light.Shade, .4), .006);
        for (var i = -2; i <= 2; i++) pen.Circle(i * .024, .825 - Math.Abs(i) * .008, .022, Mix(bronze, light.Shade, .3));

        // The jet ends at (.21, .12), inside the water surface drawn later, and the foam ellipse
        // at x = .21 marks that spot; move them together.
        pen.Stroke($"M.03 .535C.13 .6 .2 .42 .21 .12", water, .018);
        pen.Stroke($"M.03 .537C.126 .594 .19 .42 .2 .2", 0xFFFFFF, .006, .9);
        pen.Fill($"M-.42 .13L-.34 -.04L.34 -.04L.42 .13Z", pale);
        pen.Shade($"M-.42 .13L-.34 -.04L-.04 -.04L-.04 .13Z", dark, .4);
        pen.Ellipse(0, .13, .42, .045, stone);
        pen.Ellipse(0, .13, .37, .034, Mix(water, light.Shade, .15));
        pen.Ellipse(.21, .13, .06, .012, 0xFFFFFF, .9);
        pen.Glow(0, .6, .6, .6);
    }
}
