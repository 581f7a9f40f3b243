/*
 * Draws the arch in the picture's own units, where y grows downwards: first the whole rock with
 * its opening, then a dark band along the inside of the opening that gives the stone its depth.
 */
namespace Cardwise.Landscapes;

/// <summary>A natural arch of red rock.</summary>
internal static class RockArch
{
    public static void Draw(Pen pen)
    {
        var (sketch, x, y, s) = pen;
        var light = pen.Light;
        var face = light.On(0xD9825A);
        var dark = light.On(0x8E4440);
        sketch.Fill(
            $"M{x - s * .9} {y}C{x - s * .86} {y - s * .7} {x - s * .5} {y - s * 1.02} {x} {y - s}" +
            $"C{x + s * .55} {y - s * .98} {x + s * .72} {y - s * .5} {x + s * .8} {y}H{x + s * .38}" +
            $"C{x + s * .4} {y - s * .5} {x + s * .2} {y - s * .68} {x - s * .04} {y - s * .66}" +
            $"C{x - s * .34} {y - s * .64} {x - s * .46} {y - s * .4} {x - s * .42} {y}Z",
            face);
        // The first curves repeat the edge of the opening above, so both must change together. The
        // band does not depend on light.Side and looks the same wherever the sun stands.
        sketch.Fill(
            $"M{x + s * .38} {y}C{x + s * .4} {y - s * .5} {x + s * .2} {y - s * .68} {x - s * .04} {y - s * .66}" +
            $"C{x - s * .34} {y - s * .64} {x - s * .46} {y - s * .4} {x - s * .42} {y}H{x - s * .56}" +
            $"C{x - s * .58} {y - s * .5} {x - s * .34} {y - s * .8} {x} {y - s * .78}" +
            $"C{x + s * .34} {y - s * .76} {x + s * .5} {y - s * .4} {x + s * .48} {y}Z",
            dark, .8);
    }
}
