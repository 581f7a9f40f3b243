/*
 * Paints a town from back to front, so that later shapes cover earlier ones: a strip of wood, a
 * row of smaller far houses, some trees, the front row, then water or paving, and last the near
 * promenade. The constructor settles how the landmark stands, and the places that may draw it,
 * behind the rows, in a gap of the front row or in the water, test those settings. The front row
 * hands its houses to the quay, which mirrors them. One random source feeds the steps in turn, so
 * an added or dropped draw shifts what follows.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>
/// Composition 3: a row of houses on a quay, or on a square where there is no water. Tall landmarks rise behind the houses,
/// low and wide ones stand among them.
/// </summary>
internal sealed class Street
{
    private readonly Land land;
    private readonly string landmark;
    private readonly double landmarkX, room, ground;
    private readonly bool landmarkInRow;
    private readonly Tone stone;

    private Street(Land land, double landmarkX, string landmark)
    {
        (this.land, this.landmarkX, this.landmark) = (land, landmarkX, landmark);
        // Serves as half the width kept for the landmark: the front row leaves out houses within
        // 1.08 times this distance on either side.
        room = land.Height * Landmark.Get(landmark).Room;
        // A bridge never gets a gap among the houses, and neither does a landmark that needs less
        // than a tenth of the height.
        landmarkInRow = landmark != "bridge" && Landmark.Get(landmark).Room >= .1;
        ground = land.Horizon + land.Height * .062 + 16;
        stone = land.Light.Tinted(land.Theme.Sand ?? (land.Theme.Dunes ? 0xE3B583 : 0xD9CBB8));
    }

    private Sketch Sketch => land.Sketch;

    private Hour Hour => land.Hour;

    private LandRandom Random => land.Random;

    private double Width => land.Width;

    private double Height => land.Height;

    private bool InWater => Landmark.Get(landmark).InWater;

    public static void Draw(Land land, double landmarkX, string landmark) => new Street(land, landmarkX, landmark).Draw();

    private void Draw()
    {
        // The wood's fill ends 6 above the ground line, where the front row's houses stand.
        Edges.Forest(Width, land.Horizon + Height * .03, Height * .05, 260, Random, 12)
            .Fill(Sketch, ground - 6, land.Light.Depth(land.Theme.Middle, .42), land.Light.Depth(land.Theme.Middle, .2));
        // Has to come before both rows, because the houses hide the landmark's foot.
        if (!landmarkInRow && !InWater)
            land.PlaceLandmark(landmark, landmarkX, land.Horizon + Height * .034);

        // The far row stands 36 higher at .78 of the size. Its result is dropped, as only the
        // front row is mirrored in the water.
        Row(ground - 36, .78, .22);
        for (var i = 0; i < 7; i++)
        {
            var x = Random.Next() * Width;
            // Trees between the rows keep 90 away from the landmark's middle, so they don't cover
            // it.
            if (Math.Abs(x - landmarkX) > 90) land.Plant(x, ground - 22, 60 + Random.Next() * 30, .16);
        }
        var houses = Row(ground, 1, .05);
        if (landmarkInRow && !InWater)
        {
            // Two trees frame each edge of the gap: the gap ends at 1.08 times the room, and the
            // trees stand at about 1.02 and 1.14 times. They are drawn first, so the landmark
            // covers them where they meet.
            foreach (var side in new[] { -1.06, -.94, .94, 1.06 })
                land.Plant(landmarkX + side * room * 1.08, ground, 74 + Random.Next() * 24, .08);
            land.PlaceLandmark(landmark, landmarkX, ground + 2);
        }

        if (land.Theme.Water is { } water) Quay(land.Light.Tinted(water), houses);
        else Square();
        Promenade();
    }

    /// <summary>Houses side by side across the picture; they are lower, or missing, where the landmark stands.</summary>
    private List<(double X, double Width, double Height, Tone Wall)> Row(double y, double scale, double distance)
    {
        // Without houses the list is empty, and the quay then paints no reflections.
        if (land.Plan.Houses == "none") return [];
        var fronts = land.Theme.Fronts;
        var places = new List<(double X, double Width, double Height)>();
        // Starts 30 or more outside the left edge, so the row seems to come from beyond the
        // picture. The step to the next place is taken at the end of the body.
        for (var x = -30 - Random.Next() * 40; x < Width + 20;)
        {
            var w = fronts.Width * scale * (.82 + Random.Next() * .4);
            var h = fronts.Height * scale * (.74 + Random.Next() * .5);
            // True for a house whose middle lies within 1.2 times the room of the landmark, which
            // is further than the gap reaches.
            var beforeLandmark = Math.Abs(x + w / 2 - landmarkX) < room * 1.2;
            // Tests whether the house would overlap the gap at all. The scale of exactly 1 marks
            // the front row, so the far row stays unbroken.
            var taken = landmarkInRow && scale == 1 && x + w > landmarkX - room * 1.08 && x < landmarkX + room * 1.08;
            // A place that is taken still moves x on, which leaves the gap. For a landmark behind
            // the row the house stays but shrinks to .62 of its height, so the landmark shows
            // above it.
            if (!taken) places.Add((x, w, beforeLandmark && !landmarkInRow ? h * .62 : h));
            // Gabled houses always touch, and no random number is drawn for them here; other forms
            // sometimes leave an alley.
            x += w + (fronts.Form == RoofForm.Gable || Random.Next() < .55 ? 0 : 10 + Random.Next() * 26);
        }
        // Houses are drawn only once all places are chosen, so the numbers for the layout come
        // before any that the drawing takes.
        return places.ConvertAll(place =>
            (place.X, place.Width, place.Height, House.Draw(land, place.X, y, place.Width, place.Height, distance)));
    }

    private void Quay(Tone water, List<(double X, double Width, double Height, Tone Wall)> houses)
    {
        var wall = Height * .017;
        Sketch.Rect(0, ground, Width, wall, Gradient.Down(
            ground, ground + wall, new(0, Mix(stone, Hour.Lit, .3)), new(.34, stone), new(1, Mix(stone, Hour.Shade, .3))));
        Sketch.Rect(0, ground + wall * .34, Width, 3, Hour.Shade, .22);
        for (var x = 20 + Random.Next() * 60; x < Width; x += 70 + Random.Next() * 40)
            Sketch.Rect(x, ground + wall * .4, 2.5, wall * .6, Hour.Shade, .2);

        // The waterline, from which reflections, ripples, boats and a landmark in the water are
        // measured downwards.
        var top = ground + wall;
        Sketch.Rect(0, top, Width, Height - top, Gradient.Down(
            top, Height, new(0, Mix(water, Hour.Sky[2], .34)), new(.2, Mix(water, Hour.Sky[2], .14)),
            new(.5, water), new(1, Mix(water, Hour.Shade, .5))));
        Sketch.Rect(0, top, Width, 12, Hour.Shade, .22);
        foreach (var house in houses)
        {
            // Reflections are a little longer than the houses and fade from .55 to nothing, so
            // their lower ends show no edge.
            var depth = house.Height * 1.15;
            Sketch.Rect(
                house.X + 2, top + 8, house.Width - 4, depth,
                Gradient.Down(top, top + depth, new(0, house.Wall, .55), new(1, house.Wall, 0)));
        }
        for (var i = 0; i < 90; i++)
        {
            // The power crowds ripples towards the quay: a draw of .25 becomes about .16. The same
            // value sets width, thickness and distance down, so ripples grow as they come nearer.
            var near = Math.Pow(Random.Next(), 1.3);
            var w = (20 + Random.Next() * 80) * (.6 + near * 1.6);
            var (tone, opacity) = i % 3 == 0 ? (0xFFFFFF, .22) : (Mix(water, Hour.Sky[2], .5), .5);
            Sketch.Rect(Random.Next() * Width - w / 2, top + 12 + near * Height * .26, w, 2 + near * 4.5, tone, opacity, 3);
        }
        for (var i = 0; i < 4; i++)
        {
            var x = Width * (.1 + i * .25 + Random.Next() * .1);
            var size = 44 + Random.Next() * 14;
            // The two middle boats are sailboats, 74 and 118 below the waterline; the outer ones
            // are rowboats at 26 and 62.
            if (i is 1 or 2) Boats.Sailboat(land, x, top + 30 + i * 44, size + i * 24, Boats.Colours[i]);
            else Boats.Rowboat(land, x, top + 26 + i * 12, size + i * 6, Boats.Colours[i]);
        }
        // Follows water and boats, since the water would otherwise paint over the landmark.
        if (InWater) land.PlaceLandmark(landmark, landmarkX, top + Height * .07);
        Landmark.Get(landmark).InFront?.Invoke(land.Pen(landmarkX, top + Height * .03, Height * .112));
    }

    /// <summary>Paving in perspective: bands across, joints towards one point; a fountain in the middle.</summary>
    private void Square()
    {
        Sketch.Rect(0, ground, Width, Height - ground, Gradient.Down(
            ground, Height, new(0, Mix(stone, Hour.Lit, .35)), new(.25, Mix(stone, Hour.Lit, .12)), new(1, Mix(stone, Hour.Shade, .3))));
        Sketch.Rect(0, ground, Width, 14, Hour.Shade, .16);

        var joint = Mix(stone, Hour.Shade, .4);
        double middle = Width * .5, vanishing = land.Horizon - Height * .02;
        for (var i = -14; i <= 14; i++)
        {
            // Scales the joint's distance at the bottom edge down to the ground line by similar
            // triangles. All joints, if extended, would therefore meet at the middle on the
            // vanishing height.
            var reach = i * 150 * (ground - vanishing) / (Height - vanishing);
            Sketch.Stroke($"M{middle + reach} {ground}L{middle + i * 150} {Height}", joint, 2.5, .28);
        }
        for (var i = 1; i < 15; i++)
        {
            // The power packs the bands together far away and spreads them nearby: the first lies
            // about .6 percent of the way down, the fourteenth about 88 percent.
            var y = ground + (Height - ground) * Math.Pow(i / 15.0, 1.9);
            Sketch.Stroke($"M0 {y}H{Width}", joint, 1.5 + i * .16, .26);
        }
        Fountain(middle, ground + Height * .075);
    }

    /// <summary>
    /// Builds the fountain from the ground up. The dark ellipse 14 below the rim shows as the
    /// basin's side, and the smaller water ellipse leaves the rim visible; the upper bowl repeats
    /// this on a smaller scale.
    /// </summary>
    private void Fountain(double x, double y)
    {
        Tone rim = land.Light.On(0xF6E6CC), dark = land.Light.On(0xB9977E), water = land.Light.Tinted(0x5FC3D6);
        Sketch.Ellipse(x, y + 12, 190, 34, Hour.Shade, .22);
        Sketch.Ellipse(x, y + 6, 176, 34, dark);
        Sketch.Ellipse(x, y - 8, 176, 34, rim);
        Sketch.Ellipse(x, y - 8, 158, 27, water);
        Sketch.Rect(x - 13, y - 92, 26, 90, rim);
        // Darkens the half of the column that faces away from the sun, which is the left half when
        // Side is positive.
        Sketch.Rect(land.Side > 0 ? x - 13 : x, y - 92, 13, 90, dark, .5);
        Sketch.Ellipse(x, y - 88, 62, 14, dark);
        Sketch.Ellipse(x, y - 94, 62, 14, rim);
        Sketch.Ellipse(x, y - 94, 50, 9, water);
        Sketch.Stroke(
            $"M{x} {y - 96}C{x - 4} {y - 150} {x - 44} {y - 140} {x - 48} {y - 98}" +
            $"M{x} {y - 96}C{x + 4} {y - 150} {x + 44} {y - 140} {x + 48} {y - 98}",
            0xFFFFFF, 5, .75);
    }

    /// <summary>The near side: lamps and planted tubs at both edges, a railing towards water; the middle stays calm.</summary>
    private void Promenade()
    {
        var y = Height * .79;
        var atWater = land.Theme.Water != null;
        // Comes before lamps and tubs because it also paints the paving they stand on, across the
        // whole width.
        if (atWater) Railing(y);
        foreach (var side in (int[])[-1, 1])
        {
            var edge = side < 0 ? 0 : Width;
            // Subtracting side times a distance leads inwards from either edge, so the lamps stand
            // 212 from the left and from the right.
            StreetLamp.Draw(land, edge - side * (84 + 128), y + (atWater ? 6 : 50), 330);
            for (var i = 0; i < 2; i++)
            {
                // The second tub stands 108 further in and 34 lower than the first, with a plant
                // of 116 instead of 176.
                double x = edge - side * (20 + i * 108), tub = y + i * 34;
                // The plant is drawn before its tub, which then hides the foot.
                land.Plant(x, tub + 58, 176 - i * 60, 0);
                Sketch.Polygon(
                    [(x - 46, tub + 40), (x + 46, tub + 40), (x + 36, tub + 92), (x - 36, tub + 92)], land.Light.On(0xB4674A));
                Sketch.Rect(x - 52, tub + 34, 104, 16, land.Light.On(0xCF8060), 1, 6);
            }
        }
    }

    /// <summary>
    /// Lays the paving down to the bottom edge first, then sets two rails and a post every 62 on
    /// top of it.
    /// </summary>
    private void Railing(double y)
    {
        var paving = Mix(stone, Hour.Shade, .1);
        Sketch.Rect(0, y - 10, Width, Height - y + 10, Gradient.Down(
            y - 10, Height, new(0, Mix(paving, Hour.Lit, .4)), new(.07, paving), new(1, Mix(paving, Hour.Shade, .45))));
        Sketch.Rect(0, y - 10, Width, 5, 0xFFFFFF, .4);
        for (var i = 1; i < 7; i++)
            Sketch.Rect(0, y + (Height - y) * Math.Pow(i / 7.0, 1.5), Width, 2.5, Hour.Shade, .16);

        var iron = land.Light.On(0x35435E);
        Sketch.Rect(0, y - 62, Width, 5, iron, .9, 2);
        Sketch.Rect(0, y - 34, Width, 5, iron, .9, 2);
        for (double x = 26; x < Width; x += 62) Sketch.Rect(x, y - 70, 6, 64, iron, .9, 3);
    }
}
