using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A white lion with the body and tail of a fish on a plinth in a bay; a jet of water falls from its mouth into the waves.</summary>
internal static class WaterLion
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        Tone white = light.On(0xFFFCF4), grey = light.On(0xC2BAB4), deep = Mix(light.On(0x7C7680), light.Shade, .1);

        pen.Ellipse(.06, -.07, .56, .05, 0xFFFFFF, .5);
        pen.Fill($"M-.36 .05L-.32 -.08C-.1 -.11 .24 -.11 .44 -.08L.48 .05Z", Mix(grey, deep, .3));
        pen.Ellipse(.06, .05, .42, .045, grey);

        // The tail curls up behind the body and ends in a fin.
        pen.Fill(
            $"M.06 .06C.3 .02 .5 .06 .52 .24C.53 .3 .5 .36 .46 .4L.4 .37C.44 .3 .42 .22 .34 .21C.26 .2 .2 .24 .14 .3Z",
            Mix(white, grey, .35));
        pen.Fill(
            $"M.39 .36C.34 .42 .3 .5 .32 .58C.38 .56 .42 .52 .45 .47C.5 .52 .56 .54 .63 .53C.62 .45 .56 .38 .47 .36Z", white);
        pen.Stroke($"M.42 .4L.35 .54M.45 .41L.46 .46M.47 .4L.59 .5", grey, .014);

        // The body under scales.
        pen.Fill($"M-.16 .54C-.27 .4 -.28 .2 -.2 .06H.24C.34 .2 .34 .4 .22 .56Z", white);
        pen.Fill(light.Side > 0 ? (Outline)$"M-.16 .54C-.27 .4 -.28 .2 -.2 .06H-.06C-.12 .2 -.12 .4 -.04 .54Z" : $"M.22 .56C.34 .4 .34 .2 .24 .06H.1C.18 .2 .18 .4 .1 .56Z", grey, .45);
        for (var row = 0; row < 5; row++)
            for (var i = 0; i < 5; i++)
            {
                double x = -.2 + i * .088 + row % 2 * .044, y = .13 + row * .075;
                pen.Stroke($"M{x} {y}Q{x + .044} {y - .066} {x + .088} {y}", grey, .015);
            }

        // The mane: pointed locks that fall back from the face, the far ones first.
        foreach (var (length, tone) in new[] { (.36, grey), (.28, Mix(grey, white, .5)) })
            for (var i = 0; i < 11; i++)
            {
                var angle = 1.62 - i * .38;
                double u = Math.Cos(angle), v = Math.Sin(angle), x = .0 + u * .08, y = .74 + v * .1;
                pen.Fill(
                    $"M{x - v * .085} {y + u * .085}" +
                    $"Q{x + u * length * .7 - v * .07} {y + v * length * .7 + u * .07} {x + u * length} {y + v * length - .07}" +
                    $"Q{x + u * length * .5 + v * .07} {y + v * length * .5 - u * .07} {x + v * .085} {y - u * .085}Z",
                    tone);
            }

        // The face from the side: a steep brow, a broad muzzle, an open mouth.
        pen.Fill(
            $"M.1 .92C.02 .98 -.1 .98 -.16 .91C-.19 .88 -.19 .85 -.21 .83L-.31 .795C-.36 .78 -.37 .73 -.34 .7L-.33 .665" +
            $"L-.19 .655L-.18 .62L-.29 .6" +
            $"C-.3 .55 -.24 .51 -.16 .52C-.04 .52 .06 .58 .1 .68Z",
            white);
        pen.Fill($"M-.33 .665L-.17 .655L-.17 .615L-.29 .6C-.31 .62 -.32 .64 -.33 .665Z", deep);
        pen.Circle(.05, .915, .045, white);
        pen.Circle(.05, .912, .024, grey);
        pen.Fill($"M-.36 .775C-.37 .75 -.36 .73 -.34 .725L-.3 .76Z", deep);
        pen.Ellipse(-.135, .83, .026, .018, deep);
        pen.Stroke($"M-.19 .86C-.15 .885 -.11 .88 -.08 .86M-.2 .73C-.14 .72 -.1 .69 -.09 .64", grey, .018);

        pen.Stroke($"M-.28 .635C-.6 .7 -.84 .44 -.9 -.13", Mix(0xFFFFFF, light.On(0x9FDCEC), .3), .075, .9);
        pen.Stroke($"M-.3 .65C-.58 .7 -.8 .44 -.87 -.08", 0xFFFFFF, .03);
        pen.Ellipse(-.9, -.14, .2, .04, 0xFFFFFF, .55);
        pen.Ellipse(-.9, -.13, .11, .036, 0xFFFFFF, .9);
    }
}
