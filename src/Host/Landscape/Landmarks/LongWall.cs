/*
 * Lays a hill under a line of ridge points, then a wall between each pair of neighbours, then
 * towers on the inner points. The towers come last because they hide the joints of the walls.
 */
using static Cardwise.Host.Landscapes.Tone;

namespace Cardwise.Host.Landscapes;

/// <summary>A wall with watchtowers along a ridge.</summary>
internal static class LongWall
{
    private static readonly Spot[] Ridge = [(-1.7, .02), (-1.15, .3), (-.55, .24), (0, .62), (.55, .52), (1.1, .84), (1.6, .7)];

    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        Tone stone = light.On(0xE2C79C), dark = light.On(0xA98664);
        pen.Fill($"M-1.95 -.06L{Ridge}L1.95 -.06Z", light.On(0x7C9F66));
        // Repeats the points of Ridge by hand with three dips added between them, so a change to
        // Ridge has to be made here too.
        pen.Fill(
            $"M-1.95 -.06L-1.7 .02L-1.15 .3L-.9 .1L-.55 .24L0 .62L.2 .2L.55 .52L1.1 .84L1.25 .3L1.6 .7L1.95 -.06Z",
            light.Shade, .13);
        for (var i = 0; i < Ridge.Length - 1; i++)
            Wall(pen, Ridge[i], Ridge[i + 1], i % 2 == 0 ? Mix(stone, dark, .3) : stone);
        // The first and last points only end the wall. Sizes grow from .85 at the second point to
        // 1.05 at the sixth.
        for (var i = 1; i < Ridge.Length - 1; i++)
            Tower(pen, Ridge[i], .8 + i * .05, stone, dark);
    }

    private static void Wall(Pen pen, Spot from, Spot to, Tone tone)
    {
        pen.Fill($"M{from}L{to}L{to.X} {to.Y + .12}L{from.X} {from.Y + .12}Z", tone);
        for (var i = 0; i < 7; i++)
        {
            // The quarter step keeps the teeth off the ends: they start at about .04 to .89 of the
            // way along. Their feet sit at .115, just inside the wall's height of .12.
            var at = (i + .25) / 7;
            pen.Rect(from.X + (to.X - from.X) * at, from.Y + (to.Y - from.Y) * at + .115, .035, .035, tone);
        }
    }

    private static void Tower(Pen pen, Spot foot, double k, Tone stone, Tone dark)
    {
        var (x, y) = foot;
        pen.Rect(x - .08 * k, y - .03, .16 * k, .26 * k, stone);
        pen.Half(x - .08 * k, y - .03, .16 * k, .26 * k, dark, .5);
        pen.Rect(x - .1 * k, y + .21 * k, .2 * k, .035, stone);
        foreach (var tooth in new[] { -.09, -.02, .05 }) pen.Rect(x + tooth * k, y + .24 * k, .04 * k, .04, stone);
        pen.Arch(x, y + .04, .045 * k, .09 * k, Mix(dark, pen.Light.Shade, .4));
    }
}
