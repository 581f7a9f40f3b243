/*
 * Paints meadows and then layers from far to near: two distant slopes, the river, the landmark's
 * hill, perhaps a bridge, a middle slope, the riverside trees, the nearest slope and the grass.
 * Slopes and river are placed on a scale from the landmark's side to the sun's, which X turns into
 * picture coordinates, so they swap sides with Side. The river is also asked for its course and
 * its cover, which keeps trees and grass out of the water. A Slope holds only its measures and
 * takes land, colours and random numbers from the valley it is given.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>Composition 1: slopes on both sides, a river winds through the meadows between them.</summary>
internal sealed class Valley
{
    private readonly Land land;
    private readonly string landmark;
    private readonly double landmarkX;
    private readonly Tone middle, near;
    private readonly River river;

    private Valley(Land land, double landmarkX, string landmark)
    {
        (this.land, this.landmarkX, this.landmark) = (land, landmarkX, landmark);
        middle = land.Light.Depth(land.Theme.Middle, .2);
        near = land.Light.Depth(land.Theme.Near, .06);
        // The river receives X as a function, and X reads the land field, so that field must be
        // set before this line.
        river = new(land, X);
    }

    private Hour Hour => land.Hour;

    private LandRandom Random => land.Random;

    public static void Draw(Land land, double landmarkX, string landmark) => new Valley(land, landmarkX, landmark).Draw();

    private void Draw()
    {
        var (sketch, width, height, horizon) = (land.Sketch, land.Width, land.Height, land.Horizon);
        sketch.Rect(0, horizon + 14, width, height, Gradient.Down(
            horizon + 14, height,
            new(0, Green(.1, .5)), new(.1, Mix(Green(.35, .2), Hour.Lit, .2)),
            new(.34, Mix(near, Hour.Lit, .16)), new(1, Mix(near, Hour.Shade, .34))));
        new Slope(OnSunSide: true, -.075, .5, .022, .06, .42, 8, 36, .1).Draw(this);
        new Slope(OnSunSide: false, -.052, .46, .03, .07, .36, 7, 38, .15).Draw(this);
        river.Draw(Mix(Green(.4, .3), Hour.Lit, .3), near);
        Hill();
        // A landmark bridge spans the river here and takes precedence over the smaller one that a
        // road calls for.
        if (landmark == "bridge") river.Bridge(50, 2.9, 1.2);
        else if (land.Theme.Road != null) river.Bridge(42, 2.1, .95);

        // Places are chosen before the middle slope draws its random numbers, but the trees are
        // planted after it, so that they stand in front.
        var trees = TreesAlongTheRiver();
        new Slope(OnSunSide: true, .035, .26, .13, .25, .08, 5, 92, .6).Draw(this);
        foreach (var (x, y, size) in trees) land.Plant(x, y, size * (.8 + Random.Next() * .4), .06);
        new Slope(OnSunSide: false, .13, .2, .25, .5, 0, 5, 150, 1).Draw(this);
        Grass();
    }

    /// <summary>From one side of the picture to the other: 0 is the landmark's side, 1 that of the sun.</summary>
    private double X(double across) => land.Width * (.5 + land.Side * (across - .5));

    /// <summary>The ground's colour between the far and the near one, in some haze.</summary>
    private Tone Green(double nearness, double distance) => Mix(Mix(middle, near, nearness), Hour.Haze, distance);

    /// <summary>A low hill carries the landmark.</summary>
    private void Hill()
    {
        var y = land.Horizon + land.Height * .084;
        // The hill widens with the landmark's room, so that a broad landmark doesn't hang over its
        // sides.
        var (reach, rise) = (Math.Max(land.Frame * .3, land.Height * Landmark.Get(landmark).Room * 1.25), land.Height * .04);
        var noise = Random.NextNoise();
        var points = new List<Spot>();
        for (var i = 0; i <= 40; i++)
        {
            var at = i / 20.0 - 1;
            // The cosine gives the full rise in the middle and none at either end. It doesn't go
            // below zero for at between -1 and 1, which the broken power needs.
            points.Add(
                (landmarkX + at * reach, y - rise * Math.Pow(Math.Cos(at * Math.PI / 2), 1.2) * (.9 + .2 * noise.At(i / 5.0))));
        }
        var tone = Green(.45, .14);
        // The lowest stop is transparent, so the hill's base melts into the meadow.
        land.Sketch.Polygon([.. points], Gradient.Down(
            y - rise * 1.1, y, new(0, Mix(tone, Hour.Lit, .36)), new(.5, Mix(tone, Hour.Lit, .1), .9), new(1, tone, 0)));

        var hill = new Edge(points);
        var trees = new List<double>();
        for (var i = 0; i < 9; i++)
        {
            var x = landmarkX + (Random.Next() - .5) * reach * 1.7;
            // Candidates lie up to .85 of the reach to either side; those too close to the
            // landmark are dropped and not replaced, so there may be fewer than nine trees.
            if (Math.Abs(x - landmarkX) > land.Height * (.014 + Landmark.Get(landmark).Room)) trees.Add(x);
        }
        foreach (var x in trees) land.Plant(x, hill.At(x) + 4, 44 + Random.Next() * 26, .18);
        // Follows the trees to stand before them, and sits 7 below the crest so that no gap shows
        // under it.
        land.PlaceLandmark(landmark, landmarkX, hill.At(landmarkX) + 7);
    }

    /// <summary>
    /// Picks up to 15 places beside the river and draws nothing itself.
    /// </summary>
    private List<(double X, double Y, double Size)> TreesAlongTheRiver()
    {
        var trees = new List<(double X, double Y, double Size)>();
        for (var i = 0; i < 15; i++)
        {
            // The index runs from 30 to 103, so the course must have at least 104 points.
            var (riverX, riverY, half) = river.Course[(int)(30 + Random.Next() * 74)];
            var bank = Random.Next() < .5 ? -1 : 1;
            var x = riverX + bank * half * (1.5 + Random.Next() * 2.2);
            // A place beside one bend can lie in the water of another, so the chosen spot is
            // checked against the river as a whole.
            if (x > -30 && x < land.Width + 30 && !river.Covers(x, riverY, half * .4, 1.25))
                trees.Add((x, riverY + Random.Next() * 10, 30 + (riverY - land.Horizon) * .24));
        }
        // Sorted from far to near, so that nearer trees cover the ones behind.
        return [.. trees.OrderBy(tree => tree.Y)];
    }

    /// <summary>
    /// Scatters tufts that grow with their distance below the horizon. Spots in the river are
    /// skipped, and a flower goes with every second turn that isn't skipped.
    /// </summary>
    private void Grass()
    {
        for (var i = 0; i < 26; i++)
        {
            var x = Random.Next() * land.Width;
            var y = land.Horizon + land.Height * (.1 + Random.Next() * .26);
            var size = 4 + (y - land.Horizon) * .016;
            if (river.Covers(x, y)) continue;
            Ground.Tuft(land, x, y, size, Mix(near, Hour.Lit, .5), 2.5, .45);
            if (i % 2 == 1) Ground.Flower(land, x + size, y - size, 3 + size * .2);
        }
    }

    /// <summary>
    /// A slope at one side of the picture: its ridge falls from <paramref name="Top"/> at the edge to <paramref name="Toe"/>,
    /// its foot comes back towards the viewer. Heights are parts of the picture's below the horizon.
    /// </summary>
    private sealed record Slope(
        bool OnSunSide, double Top, double Reach, double Toe, double Foot, double Distance, int Trees, double TreeHeight, double Nearness)
    {
        /// <summary>
        /// Ridge and foot have one point more than this, 41 each, and the same index means the same
        /// place across in both.
        /// </summary>
        private const int Steps = 40;

        public void Draw(Valley valley)
        {
            var (land, hour, random) = (valley.land, valley.Hour, valley.Random);
            var noise = random.NextNoise();
            List<Spot> ridge = [], foot = [];
            for (var i = 0; i <= Steps; i++)
            {
                var at = i / (double)Steps;
                // Runs from 0 at the picture's edge to 1 at the toe, and is about .24 a quarter of
                // the way and .51 halfway.
                var fall = 1 - Math.Pow(1 - at, 1.35) * (1 + .5 * at);
                // The sine removes the bumps at both ends, so the ridge starts at Top and arrives
                // at Toe.
                var bumps = .022 * (noise.At(at * 5) - .4) * Math.Sin(at * Math.PI);
                ridge.Add((At(valley, at), land.Horizon + land.Height * (Top + (Toe - Top) * fall - bumps)));
                // The foot ends at Toe as well, so the two lines meet and the slope runs out in a
                // point.
                foot.Add((At(valley, at), land.Horizon + land.Height * (Toe + (Foot - Toe) * Math.Pow(1 - at, 1.5))));
            }
            // Reversed, so that the polygon goes out along the ridge and returns along the foot
            // without crossing itself.
            List<Spot> back = [.. Enumerable.Reverse(foot)];

            var tone = valley.Green(Nearness, Distance);
            var shade = OnSunSide == land.Side < 0 ? .02 : .1;
            land.Sketch.Polygon([.. ridge, .. back], Gradient.Down(
                land.Horizon + land.Height * Top, land.Horizon + land.Height * Foot,
                new(
                    0, Mix(tone, hour.Lit, .3 - shade)), new(.55, Mix(tone, hour.Shade, shade)), new(1,
                    Mix(tone, hour.Shade, .16 + shade))));
            if (land.Theme.Terraces || land.Theme.Farmland)
                DrawTerraces(land, ridge, foot, tone);
            else
                DrawFolds(land, ridge, foot, back, noise, tone);

            // The ridge runs from the picture's edge inwards, which is right to left for a slope
            // on the right, so the points are put in order of X first.
            var edge = new Edge([.. ridge.OrderBy(point => point.X)]);
            var places = new List<double>();
            for (var i = 0; i < Trees; i++) places.Add(At(valley, .03 + random.Next() * .8));
            // Trees higher up the picture are planted first, and lower ones then overlap them.
            foreach (var x in places.OrderBy(edge.At))
                land.Plant(x, edge.At(x) + 4 + TreeHeight * .06, TreeHeight * (.75 + random.Next() * .5), Distance);
        }

        /// <summary>
        /// Starts 3 percent outside the picture, so the slope's end isn't seen; a reach of .26 on
        /// the sun's side runs from 1.03 to .77.
        /// </summary>
        private double At(Valley valley, double part) => valley.X(OnSunSide ? 1.03 - part * Reach : -.03 + part * Reach);

        private void DrawTerraces(Land land, List<Spot> ridge, List<Spot> foot, Tone tone)
        {
            var terraced = land.Theme.Terraces;
            var line = terraced ? Mix(tone, land.Hour.Lit, .6) : Mix(tone, land.Hour.Shade, .32);
            for (var j = 1; j < 7; j++)
            {
                var down = j / 7.3;
                // Lower lines are shorter, 36 points for the first and 21 for the sixth, and stop
                // before the slope narrows to its point.
                var points = ridge.Take(
                    Steps - 1 - j * 3).Select((point, i) => new Spot(point.X, point.Y + (foot[i].Y - point.Y) * down));
                land.Sketch.Stroke(Outline.Along(points), line, 2.5 + Nearness * 3, terraced ? .5 : .32);
            }
        }

        private void DrawFolds(Land land, List<Spot> ridge, List<Spot> foot, List<Spot> back, Noise noise, Tone tone)
        {
            // A second line below the ridge, held at the foot by the minimum so it can't leave the
            // slope. Starting the noise at 30 reads another stretch than the ridge's bumps, so the
            // two differ.
            var fold = ridge.Select((point, i) =>
                new Spot(point.X, Math.Min(foot[i].Y, point.Y + (8 + 60 * noise.At(30 + i / 7.0)) * (.4 + Nearness))));
            land.Sketch.Polygon([.. fold, .. back], Mix(tone, land.Hour.Shade, .3), .26);
        }
    }
}
