using SkiaSharp;

namespace Cardwise.Host;

/// <summary>A land as a picture of a screen. Equal plans, sizes and views share what was painted.</summary>
public sealed class LandscapePicture(LandPlan plan, float width, float height, LandView view = LandView.Whole) : Picture
{
    public override object Key => (plan, width, height, view);

    protected override SKRect Measure() => SKRect.Create(width, height);

    public override void Paint(SKCanvas canvas) => LandscapePainter.Paint(plan, canvas, Bounds, view);
}
