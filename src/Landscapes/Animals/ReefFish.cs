/*
 * Draws a fish straight into the sketch's coordinates, where y grows downwards, as tail, body,
 * bands and eye on top of each other.
 */
namespace Cardwise.Landscapes;

/// <summary>A round fish with two white bands, swimming to the left or, with a negative size, mirrored.</summary>
internal static class ReefFish
{
    public static void Draw(Sketch sketch, double x, double y, double size, Tone body, Tone band)
    {
        // Lengths along x use the signed size, heights this absolute one, so a negative size
        // mirrors the fish without turning it over. With size -100 the nose lies at x + 50 and the
        // tail tips at x - 58.
        var h = Math.Abs(size);
        sketch.Fill(
            $"M{x + size * .3} {y}L{x + size * .58} {y - h * .2}Q{x + size * .5} {y} {x + size * .58} {y + h * .2}Z",
            body);
        sketch.Fill(
            $"M{x - size * .5} {y}C{x - size * .3} {y - h * .36} {x + size * .2} {y - h * .34} {x + size * .4} {y}" +
            $"C{x + size * .2} {y + h * .34} {x - size * .3} {y + h * .36} {x - size * .5} {y}Z",
            body);
        foreach (var at in new[] { -.2, .13 })
            sketch.Fill(
                $"M{x + size * (at - .05)} {y - h * .235}Q{x + size * (at - .1)} {y} {x + size * (at - .05)} {y + h * .235}" +
                $"L{x + size * (at + .05)} {y + h * .235}Q{x + size * at} {y} {x + size * (at + .05)} {y - h * .235}Z",
                band);
        sketch.Circle(x - size * .36, y - h * .05, h * .035, 0x20283A);
    }
}
