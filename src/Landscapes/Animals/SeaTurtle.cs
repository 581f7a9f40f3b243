/*
 * Paints a turtle through a Pen with its middle near 0 and heights growing upwards: far flippers,
 * head, belly, shell and near flipper, in that order.
 */
namespace Cardwise.Landscapes;

/// <summary>A sea turtle swimming to the left, in units of its own length.</summary>
internal static class SeaTurtle
{
    /// <summary>
    /// Centre and radius of each plate on the shell, three in the upper row and four in the lower.
    /// Draw flattens them to .72 of their radius in height.
    /// </summary>
    private static readonly (double X, double Y, double R)[] Plates =
    [
        (-.13, .1, .062), (.0, .115, .07), (.13, .1, .062), (-.2, .0, .045), (-.07, .01, .06), (.06, .01, .06), (.19, .0, .045),
    ];

    public static void Draw(Pen pen)
    {
        var light = pen.Light;
        Tone
            skin = light.On(0x8FBF6A), spot = light.On(0x4F8A52), shell = light.On(0x8A5A34), plate = light.On(0xC98B4A),
            belly = light.On(0xF3E2A8);
        // The two far flippers come first, in the darker spot colour, so that belly and shell
        // cover where they join.
        pen.Fill($"M.1 -.04C.2 -.16 .3 -.2 .36 -.17C.36 -.1 .26 -.04 .2 0Z", spot);
        pen.Fill($"M-.1 .02C-.06 .2 .04 .38 .14 .42C.16 .34 .06 .16 .04 .04Z", spot);
        pen.Fill($"M-.26 .06C-.34 .16 -.5 .17 -.53 .08C-.54 0 -.44 -.05 -.36 -.03L-.24 -.03Z", skin);
        pen.Circle(-.455, .095, .017, light.On(0x20303A));
        pen.Fill($"M-.28 -.02C-.2 -.12 .16 -.14 .32 -.01L.36 -.04L.31 .03Z", belly);
        pen.Fill($"M-.29 -.01C-.28 .16 -.12 .21 .02 .21C.18 .21 .28 .12 .32 0C.2 -.06 -.18 -.08 -.29 -.01Z", shell);
        foreach (var (x, y, r) in Plates) pen.Ellipse(x, y, r, r * .72, plate);
        // The near flipper follows the plates because it lies in front of the shell.
        pen.Fill($"M-.2 -.02C-.26 -.2 -.16 -.42 .02 -.5C.06 -.44 -.02 -.22 -.04 -.05Z", skin);
        foreach (var (x, y) in new[] { (-.13, -.14), (-.12, -.24), (-.06, -.34), (-.08, -.2), (-.4, .06), (-.36, .0) })
            pen.Circle(x, y, .018, spot);
    }
}
