/*
 * Paints a view in one-point perspective from back to front: woods, lawn, the paved axis, the
 * landmark and the rows of trees. Strip, Pool and Joints measure widths as a share of the distance
 * below the horizon, so their edges all run towards one point at the landmark's x on the horizon.
 * Draw picks the pool, road or lawn from the plan's axis. The random draws are shared, so the
 * glints of a pool change the trees that come after it.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>Composition 4: a park or square; a pool, a road or a lawn between rows of trees leads to the landmark.</summary>
internal static class Avenue
{
    /// <summary>
    /// The rows stand at seven depths, from .1 to about .42 of the height below the horizon, each
    /// 1.27 times the last. Distance from the axis and size grow with the depth, and the innermost
    /// row at 1.9 times the depth stays clear of the paving at .62.
    /// </summary>
    public static void Draw(Land land, double landmarkX, string landmark)
    {
        var (sketch, theme, hour, light) = (land.Sketch, land.Theme, land.Hour, land.Light);
        var near = light.Depth(theme.Near, .06);
        var far = land.Horizon + 6;
        var foot = land.Horizon + land.Height * .046;

        var woods = light.Depth(theme.Middle, .3);
        Edges.Forest(land.Width, far + 34, land.Height * .022, 240, land.Random, 11)
            .Fill(sketch, foot, woods, Mix(woods, hour.Haze, .3));
        sketch.Rect(0, far + 36, land.Width, land.Height, Gradient.Down(
            far, land.Height, new(0, Mix(Mix(near, hour.Haze, .3), hour.Lit, .25)), new(.3, Mix(near, hour.Lit, .16)), new(1, Mix(near, hour.Shade, .3))));

        var paving = light.Tinted(theme.Sand ?? 0xEBDCC0);
        Strip(land, landmarkX, foot, .62, Mix(paving, hour.Lit, .3), Mix(paving, hour.Shade, .2));
        switch (land.Plan.Axis)
        {
            case "pool": Pool(land, landmarkX, foot); break;
            case "road": Joints(land, landmarkX, foot, Mix(paving, hour.Shade, .35)); break;
            default: Strip(land, landmarkX, foot, .42, Mix(near, hour.Lit, .36), Mix(near, hour.Shade, .1)); break;
        }

        var room = land.Height * Landmark.Get(landmark).Room;
        // Runs a full picture width to both sides, as the landmark may stand off the middle; trees
        // may therefore land outside the picture.
        for (var x = room * 1.15 + 30; x < land.Width; x += 50 + land.Random.Next() * 24)
            foreach (var side in (int[])[-1, 1]) land.Plant(landmarkX + side * x, foot + 2, 70 + land.Random.Next() * 26, .2);
        // Comes after the trees beside it and before the rows, which stand nearer to the viewer.
        land.PlaceLandmark(landmark, landmarkX, foot + 4);

        // Both rows run towards the point where the axis ends; they leave the landmark free.
        for (var away = .1; away < .42; away *= 1.27)
            for (var row = 3; row >= 0; row--)
                foreach (var side in (int[])[-1, 1])
                    land.Plant(
                        landmarkX + side * land.Height * away * (1.9 + row * 1.3), land.Horizon + land.Height * away,
                        land.Height * away * .62 * (.92 + land.Random.Next() * .16), Math.Max(0, .2 - away * .7));
    }

    /// <summary>A strip along the axis, its half width as a part of its distance below the horizon.</summary>
    private static void Strip(Land land, double x, double top, double half, Tone far, Tone near)
    {
        // With a half of .62, an edge 500 below the horizon lies 310 from the axis.
        double from = (top - land.Horizon) * half, to = (land.Height - land.Horizon) * half;
        land.Sketch.Polygon(
            [(x - from, top), (x + from, top), (x + to, land.Height), (x - to, land.Height)], Gradient.Down(top, land.Height, new(0, far), new(1, near)));
    }

    private static void Pool(Land land, double x, double foot)
    {
        var (hour, water) = (land.Hour, land.Light.Tinted(land.Theme.Water ?? 0x3E9DB8));
        var top = foot + land.Height * .016;
        // The rim starts 4 above the water and is wider by .06 of the distance, so it frames the
        // pool painted over it.
        Strip(land, x, top - 4, .4, Mix(land.Light.On(0xFFF4E0), hour.Lit, .2), land.Light.On(0xD8C8B0));
        Strip(land, x, top, .34, Mix(water, hour.Sky[3], .6), Mix(water, hour.Shade, .3));
        for (var i = 0; i < 26; i++)
        {
            // The power packs the glints closely at the far end and spreads them towards the
            // viewer.
            var y = top + 8 + Math.Pow(i / 26.0, 1.5) * land.Height * .4;
            var reach = (y - land.Horizon) * .34;
            var w = reach * (.2 + land.Random.Next() * .5);
            // The scatter shrinks by the glint's own width, so its ends stay within .95 of the
            // water's half width.
            land.Sketch.Rect(x + (land.Random.Next() - .5) * (reach * 1.9 - w) - w / 2, y, w, 2 + i * .14, 0xFFFFFF, .3, 2);
        }
    }

    private static void Joints(Land land, double x, double foot, Tone joint)
    {
        for (var i = 0; i < 15; i++)
        {
            var y = foot + (land.Height - foot) * Math.Pow(i / 15.0, 1.9);
            // The same .62 as the paving, so the cross joints end at its edges.
            var reach = (y - land.Horizon) * .62;
            land.Sketch.Stroke($"M{x - reach} {y}H{x + reach}", joint, 1.5 + i * .16, .26);
        }
        for (var i = -2; i <= 2; i++)
            land.Sketch.Stroke(
                $"M{x + (foot - land.Horizon) * .2 * i} {foot}L{x + (land.Height - land.Horizon) * .2 * i} {land.Height}",
                joint, 2.5, .24);
    }
}
