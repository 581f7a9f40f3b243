/*
 * Draws a hall and a clock tower with one pen, in coordinates that start at the middle of the foot
 * and grow upwards. The tones first go through the pen's light; then the shapes go down from back
 * to front, since later ones cover earlier ones. The sign of the light's Side decides on which
 * side of the tower the hall stands.
 */
namespace Cardwise.Landscapes;

/// <summary>A long hall with a clock tower.</summary>
internal static class ClockTower
{
    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        var face = light.On(0xE9CB95);
        var dark = light.On(0xB08A63);
        var slate = light.On(0x5E7A92);
        var m = light.Side;
        // The hall is .6 wide and starts just past the tower's edge at .088, so it spans .09 to
        // .69 or -.69 to -.09.
        var left = m > 0 ? .09 : -.69;
        pen.Rect(left, 0, .6, .235, face);
        pen.Rect(left, 0, .6, .235, dark, .3);
        pen.Fill($"M{left} .235L{left + .03} .29L{left + .57} .29L{left + .6} .235Z", slate);
        for (var i = 0; i < 9; i++)
        {
            var a = left + .034 + i * .0665;
            pen.Rect(a - .012, .04, .024, .06, light.Window);
            pen.Rect(a - .012, .13, .024, .07, light.Window);
            // Even bays add a pointed turret, five for nine bays. Its axis lies .033 left of the
            // windows, half a bay, so it stands between them.
            if (i % 2 == 0)
                pen.Fill($"M{a - .045} .235L{a - .045} .3L{a - .033} .35L{a - .021} .3L{a - .021} .235Z", face);
        }
        pen.Rect(-.088, 0, .176, .665, face);
        pen.Half(-.088, 0, .176, .665, dark, .45);
        foreach (var a in new[] { -.056, -.019, .019, .056 })
        {
            pen.Rect(a - .008, .05, .016, .25, dark, .7);
            pen.Rect(a - .008, .34, .016, .27, dark, .7);
        }
        pen.Rect(-.1, .64, .2, .03, face);
        pen.Rect(-.104, .67, .208, .155, face);
        pen.Half(-.104, .67, .208, .155, dark, .35);
        pen.Circle(0, .747, .066, dark);
        // The dial's radius is .008 less than the dark disc's, which leaves a rim. With lamps lit
        // it takes a fixed colour that does not pass through light.On.
        pen.Circle(0, .747, .058, light.Lamps > 0 ? 0xFFF3C8 : light.On(0xFFFDF6));
        pen.Stroke($"M0 .747L0 .788M0 .747L.026 .733", light.On(0x3C4668), .01);
        pen.Rect(-.112, .822, .224, .02, face);
        pen.Fill($"M-.09 .842L-.062 .885L.062 .885L.09 .842Z", slate);
        pen.Rect(-.055, .885, .11, .032, light.Window);
        pen.Fill($"M-.062 .915L0 1.03L.062 .915Z", slate);
        pen.Shade($"M-.062 .915L0 1.03L0 .915Z", light.Shade, .25);
        pen.Stroke($"M0 1.02L0 1.07", light.On(0xE8B04A), .009);
        foreach (var a in new[] { -.098, .098 })
            pen.Fill($"M{a - .012} .83L{a} .9L{a + .012} .83Z", face);
        pen.Glow(0, .747, .34, .6);
    }
}
