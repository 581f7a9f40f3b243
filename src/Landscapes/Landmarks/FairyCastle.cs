/*
 * Sets towers and houses on a crag and then plants trees in front of it. The local functions House
 * and Tower draw the buildings with the tones of Draw; the calls run from back to front, so a
 * later building hides parts of an earlier one. The trees must follow the buildings, because they
 * cover the feet of the walls.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A white castle with slim towers and blue roofs on a wooded crag.</summary>
internal static class FairyCastle
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var white = light.On(0xFFFBF0);
        var grey = light.On(0xA9A6BC);
        var roof = light.On(0x5F7FA8);
        var brick = light.On(0xD08A66);
        var rock = light.On(0xB5A890);
        var woods = light.On(0x3F7D5A);

        pen.Fill($"M-1 -.04C-.8 .04 -.7 .12 -.56 .2L-.48 .3L.5 .3L.56 .2C.7 .12 .86 .06 1 -.04Z", rock);
        pen.Shade($"M-1 -.04C-.8 .04 -.7 .12 -.56 .2L-.48 .3L-.1 .3L-.2 .1L-.1 -.04Z", light.Shade, .2);

        // The tall tower, the great house, the chapel tower and the gate house.
        Tower(-.02, .058, .3, .9, true);
        // House takes its left edge, Tower its axis: the slim towers at -.44 and -.08 therefore
        // stand on the two ends of this house, which is .36 wide.
        House(-.44, .26, .36, .3, white);
        foreach (var x in new[] { -.44, -.08 }) Tower(x, .03, .3, .64, false);
        House(-.06, .26, .24, .2, white);
        Tower(.2, .044, .26, .62, true);
        House(.2, .26, .2, .13, white);
        House(.38, .24, .15, .16, brick);
        foreach (var x in new[] { .38, .53 }) Tower(x, .026, .24, .46, false);

        for (var i = 0; i < 30; i++)
        {
            var x = -.98 + i * .067;
            // The trees get lower towards the sides. As i * 5 % 4 equals i % 4 here, four
            // neighbours drop by 0, .05, .1 and .15 in turn, which breaks up the line. For i = 15,
            // x is .025 and up is .24 - .007 - .15 = .083.
            var up = .24 - Math.Abs(x) * .28 - i * 5 % 4 * .05;
            pen.Fill($"M{x - .045} {up - .03}L{x} {up + .12}L{x + .045} {up - .03}Z", i % 2 == 0 ? woods : Mix(woods, light.Shade, .3));
        }
        pen.Glow(0, .45, .6, .35);

        void House(double left, double bottom, double w, double h, Tone wall)
        {
            pen.Rect(left, bottom, w, h, wall);
            pen.Rect(light.Side > 0 ? left : left + w * .62, bottom, w * .38, h, grey, .4);
            pen.Fill(
                $"M{left - .012} {bottom + h}L{left + .03} {bottom + h + .12}L{left + w - .03} {bottom + h + .12}" +
                $"L{left + w + .012} {bottom + h}Z",
                roof);
            // The windows fill the wall in a grid, as many as fit. The great house, .36 by .3,
            // gets three rows of six; a house no higher than .11 would get none.
            for (var up = bottom + .06; up < bottom + h - .05; up += .08)
                for (var x = left + .045; x < left + w - .03; x += .055) pen.Arch(x, up, .022, .05, light.Window, .9);
        }

        // Here half is half the width, while bottom and top are heights, not a length. The roof
        // adds 3.1 times half: the tall tower's wall ends at .9 and its roof near 1.08. A crowned
        // tower also gets a gallery under the roof.
        void Tower(double x, double half, double bottom, double top, bool crowned)
        {
            pen.Rect(x - half, bottom, half * 2, top - bottom, white);
            pen.Half(x - half, bottom, half * 2, top - bottom, grey, .55);
            if (crowned)
            {
                pen.Rect(x - half * 1.35, top - .12, half * 2.7, .035, white);
                for (var i = -1; i <= 1; i++) pen.Rect(x + i * half * .9 - half * .2, top - .09, half * .4, .02, white);
                pen.Rect(x - half * 1.35, top - .125, half * 2.7, .01, grey);
            }
            pen.Arch(x, top - .07, half * .5, .045, light.Window);
            pen.Fill($"M{x - half * 1.25} {top}L{x} {top + half * 3.1}L{x + half * 1.25} {top}Z", roof);
            pen.Fill($"M{x - light.Side * half * 1.25} {top}L{x} {top + half * 3.1}L{x} {top}Z", light.Shade, .25);
        }
    }
}
