/*
 * Draws a brick house, a tapering mill body with a gallery around it, a cap, and four sails turned
 * about a common hub. It works on a part of the given pen scaled by .87, so that the sails stay
 * within the picture. The sails come after the body and the gallery because they pass in front of
 * them, and the hub covers the point where they meet.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A tall wooden corn mill with a gallery round its waist, on a brick house.</summary>
internal static class GalleryMill
{
    public static void Draw(Pen whole)
    {
        // The sails reach higher than the mill.
        var pen = whole.Part(0, 0, .87);
        var light = pen.Light;
        var brick = light.On(0xB9604A);
        var wood = light.On(0x5E7F6C);
        var thatch = light.On(0x8A6A58);
        var white = light.On(0xFFFBF0);
        var dark = Mix(light.On(0x4A3A48), light.Shade, .15);

        pen.Fill($"M-.2 0L-.18 .3L.18 .3L.2 0Z", brick);
        pen.Shade($"M-.2 0L-.18 .3L-.05 .3L-.05 0Z", light.Shade, .2);
        foreach (var x in new[] { -.11, 0, .11 }) pen.Arch(x, .17, .045, .07, light.Window);
        pen.Arch(0, 0, .08, .12, white);
        pen.Arch(0, 0, .06, .105, wood);

        pen.Fill($"M-.16 .32L-.09 .72L.09 .72L.16 .32Z", thatch);
        pen.Shade($"M-.16 .32L-.09 .72L-.035 .72L-.06 .32Z", light.Shade, .3);
        // A strip on the right edge that is only lightened when Side is positive; otherwise white
        // is mixed in by 0.
        pen.Fill($"M.06 .32L.035 .72L.09 .72L.16 .32Z", Mix(thatch, 0xFFFFFF, light.Side > 0 ? .16 : 0));
        foreach (var (x, y) in new[] { (0, .4), (0, .54) }) pen.Rect(x - .02, y, .04, .05, white);

        // The gallery on its struts.
        foreach (var m in new[] { -1, 1 }) pen.Stroke($"M{m * .18} .22L{m * .27} .31M{m * .1} .25L{m * .14} .31", white, .01);
        pen.Rect(-.29, .3, .58, .024, white);
        pen.Rect(-.29, .375, .58, .01, white);
        for (var i = 0; i <= 12; i++) pen.Rect(-.29 + i * .0475, .32, .008, .06, white);

        pen.Fill($"M-.1 .71C-.1 .83 .06 .85 .1 .71Z", wood);
        pen.Rect(-.105, .7, .21, .02, white);

        const double hub = .76;
        for (var i = 0; i < 4; i++)
        {
            var angle = .62 + i * Math.PI / 2;
            var (c, s) = (Math.Cos(angle), Math.Sin(angle));
            // Turns a point on the sail, given along and across its arm, by the angle and moves it
            // to the hub. For the first sail the angle is .62, so At(.4, 0) is about (.326, .992).
            Spot At(double along, double across) => (c * along - s * across, hub + s * along + c * across);
            pen.Fill($"M{At(.07, 0)}L{At(.4, 0)}L{At(.4, .075)}L{At(.07, .075)}Z", white, .92);
            // Nine bars divide the cloth into eight fields: 8 * .04125 is .33, exactly the
            // distance from .07 to .4. A new length needs a new step.
            for (var k = 0; k <= 8; k++) pen.Stroke($"M{At(.07 + k * .04125, 0)}L{At(.07 + k * .04125, .075)}", dark, .0045, .8);
            pen.Stroke($"M{At(.07, .04)}L{At(.4, .04)}", dark, .0045, .6);
            // The arm reaches .41 from the hub. At these angles the lowest tip is near .43, just
            // above the gallery's rail at .385.
            pen.Stroke($"M{At(0, 0)}L{At(.41, 0)}", dark, .015);
        }
        pen.Circle(0, hub, .024, light.On(0xE0503F));
        pen.Glow(0, .25, .4, .5);
    }
}
