/*
 * Paints the backdrop from far to near, so that nearer silhouettes cover the feet of those behind.
 * Draw decides how many ranges there are, lets the volcano replace the farthest one and may add a
 * strip of forest. Range turns an index into position, height and tone, then hands over to the
 * painter that the theme's Back names.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>The far silhouettes, each nearer one less hazy than the one behind it.</summary>
internal static class Ranges
{
    public static void Draw(Land land)
    {
        var (theme, plan) = (land.Theme, land.Plan);
        var overOpenSea = plan.Composition == 2;
        // A number in the plan wins, even 0. Otherwise composition 2 gets one range, or none for
        // hills and mesas, and other pictures get two for a skyline and three for the rest.
        var count = plan.Ranges ?? (overOpenSea ? theme.Back is "hills" or "mesa" ? 0 : 1 : theme.Back == "skyline" ? 2 : 3);
        if (plan.Volcano != VolcanoKind.None) Volcano.Draw(land);
        // With three ranges the distances are .74, .6 and .46; a volcano takes the place of index
        // 0, and the others keep their values.
        for (var i = plan.Volcano == VolcanoKind.None ? 0 : 1; i < count; i++) Range(land, i, .74 - .42 * i / count);

        if (theme.Back != "hills" || theme.Plants[0] == "acacia" || overOpenSea) return;
        var woods = land.Light.Depth(theme.Middle, .4);
        Edges.Forest(land.Width, land.Horizon + 26, land.Height * .035, 240, land.Random, 9)
            .Fill(land.Sketch, land.Horizon + 90, woods, Mix(woods, land.Hour.Haze, .5));
    }

    private static void Range(Land land, int index, double distance)
    {
        var y = land.Horizon + 10 + index * 14;
        var height = land.Height * (.17 - index * .035);
        var tone = land.Light.Depth(land.Theme.Far, distance);
        switch (land.Theme.Back)
        {
            case "alps":
                Alps.Draw(land, y, height * (index == 0 ? 1.35 : 1), 3 + index * 2, tone, distance, index);
                break;
            case "karst":
                Karst.Draw(land, y, height * 1.25, 4 + index, tone, land.Light.Depth(land.Theme.Middle, distance));
                break;
            case "mesa":
                TableMountains(land, y, height * .9, 3 + index, tone);
                break;
            case "skyline":
                Skyline.Draw(land, y, height * 1.2, tone);
                break;
            default:
                // Catches "hills" and also any name without a case of its own.
                Edges.Hills(land.Width, y, height * .95, 330 - index * 60, land.Random)
                    .Fill(land.Sketch, y + 70, tone, Mix(tone, land.Hour.Haze, .7));
                break;
        }
    }

    private static void TableMountains(Land land, double y, double height, int count, Tone tone)
    {
        var edge = Edges.Tables(land.Width, y, height, count, land.Random);
        edge.Fill(land.Sketch, y + 60, Mix(tone, land.Hour.Lit, .12), Mix(tone, land.Hour.Haze, .6));
        for (var i = 1; i < 4; i++)
        {
            // A layer of darker rock all along the walls.
            var top = y - height * (.22 + i * .17);
            // Y grows downwards, so Math.Max cuts off what rises above the layer's top. Where the
            // edge lies below the whole layer, both lines fall together and the band has no
            // thickness, which keeps it out of the gaps between the mountains.
            var upper = edge.Points.Select(point => new Spot(point.X, Math.Max(point.Y, top)));
            var lower = edge.Points.Reverse().Select(point => new Spot(point.X, Math.Max(point.Y, top + height * .05)));
            land.Sketch.Polygon([.. upper, .. lower], Mix(tone, land.Hour.Shade, .25), .35);
        }
    }
}
