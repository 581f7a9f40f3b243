/*
 * Sets low city blocks and the spire behind a bundle of tubes, then ties the tubes with thin bands
 * and puts a plinth over their feet. The tubes all stand on the ground and differ in place, width
 * and height.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>The highest of towers: silver tubes that end one after the other around a thin spire.</summary>
internal static class SpiralTower
{
    /// <summary>
    /// Out is the middle of a tube, not its edge. The list must stay sorted from lowest to highest,
    /// because Draw relies on that order.
    /// </summary>
    private static readonly (double Out, double Width, double Top)[] Tubes =
    [
        (-.1, .034, .13), (.1, .034, .18), (-.078, .036, .27), (.078, .036, .33), (-.055, .036, .42), (.055, .036, .49),
        (-.034, .034, .58), (.034, .034, .65), (-.014, .03, .74), (.015, .028, .8),
    ];

    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var face = light.On(0xD3E0EC);
        var dark = light.On(0x55779F);
        CityBlocks.Draw(pen, 0xC9B79C, (-.42, .07, .2), (-.3, .06, .27), (-.21, .06, .16), (.16, .06, .24), (.25, .07, .15), (.36, .06, .22));
        pen.Fill($"M-.013 .7L-.009 .9L0 1L.009 .9L.013 .7Z", Mix(face, dark, .25));
        // Reversed, the tallest inner tubes come first and the lower outer ones cover their sides,
        // which makes the steps visible.
        foreach (var (x, width, top) in Tubes.Reverse())
        {
            var left = x - width / 2;
            pen.Rect(left, 0, width, top, face, 1, .008);
            pen.Half(left, 0, width, top - .004, dark, .55);
            pen.Rect(left + width * .2, .01, width * .12, top - .02, 0xFFFFFF, .4);
            pen.Rect(left, top - .022, width, .007, dark, .7);
        }
        // Bands shorten as the tower thins: .198 wide at height .1, about .101 at .54.
        for (var up = .1; up < .76; up += .11)
            pen.Rect(-.11 * (1 - up), up, .22 * (1 - up), .006, dark, .45);
        pen.Rect(-.135, -.005, .27, .03, light.On(0xEFE3CC));
        pen.Glow(0, .5, .4, .35);
        pen.Glow(0, .97, .06, .9);
    }
}
