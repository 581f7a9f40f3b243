/*
 * Builds a symmetrical cone from one outline, lays a fading shade over the flank away from
 * land.Side and, if asked, a cap on top. Ranges calls it before the other silhouettes, so they
 * stand in front. It takes no random numbers, so adding it does not itself shift the land's
 * sequence.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A single wide cone behind everything else, with a white cap where it is high enough.</summary>
internal static class Volcano
{
    /// <summary>
    /// In shares of the cone: X from its axis in units of w, Y upwards from the foot, with 1 at the
    /// rim. The first four points follow the dip of the crater.
    /// </summary>
    private static readonly Spot[] Cap =
    [
        (-.1, 1), (-.06, .97), (.06, .97), (.1, 1), (.18, .78), (.22, .66), (.16, .7), (.12, .6),
        (.06, .7), (.01, .56), (-.05, .69), (-.1, .58), (-.15, .71), (-.22, .65), (-.18, .78),
    ];

    public static void Draw(Land land)
    {
        var (sketch, hour) = (land.Sketch, land.Hour);
        var x = land.Width * (land.Side > 0 ? .4 : .6);
        var y = land.Horizon + 20;
        var h = land.Height * .19;
        var w = h * 1.5;
        var tone = land.Light.Depth(land.Theme.Far, .42);
        sketch.Fill(
            $"M{x - w} {y}C{x - w * .5} {y - h * .16} {x - w * .26} {y - h * .66} {x - w * .1} {y - h}" +
            $"C{x - w * .04} {y - h * .965} {x + w * .04} {y - h * .97} {x + w * .1} {y - h}" +
            $"C{x + w * .26} {y - h * .66} {x + w * .5} {y - h * .16} {x + w} {y}Z",
            Gradient.Down(y - h, y, new(0, tone), new(.5, Mix(tone, hour.Haze, .25)), new(1, Mix(tone, hour.Haze, .8))));

        var far = -land.Side * w;
        var shade = Mix(tone, hour.Shade, .3);
        // Repeats the control points of the cone's slope (.1, .26, .5, 1), so the two must change
        // together. They match if land.Side is 1 or -1.
        sketch.Fill(
            $"M{x + far * .1} {y - h}C{x + far * .26} {y - h * .66} {x + far * .5} {y - h * .16} {x + far} {y}" +
            $"L{x + far * .3} {y}L{x + far * .16} {y - h * .4}L{x + far * .05} {y - h * .6}L{x + far * .02} {y - h * .97}Z",
            Gradient.Down(y - h, y, new(0, shade, .7), new(1, shade, 0)));

        // The plan's kind decides on the cap, not the height.
        if (land.Plan.Volcano == VolcanoKind.Snow)
        {
            var white = Mix(Mix(0xFFFFFF, hour.Lit, .3), hour.Haze, .18);
            sketch.Polygon(Array.ConvertAll(Cap, point => new Spot(x + point.X * w, y - point.Y * h)), white, .96);
        }
    }
}
