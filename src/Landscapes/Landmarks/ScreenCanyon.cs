/*
 * Paints the street from its sides to its middle: three wall panels on each side, then the central
 * house, then pavement, steps and taxis over their feet. Draw holds the light and the shared
 * tones, and its local Taxi reuses them. Screens are picked from one palette by index arithmetic,
 * so the picture is the same at each call. The palette tones skip light.On, which the walls go
 * through.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A crossing between high houses hung with bright screens; red steps and yellow taxis below.</summary>
internal static class ScreenCanyon
{
    private static readonly Tone[] Screens = [0xFF5A4E, 0x3EB6F0, 0xFFC63E, 0xFF6FB5, 0x54D69A, 0xFFFFFF, 0x9A6FF0];

    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var wall = light.On(0x7F8CB4);
        var deep = Mix(light.On(0x4A5680), light.Shade, .3);

        // Both sides of the street come nearer and grow.
        foreach (var m in new[] { -1, 1 })
        {
            // Each panel's far edge is the near edge of the one before (.2 to .34, .34 to .54, .54
            // to .86), so the walls join without gaps. A change to one number needs the same
            // change in its neighbour.
            foreach (var (near, far, top, low) in new[] { (.34, .2, .66, .58), (.54, .34, .84, .72), (.86, .54, 1.02, .88) })
            {
                pen.Fill(
                    $"M{m * far} 0L{m * far} {low}L{m * near} {top}L{m * near} -.06Z",
                    Mix(wall, deep, .4 + (m == light.Side ? -.2 : .2)));
                var rows = 5;
                for (var i = 0; i < rows; i++)
                {
                    // Rows are .18 apart and .145 high, which leaves a gap of .035; the fifth ends
                    // at .965 of the wall height, still below the roof edge. The screen is inset
                    // by a tenth of the panel at both sides.
                    double a = .1 + i * .18, b = a + .145, u = far + (near - far) * .1, v = far + (near - far) * .9;
                    // The 7 must match the length of Screens. Steps of 3 never repeat within five
                    // rows, so a panel shows five different tones. For i = 1, near = .34 on the
                    // right: 3 + 6 + 2 = 11, and 11 % 7 gives entry 4.
                    var tone = Screens[(i * 3 + (int)(near * 20) + (m > 0 ? 2 : 0)) % 7];
                    // Heights are scaled by low at the far side and by top at the near side, which
                    // slants the screen with the wall.
                    pen.Fill($"M{m * u} {low * a}L{m * u} {low * b}L{m * v} {top * b}L{m * v} {top * a}Z", tone, .95);
                    pen.Fill(
                        $"M{m * (u + v) / 2} {top * (a + .03)}L{m * (u + v) / 2} {top * (b - .03)}L{m * v} {top * (b - .02)}" +
                        $"L{m * v} {top * (a + .02)}Z",
                        Mix(tone, i % 2 == 0 ? 0xFFFFFF : 0x22344F, .4), .8);
                }
            }
        }

        // The narrow house in the middle is all screens, with a ball on its mast.
        pen.Rect(-.115, 0, .23, .86, deep);
        for (var i = 0; i < 6; i++)
        {
            var up = .16 + i * .112;
            pen.Rect(-.1, up, .2, .1, Screens[(i * 2 + 1) % 7]);
            // The disc's index is 3 ahead of the screen's, so the two never share a tone. It swaps
            // sides with each floor, and the white bars below take the other half.
            pen.Circle(-.05 + i % 2 * .1, up + .05, .03, Screens[(i * 2 + 4) % 7]);
            pen.Rect(i % 2 == 0 ? 0 : -.085, up + .03, .075, .012, 0xFFFFFF, .9);
            pen.Rect(i % 2 == 0 ? 0 : -.085, up + .055, .05, .012, 0xFFFFFF, .9);
        }
        pen.Rect(-.13, .85, .26, .02, wall);
        pen.Stroke($"M0 .87L0 1.02", light.On(0xE6EEFA), .01);
        pen.Circle(0, .97, .032, 0xFFE9A8);

        pen.Fill($"M-.9 -.1L-.2 .06L.2 .06L.9 -.1Z", light.On(0x566084));
        for (var i = 0; i < 6; i++) pen.Rect(-.15 + i * .01, .02 + i * .02, .3 - i * .02, .02, Mix(light.On(0xE8392E), 0xFF5A4E, i % 2 * .6));
        // Lower taxis are larger, and the factor .1 turns the listed sizes into the half-width
        // that Taxi expects.
        foreach (var (x, y, k) in new[] { (-.27, 0, .8), (.3, -.02, .95), (-.5, -.07, 1.25), (.62, -.085, 1.4) }) Taxi(x, y, k * .1);
        pen.Glow(0, .5, .9, .4);

        // Here k is half the length of the car, and every other measure is a share of it, so one
        // number scales the whole taxi.
        void Taxi(double x, double y, double k)
        {
            Tone yellow = Mix(light.On(0xFFC52E), 0xFFC52E, .5);
            pen.Ellipse(x, y, k * 1.05, k * .12, deep, .6);
            pen.Rect(x - k, y + k * .1, k * 2, k * .48, yellow, 1, k * .16);
            pen.Fill(
                $"M{x - k * .62} {y + k * .55}L{x - k * .4} {y + k * .95}L{x + k * .4} {y + k * .95}L{x + k * .66} {y + k * .55}Z",
                yellow);
            pen.Fill(
                $"M{x - k * .48} {y + k * .56}L{x - k * .32} {y + k * .86}L{x + k * .32} {y + k * .86}L{x + k * .5} {y + k * .56}Z",
                deep);
            pen.Rect(x - k * .16, y + k * .94, k * .32, k * .14, 0xFFFFFF);
            pen.Rect(x - k, y + k * .3, k * 2, k * .08, deep, .7);
            foreach (var m in new[] { -1, 1 }) pen.Circle(x + m * k * .58, y + k * .1, k * .2, 0x22293C);
        }
    }
}
