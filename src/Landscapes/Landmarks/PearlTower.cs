/*
 * Paints a random row of low houses, then the three high towers on the right, then the globe tower
 * on the left. The globe tower's glow comes before its legs and globes, so the halo lies behind
 * them. Its legs, shafts and spire end inside globes, which hides the joints.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A television tower of pink globes beside the three highest towers of its city.</summary>
internal static class PearlTower
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        Tone
            glass = Mix(light.On(0x86AEDA), 0x6FA0F0, light.Lamps * .3), dark = Mix(glass, light.Shade, .45),
            bright = Mix(glass, 0xFFFFFF, .45);
        var window = light.Window;

        // The width of each house moves x on, so the header has no step. Random numbers go to
        // width, height and then one per row of windows, so a taller house uses up more of them.
        for (var x = -2.8; x < 2.8;)
        {
            var (w, h) = (.05 + pen.Random.Next() * .06, .08 + pen.Random.Next() * .2);
            pen.Rect(x, 0, w, h, Mix(dark, light.Shade, .3));
            for (var y = .02; y < h - .02; y += .03)
                if (pen.Random.Next() < .6) pen.Rect(x + w * .2, y, w * .5, .01, window, .5);
            x += w + .004;
        }

        // The twisted one.
        pen.Fill($"M.2 0C.19 .4 .21 .8 .245 1L.335 .97C.37 .7 .39 .3 .4 0Z", glass);
        pen.Fill($"M.2 0C.19 .4 .21 .8 .245 1L.28 .99C.33 .7 .25 .4 .29 0Z", dark, .7);
        // The ends follow the narrowing sides: the line runs from about .20 to .39 near the foot
        // and from about .23 to .34 near the top.
        for (var y = .05; y < .95; y += .04) pen.Stroke($"M{.2 + y * .03} {y}L{.395 - y * .055} {y + .012}", window, .006, .7);
        // The one with an opening at its top.
        pen.Fill($"M.42 0L.44 .84H.53L.56 0Z", dark);
        pen.Fill($"M.455 .74L.46 .81H.515L.52 .74Z", Mix(light.Shade, light.On(0x9AB4E8), .5));
        for (var y = .04; y < .7; y += .036) pen.Rect(.445, y, .09, .01, window, .6);
        // The one built like a pagoda.
        foreach (var (half, top) in new[] { (.062, .44), (.052, .54), (.04, .61), (.026, .66) })
            pen.Rect(.12 - half, 0, half * 2, top, glass);
        pen.Stroke($"M.12 .66V.73", bright, .01);
        for (var y = .03; y < .6; y += .034) pen.Rect(.085, y, .07, .011, window, .75);

        Tone
            pink = Mix(light.On(0xE8568A), 0xFF5FA0, light.Lamps * .45), shade = Mix(pink, light.Shade, .4),
            leg = Mix(light.On(0xD9DCE8), 0xF5A8D0, light.Lamps * .4);
        pen.Glow(-.2, .55, .5, .5);
        pen.Stroke($"M-.29 0L-.2 .2L-.11 0", leg, .022);
        foreach (var x in new[] { -.232, -.2, -.168 }) pen.Rect(x - .011, 0, .022, .62, leg);
        Globe(-.2, .215, .083);
        foreach (var y in new[] { .33, .395, .46 }) Globe(-.2, y, .022);
        Globe(-.2, .585, .062);
        pen.Rect(-.214, .64, .028, .12, leg);
        Globe(-.2, .755, .028);
        pen.Fill($"M-.21 .78L-.2 .99L-.19 .78Z", leg);
        pen.Rect(-.62, -.01, 1.24, .02, light.On(0x9AA4BC));

        void Globe(double x, double y, double r)
        {
            // The dark disc is the whole globe. The pink one, .8 of its radius, moves towards the
            // light by .14 each way, about .2 in all, so it just touches the edge and leaves a
            // crescent of shade on the far side.
            pen.Circle(x, y, r, shade);
            pen.Circle(x + light.Side * r * .14, y + r * .14, r * .8, pink);
            pen.Stroke($"M{x - r} {y}H{x + r}", 0xFFE3F0, r * .1, .8);
            pen.Circle(x + light.Side * r * .36, y + r * .4, r * .2, 0xFFFFFF, .7);
        }
    }
}
