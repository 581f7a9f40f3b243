/*
 * Draws the canal scene from back to front, each layer painted over the last. Draw walks a random
 * row of houses from left to right through CanalHouse, then lays the deck, cuts its arches, adds
 * the railings and puts Bicycle and two flower boxes in front. Heights grow upwards. The houses
 * share one random stream, so an added or removed draw changes the look of the houses after it.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>Tall narrow houses with stepped and curved gables; before them a brick bridge with a bicycle at its railing.</summary>
internal static class CanalBridge
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        Tone
            brick = light.On(0xA95F4C), stone = light.On(0xF0DFC6), iron = light.On(0x2F3F4C), dark = Mix(brick, light.Shade, .4),
            hole = Mix(light.On(0x2F6F86), light.Shade, .45);
        const double reach = 12;
        // The loop has no step of its own: each house moves x on by its own width and a gap of
        // .006, so neighbours can't overlap however wide they turn out. Widths run from .38 to
        // just under .5.
        for (var x = -8.1; x < 8;)
        {
            var w = .38 + pen.Random.Next() * .12;
            CanalHouse(pen, x, .62, w, 1.08 + pen.Random.Next() * .34);
            x += w + .006;
        }
        // The curve's ends lie at .36 and its control points at .5, so the crown of the deck is
        // .25 * .36 + .75 * .5 = .465, not .5.
        pen.Fill($"M{-reach} -.1V.34L-1.6 .36C-.8 .5 .8 .5 1.6 .36L{reach} .34V-.1Z", brick);
        for (var x = -11.1; x < 12; x += 1.11)
        {
            // Ten steps of 1.11 from -11.1 should end on zero, but rounding can leave a tiny
            // remainder. Setting x itself centres the large arch exactly, and the arches to its
            // right are counted on from there.
            if (Math.Abs(x) < .1) x = 0;
            var (half, top) = Math.Abs(x) < .1 ? (.46, .36) : (.36, .28);
            // The control points lie at 1.2 times top, so an arch peaks at .9 * top: .324 in the
            // middle and .252 elsewhere, below the deck's edge. The hole goes down to -.1 like the
            // brick, which leaves no strip under it.
            pen.Fill($"M{x - half} -.1V0C{x - half} {top * 1.2} {x + half} {top * 1.2} {x + half} 0V-.1Z", hole);
            pen.Stroke($"M{x - half} 0C{x - half} {top * 1.2} {x + half} {top * 1.2} {x + half} 0", stone, .035);
        }
        pen.Stroke($"M{-reach} .35L-1.6 .37C-.8 .51 .8 .51 1.6 .37L{reach} .35", stone, .045);
        pen.Stroke(
            $"M{-reach} .62L-1.6 .64C-.8 .78 .8 .78 1.6 .64L{reach} .62M{-reach} .48L-1.6 .5C-.8 .64 .8 .64 1.6 .5" +
            $"L{reach} .48",
            iron, .016);
        // The posts follow the hump through Rise. In the middle a post goes from .46 to .74 and
        // meets the upper rail there at about .745; far out it ends at .63, by the rail's .62.
        for (var x = -reach; x < reach; x += .16) pen.Rect(x, .35 + Rise(x), .014, .28, iron);

        Bicycle(pen, -.08, .47, .5, iron);
        for (var k = 0; k < 2; k++)
        {
            var x = k == 0 ? -.78 : .74;
            pen.Rect(x - .2, .5, .4, .12, light.On(0x7A4A34), 1, .02);
            for (var i = 0; i < 9; i++)
            {
                // Nine stems .045 apart span x - .18 to x + .18, just inside the box, which is .2
                // wide to either side.
                var at = x - .18 + i * .045;
                pen.Stroke($"M{at} .6V.7", light.On(0x4FA257), .014);
                pen.Ellipse(
                    at, .73 + i % 2 * .03, .022, .034, light.On(i % 3 == 0 ? 0xF2453A : i % 3 == 1 ? 0xFFC83A : 0xEE7FB4));
            }
        }

        // Gives the height the posts gain over the hump: .11 at x = 0, falling to zero at about
        // 1.55, near the 1.6 where the curves of deck and rails end. Max keeps it from going
        // negative beyond that. A change to those curves needs one here too.
        static double Rise(double x) => .11 * Math.Max(0, 1 - x * x / 2.4);
    }

    /// <summary>
    /// Takes the left lower corner and the size of the wall; the gable comes on top of h, up to .34
    /// more. The wall's colour is picked before the gable, both from the pen's random stream.
    /// </summary>
    private static void CanalHouse(Pen pen, double x, double y, double w, double h)
    {
        var light = pen.Light;
        Tone wall = light.On(pen.Random.Pick(Fronts.Gable.Walls)), trim = light.On(0xFFF6E6);
        double top = y + h, middle = x + w / 2;
        pen.Rect(x, y, w, h, wall);
        switch (pen.Random.Next(3))
        {
            case 0:
                for (var i = 0; i < 4; i++)
                {
                    // Each step is .24 of the width narrower and starts .12 further in, so it
                    // stays centred: the fourth begins at .36 and is .28 wide. It overlaps the
                    // step below by .01, and its wall hides the middle of that step's trim, so
                    // only the outer ends show.
                    pen.Rect(x + w * i * .12, top + i * .07 - .01, w * (1 - i * .24), .08, wall);
                    pen.Rect(x + w * i * .12, top + i * .07 + .06, w * (1 - i * .24), .018, trim);
                }
                break;
            case 1:
                pen.Fill(
                    $"M{x} {top}C{x + w * .06} {top + .16} {x + w * .26} {top + .06} {x + w * .28} {top + .26}H{x + w * .72}" +
                    $"C{x + w * .74} {top + .06} {x + w * .94} {top + .16} {x + w} {top}Z",
                    wall);
                // The same outline as the fill but left open, so no trim runs along the seam
                // between gable and wall. Change both paths together.
                pen.Stroke(
                    $"M{x} {top}C{x + w * .06} {top + .16} {x + w * .26} {top + .06} {x + w * .28} {top + .26}H{x + w * .72}" +
                    $"C{x + w * .74} {top + .06} {x + w * .94} {top + .16} {x + w} {top}",
                    trim, .018);
                break;
            default:
                pen.Fill(
                    $"M{x} {top}C{x + w * .02} {top + .2} {x + w * .3} {top + .14} {middle} {top + .34}" +
                    $"C{x + w * .7} {top + .14} {x + w * .98} {top + .2} {x + w} {top}Z",
                    wall);
                pen.Stroke(
                    $"M{x} {top}C{x + w * .02} {top + .2} {x + w * .3} {top + .14} {middle} {top + .34}" +
                    $"C{x + w * .7} {top + .14} {x + w * .98} {top + .2} {x + w} {top}",
                    trim, .018);
                break;
        }
        pen.Rect(middle - w * .1, top + .02, w * .2, .1, light.Window);
        for (var row = 0; row < 4; row++)
        {
            for (var i = 0; i < 3; i++)
            {
                // Columns begin at .1, .39 and .68 of the width and are .22 wide, which leaves .1
                // free on both sides.
                var at = x + w * (.1 + i * .29);
                // The frame is .01 larger all round and must come before the pane, which covers
                // all but its edge.
                pen.Rect(at - .01, y + h * (.27 + row * .18) - .01, w * .22 + .02, h * .125 + .02, trim);
                pen.Rect(at, y + h * (.27 + row * .18), w * .22, h * .125, light.Window);
            }
        }
        pen.Rect(x, y, w, h * .2, light.Shade, .25);
        // The shaded strip lies opposite to the light: on the left when Side is positive.
        pen.Rect(light.Side > 0 ? x : x + w * .8, y, w * .2, h, light.Shade, .13);
    }

    /// <summary>
    /// x is the middle between the wheels and y the ground under them. Positions scale with size,
    /// but most line widths are fixed, so a much larger bicycle would look thin.
    /// </summary>
    private static void Bicycle(Pen pen, double x, double y, double size, Tone iron)
    {
        var red = pen.Light.On(0xE8432F);
        foreach (var at in new[] { -.52, .52 })
        {
            pen.Stroke(Ring(x + at * size, y + .32 * size, .31 * size), iron, .022);
            for (var i = 0; i < 4; i++)
            {
                // Four diameters 45 degrees apart make eight spokes; at .3 they end just inside
                // the rim's .31.
                double across = Math.Cos(i * Math.PI / 4) * .3 * size, up = Math.Sin(i * Math.PI / 4) * .3 * size;
                pen.Stroke(
                    $"M{x + at * size - across} {y + .32 * size - up}L{x + at * size + across} {y + .32 * size + up}",
                    0xFFFFFF, .005, .8);
            }
        }
        pen.Stroke(
            $"M{P(-.52, .32)}L{P(-.2, .76)}L{P(.34, .8)}L{P(.0, .3)}L{P(-.2, .76)}M{P(-.52, .32)}L{P(0, .3)}M{P(.52, .32)}" +
            $"L{P(.34, .8)}L{P(.3, 1)}",
            red, .03);
        pen.Stroke($"M{P(-.2, .76)}L{P(-.24, .92)}M{P(.3, 1)}L{P(.14, 1.02)}", iron, .024);
        // H takes only an x, so the end of the saddle is worked out by hand in the same scale as
        // P.
        pen.Stroke($"M{P(-.34, .94)}H{x - .12 * size}", iron, .04);
        pen.Fill($"M{P(.36, .72)}L{P(.34, 1.0)}L{P(.72, 1.0)}L{P(.66, .72)}Z", pen.Light.On(0xC99452));
        foreach (var (a, tone) in new[] { (.4, 0xF2453A), (.5, 0xFFC83A), (.6, 0xEE7FB4), (.68, 0xF2453A) })
            pen.Circle(x + a * size, y + 1.07 * size, .05 * size, pen.Light.On(tone));

        Spot P(double a, double b) => (x + a * size, y + b * size);
        // Two half circles, because an arc that ends where it starts draws nothing.
        static Outline Ring(double x, double y, double r) => $"M{x - r} {y}A{r} {r} 0 1 0 {x + r} {y}A{r} {r} 0 1 0 {x - r} {y}";
    }
}
