/*
 * Paints the canal in layers: sea and church first, then both rows of palaces, then the poles, and
 * the gondola over them all. Draw walks each side from far to near in steps of depth z and hands
 * each step to Palace, which puts its corners through the local At, so that fronts shrink towards
 * the middle of the horizon.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A canal between palaces; a domed church stands where it ends, a gondola glides by.</summary>
internal static class GrandCanal
{
    private static readonly Tone[] Walls = [0xE58A6A, 0xF6D39A, 0xD9694F, 0xF3E6D2, 0xEDB06E, 0xE9A3A0, 0xF7C98A];

    public static void Draw(Land land)
    {
        var (sketch, height, light) = (land.Sketch, land.Height, land.Light);
        Sea.Draw(land, open: true);
        var church = land.Width / 2 - land.Side * land.Frame * .02;
        DomedChurch.Draw(land.Pen(church, land.Horizon + 50, height * .215));
        land.Top = land.Horizon - height * .22;

        foreach (var side in (int[])[-1, 1])
        {
            var z = 2.5;
            // Each front begins where the last one ended, so a row has no gaps. At z = .77 its
            // foot meets the picture's edge (.385 / .77 = .5); going on to .66 carries the row out
            // of sight.
            while (z > .66)
            {
                var near = z - .13 * z - land.Random.Next() * .05;
                Palace(land, side, z, near, 1.75 + land.Random.Next() * .7);
                z = near;
            }
        }

        // Striped poles for the boats.
        foreach (var (x, y, h) in new[] { (-.36, .13, .1), (-.31, .15, .115), (.36, .155, .12) })
        {
            double at = land.Width / 2 + x * land.Frame, foot = land.Horizon + y * height, tall = h * height;
            sketch.Rect(at - 7, foot - tall, 14, tall, light.On(0xFFFFFF), 1, 5);
            for (var i = 0; i < 7; i++)
                sketch.Polygon(
                    [(at - 7, foot - tall * i / 7), (at + 7, foot - tall * (i + .3) / 7), (at + 7, foot - tall * (i + .8) / 7), (at - 7, foot - tall * (i + .5) / 7)],
                    light.On(0x2E6FB8));
            sketch.Ellipse(at, foot, 18, 4, 0xFFFFFF, .5);
        }
        Gondola.Draw(land.Pen(land.Width / 2, land.Horizon + height * .165, land.Frame * .52));
    }

    /// <summary>A front along the water, from its far end to its near one; depth 1 is where a palace is as high as it is drawn.</summary>
    private static void Palace(Land land, int side, double far, double near, double tall)
    {
        var (sketch, light, hour) = (land.Sketch, land.Light, land.Hour);
        // The fronts look across the water, so the row on land.Side itself is the darker one.
        var lit = side != land.Side;
        var wall = Mix(light.On(land.Random.Pick(Walls), Math.Max(0, far - 1) * .12), hour.Shade, lit ? .02 : .2);
        Tone window = Mix(light.On(0x5F5470), hour.Shade, .1), trim = Mix(wall, 0xFFFFFF, .55);
        sketch.Polygon([At(0, 0), At(1, 0), At(1, tall), At(0, tall)], wall);
        sketch.Polygon([At(0, tall), At(1, tall), At(1, tall + .07), At(0, tall + .07)], light.On(0xB4583F));
        var floors = tall > 2.05 ? 4 : 3;
        for (var floor = 0; floor < floors; floor++)
        {
            // With tall = 1.85 the three floors are .55 apart and start at .16, .71 and 1.26;
            // windows fill .62 of a step and so end below the roof.
            var low = .16 + floor * (tall - .2) / floors;
            var high = low + (tall - .2) / floors * .62;
            for (var i = 0; i < 4; i++)
            {
                double from = .1 + i * .215, to = from + .13;
                sketch.Polygon(
                    [At(from, low), At(to, low), At(to, high - .05), At((from + to) / 2, high + .02), At(from, high - .05)],
                    window);
            }
            sketch.Polygon([At(.04, low - .03), At(.96, low - .03), At(.96, low), At(.04, low)], trim);
        }
        sketch.Polygon([At(0, -.02), At(1, -.02), At(1, .07), At(0, .07)], Mix(wall, hour.Shade, .5));
        // Negative heights lie below the waterline: the wall again, faint and half as tall, as its
        // reflection.
        sketch.Polygon([At(0, -.02), At(1, -.02), At(1, -tall * .5), At(0, -tall * .5)], wall, .26);

        Spot At(double along, double up)
        {
            // The division comes after the even steps in depth, so equal parts of a front look
            // shorter the farther off they are; up = .62 falls on the horizon at any depth.
            var z = far + (near - far) * along;
            return (land.Width / 2 + side * land.Width * .385 / z, land.Horizon + land.Height * .165 * (.62 - up) / z);
        }
    }
}
