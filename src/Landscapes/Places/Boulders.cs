/*
 * Paints a beach that climbs away from the sun, with boulders and three leaning palms, over the
 * sea that Sea.Draw lays down first. Draw builds one shoreline and fills it three times for
 * shallow water, foam and sand, then adds palms and rocks from back to front. Rock and Palm take
 * finished positions and sizes; the local function Across mirrors the horizontal ones, so the
 * scene turns round with land.Side.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>Huge round rocks of granite on a white beach, palms leaning over turquoise water.</summary>
internal static class Boulders
{
    /// <summary>
    /// X and W are parts of the frame, Y and H of the height. X goes through Across, and W is half
    /// the width: .15 gives a rock about .3 of a frame wide. Later rocks cover earlier ones.
    /// </summary>
    private static readonly (double X, double Y, double W, double H)[] Rocks =
    [
        (.34, .055, .15, .2), (.14, .07, .17, .15), (.47, .1, .17, .17), (-.06, .085, .1, .075), (.28, .115, .13, .1),
        (.08, .115, .08, .045), (-.16, .1, .05, .03), (.42, .15, .1, .06),
    ];

    public static void Draw(Land land)
    {
        var (sketch, hour, light, height, random) = (land.Sketch, land.Hour, land.Light, land.Height, land.Random);
        Sea.Draw(land, open: true);
        Tone water = light.Tinted(0x3FD0CC), sand = light.Tinted(0xFFF0D2);
        var noise = random.NextNoise();
        var beach = Edge.Across(land.Width, 12, x =>
        {
            // Runs from -1 at the sunny edge of the frame to 1 at the other. Without the noise,
            // the shore lies .155 + .085 * .86 = .228 of the height below the horizon on the sunny
            // side and .082 on the other; tanh levels it off beyond the frame.
            var away = (x - land.Width / 2) * -land.Side / (land.Frame / 2);
            return land.Horizon + height * (.155 - .085 * Math.Tanh(away * 1.3)) - 16 * noise.At(x / 190);
        });
        // Negative values raise the edge. The fills go from highest to lowest, which leaves 46
        // units of shallow water and 14 of foam above the sand.
        beach.Lowered(-60).Fill(sketch, height, Mix(water, 0xFFFFFF, .1), water, .1);
        beach.Lowered(-14).Fill(sketch, height, 0xFFFFFF, sand, .1);
        beach.Fill(sketch, height, Mix(sand, hour.Lit, .4), Mix(sand, hour.Shade, .26), .3);
        // The highest trunk ends .84 * .3 - .1 = .152 of the height above the horizon, which
        // leaves room for its crown.
        land.Top = land.Horizon - height * .25;

        // These two stand behind the rocks, which are drawn over them; the third follows after the
        // rocks. The negative leans times -Side bend them towards the sun, where the water reaches
        // lowest.
        foreach (var (x, y, lean, size) in new[] { (.5, .1, -1.0, .3), (.22, .085, -1.25, .27) })
            Palm(land, Across(x), land.Horizon + y * height, lean * -land.Side, size * height);
        foreach (var (x, y, w, h) in Rocks) Rock(land, Across(x), land.Horizon + y * height, w * land.Frame, h * height);
        Palm(land, Across(.62), land.Horizon + height * .23, land.Side * 1.1, height * .36);
        for (var i = 0; i < 30; i++)
            sketch.Ellipse(
                random.Next() * land.Width, land.Horizon + height * (.27 + random.Next() * .14), 5, 2.5,
                Mix(sand, hour.Shade, .3), .6);
        Bank.Draw(land, land.Horizon + height * .34, 1);

        // An X of .22 falls on the middle of the picture. With the sun on the right, .34 lies .12
        // of a frame to the left of it.
        double Across(double x) => land.Width / 2 - land.Side * (x - .22) * land.Frame;
    }

    private static void Rock(Land land, double x, double y, double w, double h)
    {
        var (sketch, light, side) = (land.Sketch, land.Light, land.Side);
        Tone face = light.On(0xC9B8AE), dark = light.On(0x7E7480);
        sketch.Ellipse(x, y, w * 1.12, h * .06, land.Hour.Shade, .22);
        sketch.Fill(
            $"M{x - w} {y}C{x - w * 1.16} {y - h * .6} {x - w * .7} {y - h} {x - w * .1} {y - h}" +
            $"C{x + w * .6} {y - h * 1.02} {x + w * 1.14} {y - h * .6} {x + w} {y}Z",
            dark);
        // The lit face covers the dark body from the sunny rim to .12 w past the middle, leaving
        // the far side dark.
        sketch.Fill(
            $"M{x + side * w} {y}C{x + side * w * 1.14} {y - h * .62} {x + side * w * .6} {y - h} {x} {y - h}" +
            $"C{x - side * w * .3} {y - h * .98} {x - side * w * .3} {y - h * .6} {x - side * w * .12} {y}Z",
            face);
        // Cracks start lower towards the rim to follow the round top: at -.1 they begin at .835 h,
        // at .62 only at .648 h.
        foreach (var at in new[] { -.5, -.1, .3, .62 })
            sketch.Stroke(
                $"M{x + at * w} {y - h * (.84 - at * at * .5)}" +
                $"Q{x + at * w * 1.25} {y - h * .5} {x + at * w * 1.2} {y - h * .16}",
                dark, 3 + w * .012, .5);
        sketch.Ellipse(x + side * w * .3, y - h * .86, w * .3, h * .05, 0xFFFFFF, .3);
    }

    /// <summary>A tall palm whose trunk bends out over the beach.</summary>
    private static void Palm(Land land, double x, double y, double lean, double size)
    {
        var (sketch, hour) = (land.Sketch, land.Hour);
        Tone trunk = land.Light.On(0x9A7350), leaf = land.Light.On(0x3FA257), dark = land.Light.On(0x1F6E4C);
        // The crown shifts sideways by .42 of the size times the lean, but the trunk's bending
        // point by only .06, so it rises steeply before it leans out.
        double topX = x + lean * size * .42, topY = y - size * .84;
        sketch.Fill(
            $"M{x - size * .03} {y}Q{x + lean * size * .06} {y - size * .6} {topX - size * .012} {topY}" +
            $"L{topX + size * .014} {topY}Q{x + lean * size * .06 + size * .05} {y - size * .56} {x + size * .035} {y}Z",
            trunk);
        for (var i = 0; i < 9; i++)
        {
            // Steps of about .71 spread nine leaves from -2.9 to 2.79, nearly a full circle. It is
            // flattened and drooping: tips end between .06 of the size above the crown and .34
            // below.
            var turn = -2.9 + i * .725 / 1.02;
            double across = Math.Cos(turn), up = -Math.Sin(turn);
            double endX = topX + across * size * .4, endY = topY - up * size * .2 + size * .14;
            double bendX = topX + across * size * .24, bendY = topY - up * size * .24 - size * .07;
            sketch.Fill(
                $"M{topX} {topY}Q{bendX} {bendY} {endX} {endY}" +
                $"Q{bendX - across * size * .02} {bendY + size * .09} {topX} {topY + size * .03}Z",
                i % 2 == 0 ? leaf : dark);
        }
        foreach (var at in new[] { -1, 1 })
            sketch.Circle(topX + at * size * .018, topY + size * .03, size * .02, Mix(trunk, hour.Shade, .3));
    }
}
