/*
 * Paints a city, then the wooded hill over its foot, then the tower from the shaft up to the mast.
 * Trees and the cable car come after the tower, so they stand in front of it. The light picks the
 * glass tone and the side on which the cable runs.
 */
using static Cardwise.Host.Landscapes.Tone;

namespace Cardwise.Host.Landscapes;

/// <summary>A white tower with a collar of platforms on a wooded hill above a city; a cable car climbs to it.</summary>
internal static class HillTower
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var white = light.On(0xFFFDF6);
        var dark = light.On(0x97A3BE);
        var glass = light.Lamps > 0 ? light.Window : light.On(0x4F6E94);
        var woods = light.On(0x4F9A62);
        var bloom = light.On(0xF7A8C0);

        CityBlocks.Draw(
            pen, 0xD6CFD8, (-.56, .07, .1), (-.48, .05, .15), (-.42, .07, .09), (.34, .06, .13), (.41, .05, .08), (.47, .07, .16), (.55, .05, .1));
        pen.Fill($"M-.66 -.02C-.46 .04 -.3 .24 -.13 .28L.13 .28C.3 .24 .46 .04 .66 -.02Z", woods);
        pen.Shade($"M-.66 -.02C-.46 .04 -.3 .24 -.13 .28L-.02 .28L-.16 -.02Z", light.Shade, .2);

        pen.Fill($"M-.034 .28L-.024 .62L.024 .62L.034 .28Z", white);
        pen.Shade($"M-.034 .28L-.024 .62L-.002 .62L-.002 .28Z", dark, .6);
        pen.Fill($"M-.026 .575L-.06 .615L.06 .615L.026 .575Z", dark);
        // Each entry is half a width, a bottom and a height. The platforms nearly touch: .61 +
        // .034 = .644, and the next begins at .648. The last ends at .724, where the cap starts.
        foreach (var (half, bottom, h) in new[] { (.062, .61, .034), (.07, .648, .04), (.056, .692, .032) })
        {
            pen.Rect(-half, bottom, half * 2, h, white, 1, .006);
            pen.Rect(-half * .96, bottom + h * .3, half * 1.92, h * .5, glass);
            pen.Half(-half, bottom, half * 2, h, light.Shade, .14);
        }
        pen.Fill($"M-.04 .724L-.02 .76L.02 .76L.04 .724Z", white);
        pen.Rect(-.013, .76, .026, .08, dark);
        // Every band is .028 high at steps of .027, so no gap shows, and x moves by half of what
        // the width loses, which keeps the mast centred.
        for (var i = 0; i < 6; i++) pen.Rect(-.008 + i * .0008, .84 + i * .027, .016 - i * .0016, .028, light.On(i % 2 == 0 ? 0xE2503F : 0xFFFFFF));

        for (var i = 0; i < 30; i++)
        {
            // The last factor runs through 1, .6, .2, .8 and .4 to scatter trees down the slope.
            // Keep x within about ±.628: beyond it the cosine is negative and Pow gives NaN.
            double x = -.54 + i * .037, top = .27 * Math.Pow(Math.Cos(x * 2.5), 1.4), up = top * (1 - i * 7 % 5 * .2);
            var tone = i % 3 == 0 ? bloom : woods;
            pen.Circle(x, up, .036, Mix(tone, light.Shade, .18));
            pen.Circle(x + light.Side * .008, up + .008, .026, Mix(tone, 0xFFFFFF, .14));
        }
        var m = -light.Side;
        pen.Stroke($"M{m * .08} .32L{m * .56} .06", light.On(0x35435E), .004);
        foreach (var part in new[] { .3, .72 })
        {
            // The same line as the cable, from (.08, .32) to (.56, .06), mirrored by m. At .3 the
            // cabin hangs from (.224, .242) when m is 1.
            double x = m * (.08 + .48 * part), y = .32 - .26 * part;
            pen.Rect(x - .022, y - .045, .044, .034, light.On(0xE2503F), 1, .008);
            pen.Rect(x - .016, y - .033, .032, .013, white);
            pen.Stroke($"M{x} {y}L{x} {y - .012}", light.On(0x35435E), .004);
        }
        pen.Glow(0, .66, .2, .8);
    }
}
