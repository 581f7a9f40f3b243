/*
 * Paints the tower first, then the wall and gate over its foot, and the stalls over the wall.
 * Teeth puts the battlements on the shaft, the small upper storey, the wall and the gate, each
 * time with the height of the part below as its bottom.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A square minaret of pink stone behind a red city wall with its gate; market stalls in front.</summary>
internal static class Minaret
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        Tone
            stone = light.On(0xEBB58A), dark = light.On(0xB4735A), wall = light.On(0xD97B55),
            deep = Mix(light.On(0x7A3F3E), light.Shade, .25), tile = light.On(0x3FA39A);
        pen.Rect(-.1, 0, .2, .76, stone);
        pen.Half(-.1, 0, .2, .76, dark, .4);
        foreach (var y in new[] { .3, .46 })
        {
            pen.Arch(0, y, .1, .11, dark);
            pen.Arch(-.022, y + .012, .03, .07, deep);
            pen.Arch(.022, y + .012, .03, .07, deep);
        }
        for (var i = 0; i < 4; i++) pen.Arch(-.066 + i * .044, .615, .032, .055, deep);
        pen.Rect(-.1, .69, .2, .035, tile);
        Teeth(pen, -.104, .104, .76, .026, stone);
        pen.Rect(-.05, .76, .1, .12, stone);
        pen.Half(-.05, .76, .1, .12, dark, .4);
        pen.Arch(0, .77, .034, .075, deep);
        Teeth(pen, -.052, .052, .88, .016, stone);
        pen.Fill($"M-.034 .885C-.036 .93 -.014 .94 0 .945C.014 .94 .036 .93 .034 .885Z", stone);
        // The balls shrink upward and are spaced by their radii: the first ends at .968, where the
        // second begins.
        foreach (var (y, r) in new[] { (.955, .013), (.978, .01), (.997, .007) }) pen.Circle(0, y, r, light.On(0xF4C44E));

        pen.Rect(-.6, 0, 1.2, .17, wall);
        pen.Rect(-.6, 0, 1.2, .05, deep, .16);
        Teeth(pen, -.6, .6, .17, .022, wall);
        pen.Rect(-.17, 0, .34, .24, Mix(wall, stone, .5));
        Teeth(pen, -.17, .17, .24, .022, Mix(wall, stone, .5));
        pen.Fill($"M-.065 0V.08C-.1 .13 -.06 .19 0 .19C.06 .19 .1 .13 .065 .08V0Z", deep);
        pen.Stroke($"M-.1 .06C-.13 .14 -.08 .215 0 .215C.08 .215 .13 .14 .1 .06", tile, .012);

        // One cloth for each stall; a fifth stall would need a fifth tone, or the index runs out
        // of range.
        Tone[] cloths = [0xF2B33C, 0x3E9FC0, 0xE9564A, 0x6FB36A];
        for (var i = 0; i < 4; i++)
        {
            // Gives -.5, -.33, .26 and .43, two stalls to either side, so the gate between -.17
            // and .17 stays clear.
            var x = (i < 2 ? -.5 : .26) + i % 2 * .17;
            pen.Stroke($"M{x - .06} -.02V.07M{x + .06} -.02V.07", light.On(0x6E4632), .008);
            pen.Rect(x - .06, -.02, .12, .03, light.On(0x9A5F3E));
            foreach (var (at, tone) in new[] { (-.035, 0xE8843A), (0, 0xE2C23E), (.035, 0xB8453F) })
                pen.Fill($"M{x + at - .018} .01L{x + at} .034L{x + at + .018} .01Z", light.On(tone));
            pen.Fill($"M{x - .085} .065L{x - .06} .1H{x + .06}L{x + .085} .065Z", light.On(cloths[i]));
            pen.Fill($"M{x - .03} .065L{x - .02} .1H{x + .02}L{x + .03} .065Z", 0xFFFFFF, .6);
        }
        pen.Glow(0, .1, .6, .5);
    }

    private static void Teeth(Pen pen, double left, double right, double bottom, double size, Tone tone)
    {
        // Size must be above 0, or x would not advance and the loop would not end. The last tooth
        // may pass the right end by up to .4 of its size: from -.104 to .104 with .026 there are
        // five teeth, and the fifth ends at about .109. They start .002 below bottom to leave no
        // gap.
        for (var x = left; x < right - size * .6; x += size * 1.8)
            pen.Fill(
                $"M{x} {bottom - .002}V{bottom + size * .7}L{x + size * .5} {bottom + size * 1.3}L{x + size} {bottom + size * .7}V{bottom - .002}Z",
                tone);
    }
}
