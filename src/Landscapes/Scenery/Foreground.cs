/*
 * Frames the lower part of the picture with a dark hill and two fans of leaves, then darkens top
 * and bottom. The two shade bands come last, so they also cover the hill and leaves.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>Dark leaves in both lower corners and a soft shade at top and bottom, so that controls stand on calm, deep ground.</summary>
internal static class Foreground
{
    public static void Draw(Land land)
    {
        var (sketch, random, hour, width, height) = (land.Sketch, land.Random, land.Hour, land.Width, land.Height);
        var tone = Mix(land.Light.Tinted(land.Theme.Snow ? 0x5E8DB4 : land.Theme.Near), hour.Shade, .45);
        // Made even when the composition leaves the hill out, so the random draws are used up
        // either way.
        var edge = Edges.Hills(width, height * .9 + 60, 74, 380, random);
        if (land.Plan.Composition != 3) edge.Fill(sketch, height, Mix(tone, hour.Lit, .1), Mix(tone, hour.Shade, .4));

        const int leaves = 9;
        foreach (var side in (int[])[-1, 1])
        {
            for (var i = 0; i < leaves; i++)
            {
                var x = side < 0 ? i * 27 - 20 : width - i * 27 + 20;
                // The cast keeps the fraction; whole-number division would give 0 for each leaf.
                // The outermost leaf is 270 to 310 long, the innermost about 83 to 123.
                var length = (1 - i / (double)leaves) * 210 + 60 + random.Next() * 40;
                // The lean points towards the middle of the picture and grows from 20 to 92. Leaf
                // puts its root 80 below the given y, so 40 under the picture's lower edge.
                Leaf(sketch, x, height - 40, length, -side * (20 + i * 9), i % 2 == 0 ? Mix(tone, hour.Lit, .12) : tone);
            }
        }
        sketch.Rect(0, 0, width, height * .15, Gradient.Down(0, height * .15, new(0, hour.Shade, .34), new(1, hour.Shade, 0)));
        sketch.Rect(0, height * .72, width, height * .28, Gradient.Down(
            height * .72, height, new(0, hour.Shade, 0), new(1, hour.Shade, .42)));
    }

    private static void Leaf(Sketch sketch, double x, double y, double h, double lean, Tone tone) => sketch.Fill(
        $"M{x - h * .07} {y + 80}Q{x - h * .14 + lean * .3} {y - h * .4} {x + lean} {y - h}" +
        $"Q{x + h * .17 + lean * .3} {y - h * .4} {x + h * .07} {y + 80}Z",
        tone);
}
