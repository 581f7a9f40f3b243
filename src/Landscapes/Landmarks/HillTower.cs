/*
 * Paints a tower on a wooded hill between city blocks, with a cable car on its way up. Draw sets
 * the blocks and then the woods, so that the tower and the stations stand in front of the trees.
 * It builds the tower from foot to mast, and then adds stations, cable and cars. Woods shapes the
 * hill with a local function that also places each tree. The cable car runs on the side away from
 * the light.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A white tower with a collar of platforms on a wooded hill above a city; a cable car climbs to it.</summary>
internal static class HillTower
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        Tone white = light.On(0xFFFDF6), dark = light.On(0x97A3BE), iron = light.On(0x35435E), red = light.On(0xE2503F);
        var glass = light.Lamps > 0 ? light.Window : light.On(0x4F6E94);

        CityBlocks.Draw(
            pen, 0xD6CFD8, (-.92, .07, .12), (-.84, .05, .17), (-.78, .06, .11), (-.7, .07, .16), (-.61, .05, .18), (.56, .06, .18), (.63, .05, .13), (.7, .07, .17),
            (.79, .05, .11), (.86, .07, .14));
        Woods(pen);

        // The hilltop reaches .32 but the shaft starts at .27, so the tower stands among the trees
        // and not on their tips.
        pen.Fill($"M-.034 .27L-.024 .62L.024 .62L.034 .27Z", white);
        pen.Shade($"M-.034 .27L-.024 .62L-.002 .62L-.002 .27Z", dark, .6);
        pen.Rect(-.07, .265, .14, .035, white, 1, .006);
        pen.Rect(-.062, .274, .124, .014, glass);
        pen.Fill($"M-.026 .575L-.06 .615L.06 .615L.026 .575Z", dark);
        // Three platforms follow each other upwards with gaps of .004; the last ends at .724,
        // where the cap begins.
        foreach (var (half, bottom, h) in new[] { (.062, .61, .034), (.07, .648, .04), (.056, .692, .032) })
        {
            pen.Rect(-half, bottom, half * 2, h, white, 1, .006);
            pen.Rect(-half * .96, bottom + h * .3, half * 1.92, h * .5, glass);
            pen.Half(-half, bottom, half * 2, h, light.Shade, .14);
        }
        pen.Fill($"M-.04 .724L-.02 .76L.02 .76L.04 .724Z", white);
        pen.Rect(-.013, .76, .026, .08, dark);
        // Six bands alternate red and white up to about 1. Each is .028 high on steps of .027, so
        // no gap shows, and moving the left edge by half of what the width loses keeps them
        // centred.
        for (var i = 0; i < 6; i++) pen.Rect(-.008 + i * .0008, .84 + i * .027, .016 - i * .0016, .028, i % 2 == 0 ? red : white);

        // The cable car runs from a station among the trees to one beside the tower.
        var m = -light.Side;
        // The roofs reach .309 and .129, and the cable's ends at .3 and .122 lie within them. Move
        // a station and the cable must move too.
        foreach (var (x, foot) in new[] { (.13, .245), (.6, .065) })
        {
            pen.Rect(m * x - .032, foot, .064, .04, white);
            pen.Rect(m * x - .018, foot + .008, .036, .022, glass);
            pen.Fill($"M{m * x - .042} {foot + .04}L{m * x} {foot + .064}L{m * x + .042} {foot + .04}Z", red);
        }
        pen.Stroke($"M{m * .13} .3Q{m * .38} .2 {m * .6} .122", iron, .004);
        foreach (var part in new[] { .36, .72 })
        {
            // Finds a point on the cable's curve from the same three points that the stroke above
            // uses, so both must change together. For .36 this gives about .306 across and .231
            // up, where the first car hangs.
            double back = 1 - part, x = m * (back * back * .13 + 2 * back * part * .38 + part * part * .6);
            var y = back * back * .3 + 2 * back * part * .2 + part * part * .122;
            pen.Stroke($"M{x} {y}V{y - .014}", iron, .004);
            pen.Rect(x - .02, y - .045, .04, .032, red, 1, .008);
            pen.Rect(x - .015, y - .034, .03, .012, white);
        }
        pen.Glow(0, .66, .2, .8);
    }

    /// <summary>Tree beside tree from the top of the hill down to the park, now and then one in blossom.</summary>
    private static void Woods(Pen pen)
    {
        var light = pen.Light;
        Tone woods = light.On(0x4F9A62), bloom = light.On(0xF7A8C0);
        // A steep summit on a wide, low foot: .32 in the middle and about .147 at .43. Abs is
        // needed, since a negative number to the power of 2.1 is not a number.
        double Hill(double x) => .27 * Math.Exp(-Math.Pow(Math.Abs(x) / .43, 2.1)) + .05 * Math.Exp(-Math.Pow(x / .9, 4));
        var ridge = Enumerable.Range(-50, 101).Select(i => new Spot(i * .022, Hill(i * .022)));
        pen.Fill($"M-1.1 -.01L{ridge}L1.1 -.01Z", Mix(woods, light.Shade, .16));
        // Rows go from the outline of the hill down to the ground and each covers the one behind.
        // At down = .5 a tree stands at half the hill's height.
        for (var row = 0; row < 9; row++)
        {
            var down = row / 8.0;
            // Odd rows start .02 further right, so the trees do not line up; the spacing widens
            // from .042 to .05 in front.
            for (var x = -1.02 + row % 2 * .02; x < 1.02; x += .042 + down * .008)
            {
                var at = x + (pen.Random.Next() - .5) * .02;
                var y = Hill(at) * (1 - down) + (pen.Random.Next() - .5) * .012;
                var r = (.02 + down * .009) * (.8 + pen.Random.Next() * .5);
                // The wave darkens the woods in patches, mixing in between .06 and .22 of the
                // shade.
                var far = Mix(woods, light.Shade, .06 + .16 * Math.Abs(Math.Sin(at * 9 + row)));
                var tone = pen.Random.Next() < .13 ? bloom : far;
                pen.Circle(at, y, r, Mix(tone, light.Shade, .13));
                // A smaller, lighter circle moved towards the light makes each crown look round.
                pen.Circle(at + light.Side * r * .24, y + r * .24, r * .72, Mix(tone, 0xFFFFFF, .07));
            }
        }
    }
}
