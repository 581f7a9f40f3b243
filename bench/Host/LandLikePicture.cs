/*
 * Covers its bounds with one rectangle, shaded from sky blue at the top edge to sea green at the
 * bottom, so the gradient has to be worked out for the whole screen.
 */
using Cardwise.Host;
using SkiaSharp;

namespace Cardwise.Bench;

/// <summary>Fills the screen, as a land does.</summary>
internal sealed class LandLikePicture : Picture
{
    public override object Key => nameof(LandLikePicture);

    public override void Paint(SKCanvas canvas)
    {
        using var shader = SKShader.CreateLinearGradient(new(0, 0), new(0, Bounds.Height), [SKColors.SkyBlue, SKColors.SeaGreen], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(Bounds, paint);
    }

    protected override SKRect Measure() => new(0, 0, 1080, 1920);
}
