using System.Numerics;
using Cardwise.Host;
using Cardwise.Landscapes;

namespace MainGame;

/// <summary>The land behind the first screen. It lies on no level's way.</summary>
public sealed class FirstLand : PictureGraphic
{
    private static readonly LandPlan Plan = new("First Light")
    {
        Theme = "coast", Time = "day", Composition = 2, Landmark = "whitetown", LandmarkX = 0.42, LandmarkSize = 0.6, Seed = 7, Sun = 0.56, Balloons = false,
    };

    protected override Picture CreatePicture(Vector2 size) => new LandscapePicture(Plan, size.X, size.Y);
}
