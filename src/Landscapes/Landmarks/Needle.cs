/*
 * Stacks the tower from the foot to the red spire in units of its height, with y growing upward.
 * The platform covers the joint with the shaft, so it is painted after it.
 */
namespace Cardwise.Landscapes;

/// <summary>A slender tower with a round platform.</summary>
internal static class Needle
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var face = light.On(0xF1F4FA);
        var dark = light.On(0x8C9CB8);
        var deep = light.On(0x4A5C80);
        var red = light.On(0xE2574C);
        pen.Fill($"M-.075 0C-.03 .2 -.022 .4 -.02 .66L.02 .66C.022 .4 .03 .2 .075 0Z", face);
        pen.Shade($"M-.075 0C-.03 .2 -.022 .4 -.02 .66L-.004 .66L-.004 0Z", dark, .6);
        pen.Rect(-.11, -.005, .22, .035, dark, 1, .01);
        pen.Fill($"M-.035 .64L-.115 .712L.115 .712L.035 .64Z", dark);
        pen.Rect(-.125, .71, .25, .034, deep, 1, .012);
        // Twelve windows run from -.113 to about .111, inside the platform's .125. Their tones
        // skip light.On and depend on the lamps alone.
        for (var i = 0; i < 12; i++)
            pen.Rect(-.113 + i * .0192, .718, .013, .018, light.Lamps > 0 ? 0xFFE08C : 0xDDEBF8, .9);
        pen.Fill($"M-.125 .742C-.09 .79 .09 .79 .125 .742Z", face);
        pen.Shade($"M-.125 .742C-.1 .775 -.05 .779 0 .779L0 .742Z", dark, .45);
        pen.Rect(-.022, .77, .044, .05, face);
        pen.Fill($"M-.014 .82L-.005 1.02L.005 1.02L.014 .82Z", red);
        pen.Rect(-.011, .87, .022, .03, face);
        pen.Rect(-.008, .935, .016, .026, face);
        pen.Glow(0, .73, .26, .7);
    }
}
