/*
 * Paints the mountain, the lake over its foot and then the mountain again, flipped and faint, as
 * its reflection. A low forest and a bright line cover the seam between the two images. The front
 * follows: a bank, a pagoda and trees whose heights are read from that bank's edge, and a second
 * bank before them. Cone takes its opacity as an argument so that both images share the same
 * shapes.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A lone volcano with a white cap over a lake, its picture in the water; a pagoda among cherry trees in front.</summary>
internal static class SnowCone
{
    public static void Draw(Land land)
    {
        var (sketch, hour, light, height) = (land.Sketch, land.Hour, land.Light, land.Height);
        var x = land.LandmarkX(.02);
        var shore = land.Horizon + 18;
        var size = height * .255;
        var blue = light.Depth(0x4E6FA6, .3);

        Cone(land.Pen(x, shore, size), blue, hour, 1);
        var woods = light.Depth(0x3F6E70, .42);
        Sea.Draw(land, open: false);
        // It must follow the lake, which would paint over it. The factor .62 makes the image
        // shorter than the mountain, about .158 of the picture's height against .255.
        Cone(land.Pen(x, shore, -size * .62), blue, hour, .34);
        Edges.Forest(land.Width, shore + 2, 26, 300, land.Random, 9).Fill(sketch, shore + 8, woods, Mix(woods, hour.Shade, .2));
        sketch.Rect(0, shore + 5, land.Width, 4, 0xFFFFFF, .45);
        land.Top = shore - size - height * .045;

        var near = Bank.Draw(land, land.Horizon + height * .2, 0);
        var pagoda = land.Width / 2 + land.Side * land.Frame * .27;
        Pagoda.Draw(land.Pen(pagoda, near.At(pagoda) + 12, height * .15));
        // The offsets are fixed units from the pagoda, and each tree asks the bank for the height
        // at its own place.
        foreach (var away in new[] { -86, 78, 140 }) land.Plant(pagoda + away, near.At(pagoda + away) + 22, 104, .02);
        Bank.Draw(land, land.Horizon + height * .32, 1);
    }

    /// <summary>Upside down in the water, with a negative height, the cone is only an image.</summary>
    private static void Cone(Pen pen, Tone tone, Hour hour, double opacity)
    {
        // The foot is 3 units wide and the summit lies close to 1. The cap below repeats this
        // summit line, so the two must be changed together.
        pen.Fill(
            $"M-1.5 0C-.8 .1 -.42 .52 -.15 .985C-.1 1 -.07 .975 -.03 .99C.02 1.005 .08 .98 .15 .985C.42 .52 .8 .1 1.5 0Z",
            Mix(tone, hour.Haze, .12), opacity);
        pen.Shade(
            $"M-1.5 0C-.8 .1 -.42 .52 -.15 .985L-.03 .99C-.08 .8 -.02 .66 -.1 .5C-.16 .34 -.06 .2 -.2 0Z",
            Mix(tone, hour.Shade, .34), .5 * opacity);
        var white = Mix(0xFFFFFF, hour.Lit, .16);
        pen.Fill(
            $"M-.15 .985C-.1 1 -.07 .975 -.03 .99C.02 1.005 .08 .98 .15 .985C.24 .82 .33 .67 .43 .54L.34 .6L.29 .5L.22 .63" +
            $"L.16 .47" +
            $"L.09 .62L.03 .42L-.04 .6L-.11 .46L-.17 .62L-.25 .48L-.3 .6L-.43 .54C-.33 .67 -.24 .82 -.15 .985Z",
            white, opacity);
        // The shaded strip follows the cap's own jagged edge on the left. Like the rock's shadow,
        // it multiplies its strength by the opacity, so the reflection fades evenly.
        pen.Shade(
            $"M-.15 .985L-.03 .99C-.08 .84 -.03 .72 -.08 .6L-.11 .46L-.17 .62L-.25 .48L-.3 .6L-.43 .54" +
            $"C-.33 .67 -.24 .82 -.15 .985Z",
            Mix(tone, white, .5), .5 * opacity);
    }
}
