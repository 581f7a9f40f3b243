/*
 * Turns a plan into an image in one of four views. Paint picks the view and hands Strips a
 * callback that draws on a canvas; DrawWhole and DrawBand both end in Land.Draw, which works in
 * land units rather than pixels. DrawLocked recolours a band, and PaintSoft calls Paint again for
 * a smaller whole picture, which it blurs and enlarges.
 */
using SkiaSharp;

namespace Cardwise.Landscapes;

/// <summary>Paints a land from its name. The same name gives the same picture everywhere and at any time.</summary>
public static class LandscapePainter
{
    /// <summary>Lands are drawn this high and at least this wide; wider pictures show more land at the sides.</summary>
    public const int Width = 1080, Height = 1920;

    public static SKImage Paint(LandPlan plan, int width, int height, LandView view = LandView.Whole) => view switch
    {
        LandView.Soft => PaintSoft(plan, width, height),
        LandView.Band => Strips.Paint(width, height, canvas => DrawBand(plan, canvas, width)),
        LandView.LockedBand => Strips.Paint(width, height, canvas => DrawLocked(plan, canvas, width)),
        _ => Strips.Paint(width, height, canvas => DrawWhole(plan, canvas, width, height)),
    };

    /// <summary>
    /// Fills the picture without distortion. At 1920 x 1080 the land becomes 3413 units wide at
    /// scale .5625; at 1000 x 2000 it stays 1080 wide at scale 1.042, and 62.5 pixels are cut off
    /// at either side.
    /// </summary>
    private static void DrawWhole(LandPlan plan, SKCanvas canvas, float width, float height)
    {
        var across = Math.Max(Width, Height * width / height);
        var scale = Math.Max(width / across, height / Height);
        canvas.Translate((width - across * scale) / 2, (height - Height * scale) / 2);
        canvas.Scale(scale);
        using var sketch = new Sketch(canvas, across, Height);
        Land.Draw(sketch, plan);
    }

    /// <summary>
    /// Scales by width alone and starts the picture at the top that Land.Draw returns. That value
    /// is known only after drawing, so the land is recorded first and replayed shifted.
    /// </summary>
    private static void DrawBand(LandPlan plan, SKCanvas canvas, float width)
    {
        canvas.Scale(width / Width);
        using var recorder = new SKPictureRecorder();
        using var sketch = new Sketch(recorder.BeginRecording(SKRect.Create(Width, Height), useRTree: true), Width, Height);
        var top = Land.Draw(sketch, plan);
        using var picture = recorder.EndRecording();
        canvas.Translate(0, -(float)top);
        canvas.DrawPicture(picture);
    }

    private static void DrawLocked(LandPlan plan, SKCanvas canvas, float width)
    {
        // Each row of the matrix sums to 1, so greys keep their brightness while colours keep 15 %
        // of their own: pure red becomes about (.33, .18, .18).
        const float red = .2126f, green = .7152f, blue = .0722f, kept = .15f, lost = 1 - kept;
        using var grey = new SKPaint
        {
            ColorFilter = SKColorFilter.CreateColorMatrix(
            [
                red * lost + kept, green * lost, blue * lost, 0, 0,
                red * lost, green * lost + kept, blue * lost, 0, 0,
                red * lost, green * lost, blue * lost + kept, 0, 0,
                0, 0, 0, 1, 0,
            ]),
        };
        // The filter acts when Restore merges the layer. The pale veil of 0x6B / 255, about 42 %,
        // comes after that and so keeps its own tint.
        canvas.SaveLayer(grey);
        DrawBand(plan, canvas, width);
        canvas.Restore();
        canvas.DrawColor(new(0xD6, 0xE2, 0xE8, 0x6B), SKBlendMode.SrcOver);
    }

    private static SKImage PaintSoft(LandPlan plan, int width, int height)
    {
        // Half the size is enough for what is blurred anyway.
        var half = new SKSizeI((width + 1) / 2, (height + 1) / 2);
        using var sharp = Paint(plan, half.Width, half.Height);
        using var blurred = SKSurface.Create(sharp.Info);
        // The blur follows the size, 2.5 pixels for a half picture of 540 x 960. Clamp repeats the
        // border pixels, which keeps transparency from creeping in at the edges.
        var blur = 5f * Math.Max((float)half.Width / Width, (float)half.Height / Height);
        using var paint = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(blur, blur, SKShaderTileMode.Clamp) };
        blurred.Canvas.DrawImage(sharp, 0, 0, SKSamplingOptions.Default, paint);
        using var soft = blurred.Snapshot();

        // The callback reads soft, which is disposed when this method returns, so it must not be
        // kept for later.
        return Strips.Paint(width, height, canvas =>
        {
            var larger = SKRect.Create(-width * .02f, -height * .02f, width * 1.04f, height * 1.04f);
            canvas.DrawImage(soft, larger, new SKSamplingOptions(SKFilterMode.Linear));
            using var sketch = new Sketch(canvas, width, height);
            Tone shade = 0x0A2C4A;
            sketch.Rect(
                0, 0, width, height,
                Landscapes.Gradient.Down(0, height, new(0, shade, 0), new(.4, shade, .12), new(1, shade, .26)));
        });
    }
}
