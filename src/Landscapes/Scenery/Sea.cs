/*
 * Paints water as a gradient with flat, rounded strokes of light on top. Draw lays down the water,
 * a bright line at the horizon, the sun's path and then the waves, with separate numbers for open
 * sea and for water that ends at banks. Calm is a way in of its own, for water of a given colour
 * below a shore. The strokes take their numbers from land.Random, so changing how many are drawn
 * also shifts what later painters get.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>Water from the horizon down, with the way of the sun on it and faint lines of waves.</summary>
internal static class Sea
{
    /// <param name="land">The picture.</param>
    /// <param name="open">The sea reaches to the foot of the picture instead of the near banks.</param>
    public static void Draw(Land land, bool open)
    {
        var (sketch, hour) = (land.Sketch, land.Hour);
        var top = land.Horizon + 16;
        var tone = land.Light.Tinted(land.Theme.Water ?? 0x2A9DB8);
        var far = Mix(tone, hour.Sky[3], .62);
        sketch.Rect(0, top, land.Width, land.Height - top, open
            ? Gradient.Down(top, land.Height,
                new(0, far), new(.1, Mix(tone, hour.Sky[2], .36)), new(.42, tone), new(1, Mix(tone, hour.Shade, .5)))
            : Gradient.Down(top, land.Height,
                new(0, far), new(.16, Mix(tone, hour.Sky[2], .34)), new(.5, tone), new(1, Mix(tone, hour.Shade, .45))));
        sketch.Rect(0, top, land.Width, 3, 0xFFFFFF, .4);
        Sunlight(land, top, open);
        Waves(land, top, open);
    }

    /// <summary>Still water of a colour of its own, from a shore to the foot of the picture.</summary>
    public static void Calm(Land land, double shore, Tone water)
    {
        var (sketch, hour, random) = (land.Sketch, land.Hour, land.Random);
        // The height is that of the whole picture, so the water runs past the foot whatever the
        // shore is.
        sketch.Rect(0, shore, land.Width, land.Height, Gradient.Down(
            shore, land.Height * .9,
            new(0, Mix(water, hour.Sky[3], .4)), new(.3, water), new(1, Mix(water, hour.Shade, .45))));
        for (var i = 0; i < 60; i++)
        {
            // A power above 1 crowds the strokes towards the shore: .5 becomes about .41. The same
            // value then makes nearer strokes wider and thicker.
            var near = Math.Pow(random.Next(), 1.3);
            var w = (26 + random.Next() * 80) * (.5 + near * 1.7);
            var x = random.Next() * land.Width - w / 2;
            sketch.Rect(x, shore + 14 + near * land.Height * .3, w, 2 + near * 4, i % 3 == 0 ? hour.Sun : 0xFFFFFF, .24, 3);
        }
    }

    private static void Sunlight(Land land, double top, bool open)
    {
        var (count, reach, spread, growth, thickness, fading) = open ? (60, .42, 420, 2, 6, .62) : (46, .3, 330, 1.8, 5, .55);
        for (var i = 0; i < count; i++)
        {
            // Runs evenly through i instead of by chance, so the path has no gaps. Halfway, near
            // is about .35, which for open sea gives an opacity of .75 - .35 * .62, or .53, before
            // a high sun halves it.
            var near = Math.Pow(i / (double)count, 1.5);
            var w = (20 + land.Random.Next() * 90) * (.5 + near * growth);
            var x = land.SunX + (land.Random.Next() - .5) * (70 + near * spread);
            var opacity = (.75 - near * fading) * (land.Hour.HighSun ? .5 : 1);
            land.Sketch.Rect(x - w / 2, top + 8 + near * land.Height * reach, w, 2 + near * thickness, land.Hour.Sun, opacity, 4);
        }
    }

    private static void Waves(Land land, double top, bool open)
    {
        // Snow brightens the waves between banks but leaves the open sea as it is.
        var (count, crowding, reach, length, growth, thickness, opacity) =
            open ? (44, 1.1, .42, 100, 2, 4, .17) : (30, 1.2, .32, 90, 1.8, 3.5, land.Theme.Snow ? .3 : .18);
        for (var i = 0; i < count; i++)
        {
            var near = Math.Pow(land.Random.Next(), crowding);
            var w = (30 + land.Random.Next() * length) * (.5 + near * growth);
            var x = land.Random.Next() * land.Width;
            land.Sketch.Rect(x - w / 2, top + 14 + near * land.Height * reach, w, 1.5 + near * thickness, 0xFFFFFF, opacity, 3);
        }
    }
}
