/*
 * Draws the long front with its windows first, then the portico over its middle, the flag above,
 * and the flower bed with its fountain at negative heights, which puts them in front of the foot
 * of the palace. The portico's wall hides part of the front, so it has to follow it.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A white palace with columns and a flag.</summary>
internal static class Palace
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var face = light.On(0xFFFBF1);
        var dark = light.On(0xC9BDB2);
        var slate = light.On(0x8FA3B8);
        pen.Rect(-1.5, 0, 3, .5, face);
        pen.Half(-1.5, 0, 3, .5, dark, .22);
        pen.Rect(-1.54, .49, 3.08, .05, dark);
        pen.Rect(-1.46, .54, 2.92, .06, face);
        for (var i = 0; i < 15; i++)
        {
            var a = -1.4 + i * .2;
            // Leaves out the five window axes from -.4 to .4, which the portico covers; .42
            // instead of .4 leaves room for rounding.
            if (Math.Abs(a) < .42)
                continue;
            pen.Rect(a - .035, .08, .07, .13, light.Window);
            pen.Rect(a - .035, .29, .07, .13, light.Window);
        }
        pen.Rect(-.46, 0, .92, .62, face);
        pen.Fill($"M-.52 .62L0 .86L.52 .62Z", face);
        pen.Fill($"M-.36 .645L0 .8L.36 .645Z", dark, .7);
        for (var i = 0; i < 6; i++)
        {
            var a = -.4 + i * .16;
            pen.Rect(a - .026, .04, .052, .55, face);
            pen.Rect(light.Side > 0 ? a - .026 : a, .04, .026, .55, dark, .6);
            // Six columns have five gaps. The one after i = 2 starts at -.08 + .046 = -.034 and is
            // .068 wide, so it sits exactly in the middle and gets the different tone of the door.
            if (i < 5)
                pen.Rect(a + .046, .06, .068, .5, i == 2 ? Mix(slate, light.Shade, .4) : Mix(dark, light.Shade, .3), .7);
        }
        pen.Rect(-.5, .58, 1, .05, dark);
        pen.Rect(-.6, -.01, 1.2, .05, dark);
        pen.Stroke($"M0 .86L0 1.12", light.On(0x7C8696), .012);
        // Stripes are .027 high but .026 apart, so no seam shows between them. The blue field
        // starts at 1.008, the foot of the fourth stripe.
        for (var i = 0; i < 7; i++) pen.Rect(.006, .93 + i * .026, .3, .027, light.On(i % 2 == 0 ? 0xE0483E : 0xFFFFFF));
        pen.Rect(.006, 1.008, .13, .104, light.On(0x2F5DA8));

        // A round bed of flowers and a fountain on the lawn.
        pen.Ellipse(0, -.16, .52, .07, light.On(0xE2574C));
        pen.Ellipse(0, -.165, .44, .055, light.On(0x5FA65A));
        pen.Ellipse(0, -.165, .3, .038, face);
        pen.Ellipse(0, -.167, .26, .028, light.On(0x6FC8E4));
        pen.Stroke($"M0 -.16C-.01 .04 -.1 .02 -.12 -.15M0 -.16C.01 .04 .1 .02 .12 -.15M0 -.16L0 .03", 0xFFFFFF, .018, .85);
        pen.Glow(0, .3, 1.2, .35);
    }
}
