/*
 * Builds the gate upward: the red base with its arches and panels, the pillared hall, then two
 * roofs with a narrower storey between them. Flags and the white bridges follow, the bridges last
 * so that they lie before the base. The local Roof draws both roofs from four measures and shares
 * the gold tones of Draw.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A red gate of five arches that carries a hall with two golden roofs, behind white bridges.</summary>
internal static class SquareGate
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var red = light.On(0xC23A30);
        var gold = light.On(0xF7B93C);
        var goldShade = light.On(0xB8721E);
        var white = light.On(0xFFF8EA);
        var deep = Mix(light.On(0x5E2430), light.Shade, .25);

        pen.Fill($"M-1.36 0L-1.3 .44L1.3 .44L1.36 0Z", red);
        pen.Shade($"M-1.36 0L-1.3 .44L-.7 .44L-.72 0Z", light.Shade, .14);
        pen.Rect(-1.32, .43, 2.64, .03, gold);
        pen.Rect(-1.3, .455, 2.6, .035, white);
        foreach (var (x, w, h) in new[] { (0, .2, .25), (-.36, .16, .21), (.36, .16, .21), (-.68, .14, .18), (.68, .14, .18) }) pen.Arch(x, 0, w, h, deep);
        pen.Rect(-.075, .275, .15, .15, gold);
        pen.Rect(-.06, .29, .12, .12, light.On(0xBFD6DE));
        pen.Fill($"M-.045 .29C-.045 .33 -.02 .335 0 .335C.02 .335 .045 .33 .045 .29Z", light.On(0x55657C));
        pen.Ellipse(0, .362, .022, .028, light.On(0xE9B48E));
        // Subtracting half the width (.3 of .6) centres each panel over the outermost arch at .68;
        // the red strip inside it is centred the same way.
        foreach (var m in new[] { -1, 1 }) pen.Rect(m * .68 - .3, .31, .6, .065, white, .95);
        foreach (var m in new[] { -1, 1 }) pen.Rect(m * .68 - .27, .33, .54, .025, red, .9);

        pen.Rect(-.9, .49, 1.8, .18, red);
        for (var i = -5; i <= 5; i++) pen.Rect(i * .165 - .014, .49, .028, .18, deep, .7);
        // The sign moves each lantern back towards the middle, to about the centre of a bay: i = 1
        // gives .085, between the pillars at 0 and .165. Zero is left out because it has no side,
        // so eight lanterns hang there.
        for (var i = -4; i <= 4; i++)
            if (i != 0) pen.Ellipse(i * .165 + .08 * -Math.Sign(i), .585, .036, .036, light.Lamps > 0 ? 0xFFB45C : light.On(0xF0563E));
        Roof(1.08, .66, .1, .8);
        // The order of these three steps counts: this storey stands on the lower ridge at .76 and
        // is narrower than it (.72 against .8), and the upper roof then covers its top edge.
        pen.Rect(-.72, .76, 1.44, .07, red);
        Roof(.92, .82, .17, .56);
        foreach (var m in new[] { -1, 1 })
            for (var i = 0; i < 4; i++)
            {
                // Only the poles are mirrored. The cloth is always added to the right, so all the
                // flags fly the same way.
                var x = m * (.98 + i * .1);
                pen.Stroke($"M{x} .49L{x} .7", gold, .009);
                pen.Fill($"M{x} .7L{x + .075} .685L{x + .07} .62L{x} .63Z", red);
            }

        // White bridges lead to the arches.
        foreach (var x in new[] { -.72, -.36, 0, .36, .72 })
            pen.Fill($"M{x * 1.25 - .13} -.12L{x - .08} .005L{x + .08} .005L{x * 1.25 + .13} -.12Z", white);
        pen.Rect(-1.6, -.06, 3.2, .03, white, .9);
        // Posts stand .1 apart from -1.6 to 1.6, matching the ends of the rail above.
        for (var i = -16; i <= 16; i++) pen.Rect(i * .1 - .01, -.06, .02, .055, white);
        pen.Glow(0, .4, 1, .35);

        // Here half is the half-width at the eaves, b their height, h the rise to the ridge and
        // ridge half its length. The outer corners lie .035 above b, which turns the eaves up.
        void Roof(double half, double b, double h, double ridge)
        {
            pen.Fill(
                $"M{-half} {b + .035}C{-half * .93} {b} {-half * .88} {b} {-half * .84} {b}L{half * .84} {b}" +
                $"C{half * .88} {b} {half * .93} {b} {half} {b + .035}" +
                $"C{half * .9} {b + .04} {ridge + .08} {b + h * .6} {ridge} {b + h}L{-ridge} {b + h}" +
                $"C{-ridge - .08} {b + h * .6} {-half * .9} {b + .04} {-half} {b + .035}Z",
                gold);
            pen.Rect(-half * .86, b - .014, half * 1.72, .016, goldShade);
            pen.Rect(-ridge - .015, b + h - .008, ridge * 2 + .03, .022, goldShade);
            // Ribs fan from the eaves to the ridge. The outermost start at .8 of half and end at
            // .92 of ridge, so they stay within the flat part of the eaves and inside the ridge
            // ends.
            for (var i = -8; i <= 8; i++) pen.Stroke($"M{i * half * .1} {b + .01}L{i * ridge * .115} {b + h}", goldShade, .007, .5);
        }
    }
}
