/*
 * Layers an alpine view from back to front: the peak, a dark forest, then three meadows that grow
 * nearer, brighter and lower. Each pass of the loop fills one meadow and sets plants, houses, cows
 * and flowers on its edge before the next meadow covers its lower part. House and Peak turn
 * positions in the land into pens, or draw in a pen's units. Plants, flowers and edges share
 * land.Random, so the order of the calls shapes the picture.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A crooked peak of rock and snow above meadows with wooden houses and cows.</summary>
internal static class AlpineMeadow
{
    public static void Draw(Land land)
    {
        var (sketch, hour, light, height, random) = (land.Sketch, land.Hour, land.Light, land.Height, land.Random);
        var middle = land.Width / 2;
        Peak(land.Pen(middle - land.Side * land.Frame * .03, land.Horizon + 50, height * .32), hour);
        // At a height of 1920 the summit stands .32 * 1920 - 50 = 564 above the horizon, and this
        // top lies 12 higher.
        land.Top = land.Horizon - height * .3;

        Tone far = light.Depth(0x4E8A72, .3), near = light.Depth(0x6DB54A, .03);
        Edges.Forest(land.Width, land.Horizon + 54, 70, 300, random, 12).Fill(sketch, land.Horizon + 160, far, Mix(far, hour.Haze, .3));
        // The tone goes from .4 over .7 to 1, the pure near colour. The first two fills end below
        // the height where the next meadow starts, .24 against .145 and .32 against .22, and the
        // last runs to the bottom.
        for (var i = 0; i < 3; i++)
        {
            var tone = Mix(far, near, .4 + i * .3);
            var edge = Edges.Hills(land.Width, land.Horizon + height * (.07 + i * .075), 76 + i * 12, 520 + i * 120, random);
            edge.Fill(
                sketch, i == 2 ? height : land.Horizon + height * (.24 + i * .08), Mix(tone, hour.Lit, .3 - i * .06),
                Mix(tone, hour.Shade, .1 + i * .06));
            for (var k = 0; k < 8 - i * 2; k++)
            {
                var x = random.Next() * land.Width;
                // A plant that falls within a quarter frame of the middle is dropped, not placed
                // anew, so 8, 6 and 4 are upper limits and the view to the peak stays open.
                if (Math.Abs(x - middle) > land.Frame * .25)
                    land.Plant(x, edge.At(x) + 14, 80 + i * 46 + random.Next() * 30, .16 - i * .07);
            }
            if (i == 0)
            {
                House(land, middle + land.Side * land.Frame * .2, edge, .07);
                House(land, middle - land.Side * land.Frame * .27, edge, .06);
            }
            if (i == 1)
            {
                House(land, middle - land.Side * land.Frame * .1, edge, .105);
                // The cow further down the slope is nearer and therefore larger.
                foreach (var (at, down, size) in new[] { (.07, 62, .046), (.2, 110, .056) })
                {
                    var x = middle + land.Side * land.Frame * at;
                    Cow.Draw(land.Pen(x, edge.At(x) + down, height * size));
                }
            }
            for (var k = 0; k < 30 + i * 20; k++)
            {
                var x = random.Next() * land.Width;
                sketch.Circle(
                    x, edge.At(x) + 24 + random.Next() * height * .08, 3 + i * 1.6,
                    k % 3 == 0 ? 0xFFFFFF : k % 3 == 1 ? 0xFFD84D : 0xF08CB0, .85);
            }
        }
    }

    /// <summary>
    /// The foot sits 22 below the edge, so the house stands in the meadow and not on its outline.
    /// </summary>
    private static void House(Land land, double x, Edge ground, double size) =>
        Cabin.Draw(land.Pen(x, ground.At(x) + 22, land.Height * size));

    private static void Peak(Pen pen, Hour hour)
    {
        // The whole outline is filled with snow first; rock and shadow are laid over it, so what
        // they leave free stays white.
        Tone rock = pen.Light.On(0x8E9CB6, .16), dark = Mix(rock, hour.Shade, .42), white = Mix(0xFFFFFF, hour.Lit, .12);
        pen.Shade(
            $"M-1.15 0L-.8 .2L-.62 .18L-.4 .42L-.3 .46L-.17 .74L-.12 .78L-.04 .95L.02 1L.1 .985L.16 .9L.2 .74L.3 .62L.36 .5" +
            $"L.52 .36L.66 .28L.86 .2L1.2 0Z",
            white);
        // The dark face repeats the outline's points from the left foot to the summit. Change both
        // together, or a white seam shows.
        pen.Shade(
            $"M-1.15 0L-.8 .2L-.62 .18L-.4 .42L-.3 .46L-.17 .74L-.12 .78L-.04 .95L.02 1L0 .86L.06 .7L-.02 .56L.08 .4L0 .26" +
            $"L.1 .1L.04 0Z",
            dark, .62);
        pen.Shade($"M.02 1L.1 .985L.13 .92L.09 .8L.14 .66L.07 .72L.04 .84Z", rock, .9);
        pen.Shade($"M.2 .72L.3 .62L.34 .52L.25 .44L.3 .3L.2 .4L.13 .54Z", rock, .9);
        pen.Shade($"M.5 .36L.66 .28L.7 .14L.58 .2L.46 .1L.42 .24Z", rock, .85);
        pen.Shade($"M.3 .2L.38 .12L.3 .02L.2 .04L.16 .2Z", rock, .7);
        // These flecks of snow lie on the dark face and must follow it.
        pen.Shade(
            $"M-.12 .74L-.07 .62L-.14 .5L-.1 .62ZM-.3 .42L-.2 .32L-.22 .28ZM-.02 .86L-.02 .72L-.05 .72ZM-.5 .24L-.38 .15" +
            $"L-.4 .12ZM-.14 .36L-.08 .2L-.11 .2Z",
            white, .85);
    }
}
