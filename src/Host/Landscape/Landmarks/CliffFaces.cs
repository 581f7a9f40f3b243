/*
 * Draws a cliff with four carved heads as vector paths on a pen, from the back to the front: the
 * rock and its cracks, the heads, the rubble, the trees. Later shapes cover earlier ones, so the
 * order of the calls is part of the picture. The stone colours come from the light once and are
 * shared by the local function that draws one head. Nothing is random: the scatter comes from
 * remainders of the loop counters, so the pattern is the same at every call.
 */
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

        // Heads come before the rubble, whose slope ends just under the chins: the first chin is
        // at .3 - .01 * .64 = .294, the slope there at about .2. Whoever lowers a head sinks its
        // chin into the slope.
        Head(-.78, .3, .64, 0);
        Head(-.26, .26, .56, 1);
        Head(.2, .22, .52, 2);
        Head(.72, .24, .6, 3);

        // Rubble below the heads, woods at the foot.
        pen.Fill($"M-1.2 0L-.8 .2L-.4 .27L.1 .2L.5 .24L.8 .2L1.2 0Z", Mix(granite, dark, .16));
        // The remainder runs 0, 2, 4, 1, 3, so stone 1 has its foot at .04 + 2 * .03 = .1 and its
        // tip at .145.
        for (var i = 0; i < 26; i++)
        {
            var x = -1 + i * .08;
            pen.Fill(
                $"M{x} {.04 + i * 7 % 5 * .03}L{x + .04} {.085 + i * 7 % 5 * .03}L{x + .08} {.04 + i * 7 % 5 * .03}Z",
                i % 2 == 0 ? dark : granite, .6);
        }
        var pine = light.On(0x3F7458);
        // Each tree is .1 wide but only .098 from the next, so their feet leave no gap. Heights go
        // from .15 to .258 and repeat after seven trees, the darker tone after three.
        for (var i = 0; i < 34; i++)
        {
            var x = -1.6 + i * .098;
            var h = .15 + i * 5 % 7 * .018;
            pen.Fill($"M{x - .05} -.03L{x} {h}L{x + .05} -.03Z", i % 3 == 0 ? Mix(pine, light.Shade, .3) : pine);
        }

        // Head coordinates have the chin near v = 0 and the top of the hair near 1; k scales both
        // axes. Side turns only u, so the features swap sides with the light while the head stays
        // at a.
        void Head(double a, double b, double k, int man)
        {
            (double, double) Q(double u, double v) => (a + u * k * light.Side, b + v * k);
            var hair = Mix(granite, dark, .42);
            var face = Mix(granite, 0xFFFFFF, .12);
            var shade = Mix(granite, dark, .62);

            // Hair and face; the side away from the sun is dark.
            pen.Fill($"M{Q(-.36, .2)}C{Q(-.46, .6)} {Q(-.36, 1.04)} {Q(0, 1.04)}C{Q(.36, 1.04)} {Q(.46, .6)} {Q(.36, .2)}Z", hair);
            pen.Fill(
                $"M{Q(-.31, .6)}C{Q(-.31, .2)} {Q(-.2, 0)} {Q(0, -.01)}C{Q(.2, 0)} {Q(.31, .2)} {Q(.31, .6)}" +
                $"C{Q(.28, .92)} {Q(-.28, .92)} {Q(-.31, .6)}Z",
                face);
            // Follows the jaw with the same curve as the face, so a change to one needs the other.
            pen.Fill(
                $"M{Q(-.31, .6)}C{Q(-.31, .2)} {Q(-.2, 0)} {Q(0, -.01)}C{Q(-.14, .1)} {Q(-.18, .3)} {Q(-.13, .5)}" +
                $"C{Q(-.16, .66)} {Q(-.14, .78)} {Q(-.06, .84)}C{Q(-.2, .84)} {Q(-.3, .76)} {Q(-.31, .6)}Z",
                shade, .7);

            // Brows that hang over the eyes, the nose, the mouth and the chin.
            foreach (var u in new[] { -.15, .15 })
            {
                pen.Fill(
                    $"M{Q(u - .115, .54)}C{Q(u - .05, .61)} {Q(u + .05, .61)} {Q(u + .115, .54)}" +
                    $"C{Q(u + .08, .46)} {Q(u - .08, .46)} {Q(u - .115, .54)}Z",
                    shade);
                pen.Fill(
                    $"M{Q(u - .1, .545)}C{Q(u - .05, .595)} {Q(u + .05, .595)} {Q(u + .1, .545)}" +
                    $"C{Q(u + .05, .555)} {Q(u - .05, .555)} {Q(u - .1, .545)}Z",
                    deep, .8);
                // Goes round Q, so it must repeat its sum and scale the radius by k itself.
                pen.Circle(a + u * k * light.Side, b + .51 * k, .03 * k, deep, .75);
            }
            pen.Fill($"M{Q(-.045, .56)}L{Q(-.085, .3)}L{Q(.0, .265)}L{Q(.02, .56)}Z", shade);
            pen.Fill($"M{Q(.0, .56)}L{Q(.05, .56)}L{Q(.085, .31)}L{Q(0, .265)}Z", Mix(face, 0xFFFFFF, .4));
            pen.Stroke($"M{Q(-.1, .185)}C{Q(-.04, .2)} {Q(.04, .2)} {Q(.11, .185)}", deep, .026 * k, .8);
            pen.Stroke($"M{Q(-.05, .12)}L{Q(.06, .12)}", shade, .024 * k, .8);
            // Man 1 has no case and keeps the plain face.
            switch (man)
            {
                case 0:
                    foreach (var u in new[] { -.38, .38 })
                        pen.Fill(
                            $"M{Q(u * .7, .78)}C{Q(u * 1.25, .7)} {Q(u * 1.3, .3)} {Q(u * .95, .16)}" +
                            $"C{Q(u * .8, .3)} {Q(u * .86, .6)} {Q(u * .7, .78)}Z",
                            hair);
                    break;
                case 2:
                    pen.Fill(
                        $"M{Q(-.17, .17)}C{Q(-.1, .28)} {Q(.1, .28)} {Q(.18, .17)}C{Q(.08, .21)} {Q(-.08, .21)} {Q(-.17, .17)}Z",
                        deep, .9);
                    foreach (var u in new[] { -.15, .15 })
                        pen.Stroke(
                            $"M{Q(u - .1, .5)}C{Q(u - .08, .42)} {Q(u + .08, .42)} {Q(u + .1, .5)}",
                            face, .018 * k);
                    break;
                case 3:
                    // The inner edge stays at v = .08 in the middle, below the mouth at .12. The
                    // lower end, at .24 - .14 * .6 = .156, vanishes behind the slope.
                    pen.Fill(
                        $"M{Q(-.32, .5)}C{Q(-.33, .1)} {Q(-.2, -.14)} {Q(0, -.14)}C{Q(.2, -.14)} {Q(.33, .1)} {Q(.32, .5)}" +
                        $"C{Q(.26, .24)} {Q(.18, .09)} {Q(0, .08)}C{Q(-.18, .09)} {Q(-.26, .24)} {Q(-.32, .5)}Z",
                        Mix(hair, deep, .3));
                    break;
            }
        }
    }
}
