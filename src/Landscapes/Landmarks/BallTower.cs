/*
 * Paints low city blocks and a domed church first, then the tower in front of them: shaft, striped
 * mast, collar and ball. The ball goes over the ends of shaft and mast and so hides their joints.
 * Bands, windows and bright bars are laid on the ball last.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A slim concrete tower through a steel ball, with a striped mast.</summary>
internal static class BallTower
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var face = light.On(0xEDEAE4);
        var dark = light.On(0x8F93AC);
        var steel = light.On(0xC6D6E6);
        var steelShade = light.On(0x5C7AA6);
        CityBlocks.Draw(pen, 0xD9B79C, (-.4, .13, .085), (-.24, .11, .11), (.1, .13, .1), (.26, .15, .075));
        DomedChurch(pen, light.Side * -.19);
        pen.Fill($"M-.034 0C-.024 .1 -.02 .3 -.014 .62L.014 .62C.02 .3 .024 .1 .034 0Z", face);
        pen.Shade($"M-.034 0C-.024 .1 -.02 .3 -.014 .62L0 .62L0 0Z", dark, .55);

        // Stripes are .052 high at steps of .05, so they overlap and leave no gaps. Each loses
        // .0018 in width and starts .0009 further in, which keeps the mast centred; the last ends
        // at 1.002.
        for (var i = 0; i < 7; i++)
            pen.Rect(-.0085 + i * .0009, .65 + i * .05, .017 - i * .0018, .052, light.On(i % 2 == 0 ? 0xE2503F : 0xFFFBF2));
        pen.Rect(-.017, .64, .034, .025, steelShade);
        pen.Circle(0, .6, .062, steel);
        pen.Shade($"M0 .662C-.083 .662 -.083 .538 0 .538C-.035 .56 -.035 .64 0 .662Z", steelShade, .55);
        // The outer bands are .01 shorter at each end to stay within the ball, and the lower ones
        // sag more, which makes it look round.
        for (var i = -1; i <= 1; i++)
            pen.Stroke(
                $"M{-.058 + Math.Abs(i) * .01} {.6 + i * .026}" +
                $"C-.02 {.592 + i * .03} .02 {.592 + i * .03} {.058 - Math.Abs(i) * .01} {.6 + i * .026}",
                steelShade, .004, .6);
        pen.Rect(-.06, .594, .12, .012, light.Lamps > 0 ? light.Window : Mix(steelShade, light.Shade, .3), .9);
        // These two bars cross at .628 up, on the side of the ball towards the sun.
        pen.Rect(light.Side * .026 - .004, .612, .008, .032, 0xFFFFFF, .9);
        pen.Rect(light.Side * .026 - .013, .624, .026, .008, 0xFFFFFF, .9);

        pen.Fill($"M-.13 0L-.1 .035L-.05 .02L0 .05L.05 .02L.1 .035L.13 0Z", Mix(face, dark, .2));
        pen.Glow(0, .6, .2, .7);
    }

    /// <summary>The cathedral nearby, under green copper.</summary>
    private static void DomedChurch(Pen pen, double x)
    {
        var stone = pen.Light.On(0xE6D6BE);
        var copper = pen.Light.On(0x5FA98C);
        pen.Rect(x - .1, 0, .2, .08, stone);
        pen.Rect(x - .045, .08, .09, .03, stone);
        // A dome's control points lie 1.5 r up, so its curve peaks at 1.125 r. The piece on top
        // starts at 1.05 r and thus sits in the copper without a gap; on the main dome it ends at
        // .11 + 1.55 * .052 = .19.
        foreach (var (at, bottom, r) in new[] { (x, .11, .052), (x - .085, .085, .022), (x + .085, .085, .022) })
        {
            pen.Rect(at - r * .9, bottom - .03, r * 1.8, .032, stone);
            pen.Fill($"M{at - r} {bottom}C{at - r} {bottom + r * 1.5} {at + r} {bottom + r * 1.5} {at + r} {bottom}Z", copper);
            pen.Rect(at - r * .14, bottom + r * 1.05, r * .28, r * .5, copper);
        }
        for (var i = -3; i <= 3; i++) pen.Arch(x + i * .026, .015, .013, .045, pen.Light.Window);
        pen.Half(x - .1, 0, .2, .08, pen.Light.Shade, .16);
    }
}
