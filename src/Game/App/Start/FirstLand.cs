using System.Numerics;
using Cardwise.Host;

namespace MainGame;

/// <summary>The land behind the first screen. It lies on no level's way.</summary>
public sealed class FirstLand : PictureGraphic
{
    private static readonly LandPlan Plan = new("First Light")
    {
        Theme = "coast", Time = "day", Composition = 2, Landmark = "whitetown", Seed = 7, Sun = 0.56, Balloons = false,
    };

    /// <summary>Paints it once, very small, so that the painter's code is compiled when it counts. May be called on any thread.</summary>
    public static void Prepare() => LandscapePainter.Paint(Plan, 9, 16).Dispose();

    protected override Picture CreatePicture(Vector2 size) => new LandscapePicture(Plan, size.X, size.Y);
}
