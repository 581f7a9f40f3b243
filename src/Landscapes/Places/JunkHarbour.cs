/*
 * Paints the harbour from back to front: hill, skyline and towers, then the sea, coloured
 * reflections if lamps are lit, and the junk last. Towers and Junk work in pen units counted
 * upwards from about the waterline, so their place and size come from the pens that Draw makes.
 * Lights and the local Sail derive their proportions from their arguments and serve several towers
 * and masts.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A junk with red sails crosses a harbour; lit towers stand close together under a steep hill.</summary>
internal static class JunkHarbour
{
    public static void Draw(Land land)
    {
        var (sketch, hour, light, height, random) = (land.Sketch, land.Hour, land.Light, land.Height, land.Random);
        var (middle, shore) = (land.Width / 2, land.Horizon + 20);
        var peak = light.Depth(0x3F7A6A, .45);
        Edges.Hills(land.Width, shore, height * .2, 420, random).Fill(sketch, shore + 60, peak, Mix(peak, hour.Haze, .4));
        Skyline.Draw(land, shore, height * .15, light.Depth(land.Theme.Far, .3));
        Towers(land.Pen(middle, shore, height * .255), hour);
        // Matches the tallest antennae, which end at 1.06 pen units: 1.06 * .255 is about .27.
        land.Top = shore - height * .27;

        Sea.Draw(land, open: true);
        if (light.Lamps > 0)
        {
            Tone[] neon = [0xFF6FA8, 0x5FD8FF, 0xFFD36A, 0x9A7BFF];
            // Strips end between 54 and 204 below the shore, while the colour fades to nothing at
            // 190, so only long ones fade out fully.
            for (var i = 0; i < land.Width / 24; i++)
                sketch.Rect(
                    random.Next() * land.Width, shore + 4, 9, 50 + random.Next() * 150,
                    Gradient.Down(shore, shore + 190, new(0, neon[i % 4], .55), new(1, neon[i % 4], 0)), 1, 4);
        }
        Junk(land.Pen(middle - land.Side * land.Frame * .03, shore + height * .125, height * .215));
    }

    private static void Towers(Pen pen, Hour hour)
    {
        Tone glass = pen.Light.On(0x7FA6D8, .1), dark = Mix(glass, hour.Shade, .45), line = Mix(0xFFFFFF, hour.Lit, .3);
        // Left the one with a crown of claws, in the middle the one of triangles, right a slim one with a round top.
        pen.Rect(-.62, 0, .2, .92, dark);
        pen.Rect(-.6, .88, .16, .06, dark);
        for (var i = 0; i < 5; i++) pen.Rect(-.6 + i * .034, .93, .014, .05, line);
        Lights(pen, -.62, .2, .86);
        pen.Fill($"M.02 0V.7L.1 .86V.94H.16V.78L.24 .62V0Z", glass);
        // Two mirrored zigzags cross to form the triangles; the last part retraces the outline of
        // the fill above.
        pen.Stroke(
            $"M.02 .02L.24 .24L.02 .46L.24 .66M.24 .02L.02 .24L.24 .46L.02 .68M.02 0V.7L.1 .86V.94H.16V.78L.24 .62V0",
            line, .011);
        pen.Stroke($"M.115 .94V1.06M.145 .94V1.06", line, .007);
        pen.Fill($"M.5 0V.7C.5 .82 .68 .82 .68 .7V0Z", dark);
        Lights(pen, .5, .18, .68);
        pen.Rect(-.3, 0, .17, .62, dark);
        pen.Fill($"M-.3 .62L-.215 .7L-.13 .62Z", dark);
        Lights(pen, -.3, .17, .6);
    }

    private static void Lights(Pen pen, double left, double width, double top)
    {
        // Columns take .1 to .89 of the width and so leave a margin at both walls; the last row
        // starts below top - .03 and, being .018 high, ends under top.
        for (var y = .03; y < top - .03; y += .036)
            for (var i = 0; i < 4; i++)
                if (pen.Random.Next() < .66) pen.Rect(left + width * (.1 + i * .22), y, width * .13, .018, pen.Light.Window, .85);
    }

    private static void Junk(Pen pen)
    {
        var light = pen.Light;
        Tone sail = light.On(0xE0392F), seam = light.On(0x8E1F2C), hull = light.On(0x7A4428), trim = light.On(0xF0BE5A);
        pen.Ellipse(0, -.02, .66, .03, light.Shade, .35);
        // Masts go before the sails that hang over them, and the hull comes later to cover their
        // feet.
        pen.Stroke($"M-.34 .12V.7M.04 .12V.98M.4 .16V.6", light.On(0x5A3A2C), .018);
        Sail(-.36, .24, .27, .42);
        Sail(.02, .2, .4, .74);
        Sail(.4, .28, .2, .3);
        pen.Fill($"M-.62 .2C-.5 .15 -.3 .12 0 .12C.3 .12 .44 .16 .6 .3L.56 .04C.46 -.03 -.36 -.04 -.46 0Z", hull);
        pen.Stroke($"M-.62 .2C-.5 .15 -.3 .12 0 .12C.3 .12 .44 .16 .6 .3", trim, .018);
        pen.Rect(.3, .16, .2, .09, hull);
        foreach (var x in new[] { -.3, -.14, .02, .18, .36 }) pen.Circle(x, .055, .018, light.Window);
        pen.Rect(-.6, -.04, 1.2, .014, 0xFFFFFF, .5, .007);

        void Sail(double mast, double bottom, double width, double height)
        {
            // Most of a sail lies right of its mast: the middle one spans -.148 to .284 around
            // .02, and its top at .94 stays below the mast's end at .98.
            double left = mast - width * .42, right = mast + width * .66, top = bottom + height;
            pen.Fill(
                $"M{left} {bottom + height * .04}L{left + width * .06} {top - height * .16}" +
                $"Q{mast} {top + height * .04} {mast + width * .22} {top}" +
                $"Q{right + width * .12} {bottom + height * .62} {right} {bottom}Z",
                sail);
            for (var i = 1; i < 6; i++)
            {
                var part = i / 6.0;
                // A seam runs from the straight left edge to near the curved right one. The sine
                // pushes its end out low down and the square pulls it in higher up: .03 of the
                // width beyond right at i = 1, .22 inside it at i = 5. These factors must follow
                // any change to the outline.
                pen.Stroke(
                    $"M{left + width * .06 * part} {bottom + height * (.04 + .78 * part)}" +
                    $"L{right + width * (.1 * Math.Sin(part * 2.6) - .44 * part * part)} {bottom + height * part * .98}",
                    seam, .01);
            }
        }
    }
}
