/*
 * Draws stairs with their side walls, then four storeys of a church front through the local
 * function Storey, each narrower or lower than the one before. Sloping pieces and obelisks fill
 * the steps between the wide and the narrow storeys, and a gable with a cross ends it. The windows
 * are not holes: they are painted over the stone in a tone made from the light's Depth.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>The front of a church that is no longer there, at the head of wide stairs; the sky looks through its windows.</summary>
internal static class FacadeRuin
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var stone = light.On(0xF6E3C4);
        var dark = light.On(0xB0917C);
        var pale = Mix(stone, 0xFFFFFF, .45);
        var sky = light.Depth(0xFFFFFF, .9);

        pen.Fill($"M-.74 -.04L-.46 .26L.46 .26L.74 -.04Z", Mix(stone, dark, .25));
        // The treads shrink with the slope of the stairs: the half width falls from .73 to .475
        // while the height rises from -.035 to .237.
        for (var i = 0; i < 11; i++)
        {
            var half = .73 - i * .0255;
            pen.Rect(-half, -.035 + i * .0272, half * 2, .011, pale, .9);
        }
        foreach (var m in new[] { -1, 1 })
            pen.Fill($"M{m * .76} -.04L{m * .48} .26L{m * .48} .3L{m * .53} .3L{m * .84} -.04Z", dark);

        Storey(.26, .2, .41, 5, .1, .14);
        Storey(.47, .19, .41, 5, .085, .12);
        Storey(.67, .14, .24, 3, .07, .09);
        Storey(.82, .09, .135, 2, .05, .055);
        foreach (var m in new[] { -1, 1 })
        {
            // What is left of the sloping sides, with small obelisks.
            pen.Fill($"M{m * .41} .67L{m * .24} .8L{m * .24} .67Z", stone);
            pen.Fill($"M{m * .24} .82L{m * .135} .9L{m * .135} .82Z", stone);
            foreach (var (x, y) in new[] { (.39, .67), (.225, .83) })
                pen.Fill(
                    $"M{m * x - .014} {y}L{m * x} {y + .085}L{m * x + .014} {y}Z",
                    pale);
        }
        pen.Fill($"M-.16 .91L0 1L.16 .91Z", stone);
        pen.Stroke($"M-.16 .912L0 1L.16 .912Z", pale, .012);
        pen.Stroke($"M0 1L0 1.06M-.02 1.038L.02 1.038", dark, .01);
        pen.Glow(0, .5, .6, .7);

        void Storey(double bottom, double h, double half, int openings, double w, double tall)
        {
            pen.Rect(-half, bottom, half * 2, h, stone);
            pen.Half(-half, bottom, half * 2, h, dark, .22);
            var step = half * 2 / openings;
            for (var i = 0; i < openings; i++)
            {
                // Puts each opening in the middle of its bay. With half .41 and five openings the
                // step is .164 and the axes are -.328, -.164, 0, .164 and .328.
                var x = -half + step * (i + .5);
                // The pattern 0 or 4 is tested as a whole, so only the outer bays of a storey with
                // five openings become niches: smaller, and stone dark instead of sky.
                var isNiche = openings == 5 && i is 0 or 4;
                pen.Arch(x, bottom + .012, isNiche ? w * .6 : w, isNiche ? tall * .8 : tall, isNiche ? dark : sky);
            }
            for (var i = 0; i <= openings; i++)
                foreach (var u in new[] { -.014, .014 }) pen.Rect(-half + step * i + u - .007 - Math.Sign(i * 2 - openings) * .014, bottom, .014, h - .02, pale);
            pen.Rect(-half - .02, bottom + h - .025, half * 2 + .04, .026, pale);
            pen.Rect(-half - .02, bottom + h - .027, half * 2 + .04, .007, dark, .7);
        }
    }
}
