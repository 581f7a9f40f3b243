/*
 * Paints one shape in layers: tails, shades behind, fill, then inner shades, sheen and stroke
 * under a clip, and dots last. Paint creates the outline and one SKPaint and hands them to the
 * steps. Each step before the dots takes back the mask filter, shader, path effect or stroke style
 * it set, because the next one relies on a plain filling paint. Measure has to cover what Paint
 * draws outside the rectangle, namely the tails and the shades behind.
 */
using SkiaSharp;

namespace Cardwise.Host;

/// <summary>A shape of a certain size, drawn from the back to the front as its style says.</summary>
internal sealed class ShapePicture : Picture
{
    /// <summary>
    /// Tied to the paths in Outlines: the tail's curves go no further left than -65 and the fold no
    /// lower than 132. Larger paths need larger numbers here, or Measure reports too little.
    /// </summary>
    private const float TailReach = 66;
    private const float TailHeight = 134;
    private const float DotSize = 7;
    private const float DotSpacing = 17;

    private readonly ShapeStyle style;
    private readonly SKSize size;
    private readonly float radius;
    private readonly IReadOnlyList<float> notches;

    public ShapePicture(ShapeStyle style, SKSize size, float radius, IReadOnlyList<float> notches)
    {
        (this.style, this.size) = (style, size);
        // A negative notch counts from the bottom: -100 in a shape 400 high becomes 300. Later
        // steps see only distances from the top.
        this.notches = [.. notches.Select(y => y < 0 ? size.Height + y : y)];
        // Capped at half the shorter side, so ShapeStyle.Pill on 200 by 60 becomes 30 and gives
        // round ends.
        this.radius = Math.Min(radius, Math.Min(size.Width, size.Height) / 2);
        // Built from the arguments as passed, not from the capped radius and the converted
        // notches.
        Key = (style, size, radius, notches);
    }

    public override object Key { get; }

    /// <summary>
    /// Null unless one colour fills the whole rectangle; a rounded corner would already leave
    /// pixels uncovered. IsPlain guarantees a fill with exactly one stop.
    /// </summary>
    public override Color? Plain => style is { Form: ShapeForm.Rounded, IsPlain: true } && radius <= 0 ? style.Fill!.Stops[0].Color : null;

    private bool HasTails => style.TailColor.A > 0;

    public override void Paint(SKCanvas canvas)
    {
        using var outline = CreateOutline(0);
        using var paint = new SKPaint { IsAntialias = true, IsDither = true };
        if (HasTails) PaintTails(canvas, paint);
        PaintBehind(canvas, paint, outline);
        PaintFill(canvas, paint, outline);
        canvas.Save();
        canvas.ClipPath(outline, antialias: true);
        // Counts down because the first shade in the list belongs on top and so is painted last.
        for (var i = style.Inside.Count - 1; i >= 0; i--) PaintInside(canvas, paint, style.Inside[i]);
        if (style.Sheen > 0) PaintSheen(canvas, paint);
        if (style.StrokeWidth > 0) PaintStroke(canvas, paint, outline);
        canvas.Restore();
        if (style.DotColor.A > 0) PaintDots(canvas, paint);
    }

    protected override SKRect Measure()
    {
        var bounds = Shade.Reach(SKRect.Create(size), style.Behind);
        if (HasTails) bounds.Union(new(-TailReach, 0, size.Width + TailReach, TailHeight));
        return bounds;
    }

    private void PaintBehind(SKCanvas canvas, SKPaint paint, SKPath outline)
    {
        if (style.Behind.Count == 0) return;
        canvas.Save();
        // A fill that lets light through would show the shades beneath it, so they are kept out of
        // the shape's area. With an opaque fill the clip is not needed, and with no fill at all
        // the shades are painted there too.
        if (style.Fill is { IsOpaque: false }) canvas.ClipPath(outline, SKClipOperation.Difference, antialias: true);
        for (var i = style.Behind.Count - 1; i >= 0; i--)
        {
            var shade = style.Behind[i];
            using var grown = CreateOutline(shade.Grow);
            using var blur = shade.CreateBlur();
            paint.Color = shade.Color.ToSkia();
            paint.MaskFilter = blur;
            canvas.Translate(shade.Right, shade.Down);
            canvas.DrawPath(grown, paint);
            // Undone by hand so that the offsets of several shades do not add up.
            canvas.Translate(-shade.Right, -shade.Down);
        }
        paint.MaskFilter = null;
        canvas.Restore();
    }

    private void PaintFill(SKCanvas canvas, SKPaint paint, SKPath outline)
    {
        if (style.Fill is not { } fill) return;
        using var shader = fill.CreateShader(SKRect.Create(size));
        // The paint's alpha also scales a shader, so the alpha left by the last shade must not
        // remain.
        paint.Color = SKColors.White;
        paint.Shader = shader;
        canvas.DrawPath(outline, paint);
        paint.Shader = null;
    }

    /// <summary>Colours what lies outside of the moved outline; the clip keeps it inside the shape.</summary>
    private void PaintInside(SKCanvas canvas, SKPaint paint, Shade shade)
    {
        // The sign is turned round: a larger Grow makes the hole smaller and the coloured rim
        // wider. With Down 4 and neither blur nor growth, the hole moves 4 lower and a strip 4
        // high is coloured along the top.
        using var hole = CreateOutline(-shade.Grow);
        using var builder = new SKPathBuilder(hole) { FillType = SKPathFillType.EvenOdd };
        var around = SKRect.Create(size);
        // Keeps the frame's outer edge, moved and blurred, away from the visible area. Down 4 and
        // Blur 6 give 4 + 12 + 10 = 26.
        var reach = Math.Abs(shade.Down) + Math.Abs(shade.Right) + 2 * shade.Blur + 10;
        around.Inflate(reach, reach);
        builder.AddRect(around);
        using var frame = builder.Detach();
        using var blur = shade.CreateBlur();
        paint.Color = shade.Color.ToSkia();
        paint.MaskFilter = blur;
        canvas.Translate(shade.Right, shade.Down);
        canvas.DrawPath(frame, paint);
        canvas.Translate(-shade.Right, -shade.Down);
        paint.MaskFilter = null;
    }

    private void PaintSheen(SKCanvas canvas, SKPaint paint)
    {
        // An ellipse centred above the shape, 0.9 of its height in vertical radius. Its light
        // breaks off between 0.62 and 0.63 of the way, so at mid-width the edge lies about 0.62 *
        // 0.9 - 0.12 = 0.44 of the height down.
        var middle = new SKPoint(size.Width / 2, -0.12f * size.Height);
        var stretch = SKMatrix.CreateScale(1, 0.9f * size.Height / (1.2f * size.Width), middle.X, middle.Y);
        SKColor[] colors = [Light(0.34f), Light(0.1f), Light(0)];
        using var shader = SKShader.CreateRadialGradient(middle, 1.2f * size.Width, colors, [0, 0.62f, 0.63f], SKShaderTileMode.Clamp, stretch);
        paint.Color = SKColors.White;
        paint.Shader = shader;
        canvas.DrawRect(SKRect.Create(size), paint);
        paint.Shader = null;

        SKColor Light(float alpha) => Color.White.Fade(alpha * style.Sheen).ToSkia();
    }

    private void PaintStroke(SKCanvas canvas, SKPaint paint, SKPath outline)
    {
        using var dashes = style.StrokeDash > 0 ? SKPathEffect.CreateDash([style.StrokeDash, style.StrokeDash], 0) : null;
        paint.PathEffect = dashes;
        paint.Color = style.StrokeColor.ToSkia();
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = 2 * style.StrokeWidth; // the outer half is clipped away
        canvas.DrawPath(outline, paint);
        paint.Style = SKPaintStyle.Fill;
        paint.PathEffect = null;
    }

    private void PaintTails(SKCanvas canvas, SKPaint paint)
    {
        using var tail = Outlines.Tail();
        using var fold = Outlines.Fold();
        for (var side = 0; side < 2; side++)
        {
            canvas.Save();
            // Mirrors around the middle, x becoming width - x, so the left tail's path serves for
            // the right one.
            if (side == 1) canvas.Scale(-1, 1, size.Width / 2, 0);
            paint.Color = style.TailColor.ToSkia();
            canvas.DrawPath(tail, paint);
            paint.Color = style.FoldColor.ToSkia();
            canvas.DrawPath(fold, paint);
            canvas.Restore();
        }
    }

    private void PaintDots(SKCanvas canvas, SKPaint paint)
    {
        // Dashes of almost no length with round caps come out as dots as wide as the stroke. The
        // stroke settings stay in the paint afterwards, so this step must remain the last.
        using var dots = SKPathEffect.CreateDash([0.1f, DotSpacing], 0);
        paint.Color = style.DotColor.ToSkia();
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = DotSize;
        paint.StrokeCap = SKStrokeCap.Round;
        paint.PathEffect = dots;
        var margin = style.NotchRadius + 20;
        foreach (var y in notches) canvas.DrawLine(margin, y, size.Width - margin, y, paint);
    }

    /// <summary>
    /// Only ovals and rectangles follow the growth; notched tickets, stamps and beaks keep their
    /// size. A ticket without notches falls through to the rounded rectangle.
    /// </summary>
    private SKPath CreateOutline(float grow)
    {
        var box = SKRect.Create(size);
        box.Inflate(grow, grow);
        switch (style.Form)
        {
            case ShapeForm.Ticket when notches.Count > 0:
                return Outlines.Ticket(size, radius, style.NotchRadius, notches);
            case ShapeForm.Stamp:
                return Outlines.Stamp(size, style.NotchRadius);
            case ShapeForm.Beak:
                return Outlines.Beak(size);
        }

        using var builder = new SKPathBuilder();
        // The corner radius grows with the box, which keeps the rim equally wide around corners:
        // 20 grown by 4 gives 24. Shrinking by more than the radius ends in square corners.
        if (style.Form == ShapeForm.Ellipse) builder.AddOval(box);
        else if (radius > 0) builder.AddRoundRect(box, Math.Max(0, radius + grow), Math.Max(0, radius + grow));
        else builder.AddRect(box);
        return builder.Detach();
    }
}
