/*
 * Draws a mound, drifting steam, a column of water with a billowing crown, and in front a pool of
 * coloured rings. The shapes of steam, crown and pool are kept in static tables that Draw only
 * reads. The tables hold raw tones and positions; light and wind side are applied while drawing,
 * so one table serves every light.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A geyser that shoots up in a cloud of steam, and a hot spring in all colours of the rainbow.</summary>
internal static class Geyser
{
    /// <summary>
    /// Sizes are shares of the pool's radii, in falling order. Each ring is a full ellipse over the
    /// one before, so a larger one placed later would hide the smaller ones.
    /// </summary>
    private static readonly (double Size, Tone Tone)[] Rings =
    [
        (1, 0xC9703A), (.88, 0xEE9A3C), (.76, 0xF7CE4E), (.64, 0xA9D36A), (.53, 0x43BFA4), (.42, 0x1D93CF), (.24, 0x1565B8),
    ];

    private static readonly (double X, double Y, double R)[] Steam =
    [
        (.13, .5, .08), (.2, .6, .1), (.27, .71, .12), (.1, .7, .11), (.33, .83, .12), (.18, .85, .13), (.04, .84, .1),
        (.3, .94, .08),
    ];

    /// <summary>Where the water turns over and falls back.</summary>
    private static readonly (double X, double Y, double R)[] Crown =
    [
        (-.1, .72, .06), (.1, .71, .06), (-.06, .8, .07), (.07, .82, .066), (0, .76, .08), (.01, .9, .06), (-.02, .96, .036),
    ];

    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        Tone chalk = light.On(0xF1E6D2), white = light.On(0xFFFFFF), water = light.On(0xD3ECF6);
        pen.Ellipse(0, .0, .5, .045, Mix(chalk, light.Shade, .2));
        pen.Ellipse(0, .012, .46, .038, chalk);
        pen.Fill($"M-.2 .02C-.1 .04 -.08 .09 -.05 .1H.05C.08 .09 .1 .04 .2 .02Z", Mix(chalk, light.Shade, .12));

        // The steam drifts to the side opposite Side. Wide, thin puffs go down first, then smaller
        // and denser cores, .02 higher and nearer to the column, over the whole cloud.
        foreach (var (x, y, r) in Steam) pen.Circle(-light.Side * x, y, r * 1.12, white, .34);
        foreach (var (x, y, r) in Steam) pen.Circle(-light.Side * (x - .02), y + .02, r * .8, white, .4);
        // The whole shape is painted once in the water tone and once in white with radii smaller
        // by .022, which leaves a soft edge around the joined crown and no outlines inside it.
        // Radii in Crown must stay above .022; the smallest, .036, leaves .014.
        foreach (var (tone, narrower) in new[] { (water, 0), (white, .022) })
        {
            pen.Fill($"M-.045 .1C-.04 .4 -.1 .6 -.11 .74H.11C.1 .6 .04 .4 .045 .1Z", tone);
            foreach (var (x, y, r) in Crown) pen.Circle(x, y, r - narrower, tone);
        }
        pen.Stroke($"M-.02 .2C-.02 .4 -.05 .6 -.055 .72M.02 .2C.02 .4 .05 .55 .05 .66", water, .012);
        foreach (var (x, y) in new[] { (-.17, .68), (-.2, .58), (.17, .62), (.2, .5), (-.14, .5) })
            pen.Circle(x, y, .012, white, .9);

        // The pool's centre lies at -.13, below the foot of the mound, so it appears nearer. The
        // outermost ring is .56 by .088, the innermost .24 of that.
        foreach (var (size, tone) in Rings) pen.Ellipse(.06, -.13, .56 * size, .088 * size, light.On(tone));
        pen.Ellipse(.02, -.118, .1, .01, white, .5);
    }
}
