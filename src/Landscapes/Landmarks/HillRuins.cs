/*
 * Paints a ruined city on a terraced ridge, with wooded peaks and mist behind it. Draw goes from
 * the farthest layer to the nearest: hazy peaks, the steep peak, the ridge, the terraces with
 * their houses, and finally woods and a stair. Level gives the height of a terrace at any place,
 * and Line samples it into points for the outlines. Houses, woods and stair ask Level too, so a
 * change there moves the whole city together. Bushes, terrace widths, houses and trees vary by the
 * pen's random numbers.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A city of roofless stone houses with pointed gables on green terraces, a steep peak right behind it.</summary>
internal static class HillRuins
{
    /// <summary>
    /// The terraces count from 0 at the top. Woods and stair use this number too, so they follow
    /// when it changes.
    /// </summary>
    private const int Terraces = 10;

    /// <summary>Place, height, half the width, and how far the haze has taken them. The nearer ones come last.</summary>
    private static readonly (double X, double Height, double Width, double Haze)[] Peaks =
    [
        (-3.7, .62, .8, .75), (-2.2, .74, .8, .7), (-.95, .6, .6, .7), (1.06, .66, .6, .7), (2.35, .8, .8, .7), (3.9, .66, .9, .75),
        (-3, .5, .8, .4), (-1.5, .56, .56, .4), (1.66, .52, .6, .4), (3.1, .56, .8, .4),
    ];

    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        Tone forest = light.On(0x4F8A68, .1), rock = light.On(0x7E8C84, .12), grass = light.On(0x8CC460), low = light.On(0x4A8650);
        Tone stone = light.On(0xE6DECD), dark = light.On(0x8A8078);

        // Steep wooded peaks stand all around, their feet in the morning's mist.
        foreach (var (x, height, width, haze) in Peaks)
        {
            // A haze of .75 leaves only a quarter of the forest's own colour, which sets the far
            // peaks back behind those with .4.
            var green = Mix(forest, light.On(0x9CC4B8, .3), haze);
            pen.Fill(
                $"M{x - width} .04C{x - width * .6} {height * .3} {x - width * .42} {height * .8} {x - width * .14} {height * .96}" +
                $"C{x - width * .04} {height * 1.02} {x + width * .08} {height} {x + width * .18} {height * .88}" +
                $"C{x + width * .4} {height * .6} {x + width * .56} {height * .3} {x + width} .04Z",
                green);
            pen.Fill(
                $"M{x} {height}C{x - width * .06} {height * .8} {x + width * .14} {height * .66} {x + width * .04} {height * .44}" +
                $"C{x - width * .02} {height * .3} {x + width * .1} {height * .16} {x + width * .04} .04L{x + width} .04" +
                $"C{x + width * .56} {height * .3} {x + width * .4} {height * .6} {x + width * .18} {height * .88}Z",
                light.Shade, .2);
            pen.Ellipse(x - width * .2, height * .42, width * .7, .03, 0xFFFFFF, .3);
        }
        // This belt reaches from one side to the other and covers the flat feet of the peaks,
        // which all end at .04.
        pen.Fill(
            $"M-9 .02V.12C-6 .2 -4 .08 -2.7 .16C-2 .2 -1.6 .08 -1 .14H1C1.6 .08 2.1 .2 2.8 .14C4.2 .08 6 .2 9 .12V.02" +
            $"C7 -.08 5.4 .04 4 -.02C3 -.08 2.4 -.08 1.7 -.02H-1.7C-2.6 -.08 -3.2 -.08 -4.2 -.02C-5.6 .04 -7 -.08 -9 .02Z",
            Mix(forest, low, .35), .85);

        // The steep peak consists of a shoulder, the main body up to 1, a shaded flank and bare
        // rock. Its feet end at .2, where the ridge painted later hides them.
        pen.Shade($"M-.74 .2C-.56 .3 -.52 .5 -.4 .56C-.3 .58 -.2 .42 -.06 .3Z", Mix(rock, forest, .4));
        pen.Shade($"M-.36 .2C-.18 .34 -.1 .6 -.02 .82C.02 .93 .06 1 .12 1C.19 1 .22 .92 .27 .8C.34 .62 .42 .38 .72 .2Z", forest);
        pen.Shade(
            $"M-.14 .2C-.07 .5 -.05 .66 -.01 .83C.03 .94 .07 1 .12 1C.1 .84 .17 .74 .11 .6C.06 .46 .15 .36 .1 .2Z",
            light.Shade, .28);
        pen.Shade(
            $"M.17 .92L.22 .72L.19 .76ZM.23 .72L.29 .52L.25 .55ZM.05 .74L.05 .56L.02 .57ZM.12 .82L.13 .64L.1 .67Z" +
            $"M.31 .52L.4 .36L.35 .39ZM-.02 .6L-.05 .44L-.08 .46Z",
            rock, .9);
        foreach (var (x, y, r) in new[] { (-.5, .4, .16), (-.12, .44, .2), (.54, .4, .18), (.3, .47, .12) }) pen.Ellipse(x, y, r, .022, 0xFFFFFF, .4);

        // The ridge that carries the city falls away steeply on both sides.
        pen.Fill($"M-1.02 -.02C-.86 .1 -.8 .26 -.62 .36C-.4 .42 -.2 .4 0 .39C.2 .4 .42 .42 .6 .36C.8 .26 .88 .1 1.02 -.02Z", low);
        // Bushes alternate between the left and right slope. As y falls from .33 to nearly 0,
        // their distance from the middle grows from about .63 to .92, following the ridge
        // outwards.
        for (var i = 0; i < 60; i++)
        {
            double m = i % 2 == 0 ? -1 : 1, y = .33 * (1 - i / 60.0), x = m * (.62 + (.34 - y) * .9 + pen.Random.Next() * .1);
            pen.Circle(x, y, .024, Mix(low, light.Shade, .24));
            pen.Circle(x + light.Side * .006, y + .007, .016, Mix(low, 0xFFFFFF, .08));
        }

        // Runs from the top down, so that each nearer terrace is painted over the one above it.
        for (var i = 0; i < Terraces; i++)
        {
            // Terraces get wider and their walls higher towards the viewer: the wall grows from
            // .01 to .0244.
            double half = .5 + i * .03 + pen.Random.Next() * .05, wall = .01 + i * .0016;
            // The lower edge is the next terrace's level, which leaves no gap between bands. In
            // the middle, terrace 0 lies at .373 and terrace 1 at about .342.
            Spot[] upper = Line(i, half), lower = Line(i + 1, half + .035);
            // The lower points are taken backwards so that the outline goes round the band; in
            // their own order it would cross itself.
            pen.Fill(Outline.Through([.. upper, .. lower.Reverse()]), Mix(grass, low, i % 2 * .2));
            // The wall is the same lower line closed with a copy raised by its height, so it bends
            // with the terrace.
            pen.Fill(Outline.Through([.. lower, .. lower.Reverse().Select(point => new Spot(point.X, point.Y + wall))]), Mix(stone, dark, .25));
            pen.Stroke(Outline.Along(lower.Select(point => new Spot(point.X, point.Y + wall))), stone, .005);
            // Only terraces 0, 3 and 6 carry houses. The others stay open, and 9 is left to the
            // woods.
            if (i % 3 != 0 || i > 6) continue;

            // An open square lies between the two halves of the city.
            foreach (var m in new[] { -1, 1 })
                for (var x = .13 + pen.Random.Next() * .06; x < half - .16;)
                {
                    // Houses grow with nearness, from .078 to .096. The loop tests a house's inner
                    // edge, so the last one may reach beyond the limit.
                    var size = .078 + i * .003;
                    var width = size * (1.75 + pen.Random.Next() * .6);
                    // The foot stands on top of the wall, .006 above its edge. The height at the
                    // house's middle serves for its whole width.
                    House(pen, m * (x + width / 2), Level(i + 1, x + width / 2) + wall + .006, width, size * (.9 + pen.Random.Next() * .25), stone, dark);
                    // The only step of this loop: it moves past the house and a small gap. Without
                    // it the loop would not end.
                    x += width + .012 + pen.Random.Next() * .016;
                }
        }
        // Woods hide where the last terrace ends.
        for (var i = 0; i < 70; i++)
        {
            // The trees run from -.98 to about .99. The terrace line climbs to about .13 at these
            // ends while the ridge falls away, so beyond .8 the height is cut to .3 of itself.
            var x = -.98 + i * .0285;
            var y = Math.Max(-.03, Level(Terraces, x) - .012 - pen.Random.Next() * .03) * (Math.Abs(x) > .8 ? .3 : 1);
            var r = .024 + pen.Random.Next() * .016;
            pen.Circle(x, y, r, Mix(low, light.Shade, .24));
            pen.Circle(x + light.Side * r * .25, y + r * .3, r * .68, Mix(low, 0xFFFFFF, .06));
        }
        // A stair leads up through the terraces.
        for (var i = 6; i < Terraces; i++)
            for (var step = 0; step < 4; step++)
                pen.Rect(.05 + i * .006, Level(i + 1, .05) + step * .009, .045, .005, stone);
    }

    /// <summary>How high a terrace lies; it bends around the hill, so its middle is nearest to the viewer.</summary>
    private static double Level(int terrace, double x) =>
        .385 - terrace * .03 - terrace * terrace * .0004 - (.012 + terrace * .005) * (1 - x * x * 2.4) + .005 * Math.Sin(x * 9 + terrace);

    /// <summary>
    /// Gives 25 points from -half to half, both ends included, from left to right. The callers rely
    /// on that order.
    /// </summary>
    private static Spot[] Line(int terrace, double half) =>
        [.. Enumerable.Range(-12, 25).Select(i => i / 12.0 * half).Select(x => new Spot(x, Level(terrace, x)))];

    /// <summary>Two gables and the wall between them; there is no roof, one sees the wall behind.</summary>
    private static void House(Pen pen, double x, double y, double width, double height, Tone stone, Tone dark)
    {
        // x is the middle and y the foot. A height of .08 gives a gable .0736 wide, walls .0464
        // high and a peak at .0912. The width must exceed the gable, or no front wall is left.
        double left = x - width / 2, right = x + width / 2, gable = height * .92, wall = height * .58, top = height * 1.14;
        var deep = Mix(dark, pen.Light.Shade, .4);
        // With the light on the right the long front is bright and the gable at the left dark;
        // otherwise the other way round.
        Tone near = pen.Light.Side > 0 ? Mix(stone, dark, .45) : stone, front = pen.Light.Side > 0 ? stone : Mix(stone, dark, .4);
        // The back wall is .22 higher than the front one, so a strip of it shows above. It comes
        // first because the front must cover the rest.
        pen.Rect(left + gable * .5, y, width - gable * .8, wall * 1.22, Mix(deep, stone, .3));
        pen.Fill(
            $"M{right - gable * .8} {y + wall}L{right - gable * .36} {y + top * .98}L{right} {y + wall}Z", Mix(near, dark, .3));
        pen.Rect(left + gable, y, right - left - gable, wall, front);
        pen.Fill($"M{left} {y}V{y + wall}L{left + gable / 2} {y + top}L{left + gable} {y + wall}V{y}Z", near);
        pen.Fill(
            $"M{left + gable * .38} {y + wall * .75}L{left + gable * .42} {y + wall * 1.2}H{left + gable * .58}" +
            $"L{left + gable * .62} {y + wall * .75}Z",
            deep);
        // The middle of the long wall, which begins only where the near gable ends.
        var door = left + gable + (width - gable) * .5;
        pen.Fill(
            $"M{door - height * .15} {y}L{door - height * .1} {y + wall * .72}H{door + height * .1}" +
            $"L{door + height * .15} {y}Z",
            deep);
    }
}
