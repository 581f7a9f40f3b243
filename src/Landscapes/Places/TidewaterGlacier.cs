/*
 * Paints mountains on both sides, the stream of ice between them, its broken front, the sea with
 * floes and a whale, and last a near bank. Draw fixes the three heights that the rest depends on,
 * the shore, the cliff and the top of the ice, and passes what they need to Wall and Water. Wall
 * must come after the stream, whose lower end it covers, and Water after Wall. The random numbers
 * all come from the Land, in the order of painting.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A glacier flows down between mountains and breaks off into the sea as a wall of blue ice.</summary>
internal static class TidewaterGlacier
{
    public static void Draw(Land land)
    {
        var (sketch, hour, light, height, random) = (land.Sketch, land.Hour, land.Light, land.Height, land.Random);
        var (middle, side) = (land.Width / 2, land.Side);
        // The cliff stands on the shore and ends .01 of the height above the horizon; the ice
        // comes into sight at .1 above it.
        double shore = land.Horizon + height * .085, cliff = height * .095, top = land.Horizon - height * .1;
        Tone
            ice = Mix(light.Tinted(0xEAF7FF), hour.Lit, .1), blue = light.Tinted(0x7CC8EC), deep = light.Tinted(0x2F8FCB),
            rock = light.Depth(0x5F7396, .18), dark = Mix(rock, hour.Shade, .34);
        land.Top = top - height * .095;

        // The mountains' feet run towards the place where the ice comes into sight.
        double F(double part) => part * land.Frame;
        // The same ridge is built twice, mirrored by the sign. The range on the side that Side
        // names is darker, and its main peak is higher, .13 against .1.
        foreach (var at in (int[])[-1, 1])
        {
            Spot[] ridge =
            [
                (middle + at * F(.02), top), (middle + at * F(.09), top - height * .03),
                (middle + at * F(.17), top - height * .085), (middle + at * F(.22), top - height * .06),
                (middle + at * F(.33), top - height * (at == side ? .13 : .1)), (middle + at * F(.42), top - height * .05),
                (middle + at * F(.5), top - height * .07),
                (middle + at * F(.72), top + height * .03), (middle + at * F(.95), top - height * .05),
                (middle + at * F(1.6), top + height * .02),
            ];
            // Both ranges are closed at the middle of the shore, and the stream painted later
            // covers that meeting line.
            sketch.Polygon([.. ridge, (middle + at * F(1.6), shore), (middle, shore)], at == side ? dark : rock);
            // The first number is an index into the ridge, and 2, 4, 6 and 8 are its local
            // summits. A point added to the ridge moves them.
            foreach (var (peak, size) in new[] { (2, 56), (4, 100), (6, 50), (8, 90) })
            {
                var (x, y) = ridge[peak];
                sketch.Polygon(
                    [(x, y), (x + size * .62, y + size * .8), (x + size * .3, y + size * .66), (x, y + size * 1.2), (x - size * .3, y + size * .7), (x - size * .62, y + size * .84)],
                    ice);
            }
        }

        // The stream of ice, with the dark lines of rubble that it carries.
        sketch.Fill(
            $"M{middle - F(.035)} {top + 6}" +
            $"C{middle - F(.09)} {top + 110} {middle - F(.2)} {land.Horizon - 40} {middle - F(.52)} {shore - cliff}V{shore}" +
            $"H{middle + F(.52)}V{shore - cliff}" +
            $"C{middle + F(.2)} {land.Horizon - 40} {middle + F(.09)} {top + 110} {middle + F(.035)} {top + 6}Z",
            Gradient.Down(top, shore, new(0, Mix(ice, hour.Haze, .2)), new(1, ice)));
        // Lines -3, 0 and 3 are narrow and rock-coloured, the other six broad and blue. They
        // spread from .007 to .115 of the frame apiece, so the outermost ends at .46, inside the
        // ice edge at .52.
        for (var i = -4; i <= 4; i++)
        {
            sketch.Stroke(
                $"M{middle + i * F(.007)} {top + 12}" +
                $"C{middle + i * F(.02)} {top + 110} {middle + i * F(.045)} {land.Horizon - 40} {middle + i * F(.115)} {shore - cliff}",
                i % 3 == 0 ? rock : blue, i % 3 == 0 ? 8 : 13, i % 3 == 0 ? .6 : .4);
        }
        for (var i = 0; i < 50; i++)
        {
            // The root moves the cracks towards the front: a random .25 becomes .5, so only about
            // a quarter of them lie in the upper half. The squared value then narrows their spread
            // higher up, where the stream is slim.
            var down = Math.Sqrt(random.Next());
            var (x, y) = (middle + (random.Next() - .5) * F(.9) * down * down, top + 40 + (shore - cliff - top - 40) * down);
            sketch.Stroke($"M{x} {y}L{x + (14 + random.Next() * 24) * down} {y - 5}", blue, 4, .7);
        }

        Wall(land, shore, cliff, ice, blue, deep);
        Water(land, shore, ice, blue);
        Bank.Draw(land, land.Horizon + height * .35, 1);
    }

    private static void Wall(Land land, double shore, double cliff, Tone ice, Tone blue, Tone deep)
    {
        var (sketch, random) = (land.Sketch, land.Random);
        var left = land.Width / 2 - land.Frame * .52;
        // The step is random, so x advances at the end of the body, after both polygons have used
        // it. The last column may reach past the right end.
        for (var x = left; x < left + land.Frame * 1.04;)
        {
            var w = 24 + random.Next() * 44;
            // Columns at either end have half the height and reach full height 45 units further
            // in, since 45 / 90 + .5 is 1.
            var edge = Math.Min(1, Math.Min(x - left, left + land.Frame * 1.04 - x) / 90 + .5);
            var h = cliff * (.8 + random.Next() * .36) * edge;
            var tone = Mix(blue, ice, random.Next() * .6);
            // Each column is 1 unit wider than its step, so no seam opens between neighbours.
            sketch.Polygon([(x, shore), (x, shore - h * .94), (x + w * .3, shore - h - 6), (x + w * .8, shore - h * .97), (x + w + 1, shore - h * .9), (x + w + 1, shore)],
                Gradient.Down(shore - h, shore, new(0, Mix(tone, 0xFFFFFF, .5)), new(.4, tone), new(1, deep)));
            sketch.Polygon([(x, shore), (x, shore - h * .92), (x + w * .24, shore - h * .7), (x + w * .14, shore)], deep, .45);
            x += w;
        }
        sketch.Rect(left - 20, shore - 4, land.Frame * 1.04 + 40, 10, 0xFFFFFF, .7, 5);
    }

    private static void Water(Land land, double shore, Tone ice, Tone blue)
    {
        var (sketch, hour, height, random) = (land.Sketch, land.Hour, land.Height, land.Random);
        Sea.Calm(land, shore + 2, land.Light.Tinted(0x2E86B8));
        // The pale sheen is the ice mirrored in the sea; its gradient ends 2 units below the
        // rectangle, so it is almost clear at the lower edge.
        sketch.Rect(
            land.Width / 2 - land.Frame * .52, shore + 8, land.Frame * 1.04, 100,
            Gradient.Down(shore, shore + 110, new(0, ice, .5), new(1, ice, 0)));
        for (var i = 0; i < land.Width / 34; i++)
        {
            // One number sets both place and size, so lower floes are larger: w runs from 9.6 to
            // 30 at the far end and from 33.6 to 105 at the near end.
            var near = random.Next();
            var (x, y, w) = (random.Next() * land.Width, shore + 26 + near * height * .2, (16 + random.Next() * 34) * (.6 + near * 1.5));
            sketch.Rect(x - w, y + w * .1, w * 2, w * .14, 0xFFFFFF, .28, 4);
            sketch.Polygon(
                [(x - w, y + 3), (x - w * .7, y - w * .34), (x - w * .1, y - w * .62), (x + w * .5, y - w * .3), (x + w, y + 3)],
                ice);
            // The shaded face reuses the first three corners of the floe, so the two shapes have
            // to change together.
            sketch.Polygon([(x - w, y + 3), (x - w * .7, y - w * .34), (x - w * .1, y - w * .62), (x - w * .2, y + 3)], blue, .6);
        }

        // A whale dives between the floes: its tail grows broad towards the water.
        double at = land.Width / 2 - land.Side * land.Frame * .06, sea = shore + height * .1, s = height * .046;
        Tone skin = land.Light.On(0x2C3A54), shine = Mix(skin, land.Hour.Lit, .3);
        sketch.Ellipse(at, sea + s * .04, s * 1.3, s * .17, 0xFFFFFF, .5);
        // The tail is symmetrical about at: every curve of the left half returns with the opposite
        // sign on the right, so a change belongs in both. The stem is narrowest at 1.04, where it
        // is .26 wide.
        sketch.Fill(
            $"M{at - s * .62} {sea + s * .06}" +
            $"C{at - s * .42} {sea - s * .34} {at - s * .17} {sea - s * .62} {at - s * .13} {sea - s * 1.04}" +
            $"C{at - s * .42} {sea - s * 1.02} {at - s * .98} {sea - s * 1.12} {at - s * 1.24} {sea - s * 1.66}" +
            $"C{at - s * .86} {sea - s * 1.6} {at - s * .3} {sea - s * 1.72} {at} {sea - s * 1.36}" +
            $"C{at + s * .3} {sea - s * 1.72} {at + s * .86} {sea - s * 1.6} {at + s * 1.24} {sea - s * 1.66}" +
            $"C{at + s * .98} {sea - s * 1.12} {at + s * .42} {sea - s * 1.02} {at + s * .13} {sea - s * 1.04}" +
            $"C{at + s * .17} {sea - s * .62} {at + s * .42} {sea - s * .34} {at + s * .62} {sea + s * .06}Z",
            skin);
        var lit = land.Side;
        // The highlight covers only one half, and multiplying by lit puts it on the side that Side
        // names.
        sketch.Fill(
            $"M{at + lit * s * .5} {sea}" +
            $"C{at + lit * s * .32} {sea - s * .34} {at + lit * s * .12} {sea - s * .6} {at + lit * s * .08} {sea - s * 1.1}" +
            $"C{at + lit * s * .4} {sea - s * 1.14} {at + lit * s * .8} {sea - s * 1.2} {at + lit * s * 1.1} {sea - s * 1.56}" +
            $"C{at + lit * s * .7} {sea - s * 1.34} {at + lit * s * .3} {sea - s * 1.3} {at} {sea - s * 1.2}" +
            $"C{at + lit * s * .02} {sea - s * .6} {at + lit * s * .14} {sea - s * .3} {at + lit * s * .24} {sea}Z",
            shine, .5);
        // The foam comes last, to hide the straight line where the stem is cut off at the water.
        foreach (var (x, w) in new[] { (-.62, .34), (-.2, .3), (.26, .32), (.66, .3) })
            sketch.Ellipse(at + x * s, sea + s * .06, w * s, s * .1, 0xFFFFFF, .85);
    }
}
