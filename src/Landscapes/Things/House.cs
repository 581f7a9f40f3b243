/*
 * Paints a single house in layers: wall, shaded strip, roof, windows, door and perhaps an awning.
 * Draw is the way in; it makes a short-lived instance that fixes the measures and colours, so the
 * roof and front methods share them as fields. The theme's Fronts give the colours and the roof
 * form. The choices come from land.Random in the order of drawing, so moving a step changes the
 * rest of the house and whatever draws after it.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>One house of a row, from its left lower corner.</summary>
internal sealed class House
{
    private readonly Land land;
    private readonly Fronts fronts;
    private readonly double x, y, w, h, top, distance;
    private readonly Tone roof;

    private House(Land land, double x, double y, double w, double h, double distance)
    {
        (this.land, this.x, this.y, this.w, this.h, this.distance) = (land, x, y, w, h, distance);
        fronts = land.Theme.Fronts;
        // Y grows downwards: y is the ground, top is the upper edge of the wall, and roofs reach
        // up to smaller values.
        top = y - h;
        Wall = land.Light.On(land.Random.Pick(fronts.Walls), distance);
        // Snow makes the roof white and skips the pick, so a snowy theme uses one random number
        // fewer here.
        roof = land.Light.On(land.Theme.Snow ? 0xFFFFFF : land.Random.Pick(fronts.Roofs), distance);
    }

    private Tone Wall { get; }

    private Sketch Sketch => land.Sketch;

    private LandRandom Random => land.Random;

    private LandLight Light => land.Light;

    /// <summary>Draws the house and tells the colour of its wall, for its picture in the water.</summary>
    public static Tone Draw(Land land, double x, double y, double width, double height, double distance)
    {
        var house = new House(land, x, y, width, height, distance);
        // The extra 2 sinks the wall into the ground, so no gap shows at its foot.
        house.Sketch.Rect(x, house.top, width, height + 2, house.Wall);
        house.Sketch.Rect(land.Side > 0 ? x : x + width * .7, house.top, width * .3, height + 2, land.Light.Shade, .13);
        house.DrawRoof();
        house.DrawFront();
        return house.Wall;
    }

    private void DrawRoof()
    {
        switch (fronts.Form)
        {
            case RoofForm.Gable: Gable(); break;
            case RoofForm.Hip: Hip(); break;
            case RoofForm.Chalet: Chalet(); break;
            case RoofForm.Curved: Curved(); break;
            case RoofForm.Flat: Flat(); break;
        }
    }

    private void Gable()
    {
        // Half of these houses get a stepped gable, the others a pointed one with a light edge.
        // The attic window at the end fits inside either shape.
        if (Random.Next() < .5)
        {
            Sketch.Polygon(
                [
                    (x, top), (x, top - w * .2), (x + w * .18, top - w * .2), (x + w * .18, top - w * .42),
                    (x + w * .36, top - w * .42), (x + w * .36, top - w * .62), (x + w * .64, top - w * .62),
                    (x + w * .64, top - w * .42), (x + w * .82, top - w * .42), (x + w * .82, top - w * .2),
                    (x + w, top - w * .2), (x + w, top),
                ],
                Wall);
        }
        else
        {
            Sketch.Polygon([(x - 2, top + 1), (x + w * .5, top - w * .66), (x + w + 2, top + 1)], Wall);
            Sketch.Stroke($"M{x - 1} {top}L{x + w * .5} {top - w * .66}L{x + w + 1} {top}", Mix(Wall, 0xFFFFFF, .35), 5);
        }
        Sketch.Rect(x + w * .42, top - w * .3, w * .16, w * .2, Light.Window, .9, 2);
    }

    private void Hip()
    {
        Sketch.Polygon(
            [(x - w * .06, top + 2), (x + w * .08, top - w * .3), (x + w * .92, top - w * .3), (x + w * 1.06, top + 2)], roof);
        // The shade covers the end of the roof away from the light and repeats the outer corners
        // of the roof, so both must change together.
        ReadOnlySpan<Spot> shaded = Light.Side > 0
            ? [(x - w * .06, top + 2), (x + w * .08, top - w * .3), (x + w * .3, top - w * .3), (x + w * .2, top + 2)]
            : [(x + w * 1.06, top + 2), (x + w * .92, top - w * .3), (x + w * .7, top - w * .3), (x + w * .8, top + 2)];
        Sketch.Polygon(shaded, Light.Shade, .18);
        // The chimney stands over the roof, reaching .1 * w down into it and .16 * w above it.
        if (Random.Next() < .5) Sketch.Rect(x + w * .64, top - w * .46, w * .12, w * .26, Mix(roof, Light.Shade, .2));
    }

    private void Chalet()
    {
        Sketch.Polygon([(x, top + 1), (x + w * .5, top - w * .4), (x + w, top + 1)], Wall);
        // The roof is a bent band from .36 to .5 * w above the wall at its peak, so it hides the
        // tip of the wall, which ends at .4 * w.
        Sketch.Polygon(
            [
                (x - w * .12, top + w * .1), (x - w * .08, top - w * .03), (x + w * .5, top - w * .5),
                (x + w * 1.08, top - w * .03), (x + w * 1.12, top + w * .1), (x + w * .5, top - w * .36),
            ],
            roof);
        Sketch.Rect(x, top + h * .4, w, 5, Mix(Wall, Light.Shade, .45));
    }

    private void Curved()
    {
        Sketch.Fill(
            $"M{x - w * .18} {top + 6}C{x + w * .02} {top - 2} {x + w * .1} {top - w * .22} {x + w * .16} {top - w * .34}" +
            $"H{x + w * .84}C{x + w * .9} {top - w * .22} {x + w * .98} {top - 2} {x + w * 1.18} {top + 6}Z",
            roof);
        Sketch.Rect(x + w * .12, top - w * .37, w * .76, 7, Mix(roof, 0xFFFFFF, .3), 1, 3);
    }

    private void Flat()
    {
        Sketch.Rect(x - 3, top - 7, w + 6, 10, Mix(Wall, 0xFFFFFF, .35), 1, 3);
        // About a third of the flat roofs go on to get a dome in the roof colour.
        if (Random.Next() >= .34) return;
        double middle = x + w * .5, r = w * .3;
        Sketch.Fill(
            $"M{middle - r} {top - 6}C{middle - r} {top - r * 1.5} {middle + r} {top - r * 1.5} {middle + r} {top - 6}Z", roof);
    }

    private void DrawFront()
    {
        // Halves round up, where the default would round to even: a width of 67.5 gives 2.5 and so
        // three columns. Narrow houses still get two columns, and low ones still get one row.
        var columns = Math.Max(2, (int)Math.Round(w / 27, MidpointRounding.AwayFromZero));
        // At a height of 150 this is 3.4, so three rows; the last window ends 97 below the top,
        // above the door that starts at 123.
        var rows = Math.Max(1, (int)Math.Round((h - 34) / 34, MidpointRounding.AwayFromZero));
        var step = w / columns;
        for (var column = 0; column < columns; column++)
            for (var row = 0; row < rows; row++)
                Window(x + (column + .5) * step, top + 12 + row * 34);

        // Stands in the middle of one of the window columns, picked by chance, so that it lines up
        // with the windows above.
        var door = x + step * (Random.Next(columns) + .5);
        Sketch.Rect(door - 8, y - 27, 16, 29, Mix(roof, Light.Shade, .25), 1, 3);
        if (Random.Next() < .6) Awning(x + w * .5, w * .42, Light.On(Random.Pick(Boats.Colours), distance));
    }

    private void Window(double middle, double upper)
    {
        var tone = Random.Next() < .72 ? Light.Window : Mix(Wall, Light.Shade, .5);
        Sketch.Rect(middle - 6, upper, 12, 17, tone, 1, fronts.Form == RoofForm.Flat ? 6 : 2);
        // Shutters belong to hip roofs, and four in five windows there get them. Other forms leave
        // before the draw and use no random number. With its shutters a window is 21 wide, which
        // fits the column step of at least 22.5 that houses from 45 wide have.
        if (fronts.Form != RoofForm.Hip || Random.Next() >= .8) return;
        var shutter = Mix(roof, Light.Shade, .1);
        Sketch.Rect(middle - 10.5, upper, 4, 17, shutter, .85);
        Sketch.Rect(middle + 6.5, upper, 4, 17, shutter, .85);
    }

    private void Awning(double middle, double half, Tone tone)
    {
        // The cloth hangs from 31 to 20 above the ground and so covers the top of a door that lies
        // beneath it.
        double upper = y - 31, lower = y - 20;
        Sketch.Polygon(
            [(middle - half, upper), (middle + half, upper), (middle + half * 1.1, lower), (middle - half * 1.1, lower)], tone);
        for (var stripe = 0; stripe < 4; stripe++)
        {
            // Counts from -1 to 1 across the awning: the first stripe runs from -.875 to -.75, and
            // the next ones follow at steps of .5. The lower corners use the same shares times
            // 1.1, so the stripes spread with the cloth.
            double from = (stripe + .25) / 2 - 1, to = (stripe + .5) / 2 - 1;
            Sketch.Polygon(
                [
                    (middle + half * from, upper), (middle + half * to, upper),
                    (middle + half * 1.1 * to, lower), (middle + half * 1.1 * from, lower),
                ],
                0xFFFFFF, .7);
        }
    }
}
