using static Cardwise.Host.Landscapes.Tone;

namespace Cardwise.Host.Landscapes;

/// <summary>Four men's heads cut into a granite cliff.</summary>
internal static class CliffFaces
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var granite = light.On(0xE9DCCB);
        var dark = light.On(0x8D8090);
        var deep = Mix(dark, light.Shade, .35);
        pen.Fill(
            $"M-1.5 0L-1.36 .34L-1.2 .42L-1.12 .66L-.9 .74L-.82 .9L-.55 .93L-.3 .86L0 .9L.3 .86L.6 .92L.84 .84L1 .7L1.14 .66L1.24 .4L1.4 .3L1.5 0Z",
            Mix(granite, dark, .34));
        pen.Shade($"M-1.5 0L-1.36 .34L-1.2 .42L-1.12 .66L-.9 .74L-.96 .4L-1.1 .2L-1.06 0Z", deep, .4);
        foreach (var (x, y) in new[] { (-1.18, .5), (-.3, .2), (.1, .18), (.95, .6), (1.12, .4), (1.24, .24) })
            pen.Stroke($"M{x} {y}L{x + .03} {y - .1}L{x - .01} {y - .2}", deep, .012, .4);

        Head(-.66, .36, 1.08, 0);
        Head(-.17, .32, .94, 1);
        Head(.26, .27, .86, 2);
        Head(.74, .28, .98, 3);

        // Rubble below the heads, woods at the foot.
        pen.Fill($"M-1.2 0L-.8 .2L-.4 .27L.1 .2L.5 .24L.8 .2L1.2 0Z", Mix(granite, dark, .16));
        for (var i = 0; i < 26; i++)
        {
            var x = -1 + i * .08;
            pen.Fill($"M{x} {.04 + i * 7 % 5 * .03}L{x + .04} {.085 + i * 7 % 5 * .03}L{x + .08} {.04 + i * 7 % 5 * .03}Z", i % 2 == 0 ? dark : granite, .6);
        }
        var pine = light.On(0x3F7458);
        for (var i = 0; i < 34; i++)
        {
            var x = -1.6 + i * .098;
            var h = .15 + i * 5 % 7 * .018;
            pen.Fill($"M{x - .05} -.03L{x} {h}L{x + .05} -.03Z", i % 3 == 0 ? Mix(pine, light.Shade, .3) : pine);
        }

        void Head(double a, double b, double k, int man)
        {
            (double, double) Q(double u, double v) => (a + u * k * light.Side, b + v * k);
            // Hair, then the face from forehead to chin; the side away from the sun is dark.
            pen.Fill($"M{Q(-.2, .1)}C{Q(-.25, .3)} {Q(-.24, .52)} {Q(-.1, .6)}C{Q(.02, .64)} {Q(.16, .6)} {Q(.19, .48)}C{Q(.21, .34)} {Q(.2, .2)} {Q(.17, .08)}L{Q(0, -.08)}Z", Mix(granite, dark, .3));
            pen.Fill($"M{Q(-.135, .44)}C{Q(-.1, .54)} {Q(.1, .54)} {Q(.14, .44)}C{Q(.16, .3)} {Q(.15, .16)} {Q(.12, .08)}C{Q(.08, 0)} {Q(-.06, 0)} {Q(-.1, .08)}C{Q(-.14, .16)} {Q(-.15, .3)} {Q(-.135, .44)}Z", granite);
            pen.Fill($"M{Q(-.135, .44)}C{Q(-.12, .5)} {Q(-.06, .515)} {Q(-.02, .515)}C{Q(-.05, .4)} {Q(-.06, .2)} {Q(-.02, .02)}C{Q(-.06, .02)} {Q(-.08, .04)} {Q(-.1, .08)}C{Q(-.14, .16)} {Q(-.15, .3)} {Q(-.135, .44)}Z", dark, .55);
            // Brows and eyes in shadow, the nose with its dark side, the mouth.
            pen.Fill($"M{Q(-.115, .36)}C{Q(-.08, .39)} {Q(-.04, .385)} {Q(-.015, .355)}L{Q(-.025, .31)}C{Q(-.06, .3)} {Q(-.09, .31)} {Q(-.115, .36)}Z", deep, .9);
            pen.Fill($"M{Q(.125, .36)}C{Q(.09, .39)} {Q(.055, .385)} {Q(.03, .355)}L{Q(.04, .31)}C{Q(.07, .3)} {Q(.1, .31)} {Q(.125, .36)}Z", deep, .9);
            pen.Fill($"M{Q(-.01, .36)}L{Q(-.045, .2)}L{Q(0, .18)}L{Q(.014, .34)}Z", deep, .6);
            pen.Fill($"M{Q(0, .36)}L{Q(.02, .36)}L{Q(.045, .21)}L{Q(0, .18)}Z", Mix(granite, 0xFFFFFF, .4));
            pen.Stroke($"M{Q(-.05, .135)}C{Q(-.02, .14)} {Q(.03, .14)} {Q(.06, .135)}", deep, .014 * k, .9);
            switch (man)
            {
                case 0:
                    pen.Fill($"M{Q(-.2, .1)}C{Q(-.26, .3)} {Q(-.2, .46)} {Q(-.14, .48)}L{Q(-.13, .16)}Z", dark, .4);
                    break;
                case 2:
                    pen.Fill($"M{Q(-.08, .14)}C{Q(-.03, .2)} {Q(.05, .2)} {Q(.095, .14)}C{Q(.05, .155)} {Q(-.03, .155)} {Q(-.08, .14)}Z", deep);
                    pen.Stroke($"M{Q(-.06, .335)}L{Q(.08, .335)}", granite, .008 * k);
                    break;
                case 3:
                    pen.Fill($"M{Q(-.13, .22)}C{Q(-.12, .1)} {Q(-.1, -.04)} {Q(0, -.1)}C{Q(.1, -.06)} {Q(.13, .08)} {Q(.14, .22)}C{Q(.1, .12)} {Q(.06, .09)} {Q(0, .09)}C{Q(-.06, .09)} {Q(-.1, .12)} {Q(-.13, .22)}Z", dark);
                    break;
            }
        }
    }
}
