/*
 * Builds the front from back to front: the nave and its thin spire, the two towers, then the
 * middle front with gable, rose window and door over them. Shade falls on the side away from the
 * light, and the windows change colour when lamps are lit.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A cathedral front with two towers and a rose window.</summary>
internal static class Cathedral
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var face = light.On(0xF0DFC0);
        var dark = light.On(0xB3957F);
        var lead = light.On(0x6D88A2);
        var deep = Mix(light.On(0x5C5470), light.Shade, .2);
        var m = light.Side;
        pen.Rect(-.17, .2, .34, .42, Mix(face, dark, .3));
        // The foot at .6 is hidden by the roof drawn next, which covers .57 to .66.
        pen.Fill($"M-.018 .6L0 1.02L.018 .6Z", lead);
        pen.Fill($"M-.2 .57L-.16 .66L.16 .66L.2 .57Z", lead);
        foreach (var a in new[] { -.2, .2 })
        {
            pen.Rect(a - .105, 0, .21, .78, face);
            pen.Rect(m > 0 ? a - .105 : a, 0, .105, .78, dark, .4);
            pen.Rect(a - .115, .775, .23, .028, face);
            foreach (var u in new[] { -.044, .044 })
                pen.Arch(a + u, .5, .05, .24, light.Lamps > 0 ? light.Window : deep, .9);
            foreach (var u in new[] { -.1, -.034, .034, .1 })
                pen.Fill($"M{a + u - .012} .8L{a + u} .86L{a + u + .012} .8Z", face);
            pen.Arch(a, .02, .1, .17, deep, .9);
            pen.Rect(a - .11, .25, .22, .02, face);
            pen.Rect(a - .11, .45, .22, .02, face);
        }
        pen.Rect(-.1, 0, .2, .56, face);
        pen.Half(-.1, 0, .2, .56, dark, .2);
        pen.Fill($"M-.1 .55L0 .64L.1 .55Z", face);
        pen.Circle(0, .36, .078, dark);
        pen.Circle(0, .36, .066, light.Lamps > 0 ? 0xFFDE8C : light.On(0x5F8FC8));
        // Each stroke is a full diameter, so six of them 30 degrees apart make twelve spokes. They
        // must follow the glass, and the small boss then covers their crossing.
        for (var i = 0; i < 6; i++)
        {
            var u = Math.Cos(i * Math.PI / 6) * .066;
            var v = Math.Sin(i * Math.PI / 6) * .066;
            pen.Stroke($"M{-u} {.36 - v}L{u} {.36 + v}", face, .007, .9);
        }
        pen.Circle(0, .36, .018, face);
        pen.Arch(0, .02, .115, .2, deep, .9);
        pen.Rect(-.305, .24, .61, .02, face);
        // Nine slits run from -.09 to about .093, inside the front's .1 on either side.
        for (var i = 0; i < 9; i++)
            pen.Rect(-.09 + i * .0215, .475, .011, .05, deep, .6);
        pen.Rect(-.34, -.01, .68, .03, dark);
        pen.Glow(0, .36, .4, .5);
    }
}
