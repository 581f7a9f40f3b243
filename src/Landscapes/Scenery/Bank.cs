/*
 * Draws a sloping bank with its road, grass and plants, and returns its edge to the caller. The
 * edge is made first, since the fill, the road, the grass and the plants all take their heights
 * from it. Painting then goes from the ground up: sand, bank, road, grass, and plants last. Index
 * 0 rises towards the land's side, any other index towards the opposite one.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A near bank that rises towards one side of the picture; the second one is the nearer.</summary>
internal static class Bank
{
    public static Edge Draw(Land land, double y, int index)
    {
        var (sketch, random, theme, hour, light) = (land.Sketch, land.Random, land.Theme, land.Hour, land.Light);
        var side = index == 0 ? land.Side : -land.Side;
        var noise = random.NextNoise();
        var edge = Edge.Across(land.Width, 12, x =>
        {
            var towards = side > 0 ? x / land.Width : 1 - x / land.Width;
            // The edge is sampled from 20 before the picture to beyond its far side, so towards
            // can be negative; raising that to 1.6 would give NaN, hence the lower limit of 0.
            return y - land.Height * .085 * Math.Pow(Math.Max(0, towards), 1.6) - 26 * noise.At(x / 170);
        });
        var near = light.Depth(theme.Near, .06);
        var tone = index == 0 ? Mix(near, hour.Haze, .06) : Mix(near, hour.Shade, .2);
        if (theme.Sand is { } sand && index == 0)
            edge.Lowered(-16).Fill(sketch, land.Height, Mix(light.Tinted(sand), hour.Lit, .3), light.Tinted(sand));
        edge.Fill(sketch, y + land.Height * .3, Mix(tone, hour.Lit, .34 - index * .1), Mix(tone, hour.Shade, .34), .35);
        if (theme.Road is { } road)
        {
            var (from, to) = side > 0 ? (.4, .62) : (.58, .34);
            Ground.Road(land, edge, land.Width * from, land.Width * to, y + land.Height * .13, 30 + index * 34, road);
        }
        Ground.Grass(land, edge, land.Height * .12, Mix(tone, hour.Lit, .5), index);

        var places = new List<double>();
        for (var i = 0; i < (index == 0 ? 9 : 6); i++)
        {
            // The power crowds plants towards the high side: a draw of .5 gives about .235, which
            // is .785 of the width when side is positive.
            var inwards = Math.Pow(random.Next(), 1.4) * .62;
            places.Add(land.Width * (side > 0 ? 1.02 - inwards : -.02 + inwards));
        }
        // A smaller Y is farther up the slope, so plants higher up are painted first and nearer
        // ones overlap them. The extra 10 sinks the foot into the ground.
        foreach (var x in places.OrderBy(edge.At))
            land.Plant(x, edge.At(x) + 10, (index == 0 ? 104 : 170) * (.75 + random.Next() * .5), .04 - .04 * index);
        return edge;
    }
}
