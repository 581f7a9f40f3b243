/*
 * Paints the scene from back to front in one pass: ground, river, rows of tree crowns, then
 * branch, leaves and bird. The crowns ask the river where it runs, so it must exist before them.
 * The random numbers come from the Land, so adding or removing a draw changes every crown after
 * it. Side mirrors the layout.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A river winds through endless dense forest; a macaw sits on a branch in front of it.</summary>
internal static class Rainforest
{
    public static void Draw(Land land)
    {
        var (sketch, hour, light, random, height) = (land.Sketch, land.Hour, land.Light, land.Random, land.Height);
        Tone far = light.Depth(0x2F7F5C, .5), near = light.Depth(0x0F5238, 0);
        sketch.Rect(
            0, land.Horizon + 10, land.Width, height, Gradient.Down(land.Horizon, height * .8, new(0, far), new(1, near)));
        var river = new River(land, across => land.Width / 2 + land.Side * (across - .5) * land.Frame);
        river.Draw(far, near);

        // Depth grows by a fifth per row, from .012 to about .383, which makes 20 rows that lie
        // closer together near the horizon.
        for (var depth = .012; depth < .46; depth *= 1.2)
        {
            var y = land.Horizon + depth * height;
            var r = 9 + depth * height * .13;
            var tone = Mix(far, near, Math.Min(1, depth / .26));
            // The step is at most 1.45 r while two neighbouring crowns have radii of at least 1.6
            // r together, so a row stays nearly closed.
            for (var x = -random.Next() * r; x < land.Width + r; x += r * (.95 + random.Next() * .5))
            {
                // The three numbers are drawn before the river test, so a skipped crown uses up as
                // many as a painted one.
                var (at, size, shade) = (y + (random.Next() - .5) * r * .7, r * (.8 + random.Next() * .5), random.Next());
                if (river.Covers(x, at, r * .55 + 4, 1.02 + r * .012)) continue;
                sketch.Circle(x, at, size, Mix(tone, hour.Shade, .18 + shade * .22));
                sketch.Circle(x + land.Side * size * .2, at - size * .24, size * .72, Mix(tone, hour.Lit, .06 + shade * .14));
            }
            if (depth < .08) sketch.Rect(0, y - 3, land.Width, 16, hour.Haze, .13, 8);
        }

        // The branch comes in from the nearer edge of the narrowest window and goes on beyond it.
        var perch = land.Width / 2 - land.Side * land.Frame * .05;
        var branch = land.Horizon + height * .105;
        Tone bark = light.On(0x5A3B2A), leaf = Mix(light.Depth(0x2E9A4E, 0), hour.Lit, .12), leafShade = light.Depth(0x14603A, 0);
        var end = perch - land.Side * land.Width;
        sketch.Fill(
            $"M{perch + land.Side * 190} {branch - 14}Q{perch} {branch - 4} {perch - land.Side * 300} {branch + 34}" +
            $"L{end} {branch + 130}" +
            $"L{end} {branch + 190}L{perch - land.Side * 300} {branch + 66}" +
            $"Q{perch} {branch + 22} {perch + land.Side * 190} {branch - 8}Z",
            bark);
        // Leaves 2 and 3 fall 44 and 34 units from the perch and are skipped, which keeps the
        // bird's place free; seven remain.
        for (var i = 0; i < 9; i++)
        {
            var x = perch + land.Side * (200 - i * 78);
            if (Math.Abs(x - perch) < 66) continue;
            var y = branch + (i < 3 ? -10 : (i - 3) * 11);
            var turn = i % 2 == 0 ? 1 : -1;
            Leaf(sketch, x, y, land.Side * 74, turn * 46, turn > 0 ? leafShade : leaf);
        }
        var size2 = height * .24;
        // The bird's foot point lies .31 of its size below the branch, so its lower part hangs
        // beneath it.
        Macaw.Draw(land.Pen(perch, branch + size2 * .31, size2));
        land.Top = branch - size2 * .8;
    }

    private static void Leaf(Sketch sketch, double x, double y, double along, double down, Tone tone) => sketch.Fill(
        $"M{x} {y}C{x + along * .2} {y + down * 1.1} {x + along * .8} {y + down * 1.3} {x + along} {y + down}" +
        $"C{x + along * .9} {y + down * .3} {x + along * .4} {y - down * .1} {x} {y}Z",
        tone);
}
