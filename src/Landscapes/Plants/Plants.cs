/*
 * Draws one plant as a few flat shapes on the land's sketch. Draw gets a lit and a dark tone from
 * Tones and passes both to the method chosen by the plant's name. Where a lit shape overlaps a
 * dark one, the dark one is painted first, so the order of calls matters. Shapes scale with the
 * height, and y grows downwards, so y - h lies one height above the foot. The side acts as a
 * factor: -1 puts the light on the left, 1 on the right.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>Trees, bushes and cacti: a dark form with a lit side. The given point is the middle of the foot.</summary>
internal static class Plants
{
    /// <summary>
    /// Along runs from -1 on the left to 1 on the right, and a negative Up lifts the frond. Order
    /// counts: Palm lets only the first six catch the light and paints the last two over them in
    /// the dark tone.
    /// </summary>
    private static readonly (double Along, double Up, double Hang)[] Fronds =
    [
        (-1, -.05, .3), (-.82, -.42, .12), (-.35, -.62, -.1), (.3, -.62, -.1),
        (.8, -.42, .12), (1, -.02, .32), (-.6, .22, .42), (.62, .24, .42),
    ];

    public static void Draw(Land land, string plant, double x, double y, double height, double distance)
    {
        var (lit, dark) = Tones(land, plant, distance);
        var (sketch, side) = (land.Sketch, land.Side);
        // The names are matched exactly; one that is not listed here draws nothing.
        switch (plant)
        {
            case "pine": Pine(sketch, x, y, height, lit, dark, side); break;
            case "cypress": Cypress(sketch, x, y, height, lit, dark, side); break;
            case "round": RoundTree(sketch, x, y, height, lit, dark, side); break;
            // Bush takes its height as half its width too, so a height of 100 becomes 30 and gives
            // a bush 60 wide.
            case "bush": Bush(sketch, x, y, height * .3, lit, dark, side); break;
            case "palm": Palm(sketch, x, y, height, lit, dark, side); break;
            case "acacia": Acacia(sketch, x, y, height, lit, dark, side); break;
            case "cactus": Cactus(sketch, x, y, height, lit, dark, side); break;
            case "blossom": Blossom(sketch, x, y, height, lit, dark, side); break;
        }
    }

    /// <summary>
    /// The order of the tests decides: cactus and cypress return first and so keep their own greens
    /// in a snowy theme, and snow comes before any bloom colour.
    /// </summary>
    private static (Tone Lit, Tone Dark) Tones(Land land, string plant, double distance)
    {
        var (theme, hour, light) = (land.Theme, land.Hour, land.Light);
        if (plant == "cactus") return (light.Depth(0x8DB26A, distance), light.Depth(0x3F7A56, distance));
        if (plant == "cypress")
            return (Mix(light.Depth(0x4A7F4A, distance), hour.Lit, .2), Mix(light.Depth(0x2E6243, distance), hour.Shade, .2));
        if (theme.Snow) return (Mix(light.Depth(0xF4FAFF, distance), hour.Lit, .15), light.Depth(0x3F6F8C, distance));
        // Without a bloom colour the leaves take the theme's near ground colour. Blossom gets a
        // weaker share of shade, .14 instead of .34, so its dark side stays closer to the petals.
        var leaves = light.Depth(theme.Bloom ?? theme.Near, distance);
        return (Mix(leaves, hour.Lit, .3), Mix(leaves, hour.Shade, theme.Bloom == null ? .34 : .14));
    }
    private static void Pine(Sketch sketch, double x, double y, double h, Tone lit, Tone dark, int side)
    {
        const int tiers = 4;
        // The trunk starts .12h above the foot, a little higher than the lowest hem at .1h, so the
        // needles painted next cover its top and leave no gap.
        sketch.Rect(x - h * .025, y - h * .12, h * .05, h * .13, dark);
        // Each half is its own polygon from the tip down one side and back to the middle. Exactly
        // one half is lit, which needs a side of -1 or 1.
        foreach (var half in (int[])[-1, 1])
        {
            var points = new List<Spot> { (x, y - h) };
            for (var tier = 1; tier <= tiers; tier++)
            {
                // With h = 100 the first hem lies 77.5 above the foot and reaches 8.3 outwards;
                // the fourth lies 10 above it and reaches 18. Between tiers the line steps back to
                // half the reach and 2 upwards, which makes the notch.
                var hem = y - h + h * .9 * tier / tiers;
                var reach = half * h * .18 * (.28 + .72 * tier / tiers);
                points.Add((x + reach, hem));
                if (tier < tiers) points.Add((x + reach * .5, hem - h * .02));
            }
            points.Add((x, y - h * .1));
            sketch.Polygon([.. points], half == side ? lit : dark);
        }
    }

    private static void Cypress(Sketch sketch, double x, double y, double h, Tone lit, Tone dark, int side)
    {
        var w = h * .13;
        sketch.Fill(
            $"M{x} {y - h}C{x + w} {y - h * .6} {x + w * 1.1} {y - h * .2} {x + w * .3} {y}L{x - w * .3} {y}" +
            $"C{x - w * 1.1} {y - h * .2} {x - w} {y - h * .6} {x} {y - h}Z",
            dark);
        // Multiplying the x offsets by side mirrors this path, so one outline serves both
        // directions; its inner line stays off the middle to make the lit part a curved sliver.
        sketch.Fill(
            $"M{x} {y - h}C{x + side * w} {y - h * .6} {x + side * w * 1.1} {y - h * .2} {x + side * w * .3} {y}L{x} {y}" +
            $"C{x + side * w * .3} {y - h * .3} {x + side * w * .2} {y - h * .6} {x} {y - h}Z",
            lit);
    }

    private static void RoundTree(Sketch sketch, double x, double y, double h, Tone lit, Tone dark, int side)
    {
        var r = h * .34;
        sketch.Rect(x - h * .035, y - h * .4, h * .07, h * .42, dark);
        sketch.Circle(x - r * .5, y - h * .48, r * .72, dark);
        sketch.Circle(x + r * .5, y - h * .5, r * .74, dark);
        sketch.Circle(x, y - h * .68, r, dark);
        sketch.Circle(x + side * r * .22, y - h * .74, r * .74, lit);
        sketch.Circle(x + side * r * .62, y - h * .54, r * .5, lit);
    }

    private static void Bush(Sketch sketch, double x, double y, double h, Tone lit, Tone dark, int side)
    {
        sketch.Fill(
            $"M{x - h} {y}C{x - h} {y - h * .6} {x - h * .5} {y - h * .75} {x - h * .3} {y - h * .62}" +
            $"C{x - h * .1} {y - h * 1.05} {x + h * .5} {y - h} {x + h * .5} {y - h * .55}" +
            $"C{x + h * .9} {y - h * .6} {x + h} {y - h * .2} {x + h} {y}Z",
            dark);
        sketch.Circle(x + side * h * .3, y - h * .52, h * .3, lit, .8);
    }

    private static void Palm(Sketch sketch, double x, double y, double h, Tone lit, Tone dark, int side)
    {
        // The trunk leans away from the light. With h = 100 and side 1 the crown sits 12 to the
        // left of the foot and 72 above it.
        var lean = -side * h * .12;
        var (topX, topY) = (x + lean, y - h * .72);
        sketch.Fill(
            $"M{x - h * .035} {y}Q{x + lean * .1} {y - h * .4} {topX - h * .012} {topY}" +
            $"L{topX + h * .012} {topY}Q{x + lean * .1 + h * .045} {y - h * .4} {x + h * .035} {y}Z",
            dark);
        for (var i = 0; i < Fronds.Length; i++)
        {
            var (along, up, hang) = Fronds[i];
            // The tip uses Up and Hang together, the bend only Up, so a frond arches before it
            // falls. For the first one at h = 100 the bend is 11.1 above the crown and the tip 9.5
            // below it.
            var (endX, endY) = (topX + along * h * .38, topY + (up + hang) * h * .38);
            var (bendX, bendY) = (topX + along * h * .2, topY + (up - .32) * h * .3);
            sketch.Fill(
                $"M{topX} {topY}Q{bendX} {bendY} {endX} {endY}Q{bendX + along * h * .02} {bendY + h * .12} {topX} {topY + h * .03}Z",
                along * side > 0 && i < 6 ? lit : dark);
        }
    }

    private static void Acacia(Sketch sketch, double x, double y, double h, Tone lit, Tone dark, int side)
    {
        sketch.Stroke(
            $"M{x} {y}Q{x} {y - h * .4} {x - h * .22} {y - h * .72}M{x} {y - h * .25}" +
            $"Q{x + h * .06} {y - h * .5} {x + h * .26} {y - h * .74}",
            dark, h * .045);
        // The lit ellipse is flatter, narrower and slightly raised, so a dark rim remains under
        // each crown. The highest crown comes last and covers the inner ends of the other two.
        foreach (var (dx, dy, rx) in new (double, double, double)[] { (-.26, -.76, .34), (.28, -.8, .36), (0, -.9, .4) })
        {
            sketch.Ellipse(x + dx * h, y + dy * h, rx * h, h * .085, dark);
            sketch.Ellipse(x + (dx + side * .05) * h, y + (dy - .022) * h, rx * h * .84, h * .05, lit);
        }
    }

    private static void Cactus(Sketch sketch, double x, double y, double h, Tone lit, Tone dark, int side)
    {
        var s = h * .15;
        sketch.Stroke(
            $"M{x} {y}V{y - h}M{x} {y - h * .38}H{x - h * .26}V{y - h * .72}M{x} {y - h * .28}H{x + h * .24}V{y - h * .56}",
            dark, s);
        // The light runs along the trunk only. It lies between .04 and .36 of the stroke width
        // from the middle, inside the trunk's half width of .5.
        sketch.Stroke($"M{x + side * s * .2} {y - 4}V{y - h}", lit, s * .32, .8);
    }

    private static void Blossom(Sketch sketch, double x, double y, double h, Tone lit, Tone dark, int side)
    {
        // The dark tone also fills the crown, so the trunk is mixed with a colour of its own to
        // stand out from it.
        sketch.Stroke(
            $"M{x} {y}Q{x + h * .03} {y - h * .3} {x - h * .12} {y - h * .55}M{x + h * .01} {y - h * .25}" +
            $"L{x + h * .16} {y - h * .55}",
            Mix(dark, 0x3A2740, .6), h * .05);
        var r = h * .26;
        foreach (var (dx, dy, k) in new (double, double, double)[]
        {
            (-.24, -.56, .9), (.24, -.58, .95), (0, -.76, 1.1), (-.34, -.7, .6), (.34, -.74, .62)
        })
            sketch.Circle(x + dx * h, y + dy * h, r * k, dark);
        foreach (var (dx, dy, k) in new (double, double, double)[] { (-.2, -.62, .55), (.26, -.66, .6), (.02, -.84, .75) })
            sketch.Circle(x + (dx + side * .05) * h, y + dy * h, r * k, lit);
    }
}
