/*
 * Draws the tower in one pass from back to front, since each shape covers what lies before it. A
 * ladder-like core goes down first, then the mirrored legs and their braces, then the saucer from
 * its rim up to the needle. Height runs from 0 at the foot to 1 at the tip.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>Three curved legs that carry a saucer.</summary>
internal static class SaucerTower
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var face = light.On(0xFBF6EA);
        var dark = light.On(0x9AA5BC);
        var gold = light.On(0xF0A23E);
        pen.Rect(-.02, 0, .04, .8, Mix(dark, light.Shade, .2));
        for (var up = .05; up < .78; up += .05) pen.Rect(-.02, up, .04, .006, face, .5);
        // The factor m mirrors one leg outline. Each leg narrows from .033 wide at the foot (.125
        // to .092) to .02 at the waist (.034 to .014), and the leg on the light's side keeps the
        // plain face tone.
        foreach (var m in new[] { -1, 1 })
        {
            pen.Fill(
                $"M{m * .125} 0C{m * .07} .22 {m * .034} .42 {m * .034} .56C{m * .034} .66 {m * .05} .74 {m * .085} .815" +
                $"L{m * .065} .815C{m * .034} .74 {m * .014} .66 {m * .014} .56C{m * .014} .42 {m * .045} .2 {m * .092} 0Z",
                m == light.Side ? face : Mix(face, dark, .55));
        }
        pen.Rect(-.045, .5, .09, .012, face);
        pen.Rect(-.1, .13, .2, .03, Mix(face, dark, .2), 1, .01);

        pen.Fill($"M-.165 .835C-.1 .8 .1 .8 .165 .835C.1 .85 -.1 .85 -.165 .835Z", dark);
        pen.Fill($"M-.165 .835L-.16 .848L.16 .848L.165 .835C.1 .825 -.1 .825 -.165 .835Z", face);
        pen.Rect(-.115, .846, .23, .022, light.Lamps > 0 ? light.Window : Mix(light.On(0x4F6E94), light.Shade, .1));
        pen.Fill($"M-.14 .866C-.09 .9 -.05 .905 -.03 .91L.03 .91C.05 .905 .09 .9 .14 .866Z", gold);
        pen.Shade($"M-.14 .866C-.09 .9 -.05 .905 -.03 .91L0 .91L-.02 .866Z", light.Shade, .22);
        pen.Fill($"M-.03 .91L-.012 .93L-.004 1L.004 1L.012 .93L.03 .91Z", face);
        pen.Rect(-.15, -.006, .3, .02, Mix(face, dark, .5));
        pen.Glow(0, .86, .25, .7);
    }
}
