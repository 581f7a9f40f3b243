/*
 * Builds the canyon from a table of rock layers and a table of spurs, painting from far to near.
 * Draw lays the ground, lets FarRim add the plateau, then goes through Spurs by index: the buttes
 * follow the second spur, and the river comes before the third so that later spurs can cover it.
 * Spur and Butte both walk down Layers from the top, carrying the edge and depth reached so far
 * into the next layer. Reordering either table therefore changes shapes as well as colours.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>A canyon so deep that its river is a ribbon: from both sides spurs of red and pale layers reach towards it in steps.</summary>
internal static class GreatCanyon
{
    /// <summary>From the rim down, with the part of the depth that each takes and how far it runs out: cliffs hardly, slopes a lot.</summary>
    private static readonly (Tone Tone, double Deep, double Out)[] Layers =
    [
        (0xF3D6AC, .09, .02), (0xDB8F5E, .1, .13), (0xEDB680, .13, .03), (0xC96A45, .12, .17), (0xD97C50, .17, .04), (0xB9573D, .12, .2), (0xA64C3B, .13, .08), (0x8E4038, .14, .33),
    ];

    /// <summary>The spurs from far to near: side, rim and foot below the horizon, tip and length as parts of the frame.</summary>
    private static readonly (int Side, double Rim, double Foot, double Tip, double Run)[] Spurs =
    [
        (-1, -.006, .1, -.03, .3), (1, -.002, .115, -.02, .34), (-1, .012, .16, .0, .36), (1, .022, .2, .005, .34),
        (-1, .05, .28, .06, .4), (1, .085, .36, .1, .36), (-1, .15, .5, .2, .3),
    ];

    public static void Draw(Land land)
    {
        var (sketch, height) = (land.Sketch, land.Height);
        land.Top = land.Horizon - height * .07;
        sketch.Rect(0, land.Horizon + 4, land.Width, height, Gradient.Down(
            land.Horizon, land.Horizon + height * .4, new(0, land.Light.Depth(Layers[3].Tone, .5)), new(1, land.Light.Depth(Layers[7].Tone, .1))));
        FarRim(land);
        for (var i = 0; i < Spurs.Length; i++)
        {
            if (i == 2) River(land);
            Spur(land, i);
            if (i == 1)
            {
                Butte(land, land.Width / 2 - land.Side * land.Frame * .15, land.Horizon + height * .1, height * .085, .4);
                Butte(land, land.Width / 2 + land.Side * land.Frame * .13, land.Horizon + height * .115, height * .09, .34);
            }
        }
    }

    /// <summary>The plateau on the other side, far away in the haze.</summary>
    private static void FarRim(Land land)
    {
        var noise = land.Random.NextNoise();
        for (var i = 0; i < 5; i++)
        {
            var y = land.Horizon + land.Height * (i - 1) * .0155;
            // All strips read the same noise, so their edges run alongside each other; the first
            // gets only .3 of the wide swing and stays flatter. The last strip reads Layers[6], so
            // the table needs at least seven entries.
            Edge.Across(land.Width, 10, x => y + (noise.At(x / 46) - .5) * 16 * (i == 0 ? .3 : 1) + (noise.At(x / 15 + 50) - .5) * 7)
                .Fill(land.Sketch, y + land.Height * .1, land.Light.Depth(Layers[i].Tone, .6 - i * .05), land.Light.Depth(Layers[i + 2].Tone, .5 - i * .05));
        }
    }

    private static void Spur(Land land, int index)
    {
        var (sketch, hour, random) = (land.Sketch, land.Hour, land.Random);
        var (side, rim, foot, tip, run) = Spurs[index];
        // Runs from 0 for the farthest spur to 1 for the nearest and drives haze, noise width and
        // gully size. It needs two spurs or more, as a single one would give 0 / 0.
        var near = index / (Spurs.Length - 1.0);
        double top = land.Horizon + land.Height * rim, depth = land.Height * (foot - rim), reach = land.Frame * run;
        var noise = random.NextNoise();
        var outside = land.Width / 2 + 40;

        // Where the spur ends at a depth: side valleys cut into it, so every layer's edge runs in and out.
        var from = land.Frame * tip + reach;
        // Deep and Out each add up to 1 over Layers, so the loop ends with down at 1 and from
        // moved in by the whole reach, to land.Frame * tip. Spur 0 starts at .27 of the frame and
        // ends at -.03, just past the middle.
        var down = 0.0;
        for (var i = 0; i < Layers.Length; i++)
        {
            var (colour, deep, forward) = Layers[i];
            // Cliffs run out by .08 at most and slopes by .13 or more, so a new layer's Out also
            // decides how it is shaded and marked.
            var isCliff = forward < .1;
            var tone = land.Light.Depth(colour, .5 * (1 - near));
            tone = side == land.Side ? Mix(tone, hour.Shade, .24) : Mix(tone, hour.Lit, .14);
            var to = from - reach * forward;
            double high = top + depth * down, low = i == Layers.Length - 1 ? high + depth * deep : top + depth * (down + deep);

            // The lower border, numbered i + 1, is the same curve that the next layer takes as its
            // upper one, so no gap opens between them. It is reversed to lead the outline back
            // without crossing itself.
            List<Spot> edge = [.. Border(high, from, i)], under = [.. Border(low, to, i + 1)];
            under.Reverse();
            sketch.Polygon(
                [.. edge, .. under], isCliff ? Gradient.Down(high, low, new(0, Mix(tone, hour.Lit, .16)), new(1, Mix(tone, hour.Shade, .12))) : Mix(tone, hour.Lit, .06));
            Gullies(high, low, from, to, tone, isCliff);
            (from, down) = (to, down + deep);
        }
        // Rubble under the foot runs out to a point beside the river.
        var ground = Mix(land.Light.Depth(Layers[^1].Tone, .4 * (1 - near)), hour.Shade, .1);
        // Starts 1 higher than the last layer's lower border and with the same layer number, so
        // the two overlap along one curve.
        sketch.Polygon(
            [.. Border(top + depth - 1, from, Layers.Length), (land.Width / 2 + side * (from + reach * .4), top + depth * 1.05), (land.Width / 2 + side * outside, top + depth * 1.22)],
            Gradient.Down(top + depth, top + depth * 1.2, new(0, ground), new(1, ground, .2)));

        // The noise stretches from 90 units on the farthest spur to 210 on the nearest; the small
        // shift per layer keeps neighbouring edges similar but not equal.
        double Line(double y, double away, int layer) => y + (noise.At(away / (90 + near * 120) + layer * .35) - .5) * depth * .07;

        IEnumerable<Spot> Border(double y, double end, int layer)
        {
            for (var k = 0; k <= 60; k++)
            {
                var away = outside + (end - outside) * k / 60;
                yield return new(land.Width / 2 + side * away, Line(y, away, layer));
            }
        }

        // On cliffs short cracks, on slopes fans of fallen stones.
        void Gullies(double high, double low, double start, double end, Tone tone, bool isCliff)
        {
            // Before the random spread, cracks stand 11.2 apart on the farthest spur and 40 on the
            // nearest, fans 23.8 and 85.
            var step = (isCliff ? 16 : 34) * (.7 + near * 1.8);
            for (var away = start + step * .5; away < outside; away += step * (.5 + random.Next()))
            {
                double x = land.Width / 2 + side * away, y = Line(high, away, 0), h = low - high;
                if (isCliff)
                    sketch.Stroke(
                        $"M{x} {y + h * .12}V{y + h * (.4 + random.Next() * .45)}",
                        Mix(tone, hour.Shade, .34), 1.5 + near * 3.5, .4);
                else
                    sketch.Polygon([(x, y + h * .1), (x + step * .34, y + h * .92), (x - step * .34, y + h * .92)], Mix(tone, random.Next() < .5 ? hour.Shade : hour.Lit, .2), .42);
            }
        }
    }

    /// <summary>A hill that water has left standing, in the same layers.</summary>
    private static void Butte(Land land, double x, double foot, double size, double distance)
    {
        var (sketch, hour) = (land.Sketch, land.Hour);
        double half = size * .2, y = foot - size;
        foreach (var (colour, deep, forward) in Layers)
        {
            var tone = land.Light.Depth(colour, distance);
            // As Out adds up to 1, half the width grows from .2 to 1 times size, which makes the
            // foot twice as wide as the butte is high. The extra 1 lets each layer overlap the
            // next, which starts at low - 1.
            double low = y + size * deep + 1, wider = half + size * forward * .8, far = -land.Side;
            sketch.Polygon([(x - half, y), (x + half, y), (x + wider, low), (x - wider, low)], Mix(tone, hour.Lit, .14));
            sketch.Polygon([(x + far * half, y), (x + far * half * .15, y), (x + far * wider * .2, low), (x + far * wider, low)], Mix(tone, hour.Shade, .32));
            (half, y) = (wider, low - 1);
        }
    }

    /// <summary>It comes out between the far walls and widens; the spurs hide parts of its bends.</summary>
    private static void River(Land land)
    {
        var (sketch, hour, random) = (land.Sketch, land.Hour, land.Random);
        var water = land.Light.Tinted(0x2FB0B0);
        var banks = new List<Spot>[] { [], [], [], [] };
        for (var i = 0; i <= 60; i++)
        {
            var part = i / 60.0;
            // Goes from .105 to .525 of the height below the horizon; the glints further down
            // repeat this formula and must change with it.
            var y = land.Horizon + land.Height * (.105 + part * .42);
            var x = Middle(part);
            var half = Half(part);
            banks[0].Add((x - half, y));
            banks[1].Add((x + half, y));
            banks[2].Add((x - half * 1.3 - 1 - part * 6, y));
            banks[3].Add((x + half * 1.3 + 1 + part * 6, y));
        }
        // The left banks run down and the right ones must run back up, or the polygons would cross
        // themselves.
        banks[1].Reverse();
        banks[3].Reverse();
        double top = land.Horizon + land.Height * .1, low = land.Horizon + land.Height * .5;
        sketch.Polygon([.. banks[2], .. banks[3]], land.Light.Depth(0xE8BC8C, .1));
        sketch.Polygon([.. banks[0], .. banks[1]], Gradient.Down(top, low, new(0, Mix(water, hour.Sky[3], .5)), new(.5, water), new(1, Mix(water, hour.Shade, .25))));
        for (var i = 0; i < 34; i++)
        {
            var part = .16 + random.Next() * .8;
            // A glint's centre strays by at most .5 of Half and its own half width is at most .4,
            // so it stays within the water.
            var w = Half(part) * (.3 + random.Next() * .5);
            sketch.Rect(
                Middle(part) + (random.Next() - .5) * Half(part) - w / 2, land.Horizon + land.Height * (.105 + part * .42), w, 2 + part * 2.5, 0xFFFFFF, .45, 2);
        }

        // The phase grows at a rate of 11 at the far end and 1 at the near end, so the bends
        // stretch towards the viewer, while their swing widens from .025 to .105 of the frame.
        double Middle(double part) => land.Width / 2 + land.Frame * .1 * Math.Sin(part * 11 - part * part * 5) * (.25 + part * .8);
        double Half(double part) => land.Frame * (.0022 + .11 * Math.Pow(part, 1.5));
    }
}
