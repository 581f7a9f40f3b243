/*
 * Paints the far bank first, with forest, palms and a row of houses, then the river over its foot,
 * and last three boats from far to near. House and Boat draw in the units of the Pen they get, so
 * Draw alone decides place and size. The bank's layout and the houses' roofs depend on the Land's
 * random numbers, while the boats and their fruit are fixed.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A broad brown river with houses on stilts; boats full of fruit meet on it to trade.</summary>
internal static class RiverMarket
{
    private static readonly Tone[] Fruits = [0xF2A52E, 0xE84A36, 0x7DBB3F, 0xF6D23E, 0xD95F9A, 0xF2A52E];

    public static void Draw(Land land)
    {
        var (sketch, hour, light, height, random) = (land.Sketch, land.Hour, land.Light, land.Height, land.Random);
        var middle = land.Width / 2;
        var shore = land.Horizon + height * .035;
        var woods = light.Depth(0x2F7F50, .28);
        Edges.Forest(land.Width, shore - 20, 60, 280, random, 14).Fill(sketch, shore + 10, woods, Mix(woods, hour.Shade, .2));
        for (var i = 0; i < land.Width / 46; i++)
            land.Plant(random.Next() * land.Width, shore + 4, 150 + random.Next() * 120, .2);
        land.Top = shore - height * .18;
        // The first house is centred at most 30 units from the left edge and the last may stand
        // past the right one, so the row runs across the whole picture.
        for (var x = random.Next() * 30 - 60; x < land.Width; x += 150 + random.Next() * 60)
            House(land.Pen(x + 60, shore + 12, height * .068));

        // The river comes after the houses because their posts reach .14 below the foot line; the
        // water has to hide those ends.
        Sea.Calm(land, shore + 6, Mix(light.Tinted(0xB98F56), hour.Sky[2], .12));
        // The boats come in order of nearness: each lies lower and is longer than the one before,
        // from .3 to .56 of the frame.
        Boat(
            land.Pen(middle + land.Side * land.Frame * .17, shore + height * .055, land.Frame * .3),
            0x3F7FA8);
        Boat(
            land.Pen(middle - land.Side * land.Frame * .2, shore + height * .085, land.Frame * .34),
            0x7A4E34);
        Boat(
            land.Pen(middle + land.Side * land.Frame * .03, shore + height * .165, land.Frame * .56),
            0x8A5030);
    }

    private static void House(Pen pen)
    {
        var light = pen.Light;
        Tone wood = light.On(0xA8744A), roof = light.On(pen.Random.Next() < .5 ? 0xB0563E : 0xC99A58);
        foreach (var x in new[] { -.46, -.15, .15, .46 }) pen.Rect(x - .02, -.14, .04, .5, light.On(0x5E4232));
        pen.Rect(-.52, .3, 1.04, .38, wood);
        pen.Half(-.52, .3, 1.04, .38, light.Shade, .2);
        pen.Rect(-.62, .26, 1.24, .05, light.On(0x7A5236));
        pen.Rect(-.08, .3, .16, .28, light.On(0x4A3428));
        foreach (var x in new[] { -.38, .24 }) pen.Rect(x, .42, .14, .13, light.Window);
        pen.Fill($"M-.66 .66L-.4 1H.4L.66 .66Z", roof);
        pen.Shade($"M-.66 .66L-.4 1H0V.66Z", light.Shade, .2);
    }

    /// <summary>In units of its own length, its bow to the left.</summary>
    private static void Boat(Pen pen, Tone paint)
    {
        var light = pen.Light;
        Tone hull = light.On(paint), rim = light.On(0xE9C48A);
        pen.Ellipse(0, -.03, .46, .02, light.Shade, .3);
        // The farmer is painted before fruit and hull, so that they cover his lower part and he
        // sits inside the boat.
        Farmer.Draw(pen.Part(.3, .02, .36));
        // The rows hold 9, 7 and 5 fruits. Each starts about one fruit further in, which centres
        // the heap. Halving i gives neighbours the same colour, and the remainder is needed at the
        // top: row 2, fruit 4 gives 6, which wraps to 0.
        for (var row = 0; row < 3; row++)
            for (var i = 0; i < 9 - row * 2; i++)
                pen.Circle(
                    -.27 + row * .045 + i * .046, .075 + row * .035, .027, light.On(Fruits[(i / 2 + row * 2) % Fruits.Length]));
        pen.Fill(
            $"M-.54 .13C-.44 .06 -.3 .05 -.1 .05H.2C.34 .05 .44 .06 .52 .12C.46 0 .38 -.04 .24 -.04H-.26" +
            $"C-.4 -.04 -.48 .02 -.54 .13Z",
            hull);
        // This repeats the upper curve of the hull, so both paths must change together.
        pen.Stroke($"M-.54 .13C-.44 .06 -.3 .05 -.1 .05H.2C.34 .05 .44 .06 .52 .12", rim, .012);
        pen.Circle(-.4, .035, .016, 0xFFFFFF);
        pen.Circle(-.404, .035, .008, light.On(0x222A3A));
    }
}
