/*
 * Paints a pedestal, a robed figure and a torch from the ground upwards, each shape over the ones
 * before it. Four tones are taken through the pen's light at the start and reused throughout. The
 * robe is shaded on the side that the light's Side selects, and the flame and its glow come last.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A green statue on a pedestal, a torch in its raised hand.</summary>
internal static class Colossus
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var bronze = light.On(0x8CCDB4);
        var bronzeShade = light.On(0x4C9286);
        var face = light.On(0xEBD5AC);
        var dark = light.On(0xB79A7C);
        pen.Fill($"M-.3 0L-.26 .07L.26 .07L.3 0Z", dark);
        pen.Rect(-.26, .06, .52, .028, face);
        pen.Fill($"M-.15 .085L-.125 .36L.125 .36L.15 .085Z", face);
        pen.Shade($"M-.15 .085L-.125 .36L-.03 .36L-.03 .085Z", dark, .55);
        pen.Rect(-.145, .36, .29, .03, face);
        pen.Rect(-.155, .2, .31, .02, face);
        foreach (var a in new double[] { -.07, 0, .07 })
            pen.Rect(a - .017, .25, .034, .08, dark, .9);
        pen.Fill(
            $"M-.088 .39C-.082 .52 -.078 .62 -.06 .735C-.035 .765 .035 .765 .055 .735C.074 .62 .084 .52 .092 .39Z",
            bronze);
        // Both branches follow one edge of the robe's outline above and come back along an inner
        // curve, so the shade never spills past the figure. A change to the outline's curve must
        // be repeated in both.
        if (light.Side > 0)
            pen.Fill(
                $"M-.088 .39C-.082 .52 -.078 .62 -.06 .735C-.045 .75 -.03 .757 -.015 .758C-.03 .63 -.02 .5 -.034 .39Z",
                bronzeShade, .75);
        else
            pen.Fill(
                $"M.092 .39C.084 .52 .074 .62 .055 .735C.04 .75 .03 .757 .012 .758C.026 .63 .018 .5 .036 .39Z",
                bronzeShade, .75);
        pen.Stroke($"M.01 .41C.02 .52 .034 .6 .04 .7M-.045 .41C-.04 .52 -.02 .6 .03 .66", bronzeShade, .007, .6);
        // The raised arm ends at (.084, .868), where the torch's grip begins; move them together
        // with the flame and the glow.
        pen.Stroke($"M.05 .725C.066 .78 .076 .82 .084 .868", bronze, .034);
        pen.Stroke($"M-.05 .7C-.085 .66 -.08 .63 -.05 .615", bronze, .03);
        pen.Fill($"M-.098 .6L-.056 .575L-.03 .66L-.07 .685Z", Mix(bronze, bronzeShade, .35));
        pen.Circle(0, .795, .031, bronze);
        // Seven rays fan out from -1.26 to 1.26 radians around (0, .803). The middle one runs from
        // .831 to .863, just clear of the head, whose top is at .826.
        for (var i = -3; i <= 3; i++)
        {
            var a = i * .42;
            var u = Math.Sin(a);
            var v = Math.Cos(a);
            pen.Stroke($"M{u * .028} {.803 + v * .028}L{u * .064} {.803 + v * .06}", bronze, .008);
        }
        pen.Fill($"M.06 .868L.11 .868L.1 .9L.07 .9Z", bronze);
        // The flame skips light.On, so it keeps its colour whatever the light.
        pen.Fill($"M.066 .9C.06 .94 .08 .95 .084 1C.112 .965 .112 .93 .104 .9Z", 0xFFC94D);
        pen.Glow(.085, .94, .3, .9);
    }
}
