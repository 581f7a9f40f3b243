/*
 * Places gates and single stones on a patch of grass to suggest a ring. Gate is built from two
 * calls of Stone and a lintel, and both local functions share the pen and tones of Draw.
 */
using static Cardwise.Host.Landscapes.Tone;

namespace Cardwise.Host.Landscapes;

/// <summary>A ring of standing stones.</summary>
internal static class StoneRing
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var face = light.On(0xE2D8C6);
        var dark = light.On(0x77707E);
        var grass = light.On(0x8DBB6C);
        pen.Ellipse(0, .02, 1.9, .14, grass, .5);

        // Takes the middle, the foot, half the width and the height. The top is slightly narrower
        // than the foot, and the half away from the light is darkened.
        void Stone(double a, double b, double w, double h)
        {
            pen.Fill($"M{a - w} {b}L{a - w * .9} {b + h}L{a + w * .86} {b + h}L{a + w} {b}Z", face);
            if (light.Side > 0)
                pen.Fill($"M{a - w} {b}L{a - w * .9} {b + h}L{a - w * .1} {b + h}L{a} {b}Z", dark, .5);
            else
                pen.Fill($"M{a + w} {b}L{a + w * .86} {b + h}L{a + w * .1} {b + h}L{a} {b}Z", dark, .5);
        }

        // Every measure scales with k. For k = 1.05 the uprights stand .21 to each side and end at
        // .777, where the lintel rests.
        void Gate(double a, double b, double k)
        {
            Stone(a - .2 * k, b, .085 * k, .74 * k);
            Stone(a + .2 * k, b, .085 * k, .74 * k);
            pen.Fill(
                $"M{a - .34 * k} {b + .74 * k}L{a - .33 * k} {b + .9 * k}L{a + .34 * k} {b + .91 * k}" +
                $"L{a + .35 * k} {b + .74 * k}Z",
                Mix(face, 0xFFFFFF, .14));
            pen.Rect(a - .34 * k, b + .74 * k, .69 * k, .035 * k, dark, .5);
        }

        // The calls run from the farthest feet at .06 to the nearest at -.03, so nearer stones
        // cover those behind.
        Gate(-.5, .06, .72);
        Gate(.5, .06, .72);
        Stone(-1.25, .02, .08, .5);
        Stone(1.28, .02, .09, .42);
        Gate(0, 0, 1.05);
        Gate(-1, -.02, .84);
        Gate(.98, -.02, .88);
        Stone(-1.6, -.03, .1, .36);
        Stone(1.62, -.03, .12, .24);
    }
}
