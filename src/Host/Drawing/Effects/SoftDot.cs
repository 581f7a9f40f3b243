/*
 * Paints a radial gradient over a fixed square; as its key is the object itself, users of the one
 * instance share what was drawn.
 */
using SkiaSharp;

namespace Cardwise.Host;

/// <summary>A white dot that fades towards its rim.</summary>
internal sealed class SoftDot : Picture
{
    public static readonly SoftDot Instance = new();

    private const float Size = 64;

    public override void Paint(SKCanvas canvas)
    {
        // Solid white to 8 units from the middle (0.25 × 32), clear from 32 on; clamping keeps the
        // square's corners clear.
        using var shader = SKShader.CreateRadialGradient(
            new(Size / 2, Size / 2), Size / 2, [SKColors.White, SKColors.White.WithAlpha(0)], [0.25f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(Bounds, paint);
    }

    protected override SKRect Measure() => new(0, 0, Size, Size);
}
