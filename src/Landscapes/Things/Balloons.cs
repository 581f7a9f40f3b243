/*
 * Places one balloon for each pair in Colours and paints it in shares of its radius r, so all
 * parts scale together. Draw turns shares of the picture into a centre and a radius; Balloon then
 * layers the envelope, its middle panel, a gleam on the light's side, the ropes and the basket.
 */
namespace Cardwise.Landscapes;

/// <summary>Three hot-air balloons, smaller the higher they fly.</summary>
internal static class Balloons
{
    private static readonly (Tone Side, Tone Middle)[] Colours = [(0xF0665A, 0xFFD28A), (0xFFB43E, 0xFFF0CF), (0x4AA3D8, 0xEAF6FF)];

    /// <summary>The first one flies at <paramref name="x"/>, the others towards the nearer side of the picture.</summary>
    public static void Draw(Land land, double x, double lowest, double step)
    {
        // The radii are 46, 33 and 20. A fourth pair of colours would give 7, and a fifth a
        // negative radius.
        for (var i = 0; i < Colours.Length; i++)
        {
            // With x = .7 the places are .7, .75 and .8 of the width, with x = .3 they are .3, .25
            // and .2; the middle one also moves 40 to the right.
            var at = x > .5 ? x + i * .05 : x - i * .05;
            var y = land.Horizon - land.Height * (lowest + i * step) + land.Details.Next() * 20;
            Balloon(land, land.Width * at + (i == 1 ? 40 : 0), y, 46 - i * 13, Colours[i]);
        }
    }

    private static void Balloon(Land land, double x, double y, double r, (Tone Side, Tone Middle) colours)
    {
        var (sketch, light) = (land.Sketch, land.Light);
        sketch.Fill(
            $"M{x - r} {y}A{r} {r} 0 0 1 {x + r} {y}Q{x + r * .95} {y + r * .7} {x + r * .24} {y + r * 1.36}" +
            $"H{x - r * .24}Q{x - r * .95} {y + r * .7} {x - r} {y}Z",
            light.On(colours.Side));
        sketch.Fill(
            $"M{x - r * .5} {y}Q{x - r * .46} {y - r * .86} {x} {y - r}Q{x + r * .46} {y - r * .86} {x + r * .5} {y}" +
            $"Q{x + r * .44} {y + r * .74} {x + r * .12} {y + r * 1.36}H{x - r * .12}Q{x - r * .44} {y + r * .74} {x - r * .5} {y}Z",
            light.On(colours.Middle));
        sketch.Ellipse(x + light.Side * r * .5, y - r * .35, r * .2, r * .42, 0xFFFFFF, .28);
        sketch.Stroke(
            $"M{x - r * .2} {y + r * 1.36}L{x - r * .13} {y + r * 1.66}M{x + r * .2} {y + r * 1.36}L{x + r * .13} {y + r * 1.66}",
            light.On(0x7A5238), r * .03);
        // The basket starts at 1.64 * r and the ropes end at 1.66 * r, so the basket hides their
        // ends.
        sketch.Rect(x - r * .18, y + r * 1.64, r * .36, r * .26, light.On(0x8E5C3A), 1, r * .06);
    }
}
