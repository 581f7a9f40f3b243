/*
 * Draws a street that runs towards a landmark between two rows of houses. With binds the
 * landmark's name and returns the action that later draws on a land. The houses come first, then
 * asphalt, pavements and markings over their feet, and last the landmark and two lamps. The
 * landmark's room decides how near the houses and pavements come to it, so a wide one opens the
 * street.
 */
using static Cardwise.Landscapes.Tone;

namespace Cardwise.Landscapes;

/// <summary>High houses side by side, and a wide street that leads to the landmark between them.</summary>
internal static class CityStreet
{
    public static Action<Land> With(string landmark) => land =>
    {
        var (sketch, hour, light, height) = (land.Sketch, land.Hour, land.Light, land.Height);
        var x = land.LandmarkX(0);
        var foot = land.Horizon + height * .06;
        var room = height * Landmark.Get(landmark).Room;
        // The back row is taller and hazier and starts closer to the landmark, at .3 of its room
        // against .96, so it shows above and between the front houses.
        Houses(land, x, foot - 10, room * .3, .14, .24);
        Houses(land, x, foot, room * .96, .1, .08);

        var asphalt = light.On(0x8B93AC);
        sketch.Rect(0, foot, land.Width, height, Gradient.Down(
            foot, height, new(0, Mix(asphalt, hour.Lit, .22)), new(.3, asphalt), new(1, Mix(asphalt, hour.Shade, .45))));
        var paving = light.On(0xD8D3D0);
        // The inner border goes from .9 of the room at the foot to .52 of the height at the
        // bottom, which makes the street widen towards the viewer.
        foreach (var side in new[] { -1, 1 })
        {
            // The pavements run out of the picture on both sides.
            sketch.Polygon(
                [
                    (x + side * room * .9, foot), (x + side * land.Width, foot),
                    (x + side * land.Width, height), (x + side * height * .52, height),
                ],
                Gradient.Down(foot, height, new(0, Mix(paving, hour.Lit, .2)), new(1, Mix(paving, hour.Shade, .45))));
        }
        for (var i = 0; i < 7; i++)
        {
            // A crossing for walkers, and the line between the lanes.
            double near = foot + height * .17, far = foot + height * .135, at = (i - 3) * .042;
            sketch.Polygon(
                [
                    (x + height * (at - .012), far), (x + height * (at + .012), far),
                    (x + height * (at * 1.14 + .015), near), (x + height * (at * 1.14 - .015), near),
                ],
                light.On(0xFFFFFF), .8);
            // Dashes begin at .2, below the crossing that ends at .17. Their tops follow at .231,
            // .284 and .359, so gaps and sizes grow towards the viewer.
            var top = foot + height * (.2 + i * i * .011 + i * .02);
            sketch.Polygon(
                [(x - 5 - i, top), (x + 5 + i, top), (x + 6 + i * 1.4, top + 20 + i * 9), (x - 6 - i * 1.4, top + 20 + i * 9)],
                light.On(0xFFE6A0), .8);
        }
        land.PlaceLandmark(landmark, x, foot + 4);
        foreach (var side in new[] { -1, 1 }) StreetLamp.Draw(land, x + side * land.Frame * .4, foot + height * .27, 330);
    };

    /// <summary>
    /// Sets houses outwards from the free space on both sides of the middle, 2 units apart, until a
    /// full land width is covered. The parameter height is a part of the land's height: .1 of 1920
    /// gives houses of about 134 to 250 units.
    /// </summary>
    private static void Houses(Land land, double middle, double foot, double free, double height, double distance)
    {
        var (sketch, random, light) = (land.Sketch, land.Random, land.Light);
        foreach (var side in new[] { -1, 1 })
        {
            for (var from = free; from < land.Width;)
            {
                var w = 64 + random.Next() * 50;
                var h = land.Height * height * (.7 + random.Next() * .6);
                var left = side > 0 ? middle + from : middle - from - w;
                // Houses outside the picture are not drawn, yet they still use two random numbers
                // for their size.
                if (left < land.Width && left + w > 0)
                {
                    var wall = light.On(Mix(0x8C9CC4, random.Next() < .5 ? 0xC98E78 : 0x5E76A8, random.Next() * .8), distance);
                    sketch.Rect(left, foot - h, w, h, wall);
                    sketch.Rect(land.Side > 0 ? left : left + w * .7, foot - h, w * .3, h, light.Shade, .18);
                    for (var y = foot - h + 14; y < foot - 24; y += 22)
                        for (var at = left + 10; at < left + w - 12; at += 16)
                            if (random.Next() < .66) sketch.Rect(at, y, 8, 12, light.Window, light.Lamps > 0 ? .85 - distance : .5);
                }
                from += w + 2;
            }
        }
    }
}
