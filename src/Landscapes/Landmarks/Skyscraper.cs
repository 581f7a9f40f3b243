/*
 * Stacks six ever narrower tiers from the ground to .8, lays a central pier over the lower four,
 * and finishes with crown, mast and door. Each tier is drawn whole, with wall, shade, windows and
 * ledge, before the next one begins.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A slender limestone skyscraper with a stepped head and a mast.</summary>
internal static class Skyscraper
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var face = light.On(0xF3E4CC);
        var dark = light.On(0x8C7C92);
        var pale = Mix(face, 0xFFFFFF, .5);
        var glass = light.Lamps > 0 ? light.Window : Mix(light.On(0x6F83A8), face, .2);

        // Each tier's bottom must equal the top of the one before, or a gap or overlap shows in
        // the outline.
        foreach (var (half, bottom, top) in new[] { (.135, 0, .07), (.108, .07, .19), (.088, .19, .25), (.074, .25, .7), (.058, .7, .76), (.043, .76, .8) })
        {
            pen.Rect(-half, bottom, half * 2, top - bottom, face);
            pen.Half(-half, bottom, half * 2, top - bottom, dark, .42);

            // Windows stand in long upright bands between the piers.
            var bands = (int)Math.Round(half / .0105);
            for (var i = 0; i < bands; i++)
            {
                // The count follows the width, so spacing stays near .021: 13 bands for a
                // half-width of .135, 4 for .043. Adding .5 centres each band in its share and
                // leaves equal margins at both sides.
                var x = -half + half * 2 * (i + .5) / bands;
                pen.Rect(x - .0028, bottom + .008, .0056, top - bottom - .02, glass, i % 3 == 1 ? .5 : .85);
            }
            pen.Rect(-half - .003, top - .008, half * 2 + .006, .008, pale);
        }
        // The pier ends at .7, the top of the fourth tier, and covers the window bands behind it.
        pen.Rect(-.026, 0, .052, .7, face);
        pen.Half(-.026, 0, .052, .7, dark, .42);
        foreach (var x in new[] { -.013, .0, .013 }) pen.Rect(x - .003, .02, .006, .67, glass, .85);

        pen.Fill($"M-.03 .8L-.02 .87L-.016 .885L.016 .885L.02 .87L.03 .8Z", pale);
        pen.Shade($"M-.03 .8L-.02 .87L-.016 .885L0 .885L0 .8Z", dark, .45);
        foreach (var x in new[] { -.01, .01 }) pen.Rect(x - .003, .81, .006, .06, glass);
        pen.Fill($"M-.013 .885L-.005 .915L-.003 1L.003 1L.005 .915L.013 .885Z", Mix(dark, pale, .4));
        pen.Arch(0, 0, .04, .05, Mix(dark, light.Shade, .4));
        pen.Glow(0, .84, .2, .8);
    }
}
