/*
 * Paints a desert from back to front: two hazy dunes, the great dune with its lit and dark slopes,
 * three camels on its crest, and two near dunes with ripples. The crest is a fixed list of points
 * that serves as the outline of the lit slope and, sorted into an edge, as the ground for the
 * camels. The local function At places points relative to the sun's side, so the dune mirrors with
 * it.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>Great dunes with sharp crests; a row of camels walks along one of them.</summary>
internal static class Caravan
{
    private static readonly Tone[] Cloths = [0xC8452F, 0x2F6FA8, 0x8E3B6A];

    public static void Draw(Land land)
    {
        var (sketch, hour, light, height) = (land.Sketch, land.Hour, land.Light, land.Height);
        var (middle, side) = (land.Width / 2, land.Side);
        Tone sand = light.Depth(land.Theme.Near, .06), far = light.Depth(land.Theme.Middle, .3);

        for (var i = 0; i < 2; i++)
            Edges.Dunes(land.Width, land.Horizon + 20 + i * 46, 110 - i * 20, 520 + i * 150, land.Random)
                .Fill(
                    sketch, land.Horizon + 300, Mix(Mix(far, hour.Haze, .2), hour.Shade, .05 + i * .07), Mix(sand, hour.Haze, .3));

        // The crest of the great dune rises away from the sun; what lies behind it is dark.
        Spot[] crest =
        [
            At(-6, .15), At(-1.6, .1), At(-.9, .082), At(-.5, .075), At(0, .068), At(.4, .052), At(.66, .03), At(.84, .008),
        ];
        var peak = crest[^1];
        sketch.Fill(
            $"M{At(-6, .6)}L{crest[0]}{crest}L{At(6, .34)}L{At(6, .6)}Z",
            Gradient.Down(peak.Y, land.Horizon + height * .4, new(0, Mix(sand, hour.Lit, .42)), new(.5, Mix(sand, hour.Lit, .12)), new(1, sand)));
        sketch.Fill(
            $"M{peak}C{At(.7, .08)} {At(.25, .1)} {At(.3, .17)}C{At(.34, .24)} {At(.9, .26)} {At(.75, .4)}L{At(6, .5)}" +
            $"L{At(6, .2)}Q{At(1.3, .14)} {peak}Z",
            Gradient.Down(peak.Y, land.Horizon + height * .4, new(0, Mix(sand, hour.Shade, .42)), new(1, Mix(sand, hour.Shade, .16))));

        // With the sun on the right the crest runs from right to left, so it is sorted to go from
        // left to right either way.
        var edge = new Edge([.. crest.OrderBy(point => point.X)]);
        var size = height * .1;
        for (var i = 2; i >= 0; i--)
        {
            // The camels stand at -1.07, .1 and 1.27 sizes from the middle. The right one is drawn
            // first.
            var x = middle + (i - .915) * size * 1.17;
            Camel.Draw(land.Pen(x, edge.At(x) + 6, size), light.On(Cloths[i]));
        }
        land.Top = land.Horizon - height * .16;

        for (var i = 0; i < 2; i++)
        {
            var near = Edges.Dunes(land.Width, land.Horizon + height * (.27 + i * .12), 120, 900 + i * 300, land.Random);
            near.Fill(
                sketch, land.Horizon + height * (.42 + i * .12), Mix(sand, hour.Lit, .3 - i * .12),
                Mix(sand, hour.Shade, .16 + i * .1));
            // Ripples lie 16, 32, 54, 82 and 116 below the crest, wider apart and fainter further
            // down.
            for (var k = 0; k < 5; k++)
                sketch.Stroke(
                    Outline.Along(near.Lowered(16 + k * (13 + k * 3)).Points), Mix(sand, hour.Shade, .3), 2.5, .2 - k * .03);
        }

        Spot At(double across, double down) => (middle - side * across * land.Frame / 2, land.Horizon + down * height);
    }
}
