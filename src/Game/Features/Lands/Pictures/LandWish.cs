using Cardwise.Host;
using SkiaSharp;

namespace MainGame;

/// <summary>A picture of a land as somebody wants to show it.</summary>
internal readonly record struct LandWish(int Land, string? Time, LandView View, SKSizeI Pixels)
{
    public SKImage Paint() => LandscapePainter.Paint(
        LandPlans.Get(Land) is var plan && Time is { } time ? plan with { Time = time } : plan, Pixels.Width, Pixels.Height, View);
}
