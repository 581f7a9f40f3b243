namespace Cardwise.Landscapes;

/// <summary>Open water from the horizon to a near shore, with a landmark that stands in it: a rock, a ship or a bridge.</summary>
internal static class OpenWater
{
    /// <param name="landmark">What stands in the water.</param>
    /// <param name="down">How far below the horizon its foot is, as a part of the picture's height.</param>
    /// <param name="boats">How many boats sail between it and the shore.</param>
    public static Action<Land> With(string landmark, double down, int boats) => land =>
    {
        Sea.Draw(land, open: true);
        land.PlaceLandmark(landmark, land.LandmarkX(0), land.Horizon + land.Height * down);
        for (var i = 0; i < boats; i++)
        {
            var x = land.Width / 2 + land.Side * land.Frame * (.26 - i * .2);
            Boats.Sailboat(land, x, land.Horizon + land.Height * (down + .045 + i * .05), 62 + i * 34, Boats.Colours[i]);
        }
        IslandView.Shore(land);
    };
}
