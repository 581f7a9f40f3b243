/*
 * Paints three hotels and a pyramid with its beam as a backdrop, then the sign on two poles:
 * board, round letters, words and star. The neon tones are used as they are, without light.On,
 * unlike the poles and the base of the walls.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>The lit sign that welcomes to a city of casinos; hotels in coloured light behind it.</summary>
internal static class NeonSign
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        Hotel(pen, -.62, .62, .2, 0xD24FB4);
        Hotel(pen, .5, .74, .17, 0x3FA8F0);
        Hotel(pen, .72, .5, .2, 0xF2A23C);
        pen.Fill($"M-.72 0L-.44 .42L-.16 0Z", Mix(light.On(0x3A3F66), 0x6C7BD0, .25));
        pen.Fill($"M-.44 .42L-.34 1.2L-.54 1.2Z", Gradient.Down(0, 1, new(0, 0xFFFFFF, .1), new(1, 0xFFFFFF, .4)), .5);
        pen.Stroke($"M-.72 0L-.44 .42L-.16 0", 0xF7D37A, .008);

        Tone pole = light.On(0x8796C8), red = 0xE8343F, gold = 0xFFC83C, white = 0xFFFDF2, blue = 0x2B62C8;
        pen.Glow(0, .62, .6, .5);
        pen.Rect(-.2, 0, .03, .92, pole);
        pen.Rect(.17, 0, .03, .92, pole);
        // One shape serves both frames and the board. The wide gold stroke lies under the narrower
        // red one, and the white fill then covers their inner halves, which leaves two thin rims
        // outside.
        var face = () => (Outline)$"M-.37 .6C-.2 .62 -.16 .83 0 .83C.16 .83 .2 .62 .37 .6C.24 .5 .2 .3 0 .28C-.2 .3 -.24 .5 -.37 .6Z";
        pen.Stroke(face(), gold, .05);
        pen.Stroke(face(), red, .026);
        pen.Fill(face(), white);
        // Seven discs for seven letters, centred on the fourth; the count must fit the word, as
        // the slice takes one letter per turn.
        for (var i = 0; i < 7; i++)
        {
            var x = (i - 3) * .068;
            pen.Circle(x, .86, .034, white);
            pen.Circle(x, .86, .034, red, .16);
            Lettering.Write(pen, "WELCOME"[i..(i + 1)], x, .84, .038, red, .2);
        }
        Lettering.Write(pen, "LAS", 0, .625, .105, red, .2);
        Lettering.Write(pen, "VEGAS", 0, .465, .125, red, .2);
        pen.Stroke($"M-.12 .4H.12M-.08 .365H.08", blue, .012);
        Star(pen, 0, .97, .085, gold);
        Star(pen, 0, .97, .05, red);
    }

    private static void Star(Pen pen, double x, double y, double r, Tone tone) => pen.Fill(
        Outline.Through(Enumerable.Range(0, 16).Select(i =>
        {
            // Of 16 points, every fourth reaches r, the even ones between reach .62r, and the odd
            // ones are notches at .36r: four long rays and four short.
            var (turn, reach) = (i * Math.PI / 8, i % 2 == 1 ? r * .36 : i % 4 == 0 ? r : r * .62);
            return new Spot(x + Math.Sin(turn) * reach, y + Math.Cos(turn) * reach);
        })),
        tone);

    private static void Hotel(Pen pen, double x, double height, double width, Tone neon)
    {
        var wall = Mix(pen.Light.On(0x3F4A86), neon, .22);
        pen.Rect(x - width / 2, 0, width, height, wall);
        pen.Rect(x - width / 2, height - .02, width, .02, neon);
        for (var row = .05; row < height - .05; row += .045)
            for (var i = 0; i < 4; i++)
                if (pen.Random.Next() < .7)
                    pen.Rect(x - width / 2 + width * (.12 + i * .21), row, width * .12, .022, 0xFFE39C, .85);
    }
}
