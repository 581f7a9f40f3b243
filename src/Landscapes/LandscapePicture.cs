using SkiaSharp;

namespace Cardwise.Landscapes;

/// <summary>A land as a picture of a screen. Equal plans, sizes and views share what was painted.</summary>
public sealed class LandscapePicture(LandPlan plan, float width, float height, LandView view = LandView.Whole) : SlowPicture
{
    public override object Key { get; } = (plan, width, height, view);

    public override SKImage Paint(SKSizeI pixels) => LandscapePainter.Paint(plan, pixels.Width, pixels.Height, view);

    protected override SKRect Measure() => SKRect.Create(width, height);
}
