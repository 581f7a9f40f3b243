/*
 * Draws three two-legged towers, lays the deck with its trees over their tops and then sets the
 * lion in front. Draw does the buildings with the pen it is given; Lion works in coordinates of
 * its own through a shifted and enlarged part of that pen. The lion comes after the glow, so that
 * the glow does not lie over it.
 */
using static Cardwise.Host.Landscapes.Tone;

namespace Cardwise.Host.Landscapes;

/// <summary>Three curved towers carry a long deck like a ship; in front of them a lion with a fish's tail spouts water.</summary>
internal static class SkyDeck
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        Tone
            glass = light.On(0xA9C6D8), dark = Mix(light.On(0x5F7C96), light.Shade, .15), white = light.On(0xFFFBF2),
            grey = light.On(0xBFB9B4), green = light.On(0x4FA05A);
        // All of a tower's points are relative to x. The legs stand apart at the ground, from -.08
        // to .04, and meet at a height of .36.
        foreach (var x in new[] { -.56, 0, .56 })
        {
            pen.Fill(
                $"M{x - .2} 0C{x - .15} .3 {x - .12} .6 {x - .13} .86H{x + .15}C{x + .16} .6 {x + .17} .3 {x + .17} 0" +
                $"H{x + .04}C{x + .02} .2 {x} .3 {x - .02} .36C{x - .05} .24 {x - .07} .12 {x - .08} 0Z",
                glass);
            pen.Fill(
                $"M{x - .2} 0C{x - .15} .3 {x - .12} .6 {x - .13} .86H{x - .01}C{x - .02} .66 {x} .5 {x - .02} .36" +
                $"C{x - .05} .24 {x - .07} .12 {x - .08} 0Z",
                dark, .55);
            // Each floor is two strokes, one for each side. Their ends slope with y, so they
            // follow the outline and leave the gap between the legs free. The tone changes to lit
            // windows when there are lamps.
            for (var y = .07; y < .84; y += .052)
                pen.Stroke(
                    $"M{x - .17 + y * .04} {y}H{x - .1 + y * .08}M{x + .05 - y * .03} {y}H{x + .165}",
                    light.Lamps > 0 ? light.Window : Mix(glass, 0xFFFFFF, .55), .014, .75);
        }
        // The deck's underside lies at .85 over the towers, whose flat tops at .86 vanish behind
        // it.
        pen.Fill($"M-.98 .96C-.6 .9 .5 .88 1.02 .98C.9 .9 .76 .85 .6 .85H-.7C-.84 .86 -.94 .9 -.98 .96Z", white);
        pen.Fill($"M-.9 .895C-.82 .86 -.76 .85 -.7 .85H.6C.7 .85 .8 .87 .9 .91C.5 .86 -.5 .87 -.9 .895Z", grey);
        // The remainder is taken before the product, so heights repeat as .945, .953 and .961.
        for (var i = 0; i < 15; i++) pen.Circle(-.78 + i * .108, .945 + i % 3 * .008, .028, green);

        pen.Glow(0, .5, 1, .3);

        Lion(pen.Part(.42, -.04, 1.12), white, grey);
    }

    /// <summary>It sits on a wave, its jet falls into the bay.</summary>
    private static void Lion(Pen pen, Tone white, Tone grey)
    {
        var light = pen.Light;
        pen.Fill(
            $"M-1.1 -.1C-1.08 .03 -.98 .04 -.92 0C-.84 .06 -.7 .05 -.64 0C-.58 .03 -.5 .02 -.46 -.1Z",
            Mix(light.On(0x7FC4DC), 0xFFFFFF, .3));
        pen.Fill($"M-.62 .1C-.5 .06 -.44 .12 -.4 .24C-.48 .22 -.5 .24 -.52 .3C-.56 .24 -.6 .2 -.66 .18Z", white);
        pen.Fill($"M-.94 0C-.98 .14 -.92 .26 -.9 .36H-.68C-.64 .24 -.56 .14 -.6 0Z", white);
        // Four rows of four scales. Odd rows move by .03, a little less than half the spacing of
        // .075, so the arcs interlock like tiles.
        for (var row = 0; row < 4; row++)
            for (var i = 0; i < 4; i++)
                pen.Stroke(
                    $"M{-.91 + i * .075 + row % 2 * .03} {.07 + row * .065}" +
                    $"Q{-.875 + i * .075 + row % 2 * .03} {.02 + row * .065} {-.84 + i * .075 + row % 2 * .03} {.07 + row * .065}",
                    grey, .011);
        // The mane is two rings, the dark outer one first and the paler inner one over it. The
        // head drawn next covers their inner edge.
        foreach (var (x, y) in new[] { (-.84, .56), (-.76, .58), (-.68, .55), (-.63, .48), (-.62, .4), (-.66, .33), (-.74, .3) })
            pen.Circle(x, y, .055, grey);
        foreach (var (x, y) in new[] { (-.82, .53), (-.75, .54), (-.69, .51), (-.67, .44), (-.69, .37), (-.76, .35) })
            pen.Circle(x, y, .045, Mix(grey, white, .5));
        pen.Fill(
            $"M-.72 .5C-.78 .58 -.9 .56 -.92 .48L-1 .45C-1.02 .42 -1 .4 -.97 .4L-.9 .385L-.95 .35C-.9 .3 -.76 .31 -.72 .38Z",
            white);
        pen.Circle(-.885, .475, .014, light.On(0x3A3640));
        pen.Circle(-.995, .44, .014, light.On(0x6A5C5C));
        // The jet ends at (-1.27, -.12), the middle of the splash below; move both together.
        pen.Stroke($"M-.95 .375C-1.14 .42 -1.24 .2 -1.27 -.12", 0xFFFFFF, .036, .92);
        pen.Ellipse(-1.27, -.12, .1, .02, 0xFFFFFF, .8);
    }
}
