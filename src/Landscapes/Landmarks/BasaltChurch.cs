/*
 * Builds a church front out of pointed columns, with a row of small houses before it on either
 * side. Column and House are local functions that share the pen and the lit colours of Draw. The
 * wings come first, then the tower with its openings, and the houses last, so that they stand in
 * front.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A pale church whose front rises in columns like cooled lava, above low painted houses.</summary>
internal static class BasaltChurch
{
    /// <summary>
    /// Daylight colours; each passes through light.On when its house is drawn.
    /// </summary>
    private static readonly Tone[] Walls = [0xD9564A, 0xF2C14E, 0x3E86B8, 0xF4EFE6, 0x4E9A78, 0xE98A4A];

    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var face = light.On(0xFFF8EC);
        var dark = light.On(0x8E90AE);
        var deep = Mix(light.On(0x5C5A78), light.Shade, .2);

        for (var i = 11; i >= 0; i--)
        {
            // The wings fall steeply from the tower and run out flat.
            var height = .12 + .56 * Math.Pow(1 - i / 12.0, 2.3);
            // Heights go from .68 beside the tower to about .12 at the outer end, with .23 at i =
            // 6. Spacing equals width, so the columns touch.
            foreach (var m in new[] { -1, 1 })
                Column(m * (.1 + i * .0255), .0255, height);
        }
        pen.Rect(-.088, 0, .176, .8, face);
        // The five columns cover the plain body behind them and step down from .86 in the middle
        // to .79 at the edges.
        for (var i = -2; i <= 2; i++) Column(i * .035, .035, .86 - Math.Abs(i) * .035);
        pen.Fill($"M-.05 .8L-.03 .9L0 .97L.03 .9L.05 .8Z", face);
        pen.Shade($"M-.05 .8L-.03 .9L0 .97L0 .8Z", dark, .5);
        pen.Stroke($"M0 .96L0 1.02M-.014 1L.014 1", face, .007);

        foreach (var a in new[] { -.035, 0, .035 }) pen.Arch(a, .66, .017, .1, light.Lamps > 0 ? light.Window : deep, .9);
        pen.Arch(0, .2, .05, .3, light.Lamps > 0 ? light.Window : deep, .9);
        pen.Arch(0, 0, .085, .14, deep);
        pen.Glow(0, .4, .5, .4);

        // Four houses start at -.82 and four at .4, just past the wing's end at .393. The seventh
        // and eighth repeat the first two colours.
        for (var i = 0; i < 8; i++) House((i < 4 ? -.82 : .4) + i % 4 * .125, light.On(Walls[i % 6]));

        // The height is that of the tip; the shoulders lie half a width lower.
        void Column(double middle, double width, double height)
        {
            pen.Fill(
                $"M{middle - width / 2} 0L{middle - width / 2} {height - width * .5}L{middle} {height}L{middle + width / 2} {height - width * .5}L{middle + width / 2} 0Z",
                face);
            pen.Half(middle - width / 2, 0, width, height - width * .5, dark, .42);
        }

        void House(double left, Tone wall)
        {
            pen.Fill($"M{left} -.02L{left} .09L{left + .055} .15L{left + .11} .09L{left + .11} -.02Z", wall);
            pen.Half(left, -.02, .11, .11, light.Shade, .14);
            pen.Stroke($"M{left - .006} .088L{left + .055} .152L{left + .116} .088", light.Snow ? 0xFFFFFF : light.On(0x6A7488), .014);
            foreach (var x in new[] { .018, .064 }) pen.Rect(left + x, .035, .026, .034, light.Window);
        }
    }
}
