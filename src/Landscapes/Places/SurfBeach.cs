/*
 * Paints from the horizon to the beach: crater, sea, the great wave with its rider, three low
 * swells, sand, boards and palms. Each layer hides the lower end of the one before, so moving a
 * block changes what it covers. Crater, Wave and Board draw in pen units with the foot at 0, and
 * Draw gives them place and size as parts of the picture's height and frame.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A surfer rides a great wave; behind it an old crater over the bay, palms and boards on the beach.</summary>
internal static class SurfBeach
{
    public static void Draw(Land land)
    {
        var (sketch, hour, light, height, random) = (land.Sketch, land.Hour, land.Light, land.Height, land.Random);
        var middle = land.Width / 2;
        // The foot lies 18 units below the horizon, so the sea painted next cuts it off cleanly.
        Crater(land.Pen(middle - land.Side * land.Frame * .16, land.Horizon + 18, height * .13), hour);
        Sea.Draw(land, open: true);
        land.Top = land.Horizon - height * .15;

        var water = light.Tinted(0x12A5B8);
        // Foot and size are both .2 of the height, so a crest at 1 unit just reaches the horizon
        // line.
        Wave(land.Pen(middle, land.Horizon + height * .2, height * .2), water, hour);
        // The swells start at .21, .25 and .29 of the height, each over the last, and the first
        // hides the straight foot of the great wave.
        for (var i = 0; i < 3; i++)
        {
            var swell = Edges.Hills(land.Width, land.Horizon + height * (.21 + i * .04), 16, 150 + i * 60, random);
            swell.Fill(sketch, height, Mix(water, 0xFFFFFF, .32 - i * .1), Mix(water, hour.Shade, .2), .2);
            sketch.Stroke(Outline.Along(swell.Points), 0xFFFFFF, 5, .7);
        }

        var sand = light.Tinted(0xFFE3B0);
        // The y value falls with the square of the distance, so the beach is lowest in the middle
        // at .31 and climbs to .25 at the picture's sides, give or take 8 units.
        var beach = Edge.Across(
            land.Width, 12,
            x => land.Horizon + height * .31 - Math.Pow(Math.Abs(x - middle) / land.Width * 2, 2) * height * .06 - 8 * Math.Sin(x / 70));
        // A copy raised by 14 units is filled with white first; the sand then covers all but a
        // thin rim of foam.
        beach.Lowered(-14).Fill(sketch, height, 0xFFFFFF, sand, .1);
        beach.Fill(sketch, height, Mix(sand, hour.Lit, .3), Mix(sand, hour.Shade, .3), .3);
        foreach (var (x, tone) in new[] { (-.3, 0xF2584A), (-.235, 0x2F9FD0), (.29, 0xFFC93C) })
            Board(land.Pen(middle + x * land.Frame, land.Horizon + height * .345, height * .115), tone);
        // Palms more than half a frame from the middle stand outside the frame and show only in
        // wider pictures.
        foreach (var (x, size) in new[] { (-.43, .3), (.44, .34), (-.62, .36), (.66, .3), (-.95, .33), (1, .36) })
            land.Plant(middle + x * land.Frame, land.Horizon + height * .34, size * height, 0);
    }

    private static void Crater(Pen pen, Hour hour)
    {
        Tone tone = pen.Light.On(0x8FA070, .2), dark = Mix(tone, hour.Shade, .4);
        pen.Shade($"M-2.6 0C-2 .1 -1.6 .3 -1.2 .52L-.9 .5L-.6 .64L-.3 .6L0 .74L.3 .8L.62 1L.76 .92C.96 .6 1.2 .3 1.9 0Z", tone);
        // Each gully starts at a corner of the ridge line above, such as -1.2 .52, so a change to
        // the ridge has to be made here too.
        pen.Shade(
            $"M-1.2 .52L-1.1 .3L-1.3 0H-1.7ZM-.6 .64L-.5 .36L-.7 0H-1ZM0 .74L.06 .4L-.1 0H-.4ZM.62 1L.56 .6L.66 .3L.5 0H.2" +
            $"L.36 .5ZM.76 .92L.9 .5L1.2 0H.9L.8 .4Z",
            dark, .5);
    }

    /// <summary>The crest falls over to the left; the surfer stands on the open face.</summary>
    private static void Wave(Pen pen, Tone water, Hour hour)
    {
        var light = pen.Light;
        Tone deep = Mix(water, hour.Shade, .35), bright = Mix(water, 0xC8FFF0, .45), foam = Mix(0xFFFFFF, hour.Lit, .1);
        // The dark body stretches 9 units to both sides, far beyond the crest, so that its ends
        // stay out of sight in a usual picture.
        pen.Fill($"M-9 0V.3C-4 .3 -3 .34 -2 .42C-1.4 .5 -1.1 .9 -.5 1C.1 1.08 .5 .9 1 .66C1.6 .4 2.6 .34 4 .3H9V0Z", deep);
        pen.Fill($"M-1.1 0C-1.1 .5 -.84 .86 -.3 .92C.2 .96 .6 .8 1.1 .54C1.7 .28 2.4 .2 3.4 .16V0Z", water);
        pen.Fill(
            $"M-.98 0C-.96 .46 -.7 .76 -.24 .82C.14 .86 .5 .7 .9 .46C.5 .6 .1 .66 -.2 .56C-.52 .46 -.62 .2 -.6 0Z",
            bright, .85);
        foreach (var (from, to, bend) in new[] { (-.5, .1, .7), (-.3, .5, .64), (-.1, .95, .54) })
            pen.Stroke($"M{from} .06Q{from + .1} {bend} {to} {bend * .94}", 0xFFFFFF, .012, .5);
        // The lip and the foam where it lands.
        pen.Fill(
            $"M.5 .86C.1 1.08 -.5 1.1 -.86 .88C-1.1 .74 -1.2 .56 -1.16 .4C-1.06 .56 -.94 .7 -.72 .8C-.4 .94 .1 .96 .5 .86Z",
            foam);
        // The first circle sits on the tip of the lip, at -1.16 .4. The next eight pile up around
        // the place where it falls, and the last four are spray along the crest.
        foreach (var (x, y, r) in new[]
        {
            (-1.16, .4, .1), (-1.24, .26, .14), (-1.06, .22, .12), (-1.36, .14, .16), (-1.1, .08, .16), (-.9, .1, .12),
            (-1.6, .1, .14), (-.74, .04, .1), (-1.9, .06, .12),
            (-1.02, .6, .06), (-.84, .8, .06), (-.5, .98, .05), (-.2, 1.02, .04),
        })
            pen.Circle(x, y, r, foam, .95);

        // The rider is built up in layers: board, legs, shorts, trunk, arms, head and hair, so
        // each covers the joint of the one before.
        Tone skin = light.On(0xB9744A), board = light.On(0xFFD23C), red = light.On(0xE8432F);
        pen.Fill($"M.02 .19C.2 .16 .5 .26 .72 .42C.5 .4 .2 .34 .02 .19Z", board);
        pen.Stroke($"M.08 .215C.28 .24 .5 .32 .66 .4", red, .012);
        pen.Stroke($"M.26 .3L.24 .42L.36 .5M.5 .38L.5 .48L.38 .52", skin, .05);
        pen.Fill($"M.3 .44L.46 .45L.44 .57H.33Z", red);
        pen.Stroke($"M.38 .56L.36 .7", skin, .085);
        pen.Stroke($"M.36 .7L.18 .74L.06 .68M.38 .7L.54 .76L.66 .72", skin, .034);
        pen.Circle(.355, .81, .05, skin);
        pen.Fill($"M.3 .82C.3 .9 .42 .9 .42 .8C.42 .76 .4 .74 .4 .74C.4 .8 .36 .83 .3 .82Z", light.On(0x3A2822));
        pen.Stroke($"M.12 .16C.3 .12 .7 .24 1 .4", foam, .03, .8);
    }

    private static void Board(Pen pen, Tone tone)
    {
        // The shadow goes first, so that the board stands on it.
        pen.Ellipse(.02, .0, .2, .02, pen.Light.Shade, .25);
        pen.Fill($"M-.12 0C-.2 .3 -.16 .8 0 1C.16 .8 .2 .3 .12 0Z", pen.Light.On(tone));
        pen.Stroke($"M0 .02V.96", 0xFFFFFF, .03, .9);
        pen.Fill($"M-.165 .42H.165V.52H-.165Z", 0xFFFFFF, .85);
    }
}
