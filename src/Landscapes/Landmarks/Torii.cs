/*
 * Paints a gate in the pen's units, y upward: two mirrored pillars with their props first, then
 * the beams across them, so that the beams hide the joints.
 */
namespace Cardwise.Landscapes;

/// <summary>A red gate that stands in water.</summary>
internal static class Torii
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var red = light.On(0xE0523E);
        var dark = light.On(0xA5302F);
        var black = light.On(0x3E3A4C);
        // The factor m mirrors x for the left and right pillar.
        foreach (var m in new double[] { -1, 1 })
        {
            pen.Fill($"M{m * .4} 0L{m * .355} .86L{m * .275} .86L{m * .3} 0Z", red);
            // The shade lies on the edge away from the light: with light from the right, that is
            // the right pillar's inner edge and the left pillar's outer one.
            if (light.Side * m > 0)
                pen.Fill($"M{m * .34} 0L{m * .31} .86L{m * .275} .86L{m * .3} 0Z", dark, .6);
            else
                pen.Fill($"M{m * .4} 0L{m * .355} .86L{m * .32} .86L{m * .35} 0Z", dark, .6);
            pen.Rect(m * .35 - .065, -.01, .13, .085, black, 1, .015);

            // The low pillar in front that keeps it upright.
            pen.Fill($"M{m * .56} -.05L{m * .53} .44H{m * .47}L{m * .49} -.05Z", red);
            pen.Fill($"M{m * .45} .47L{m * .5} .5L{m * .55} .47V.43H{m * .45}Z", black);
            pen.Stroke($"M{m * .36} .3L{m * .56} .28M{m * .37} .14L{m * .57} .11", red, .028);
        }
        pen.Rect(-.46, .62, .92, .07, red);
        pen.Rect(-.46, .62, .92, .024, dark, .7);
        // The plaque reaches up to .84, and the red beam painted later covers its top, so it seems
        // to hang from that beam.
        pen.Rect(-.05, .68, .1, .16, dark);
        pen.Rect(-.032, .7, .064, .12, light.On(0xF0BE5A));
        pen.Fill($"M-.56 .9C-.3 .835 .3 .835 .56 .9L.54 .81C.3 .775 -.3 .775 -.54 .81Z", red);
        pen.Fill($"M-.62 .99C-.32 .895 .32 .895 .62 .99L.585 .9C.3 .835 -.3 .835 -.585 .9Z", black);
        pen.Fill($"M-.62 .99C-.32 .895 .32 .895 .62 .99L.612 .968C.32 .877 -.32 .877 -.612 .968Z", 0xFFFFFF, .25);
    }
}
