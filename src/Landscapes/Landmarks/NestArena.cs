/*
 * Builds the stadium in layers: three nested bowls that grow brighter inwards, then the crossing
 * steel beams, and last the rim, the outer edges and the base, which cover the ends of the beams.
 * Top gives the height of the rim for the beams and the rim line alike, so the two meet.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A stadium woven from steel like a bird's nest, red inside.</summary>
internal static class NestArena
{
    private const double Foot = 1.38, Rim = 1.68;

    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var steel = Mix(light.On(0xF1F4FA), 0xFFFFFF, .35);
        var steelShade = light.On(0x8794B4);
        var red = light.Lamps > 0 ? 0xE8503A : light.On(0xC9493C);
        var glow = light.Lamps > 0 ? (Tone)0xFF8A4A : light.On(0xE98A5A);

        pen.Fill(Bowl(0), red);
        pen.Fill(Bowl(.16), Mix(red, glow, .45));
        pen.Fill(Bowl(.36), Mix(red, glow, .8), .8);
        for (var i = -13; i <= 13; i++)
        {
            // Every beam leans, now to the left and now to the right, so that they cross.
            foreach (var lean in new[] { -.26, -.1, .17, .31 })
            {
                // The remainder adds a small irregular shift of at most .06 either way. The clamp
                // keeps the upper end on the rim: i = 13 with lean .31 would pass 1 and is held
                // there.
                double from = i / 13.0, to = Math.Clamp(from + lean + i * 5 % 3 * .03, -1, 1);
                // The lean is smaller than 1, so it decides the side only for the middle beams,
                // where i is 0.
                var tone = (i + lean > 0 ? 1 : -1) == light.Side ? steel : Mix(steel, steelShade, .45);
                pen.Stroke(
                    $"M{Foot * from} .0Q{(Foot * from + Rim * to) / 2 + from * .13} {Top(to) * .42} {Rim * to} {Top(to)}",
                    tone, .026);
            }
        }
        var rim = Enumerable.Range(-12, 25).Select(i => new Spot(Rim * i / 12.0, Top(i / 12.0))).ToArray();
        pen.Stroke(Outline.Along(rim), steel, .06);
        pen.Stroke($"M{-Foot} 0C-1.6 .3 -1.7 .7 {-Rim} {Top(1)}M{Foot} 0C1.6 .3 1.7 .7 {Rim} {Top(1)}", steel, .04);
        pen.Rect(-1.5, -.04, 3, .05, steelShade);
        pen.Glow(0, .1, 2, .2);

        // Takes -1 to 1 across the stadium; the rim dips to .76 in the middle and rises to 1 at
        // both ends.
        static double Top(double across) => .76 + .24 * across * across;

        static Outline Bowl(double smaller)
        {
            double f = Foot - smaller, r = Rim - smaller, t = 1 - smaller * .9, m = .76 - smaller * .7;
            return $"M{-f} 0C{-f - .22} .3 {-r - .02} .7 {-r} {t}C{-r * .5} {m - .06} {r * .5} {m - .06} {r} {t}C{r + .02} .7 {f + .22} .3 {f} 0Z";
        }
    }
}
