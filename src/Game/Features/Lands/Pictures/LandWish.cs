using Cardwise.Host;
using Cardwise.Landscapes;
using SkiaSharp;

namespace MainGame;

/// <summary>A picture of a land as somebody wants to show it.</summary>
internal readonly record struct LandWish(int Land, string? Time, LandView View, SKSizeI Pixels)
{
    private const int NorthernLights = 39;

    public SKImage Paint() => LandscapePainter.Paint(GetPlan(Land, Time), Pixels.Width, Pixels.Height, View);

    /// <summary>What a land looks like, in the light of its own hour unless another is named.</summary>
    public static LandPlan GetPlan(int land, string? time)
    {
        var plan = LandPlans.Get(land == 1 && Switches.IsNewLand ? NorthernLights : land);
        return time == null ? plan : plan with { Time = time };
    }
}
