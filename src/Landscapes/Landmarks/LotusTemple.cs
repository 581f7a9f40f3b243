/*
 * Builds the flower from overlapping petals, mostly in mirrored pairs, then lays the terrace and
 * the pools before it. Petals that come later cover earlier ones, so the order of the calls
 * decides which stand in front. The terrace must follow them, as it hides their flat feet at .06.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A white temple in the form of a lotus that opens, between blue pools.</summary>
internal static class LotusTemple
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var white = light.On(0xFFFFFF);
        var grey = light.On(0xA9B4CE);
        var pool = light.On(0x4FB6DA);

        // The bud, the petals around it, and those that open over the doors.
        Petal(0, .34, 0, 1, .1);
        foreach (var m in new[] { -1, 1 }) Petal(m * .3, .3, m * .12, .97, m * .22);
        foreach (var m in new[] { -1, 1 }) Petal(m * .52, .26, m * .42, .84, m * .2);
        foreach (var m in new[] { -1, 1 }) Petal(m * .2, .24, m * .2, .84, m * .05);
        foreach (var m in new[] { -1, 1 }) Petal(m * .76, .24, m * .86, .6, m * .14);
        foreach (var m in new[] { -1, 1 }) Petal(m * .42, .24, m * .47, .62, m * .04);
        Petal(0, .23, 0, .64, 0);
        foreach (var m in new[] { -1, 1 })
        {
            Petal(m * .95, .2, m * 1.22, .36, m * .02);
            Petal(m * .62, .2, m * .72, .4, m * .02);
            Petal(m * .22, .2, m * .25, .4, 0);
        }
        pen.Rect(-1.15, .02, 2.3, .07, Mix(white, grey, .25));
        pen.Rect(-1.28, -.03, 2.56, .06, white);
        pen.Rect(-1.28, -.03, 2.56, .02, grey, .6);
        foreach (var a in new[] { -.78, 0, .78 })
        {
            // The white ellipse is larger than the blue one over it, and what still shows is the
            // pool's rim.
            pen.Ellipse(a, -.07, .35, .05, white);
            pen.Ellipse(a, -.072, .32, .038, pool);
        }
        pen.Glow(0, .4, 1.2, .6);

        // The foot is centred on a and reaches w to both sides; the tip is free, so a petal can
        // lean. Bend pushes both lower control points the same way and bulges the petal sideways.
        void Petal(double a, double w, double tipX, double tipY, double bend)
        {
            pen.Fill(
                $"M{a - w} .06C{a - w * 1.25 + bend} {tipY * .55} {tipX - w * .35} {tipY * .9} {tipX} {tipY}" +
                $"C{tipX + w * .35} {tipY * .9} {a + w * 1.25 + bend} {tipY * .55} {a + w} .06Z",
                white);
            var m = -light.Side;
            // Follows the white outline on the side away from the light and returns near the
            // middle. The outline's numbers stand in three paths, which have to change together.
            pen.Fill(
                $"M{a + m * w} .06C{a + m * w * 1.25 + bend} {tipY * .55} {tipX + m * w * .35} {tipY * .9} {tipX} {tipY}" +
                $"C{tipX + m * w * .05} {tipY * .7} {a + m * w * .2} {tipY * .4} {a + m * w * .1} .06Z",
                grey, .6);
            // Left open, so that no line is drawn across the foot.
            pen.Stroke(
                $"M{a - w} .06C{a - w * 1.25 + bend} {tipY * .55} {tipX - w * .35} {tipY * .9} {tipX} {tipY}" +
                $"C{tipX + w * .35} {tipY * .9} {a + w * 1.25 + bend} {tipY * .55} {a + w} .06",
                grey, .008, .8);
        }
    }
}
