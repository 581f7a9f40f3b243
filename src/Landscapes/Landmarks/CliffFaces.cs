/*
 * Paints a mountain with four carved heads, working from the far slopes to the trees in front.
 * Head is called once per man and builds hair, face, eyes, nose and mouth in that order, and Man
 * decides which hair, jaw and extras it uses. Rubble and two rows of trees follow and cover the
 * lower edges of the carving. Stones and trees draw on one random stream, so a change to the
 * stones also moves the trees.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>Four men's heads that grow out of a granite mountain among pine woods.</summary>
internal static class CliffFaces
{
    /// <summary>
    /// Selects the hair, the width of the jaw and the extras in Head. A new value would fall into
    /// the default hair and get a jaw of .23.
    /// </summary>
    private enum Man { WithCoat, Young, WithGlasses, Bearded }

    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        Tone granite = light.On(0xE6D9C8), dark = light.On(0x8A7E8C), deep = Mix(dark, light.Shade, .4);
        Tone rock = Mix(granite, dark, .3), pine = light.On(0x3F7458);

        // Wooded slopes carry the mountain and go on to both sides.
        pen.Fill(
            $"M-9 0V.2C-6 .3 -4 .16 -2.6 .26C-2 .3 -1.7 .36 -1.3 .4H1.3C1.8 .34 2.2 .2 2.8 .24C4.4 .32 6 .14 9 .22V0Z",
            Mix(pine, rock, .22));
        pen.Fill(
            $"M-1.72 0L-1.6 .2L-1.48 .3L-1.4 .52L-1.26 .6L-1.2 .78L-1.06 .86L-.98 .98L-.7 1L-.46 .93L-.2 .95L0 .87" +
            $"L.24 .84L.42 .9" +
            $"L.7 .98L.98 .93L1.1 .8L1.24 .78L1.34 .56L1.5 .46L1.58 .26L1.74 .16L1.8 0Z",
            rock);
        // The left edge repeats the rock's first points, so both outlines have to change together.
        pen.Shade($"M-1.72 0L-1.6 .2L-1.48 .3L-1.4 .52L-1.26 .6L-1.2 .78L-1.06 .86L-1.1 .5L-1.2 .3L-1.16 0Z", deep, .36);
        // Slabs of bare rock above and between the heads.
        foreach (var slab in new Outline[]
        {
            $"M-1.06 .86L-.98 .98L-.7 1L-.78 .9Z", $"M-.46 .93L-.2 .95L0 .87L-.06 .74L-.3 .84Z", $"M.24 .84L.42 .9L.7 .98L.6 .84L.4 .8Z",
            $"M1.1 .8L1.24 .78L1.34 .56L1.2 .6Z", $"M-1.4 .52L-1.26 .6L-1.2 .44L-1.34 .36Z", $"M1.34 .3L1.5 .46L1.58 .26L1.46 .12Z",
        })
            pen.Fill(slab, Mix(granite, 0xFFFFFF, .12), .8);
        // Each crack starts at its top, x and y, and goes down by length with a slight bend
        // halfway.
        foreach (var (x, y, length) in new[] { (-1.34, .5, .3), (-1.2, .62, .24), (-1.12, .4, .3), (1.2, .7, .4), (1.34, .48, .3), (1.1, .5, .2), (1.48, .36, .2) })
            pen.Stroke($"M{x} {y}L{x + .03} {y - length * .5}L{x - .01} {y - length}", deep, .014, .4);

        // The shoulders are only begun; below them lies what was blasted off.
        pen.Fill($"M-1.14 .1C-1.1 .34 -.98 .42 -.84 .44L-.5 .42C-.4 .38 -.34 .3 -.3 .1Z", Mix(granite, dark, .1));
        pen.Fill($"M-.92 .42L-.72 .2L-.56 .42L-.5 .38L-.64 .08H-.8L-1 .38Z", Mix(granite, dark, .42));
        pen.Stroke($"M-.72 .2L-.7 .06M-.98 .4L-.84 .14M-.5 .4L-.58 .14", deep, .014, .6);
        pen.Fill($"M.36 .08C.4 .3 .52 .36 .64 .34L.92 .34C1.04 .32 1.12 .22 1.14 .08Z", Mix(granite, dark, .14));
        pen.Stroke($"M.6 .32L.74 .14L.94 .32", deep, .016, .5);

        // The arguments are the chin's x and y, the height, the man and the turn. Later heads
        // cover the edges of earlier ones: the hair of the man with the coat reaches over that of
        // the young one. A positive turn looks right and a negative one left, so the two outer men
        // look inwards.
        Head(.24, .31, .5, Man.WithGlasses, .07);
        Head(-.27, .33, .58, Man.Young, -.05);
        Head(-.73, .36, .62, Man.WithCoat, .06);
        Head(.76, .29, .62, Man.Bearded, -.07);

        pen.Fill($"M-1.5 0L-1.1 .14L-.9 .11L-.56 .2L-.2 .3L.04 .27L.24 .31L.44 .22L.7 .13L1 .16L1.5 0Z", Mix(granite, dark, .2));
        for (var i = 0; i < 46; i++)
        {
            var x = -1.05 + i * .046;
            // The heap is highest in the middle: stones lie up to .23 at x = 0, but only up to
            // about .08 at x = -1.05. The factor stays positive because the loop keeps x within
            // about 1.05 of the middle.
            var y = .02 + pen.Random.Next() * (.21 - Math.Abs(x) * .14);
            var size = .025 + pen.Random.Next() * .03;
            pen.Fill(
                $"M{x - size} {y}L{x - size * .4} {y + size}L{x + size * .6} {y + size * .8}L{x + size} {y}Z",
                i % 2 == 0 ? dark : granite, .6);
        }
        pen.Fill(
            $"M-9 -.03V.07C-5 .12 -2 .05 -1.2 .09C-.6 .04 .6 .04 1.2 .09C2 .05 5 .12 9 .07V-.03Z", Mix(pine, light.Shade, .34));
        for (var row = 0; row < 2; row++)
            for (var x = -9 + row * .05; x < 9; x += .105)
            {
                var at = x + (pen.Random.Next() - .5) * .05;
                // Trees before the heads are .10 to .18 high, those at the sides .16 to .29, so
                // the faces stay clear.
                var h = (.13 + pen.Random.Next() * .1) * (Math.Abs(at) < .9 ? .8 : 1.25);
                var foot = .05 - row * .08 + (Math.Abs(at) > 1.2 ? .05 : 0);
                pen.Fill($"M{at - .055} {foot}L{at} {foot + h}L{at + .055} {foot}Z", Mix(pine, light.Shade, row == 0 ? .3 : .1));
                pen.Fill($"M{at} {foot}L{at} {foot + h}L{at + light.Side * .055} {foot}Z", Mix(pine, 0xFFFFFF, .1), .5);
            }

        // One head from its chin: 1 is its height, turn moves the features towards where the man looks.
        void Head(double a, double b, double k, Man man, double turn)
        {
            // Turns head units into the pen's: u from the middle line, v up from the chin. It
            // ignores the turn and serves for hair and the outer edge of the face.
            Spot Q(double u, double v) => (a + u * k, b + v * k);
            // Like Q, but shifted sideways by the turn, most at the middle line: with a turn of
            // .06 the nose moves by .096 and a point at u = .33 by .076. The uneven shift makes
            // the head look round.
            Spot T(double u, double v) => Q(u + turn * (1.6 - Math.Abs(u)), v);
            Tone hair = Mix(granite, dark, .26), groove = Mix(granite, dark, .62), face = Mix(granite, 0xFFFFFF, .16), shade = Mix(granite, dark, .56);
            // Points away from the light. Shade is multiplied by far and lit parts by -far, so
            // both change sides with the sun.
            var far = -light.Side;

            // Hair: brushed back over the ears, thick, short, or tousled.
            switch (man)
            {
                case Man.WithCoat:
                    pen.Fill(
                        $"M{Q(-.3, .2)}C{Q(-.5, .26)} {Q(-.5, .44)} {Q(-.44, .54)}" +
                        $"C{Q(-.5, .9)} {Q(-.3, 1.12)} {Q(0, 1.12)}C{Q(.3, 1.12)} {Q(.5, .9)} {Q(.44, .54)}" +
                        $"C{Q(.5, .44)} {Q(.5, .26)} {Q(.3, .2)}Z",
                        hair);
                    break;
                case Man.Young:
                    pen.Fill(
                        $"M{Q(-.34, .14)}C{Q(-.52, .3)} {Q(-.5, .6)} {Q(-.44, .76)}" +
                        $"C{Q(-.42, 1.04)} {Q(-.2, 1.16)} {Q(0, 1.08)}C{Q(.2, 1.18)} {Q(.44, 1.04)} {Q(.46, .76)}" +
                        $"C{Q(.52, .5)} {Q(.5, .26)} {Q(.34, .14)}Z",
                        hair);
                    break;
                case Man.WithGlasses:
                    pen.Fill(
                        $"M{Q(-.38, .3)}C{Q(-.46, .7)} {Q(-.4, 1.06)} {Q(0, 1.06)}" +
                        $"C{Q(.4, 1.06)} {Q(.46, .7)} {Q(.38, .3)}Z",
                        hair);
                    break;
                // Stands for the bearded man, whose hair has corners instead of a smooth curve.
                default:
                    pen.Fill(
                        $"M{Q(-.38, .2)}C{Q(-.48, .6)} {Q(-.5, .8)} {Q(-.42, .96)}L{Q(-.28, 1.04)}L{Q(-.16, 1.14)}" +
                        $"L{Q(.04, 1.09)}L{Q(.2, 1.14)}L{Q(.36, 1.02)}C{Q(.5, .84)} {Q(.46, .5)} {Q(.38, .2)}Z",
                        hair);
                    break;
            }
            // Nine locks start at the hairline, shifted by the turn, and fan out to the unshifted
            // crown. The square lowers the outer ends: 1.06 in the middle, .868 at i = 4 or -4.
            for (var i = -4; i <= 4; i++)
                pen.Stroke(
                    $"M{Q(i * .07 + turn, .9)}" +
                    $"C{Q(i * .08 + turn, .97)} {Q(i * .095, 1)} {Q(i * .098, 1.06 - i * i * .012)}",
                    i % 2 == 0 ? groove : face, .02 * k, .5);
            if (man is Man.WithCoat or Man.Young)
                foreach (var m in new[] { -1, 1 })
                    for (var i = 0; i < 3; i++)
                        pen.Stroke(
                            $"M{Q(m * (.35 + i * .035), .8 - i * .04)}" +
                            $"C{Q(m * (.4 + i * .03), .6)} {Q(m * (.34 + i * .04), .46)} {Q(m * (.37 + i * .03), .28 + i * .04)}",
                            i == 1 ? face : groove, .022 * k, .5);

            // The face, narrow at the chin; the side away from the sun lies in shade.
            var jaw = man == Man.Bearded ? .2 : man == Man.WithGlasses ? .26 : .23;
            // The cheeks use Q and stay within the hair, while the chin uses T and follows the
            // turn.
            pen.Fill(
                $"M{Q(-.33, .66)}C{Q(-.34, .44)} {Q(-.3, .24)} {T(-jaw, .1)}C{T(-.12, -.02)} {T(.12, -.02)} {T(jaw, .1)}" +
                $"C{Q(.3, .24)} {Q(.34, .44)} {Q(.33, .66)}C{Q(.32, .98)} {Q(-.32, .98)} {Q(-.33, .66)}Z",
                face);
            // Follows the outer edge of the face on the far side down to the chin, then returns
            // through the features by T. Its outer points must match those of the face, or the
            // shade would spill over the hair.
            pen.Fill(
                $"M{Q(far * .33, .66)}C{Q(far * .34, .44)} {Q(far * .3, .24)} {T(far * jaw, .1)}" +
                $"C{T(far * .12, -.02)} {T(far * .04, 0)} {T(0, .01)}" +
                $"C{T(far * .12, .12)} {T(far * .2, .24)} {T(far * .17, .4)}" +
                $"C{T(far * .26, .5)} {T(far * .24, .72)} {T(far * .16, .84)}" +
                $"C{Q(far * .26, .86)} {Q(far * .33, .8)} {Q(far * .33, .66)}Z",
                shade, .62);

            // Deep sockets under heavy brows.
            foreach (var m in new[] { -1, 1 })
            {
                // m mirrors one eye into two. The order matters from here: socket, brow, lids,
                // upper line and pupil each lie on top of the one before.
                pen.Fill(
                    $"M{T(m * .05, .56)}C{T(m * .1, .64)} {T(m * .22, .64)} {T(m * .27, .54)}" +
                    $"C{T(m * .24, .44)} {T(m * .1, .43)} {T(m * .05, .56)}Z",
                    shade);
                pen.Fill(
                    $"M{T(m * .045, .59)}C{T(m * .1, .655)} {T(m * .22, .66)} {T(m * .285, .55)}" +
                    $"C{T(m * .22, .6)} {T(m * .12, .6)} {T(m * .045, .55)}Z",
                    Mix(groove, deep, .25), .85);
                // Stone eyes are lids and a shadow.
                pen.Fill(
                    $"M{T(m * .085, .5)}C{T(m * .12, .53)} {T(m * .2, .53)} {T(m * .24, .49)}" +
                    $"C{T(m * .2, .455)} {T(m * .12, .455)} {T(m * .085, .5)}Z",
                    Mix(face, shade, .35));
                pen.Stroke($"M{T(m * .08, .505)}C{T(m * .12, .54)} {T(m * .2, .54)} {T(m * .245, .495)}", groove, .016 * k, .8);
                var (x, y) = T(m * .165, .492);
                pen.Circle(x, y, .017 * k, groove);
            }
            // The nose stands out and throws a shadow.
            pen.Fill($"M{T(0, .6)}L{T(far * .05, .56)}L{T(far * .11, .31)}L{T(far * .02, .27)}Z", shade);
            pen.Fill(
                $"M{T(far * .03, .6)}L{T(-far * .045, .58)}L{T(-far * .09, .33)}" +
                $"C{T(-far * .07, .28)} {T(far * .05, .27)} {T(far * .05, .31)}Z",
                Mix(face, 0xFFFFFF, .5));
            pen.Stroke($"M{T(-.08, .29)}C{T(-.04, .265)} {T(.04, .265)} {T(.08, .29)}", groove, .02 * k, .8);
            pen.Stroke($"M{T(-.11, .185)}C{T(-.04, .2)} {T(.04, .2)} {T(.11, .185)}", Mix(groove, deep, .4), .024 * k, .85);
            pen.Stroke($"M{T(-.06, .125)}C{T(-.02, .115)} {T(.02, .115)} {T(.06, .125)}", shade, .026 * k, .8);

            if (man == Man.WithGlasses)
            {
                // The moustache reaches from about .13 to .27 and is drawn after the mouth, so it
                // covers the line at .185.
                pen.Fill(
                    $"M{T(0, .265)}C{T(.1, .28)} {T(.17, .22)} {T(.21, .13)}C{T(.12, .16)} {T(.06, .165)} {T(0, .18)}" +
                    $"C{T(-.06, .165)} {T(-.12, .16)} {T(-.21, .13)}C{T(-.17, .22)} {T(-.1, .28)} {T(0, .265)}Z",
                    Mix(groove, dark, .4));
                // Only the lower rims are drawn, each hanging from about .5 towards .4; the line
                // after the loop joins them over the nose.
                foreach (var m in new[] { -1, 1 })
                    pen.Stroke($"M{T(m * .06, .5)}C{T(m * .07, .4)} {T(m * .25, .4)} {T(m * .27, .52)}", face, .022 * k);
                pen.Stroke($"M{T(-.06, .51)}L{T(.06, .51)}", face, .022 * k);
            }
            if (man == Man.Bearded)
            {
                // Drawn last because it covers the chin and reaches .17 of the head's height below
                // it. Its upper edge dips to about .1 in the middle, which leaves the mouth free.
                pen.Fill(
                    $"M{Q(-.34, .56)}C{Q(-.38, .2)} {T(-.26, -.16)} {T(0, -.17)}" +
                    $"C{T(.26, -.16)} {Q(.38, .2)} {Q(.34, .56)}C{Q(.29, .34)} {T(.22, .12)} {T(.1, .09)}" +
                    $"C{T(.04, .11)} {T(-.04, .11)} {T(-.1, .09)}C{T(-.22, .12)} {Q(-.29, .34)} {Q(-.34, .56)}Z",
                    Mix(granite, dark, .46));
                for (var i = -3; i <= 3; i++) pen.Stroke($"M{T(i * .065, .04)}L{T(i * .06, -.1)}", i % 2 == 0 ? groove : face, .018 * k, .6);
            }
        }
    }
}
