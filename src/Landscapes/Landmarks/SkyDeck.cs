/*
 * Draws three equal towers, then lays the deck across their tops, then plants the garden on it.
 * That order matters, as the towers reach .86 while the deck begins at .85 and hides the joint.
 * Lamps decide whether the floor bands glow or only shine pale.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>Three curved towers that carry a long deck like a ship.</summary>
internal static class SkyDeck
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        Tone
            glass = light.On(0xA9C6D8), dark = Mix(light.On(0x5F7C96), light.Shade, .15), white = light.On(0xFFFBF2),
            grey = light.On(0xBFB9B4), green = light.On(0x4FA05A);
        // Each outline splits below .36 into two legs, which leaves an opening between them at the
        // foot.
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
            // The ends shift with y to follow the curved sides, and the break in the middle keeps
            // the bands off the gap between the legs.
            for (var y = .07; y < .84; y += .052)
                pen.Stroke(
                    $"M{x - .17 + y * .04} {y}H{x - .1 + y * .08}M{x + .05 - y * .03} {y}H{x + .165}",
                    light.Lamps > 0 ? light.Window : Mix(glass, 0xFFFFFF, .55), .014, .75);
        }
        pen.Fill($"M-.98 .96C-.6 .9 .5 .88 1.02 .98C.9 .9 .76 .85 .6 .85H-.7C-.84 .86 -.94 .9 -.98 .96Z", white);
        pen.Fill($"M-.9 .895C-.82 .86 -.76 .85 -.7 .85H.6C.7 .85 .8 .87 .9 .91C.5 .86 -.5 .87 -.9 .895Z", grey);
        // Fifteen round trees run from -.78 to .732, their heights cycling through .945, .953 and
        // .961.
        for (var i = 0; i < 15; i++) pen.Circle(-.78 + i * .108, .945 + i % 3 * .008, .028, green);

        pen.Glow(0, .5, 1, .3);
    }
}
