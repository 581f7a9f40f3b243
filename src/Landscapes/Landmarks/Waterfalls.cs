/*
 * Paints waterfalls from back to front in the pen's units, y upward. Three height curves, Upper,
 * Ledge and Pool, describe the edges, and the local functions take them as arguments, so the
 * woods, water, rocks and mist follow the same lines. Step fills a cliff, hangs curtains over it
 * and sets rocks in front; it runs once for each level, the upper first. All of them draw from one
 * random source, so the order of calls and draws shapes the picture.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>Broad curtains of water over two long steps in the jungle, a rainbow in their mist.</summary>
internal static class Waterfalls
{
    /// <summary>
    /// Half the painted width: the falls run from -Reach to Reach.
    /// </summary>
    private const double Reach = 9;

    private static readonly Tone[] Rainbow = [0xF0665A, 0xFFB43E, 0xFFE27A, 0x7FD08A, 0x6FB8F0, 0xA58CF0];

    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var random = pen.Random;
        Tone forest = light.On(0x3F9A5E), rock = light.On(0x8A6F5E), dark = Mix(light.On(0x574A54), light.Shade, .15);
        Tone water = Mix(0xFFFFFF, light.On(0xBFE8F2), .25), thread = light.On(0x8CCBDE);

        // The upper edge lies farther back in the middle, so that the falls stand in a half circle.
        double Upper(double x) => .98 - .13 * Math.Cos(Math.Min(2.6, Math.Abs(x)) * 1.2) + .02 * Math.Sin(x * 5);
        // Ledge is both the foot of the upper step and the top of the lower one, which keeps them
        // joined. It stays within .37 to .51, below Upper, which is at least .83, and above Pool,
        // at most -.03; Step divides by these differences, so the curves must never meet.
        double Ledge(double x) => .44 + .05 * Math.Sin(x * 2.1 + 1) + .02 * Math.Sin(x * 5.3);
        double Pool(double x) => -.05 + .02 * Math.Sin(x * 3.1);
        Jungle(x => Upper(x) + .03);
        Step(Upper, Ledge, Mix(rock, forest, .15), .66, .2);
        // This mist goes between the steps: it veils the foot of the upper falls, and the lower
        // step then covers what hangs below the ledge.
        Mist(x => Ledge(x) + .02, .05, .3);
        Step(Ledge, Pool, rock, .7, .27);

        for (var i = 0; i < Rainbow.Length; i++)
        {
            // The bands move inward by .035 and are .036 wide, so they touch without gaps; the
            // first colour is the outermost.
            var r = .98 - i * .035;
            pen.Stroke($"M{-r} .02C{-r} {r * 1.2} {r} {r * 1.2} {r} .02", Rainbow[i], .036, .3);
        }
        Mist(x => Pool(x) + .03, .1, .4);

        // The river comes out of the woods behind the edge.
        void Jungle(Func<double, double> height)
        {
            // The higher, darker row comes first and the lower, lighter one covers its foot.
            foreach (var (up, part) in new[] { (.05, .32), (.0, .16) })
                for (var x = -Reach; x < Reach; x += .075)
                {
                    double r = .05 + random.Next() * .045, y = height(x) + up * random.Next();
                    pen.Circle(x, y, r, Mix(forest, light.Shade, part));
                    pen.Circle(x + light.Side * r * .25, y + r * .3, r * .66, Mix(forest, light.Shade, part * .4));
                }
        }

        // Water runs over the whole step; wooded rocks stand in it.
        void Step(Func<double, double> top, Func<double, double> low, Tone tone, double broad, double narrow)
        {
            pen.Fill(Between(-Reach, Reach, top, low), tone);
            // The rocks are kept until all the curtains hang, because threads of a neighbouring
            // curtain would otherwise run over them.
            var rocks = new List<(double From, double To)>();
            // The step forward is at the end of the body and is always above zero, as width and
            // gap both have a least value. The last curtain may pass Reach.
            for (var x = -Reach; x < Reach;)
            {
                var width = broad * (.4 + random.Next() * 1.3);
                var gap = narrow * (.5 + random.Next());
                // The curtain also covers the gap, so water is there above a rock that stays below
                // the edge.
                Curtain(x, x + width + gap, top, low);
                rocks.Add((x + width, x + width + gap));
                x += width + gap;
            }
            // A rock may rise at most twice its width plus .12, so a narrow one stays low: a width
            // of .1 allows .32, which on a step .41 high is a part of .78.
            foreach (var (from, to) in rocks)
            {
                // Some reach the edge, over the others the water runs on.
                var part = Math.Min(random.Next() < .5 ? 1.02 : .4 + random.Next() * .45, ((to - from) * 2 + .12) / (top(from) - low(from)));
                Rock(from, to, x => low(x) + (top(x) - low(x)) * part, low, tone);
            }
        }

        // It grows broader downwards, and so does the wood on it.
        void Rock(double from, double to, Func<double, double> top, Func<double, double> low, Tone tone)
        {
            // The foot spreads with the rock's width: .2 gives .1 more on each side.
            double middle = (from + to) / 2, high = top(middle), foot = low(middle), wide = (to - from) * .3 + .04;
            pen.Fill(
                $"M{from} {high}L{to} {high}L{to + wide * .3} {(high + foot) / 2}L{to + wide} {foot}" +
                $"L{from - wide} {foot}L{from - wide * .5} {high * .4 + foot * .6}Z",
                tone);
            for (var i = 0; i < 4; i++)
            {
                var x = from + (to - from) * (.1 + i * .27);
                pen.Stroke(
                    $"M{x} {high - .1}L{x + (random.Next() - .5) * .08} {foot + .04 + random.Next() * .1}", dark, .026, .45);
            }
            const int rows = 7;
            // Rows run from the foot up, so higher bushes overlap the lower ones; part is 1 at the
            // foot and 0 at the top.
            for (var row = rows; row >= 0; row--)
            {
                var part = row / (double)rows;
                var half = (to - from) / 2 + wide * part * part;
                for (var x = middle - half; x <= middle + half; x += .062)
                {
                    // The top and foot rows stay whole to hide the rock's hard edges. Between them
                    // bushes are left out more often lower down, about .32 of them in row 1 and
                    // .54 in row 6, so that rock shows through.
                    if (row is > 0 and < rows && random.Next() < .28 + .3 * part) continue;
                    double at = x + (random.Next() - .5) * .03, y = high + .03 + (foot - high) * part + random.Next() * .03, r = .034 + random.Next() * .03;
                    pen.Circle(at, y, r, Mix(forest, light.Shade, .28));
                    pen.Circle(at + light.Side * r * .25, y + r * .3, r * .7, Mix(forest, light.Shade, .1 * random.Next()));
                }
            }
        }

        void Curtain(double from, double to, Func<double, double> top, Func<double, double> low)
        {
            pen.Fill(Between(from, to, x => top(x) + .012, low), water);
            for (var x = from - .012; x < to; x += .05 + random.Next() * .04)
            {
                // Threads of unlike length make both sides and the foot uneven.
                double high = top(x) - random.Next() * .16, fall = (high - low(x)) * (.4 + random.Next() * .6);
                // A thread starts up to .16 below the edge and falls .4 to 1 of what is left, so
                // it never ends below the step's foot.
                pen.Stroke(
                    $"M{x} {high}L{x + (random.Next() - .5) * .02} {high - fall}",
                    random.Next() < .55 ? thread : 0xFFFFFF, .014 + random.Next() * .014, .55);
            }
            // Three strokes near each side, up to .035 off it, break up the straight cut of the
            // filled shape.
            foreach (var x in new[] { from, to })
                for (var i = 0; i < 3; i++)
                {
                    var at = x + (random.Next() - .5) * .07;
                    pen.Stroke($"M{at} {top(at) - random.Next() * .1}L{at} {low(at) + random.Next() * .12}", water, .034);
                }
            pen.Stroke(Outline.Along(Points(from + .02, to - .02, x => top(x) + .004)), thread, .018, .7);
        }

        void Mist(Func<double, double> height, double size, double opacity)
        {
            // Centres lie at most .3 apart and the half widths are at least .16, so neighbouring
            // patches always overlap and the mist has no holes.
            for (var x = -Reach; x < Reach; x += .2)
                pen.Ellipse(x + random.Next() * .1, height(x) + random.Next() * .04, .16 + random.Next() * .16, size * (.6 + random.Next() * .7), 0xFFFFFF, opacity);
        }
    }

    /// <summary>
    /// The lower line is reversed so that the outline goes out along the top and back along the
    /// bottom; in the same direction the sides would cross.
    /// </summary>
    private static Outline Between(double from, double to, Func<double, double> top, Func<double, double> low) =>
        Outline.Through([.. Points(from, to, top), .. Points(from, to, low).Reverse()]);

    private static Spot[] Points(double from, double to, Func<double, double> height)
    {
        // Points lie about .05 apart, with both ends included: a span of .52 gives 10 parts and 11
        // points. The least count of 2 keeps a middle point in short spans and avoids dividing by
        // zero.
        var count = Math.Max(2, (int)((to - from) / .05));
        return [.. Enumerable.Range(0, count + 1).Select(i => from + (to - from) * i / count).Select(x => new Spot(x, height(x)))];
    }
}
