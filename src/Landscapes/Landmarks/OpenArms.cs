/*
 * Layers the scene from far to near: the dome of rock, the green peak with its tufts of trees, the
 * plinth, and then the figure, with robe, arms and head each followed by its grey shading. The
 * peak must come after the dome, whose foot it hides.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A white figure with open arms on a steep green peak, a smooth dome of rock beside it.</summary>
internal static class OpenArms
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        Tone
            forest = light.On(0x4C8F5E), dark = Mix(forest, light.Shade, .42), white = light.On(0xFFF9EC),
            grey = light.On(0xB4A9A6);
        var rock = light.On(0xA79A8E, .3);
        // The whole dome goes through Shade, not just its shadow, so it changes sides with the
        // light: right of the peak when Side is 1, left when it is -1.
        pen.Shade($"M.3 0C.42 .1 .44 .34 .56 .38C.7 .4 .76 .14 .86 0Z", rock);
        pen.Shade($"M.3 0C.42 .1 .44 .34 .56 .38C.52 .24 .56 .1 .5 0Z", light.Shade, .2);

        pen.Fill($"M-.74 0C-.5 .06 -.34 .2 -.2 .34C-.13 .41 -.08 .44 0 .44C.08 .44 .13 .41 .2 .33C.34 .17 .5 .06 .74 0Z", forest);
        pen.Shade(
            $"M-.74 0C-.5 .06 -.34 .2 -.2 .34C-.13 .41 -.08 .44 0 .44C.02 .36 -.1 .3 -.06 .2C-.03 .12 -.14 .08 -.1 0Z", dark, .75);
        for (var i = 0; i < 46; i++)
        {
            // Each tuft calls Next twice, first for x and then for its height; another count or
            // order would scatter the trees differently.
            var (x, part) = ((pen.Random.Next() - .5) * 1.1, pen.Random.Next());
            // A bell curve stands in for the outline of the peak: .4 at the middle, about .06 at x
            // = .5. The factor below starts at .15 and grows with part, to keep the tufts on the
            // slope.
            var top = .4 * Math.Exp(-x * x * 7.5);
            pen.Ellipse(x, top * (.15 + part * .75), .026, .014, x * light.Side > 0 ? Mix(forest, 0xFFF6C0, .22) : dark, .55);
        }
        pen.Fill($"M-.1 .42H.1L.08 .47H-.08Z", grey);

        pen.Fill($"M-.062 .465C-.05 .6 -.056 .72 -.048 .84H.048C.056 .72 .05 .6 .062 .465Z", white);
        pen.Fill(
            $"M-.285 .868C-.3 .862 -.3 .842 -.28 .838L-.15 .815C-.1 .79 -.07 .74 -.05 .7H.05C.07 .74 .1 .79 .15 .815L.28 .838" +
            $"C.3 .842 .3 .862 .285 .868L.05 .892H-.05Z",
            white);
        pen.Shade($"M-.062 .465C-.05 .6 -.056 .72 -.048 .84L0 .88C-.016 .74 .004 .6 -.01 .465Z", grey, .6);
        pen.Stroke(
            $"M-.26 .838L-.14 .812C-.09 .785 -.06 .74 -.045 .69M.26 .838L.14 .812C.09 .785 .06 .74 .045 .69M.02 .7C.012 .6 .03 .54 .026 .475",
            grey, .008);
        pen.Fill($"M-.03 .955C-.03 1.01 .03 1.01 .03 .955C.032 .92 .026 .89 0 .88C-.026 .89 -.032 .92 -.03 .955Z", white);
        pen.Shade($"M-.03 .955C-.03 .99 -.015 1 0 1V.88C-.026 .89 -.032 .92 -.03 .955Z", grey, .5);
        pen.Glow(0, .8, .3, .8);
    }
}
