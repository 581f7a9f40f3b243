/*
 * Paints two rocky steps from back to front, each with its trees, falls and a belt of mist, and a
 * rainbow before the last mist. The local functions share the tones and one random source, so
 * adding, removing or reordering draws from it alters everything painted afterwards. The edge
 * formulas are written twice, once for a step and once for its falls, and must agree.
 */
using static Cardwise.Host.Landscapes.Tone;

namespace Cardwise.Host.Landscapes;

/// <summary>Waterfalls in two steps over a long edge in the jungle, a rainbow in their mist.</summary>
internal static class Waterfalls
{
    /// <summary>
    /// Runs from the outside in, because the first band gets the largest radius.
    /// </summary>
    private static readonly Tone[] Rainbow = [0xF0665A, 0xFFB43E, 0xFFE27A, 0x7FD08A, 0x6FB8F0, 0xA58CF0];

    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var random = pen.Random;
        var forest = light.On(0x3F9A5E);
        var rock = light.On(0x8A6F5E);
        var dark = Mix(light.On(0x574A54), light.Shade, .15);
        var water = Mix(0xFFFFFF, light.On(0xBFE8F2), .2);
        var thread = light.On(0x7FC6DC);

        // The upper edge lies farther back in the middle, so that the falls stand in a half circle.
        Step(9, .5, x => .96 - .1 * Math.Cos(Math.Min(2.6, Math.Abs(x)) * 1.2), Mix(rock, forest, .15));
        // Repeats the edge given to Step. It is lowest in the middle, .86, rises to about 1.06 at
        // 2.6 and stays flat beyond, where Min holds the angle.
        for (var x = -9.0; x < 9; x += .44) Fall(x + random.Next() * .08, .12 + random.Next() * .08, .96 - .1 * Math.Cos(Math.Min(2.6, Math.Abs(x)) * 1.2), .46);
        Mist(.5, .07);
        Step(9, -.06, x => .44 + .07 * Math.Sin(x * 2.1 + 1), rock);
        for (var x = -8.8; x < 9; x += .62) Fall(x + random.Next() * .12, .17 + random.Next() * .09, .44 + .07 * Math.Sin(x * 2.1 + 1), -.06);

        for (var i = 0; i < Rainbow.Length; i++)
        {
            // Bands are .036 wide at steps of .035, so they just overlap. The mist that follows
            // veils their feet.
            var r = .98 - i * .035;
            pen.Stroke($"M{-r} .02C{-r} {r * 1.2} {r} {r * 1.2} {r} .02", Rainbow[i], .036, .32);
        }
        Mist(-.03, .12);

        void Step(double half, double low, Func<double, double> top, Tone tone)
        {
            // Samples the edge at 91 points from -half to half, .2 apart for a half of 9. Rock,
            // cracks and trees all take their height from top.
            var edge = Enumerable.Range(0, 91).Select(i => -half + half * i / 45).Select(x => new Spot(x, top(x))).ToArray();
            pen.Fill($"M{-half} {low}L{edge}L{half} {low}Z", tone);
            for (var x = -half; x < half; x += .31)
                pen.Stroke($"M{x} {top(x) - .04}L{x + (random.Next() - .5) * .08} {low + random.Next() * .2}", dark, .024, .4);
            // Trees hide the hard edge. The paler crown is shifted up and towards the light,
            // leaving a dark rim below. Falls painted later cut through them.
            for (var x = -half; x < half; x += .13)
            {
                var y = top(x) + random.Next() * .03;
                pen.Circle(x, y, .075, Mix(forest, light.Shade, .22));
                pen.Circle(x + light.Side * .015, y + .018, .055, forest);
            }
        }

        void Fall(double x, double half, double high, double low)
        {
            // Slightly narrower at the top, with a lip that bulges to about .05 above the edge, so
            // the water seems to roll over it.
            pen.Fill(
                $"M{x - half * .84} {high + .02}L{x - half} {low}L{x + half} {low}L{x + half * .84} {high + .02}" +
                $"C{x + half * .3} {high + .06} {x - half * .3} {high + .06} {x - half * .84} {high + .02}Z",
                water);
            for (var i = -1; i <= 1; i++)
                pen.Stroke(
                    $"M{x + i * half * .5} {high - .05 - random.Next() * .08}L{x + i * half * .56} {low + .06 + random.Next() * .12}", thread, .018, .6);
        }

        void Mist(double up, double size)
        {
            for (var x = -9.0; x < 9; x += .3)
                pen.Ellipse(x + random.Next() * .1, up + random.Next() * .04, .2 + random.Next() * .14, size * (.7 + random.Next() * .5), 0xFFFFFF, .42);
        }
    }
}
