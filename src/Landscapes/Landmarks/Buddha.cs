/*
 * Paints a seated figure from the base up: plinth, petals, body, then head and face. Both Draw
 * overloads lead to the same shapes and differ in who picks the two metal tones. Shade falls on
 * the side away from the sun.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A seated bronze figure on a lotus.</summary>
internal static class Buddha
{
    public static void Draw(Pen pen) => Draw(pen, 0x8DB39A, 0x4C7A74);

    /// <summary>
    /// Pass the tones as they look in plain daylight, since light.On is applied here.
    /// </summary>
    public static void Draw(Pen pen, Tone metal, Tone shaded)
    {
        var light = pen.Light;
        var bronze = light.On(metal);
        var bronzeShade = light.On(shaded);
        var stone = light.On(0xE9DCC2);
        var m = -light.Side;
        pen.Rect(-.62, 0, 1.24, .08, stone);
        pen.Rect(-.54, .08, 1.08, .05, Mix(stone, bronzeShade, .3));
        // Petals are .124 wide at steps of .115, so neighbours overlap. The test is for != 0
        // because -3 % 2 is -1 in C#.
        for (var i = -4; i <= 4; i++)
            pen.Fill(
                $"M{i * .115 - .062} .13C{i * .115 - .07} .2 {i * .115 - .03} .235 {i * .115} .25" +
                $"C{i * .115 + .03} .235 {i * .115 + .07} .2 {i * .115 + .062} .13Z",
                i % 2 != 0 ? Mix(bronze, bronzeShade, .3) : bronze);
        pen.Fill(
            $"M-.46 .24C-.5 .36 -.34 .38 -.24 .38C-.26 .5 -.25 .62 -.14 .68L.14 .68C.25 .62 .26 .5 .24 .38" +
            $"C.34 .38 .5 .36 .46 .24Z",
            bronze);
        // The outer edge repeats the body's curve, mirrored by m; a change to one needs the same
        // change in the other.
        pen.Fill(
            $"M{m * .46} .24C{m * .5} .36 {m * .34} .38 {m * .24} .38C{m * .26} .5 {m * .25} .62 {m * .14} .68L{m * .04} .68" +
            $"C{m * .1} .5 {m * .06} .36 {m * .1} .24Z",
            bronzeShade, .42);
        pen.Stroke($"M-.2 .56C-.16 .44 -.1 .37 0 .36C.1 .37 .16 .44 .2 .56", bronzeShade, .014, .7);
        pen.Ellipse(0, .35, .09, .035, Mix(bronze, 0xFFFFFF, .25));
        pen.Rect(-.04, .66, .08, .05, bronze);
        pen.Ellipse(0, .79, .098, .115, bronze);
        pen.Ellipse(m * .04, .79, .058, .11, bronzeShade, .35);
        pen.Circle(0, .905, .045, Mix(bronzeShade, bronze, .3));
        // The hair goes over the top of the head, so it must follow the face; eyes and mouth lie
        // below it.
        pen.Ellipse(0, .86, .1, .055, Mix(bronzeShade, bronze, .3));
        pen.Stroke($"M-.05 .79L-.02 .786M.02 .786L.05 .79M-.02 .745C-.01 .738 .01 .738 .02 .745", bronzeShade, .009);
        pen.Stroke($"M-.102 .8L-.102 .735M.102 .8L.102 .735", bronze, .022);
        pen.Glow(0, .5, .6, .4);
    }
}
