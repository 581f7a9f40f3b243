/*
 * Paints a ruined temple with two smaller buildings on a walled rock, and trees along its foot.
 * Draw builds upwards and forwards: rock, wall, temples, then the trees that hide the lower edge.
 * The local function Columns makes every colonnade, and the light's side decides which end of the
 * rock each of them takes.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A columned temple without its roof, on a rock with steep walls.</summary>
internal static class HighCity
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var marble = light.On(0xFFF3DC);
        var dark = light.On(0xB08F78);
        var rock = light.On(0xD9BC94);
        var deep = Mix(light.On(0x8A6C62), light.Shade, .15);
        var trees = light.On(0x55794C);

        pen.Fill($"M-1.3 -.02L-1.14 .14L-1.08 .3L-.98 .34L-.98 .46L1 .46L1 .36L1.1 .3L1.14 .14L1.32 -.02Z", rock);
        pen.Shade($"M-1.3 -.02L-1.14 .14L-1.08 .3L-.98 .34L-.98 .46L-.5 .46L-.56 .26L-.46 .1L-.56 -.02Z", deep, .5);
        foreach (var (x, top) in new[] { (-.7, .3), (-.3, .26), (.06, .3), (.4, .24), (.74, .3), (.92, .22) })
            pen.Stroke($"M{x} {top}L{x + .03} {top - .1}L{x - .01} {top - .2}", deep, .014, .6);

        // The wall along the edge.
        pen.Rect(-1, .36, 2.02, .13, Mix(rock, marble, .4));
        pen.Rect(-1, .48, 2.02, .016, marble);
        for (var i = -4; i <= 4; i++) pen.Rect(i * .22 - .016, .36, .03, .12, dark, .35);

        // The great temple: eight columns in front, the long side in shadow behind them.
        var m = -light.Side;
        // With m at 1 the long side spans .14 to .7 and the front -.54 to .22. The front is
        // painted later and hides the joint, and the long side is lower, .34 against .39.
        Columns(m * .42, .56, .5, 9, Mix(marble, dark, .42), .34);
        var front = -m * .16;
        Columns(front, .76, .5, 8, marble);
        // The gable starts at .885, just under the top of the beam at .89. Its right slope drops
        // to .985 and rises again, which makes it look broken.
        pen.Fill(
            $"M{front - .42} .885L{front - .06} 1.04L{front + .02} 1.05L{front + .09} .985L{front + .17} 1L{front + .42} .885Z",
            marble);
        pen.Fill($"M{front - .3} .9L{front - .05} 1.01L{front + .02} 1.01L{front + .08} .95L{front + .17} .965L{front + .3} .9Z", dark, .6);

        // A smaller one, and the gate at the other end.
        Columns(m * .86, .2, .49, 4, marble, .2);
        Columns(-m * .84, .26, .49, 5, Mix(marble, dark, .12), .24);
        // The trees run from -1.28 to about 1.3. The remainder gives heights of 0, .024, .048 and
        // .072 in turn, so the row looks uneven without chance.
        for (var i = 0; i < 24; i++)
        {
            var x = -1.28 + i * .112;
            pen.Circle(x, .0 + i * 5 % 4 * .024, .065, i % 2 == 0 ? trees : Mix(trees, light.Shade, .25));
        }
        pen.Glow(0, .65, 1, .5);

        // Here h is the full height, beam included. The dark space between the columns comes
        // first, then the columns, then the beam over their upper ends.
        void Columns(double middle, double width, double bottom, int count, Tone tone, double h = .39)
        {
            double left = middle - width / 2, step = width / count;
            pen.Rect(left - .02, bottom - .01, width + .04, .03, tone);
            pen.Rect(left, bottom, width, h * .8, Mix(deep, tone, .25), .6);
            for (var i = 0; i < count; i++)
            {
                // Each column stands in the middle of its share of the width. For the front, .76 /
                // 8 gives steps of .095 and columns about .046 thick.
                var x = left + step * (i + .5);
                pen.Rect(x - step * .24, bottom + .015, step * .48, h * .78, tone);
                pen.Half(x - step * .24, bottom + .015, step * .48, h * .78, dark, .3);
            }
            // The beam starts at .79 of h while the columns end at .78 of h plus .015, so the two
            // overlap.
            pen.Rect(left - .01, bottom + h * .79, width + .02, h * .21, tone);
            pen.Rect(left - .02, bottom + h * .97, width + .04, .014, Mix(tone, 0xFFFFFF, .4));
            pen.Rect(left, bottom + h * .86, width, .012, dark, .5);
        }
    }
}
