/*
 * Lays three terraces and a stair, then calls Storey three times from the bottom up, and ends with
 * a golden ball. Each storey starts slightly below the top of the roof beneath it and is drawn
 * later, so it covers that roof's upper edge.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A round hall with three blue roofs on terraces.</summary>
internal static class RoundHall
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        Tone white = light.On(0xFFF7E8), grey = light.On(0xC2B3A4), gold = light.On(0xF2C14E);
        for (var i = 0; i < 3; i++)
        {
            var a = new[] { .86, .7, .56 }[i];
            pen.Rect(-a, i * .055, a * 2, .055, i == 1 ? grey : Mix(grey, 0xFFFFFF, .3));
            pen.Rect(-a, i * .055 + .042, a * 2, .02, white);
        }
        pen.Rect(-.1, 0, .2, .165, white);
        // The numbers chain: .165 + .14 + .12 = .425, and the next storey starts at .42. The last
        // roof ends at .98, inside the ball at .99. A change to one height moves the starts after
        // it.
        Storey(pen, .42, .165, .14, .3, .12, gold);
        Storey(pen, .32, .42, .1, .22, .12, gold);
        Storey(pen, .22, .62, .1, .02, .26, gold);
        pen.Circle(0, .99, .035, gold);
        pen.Glow(0, .3, .7, .4);
    }

    /// <summary>Half as wide as <paramref name="w"/>; the roof narrows to <paramref name="neck"/> over <paramref name="rise"/>.</summary>
    private static void Storey(Pen pen, double w, double bottom, double height, double neck, double rise, Tone gold)
    {
        var light = pen.Light;
        // w is measured from the axis: the wall reaches .82 of it to each side, the outermost
        // posts .72, and the eaves pass it by .05.
        pen.Rect(-w * .82, bottom, w * 1.64, height, light.On(0xC4473B));
        for (var k = -4; k <= 4; k++) pen.Rect(k * w * .18 - .009, bottom, .018, height, gold, .8);
        pen.Rect(-w * .82, bottom + height - .022, w * 1.64, .022, light.On(0x2E9C86));

        double eaves = bottom + height, top = eaves + rise;
        pen.Fill(
            $"M{-w - .05} {eaves - .01}C{-w * .7} {eaves + .03} {-neck - .05} {eaves + rise * .7} {-neck} {top}L{neck} {top}" +
            $"C{neck + .05} {eaves + rise * .7} {w * .7} {eaves + .03} {w + .05} {eaves - .01}Z",
            light.On(0x3F74B8));
        pen.Shade(
            $"M{-w - .05} {eaves - .01}C{-w * .7} {eaves + .03} {-neck - .05} {eaves + rise * .7} {-neck} {top}" +
            $"L0 {top}L{-w * .24} {eaves - .01}Z",
            light.On(0x26497F), .5);
        pen.Rect(-w - .05, eaves - .02, w * 2 + .1, .016, gold);
    }
}
