/*
 * Paints a church from back to front in the pen's units, y upward. The nave comes first, then the
 * gabled front, then both towers, which overlap the front's edges by .02 and hide the seams. Each
 * tower is built from the ground up inside one loop, all its parts placed from its middle a, so
 * moving a tower means changing only that value.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A church with two stone towers under round caps, above old houses.</summary>
internal static class TwinTowers
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var face = light.On(0xF0DDB8);
        var dark = light.On(0xA58C78);
        var cap = light.On(0x8C7F8E);
        var roof = light.On(0xB5604A);
        var deep = Mix(light.On(0x5B5268), light.Shade, .2);

        // The nave runs away from the sun.
        var m = -light.Side;
        // A rectangle needs its left edge, so mirroring takes two cases: the wall spans .1 to .62
        // on one side or -.62 to -.1 on the other.
        pen.Rect(m > 0 ? .1 : -.62, 0, .52, .3, Mix(face, dark, .2));
        pen.Fill($"M{m * .1} .3L{m * .14} .44L{m * .58} .44L{m * .64} .3Z", roof);
        // The first window sits .28 from the centre, just outside the tower's edge at .25, so none
        // is hidden.
        for (var i = 0; i < 5; i++) pen.Arch(m * (.28 + i * .075), .12, .032, .13, deep, .85);

        pen.Fill($"M-.1 0L-.1 .42L0 .52L.1 .42L.1 0Z", face);
        pen.Arch(0, .0, .09, .17, deep);
        foreach (var a in new[] { -.04, .04 }) pen.Arch(a, .28, .036, .1, deep, .85);
        foreach (var a in new[] { -.165, .165 })
        {
            pen.Rect(a - .085, 0, .17, .64, face);
            pen.Half(a - .085, 0, .17, .64, dark, .42);
            // These bands are .184 wide on a tower of .17 and so stand out .007 on each side.
            foreach (var up in new[] { .2, .34, .48, .635 }) pen.Rect(a - .092, up, .184, .012, Mix(face, 0xFFFFFF, .4));
            foreach (var up in new[] { .24, .38, .52 })
                foreach (var u in new[] { -.035, .035 }) pen.Arch(a + u, up, .03, .075, light.Lamps > 0 ? light.Window : deep, .9);

            // Eight small gables around a ribbed cap with a lantern.
            pen.Rect(a - .078, .64, .156, .1, face);
            pen.Half(a - .078, .64, .156, .1, dark, .4);
            foreach (var u in new[] { -.048, 0, .048 })
            {
                pen.Arch(a + u, .65, .026, .075, deep, .9);
                pen.Fill($"M{a + u - .026} .735L{a + u} .785L{a + u + .026} .735Z", face);
            }
            pen.Fill(
                $"M{a - .07} .75C{a - .07} .83 {a - .04} .88 {a - .016} .9L{a + .016} .9C{a + .04} .88 {a + .07} .83 {a + .07} .75" +
                $"Z",
                cap);
            // The shade repeats the cap's outline on the side away from the light and closes along
            // the middle; a change to the cap's curve must be made here as well.
            pen.Fill(
                $"M{a - light.Side * .07} .75C{a - light.Side * .07} .83 {a - light.Side * .04} .88 {a - light.Side * .016} .9" +
                $"L{a} .9L{a} .75Z",
                light.Shade, .25);
            // The lantern starts at .895, a little below the cap's top at .9, and its roof starts
            // below the lantern's top, so no sky shows between them.
            pen.Rect(a - .016, .895, .032, .035, face);
            pen.Fill($"M{a - .022} .928L{a} .985L{a + .022} .928Z", cap);
            pen.Stroke($"M{a} .98L{a} 1.02", light.On(0xF4BC48), .008);
        }
        pen.Rect(-.27, -.01, .54, .025, dark);
        pen.Glow(0, .4, .5, .35);
    }
}
