using System.Numerics;
using SkiaSharp;

namespace Cardwise.Host;

/// <summary>
/// What graphics draw with. The canvas is set to the space of the node's rectangle: canvas units, y down, the origin in its
/// upper left corner.
/// </summary>
public sealed class Painter
{
    internal const float SmallestScale = 0.001f;

    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);
    private static readonly SKSamplingOptions Exact = new(SKFilterMode.Nearest);

    private readonly PictureCache cache;

    /// <summary>Kept pictures have a clear rim that is smooth by itself. To smooth it once more takes a third of a small one's time.</summary>
    private readonly SKPaint paint = new();

    private readonly SKPaint plainPaint = new() { IsAntialias = true };
    private SKRect window;
    private float viewScale;
    private bool isStill;
    private float fade;

    internal Painter(PictureCache cache) => this.cache = cache;

    public SKCanvas Canvas { get; private set; } = null!;

    /// <summary>From the graphic's space to pixels.</summary>
    public SKMatrix Matrix { get; private set; }

    /// <summary>From the world (y up) to pixels.</summary>
    public SKMatrix World { get; private set; }

    /// <summary>How much of the groups above is left.</summary>
    public float Alpha { get; private set; }

    /// <param name="canvas">Where to draw.</param>
    /// <param name="view">From the world to pixels.</param>
    /// <param name="isStill">This is the only frame: everything is drawn as sharp as it can be.</param>
    internal void Begin(SKCanvas canvas, FrameView view, bool isStill)
    {
        (Canvas, World, window, this.isStill) = (canvas, view.FromWorld.ToSkia(), SKRect.Create(view.Pixels), isStill);
        viewScale = ScaleOf(World);
    }

    /// <param name="matrix">Of the graphic whose turn it is.</param>
    /// <param name="alpha">What is left of its colours, apart from what a layer around it takes away.</param>
    /// <param name="fade">The same without regard to layers.</param>
    internal void Enter(SKMatrix matrix, float alpha, float fade)
    {
        (Matrix, Alpha, this.fade) = (matrix, alpha, fade);
        Canvas.SetMatrix(matrix);
    }

    /// <summary>Draws a picture from its kept pixels, which are made anew when they no longer fit.</summary>
    internal void Draw(ref PictureSlot slot, Picture picture, Color tint)
    {
        var scale = ScaleOf(Matrix);
        if (scale < SmallestScale) return;
        if (Canvas.QuickReject(picture.Bounds))
        {
            // Nothing about it has changed, but the player still sees it.
            if (slot.Drawn is { } shown && Matrix.MapRect(picture.Bounds).IntersectsWith(window)) cache.MarkUsed(shown);
            return;
        }
        if (picture.Plain is { } color)
        {
            DrawPlain(picture.Bounds, color * tint, isStill || IsWholeStep(slot.Matrix, Matrix));
            slot.Matrix = Matrix;
            return;
        }

        var hasChanged = slot.Picture != picture;
        if (hasChanged && slot.HasJustChanged && !isStill && picture is not SlowPicture && tint is { R: 1, G: 1, B: 1 })
        {
            // It changes with every frame: keeping pixels would only cost.
            slot.Picture = picture;
            (slot.Drawn, slot.IsLate) = (null, false);
            PaintAtOnce(picture, scale, tint.A);
            return;
        }

        // What fades in need not be sharp yet, either.
        var rests = isStill || (slot.Scale == scale && slot.Fade == fade);
        var scaleToKeep = GetScaleToKeep(scale, viewScale, rests);
        // It has begun to grow or shrink since its pixels were asked for, and they will do for now.
        if ((hasChanged || slot.IsLate) && !isStill && slot.Prepared.Picture == picture) scaleToKeep = slot.Prepared.Scale;
        if (hasChanged || slot.IsLate || slot.Drawn is not { IsGone: false })
        {
            var drawnAnew = cache.Get(picture, scaleToKeep, isInSight: slot is { Picture: not null, Drawn: null, IsLate: false });
            slot.IsLate = drawnAnew == null;
            if (slot.IsLate) slot.Prepared = (picture, scaleToKeep);
            // The one before stays for so long, unless it was gone in the meantime.
            if (!slot.IsLate || !cache.KeepInSight(slot.Drawn)) slot.Drawn = drawnAnew;
        }
        else if (!Fits(slot.Drawn.Scale, scale, rests) && cache.GetSharper(picture, scaleToKeep) is { } sharper) slot.Drawn = sharper;
        else cache.MarkUsed(slot.Drawn);
        var hasMoved = !isStill && slot.Picture != null && !IsWholeStep(slot.Matrix, Matrix);
        slot.Picture = picture;
        slot.HasJustChanged = hasChanged;
        (slot.Scale, slot.Fade) = (scale, fade);
        slot.Matrix = Matrix;
        if (slot.Drawn is not { IsGone: false } drawn) return;

        paint.ColorFilter = FilterFor(ref slot, tint);
        paint.IsAntialias = picture is SlowPicture;
        paint.Color = SKColors.White.WithAlpha((byte)MathF.Round(255 * Math.Clamp(Alpha * tint.A, 0, 1)));
        if (!hasMoved && IsUpright(Matrix) && Fits(drawn.Scale, scale, rests: true)) DrawExactly(drawn);
        else Canvas.DrawImage(drawn.Image, drawn.Part, drawn.Place, Smooth, paint);
        paint.ColorFilter = null;
        paint.IsAntialias = false;
    }

    /// <summary>Draws a picture around a point of the world, as wide as <paramref name="size"/>.</summary>
    internal void DrawInWorld(
        Picture picture, Vector2 position, float size, float rotation, float alpha, SKColorFilter? filter, bool glows)
    {
        if (cache.Get(picture, viewScale) is not { } drawn) return;
        var place = Matrix3x2.CreateRotation(rotation * MathF.PI / 180) * Matrix3x2.CreateTranslation(position);
        Canvas.SetMatrix(World.PreConcat(place.ToSkia()));
        paint.ColorFilter = filter;
        paint.BlendMode = glows ? SKBlendMode.Plus : SKBlendMode.SrcOver;
        paint.Color = SKColors.White.WithAlpha((byte)MathF.Round(255 * Math.Clamp(Alpha * alpha, 0, 1)));
        var height = size * drawn.Part.Height / drawn.Part.Width;
        Canvas.Scale(1, -1);
        Canvas.DrawImage(drawn.Image, drawn.Part, SKRect.Create(-size / 2, -height / 2, size, height), Smooth, paint);
        paint.ColorFilter = null;
        paint.BlendMode = SKBlendMode.SrcOver;
    }

    private void DrawPlain(SKRect area, Color color, bool rests)
    {
        plainPaint.Color = color.Fade(color.A * Alpha).ToSkia();
        if (!rests || !IsUpright(Matrix))
        {
            Canvas.DrawRect(area, plainPaint);
            return;
        }
        var place = Matrix.MapRect(area);
        Canvas.ResetMatrix();
        Canvas.DrawRect(MathF.Round(place.Left), MathF.Round(place.Top), place.Width, place.Height, plainPaint);
        Canvas.SetMatrix(Matrix);
    }

    /// <summary>What rests is set on whole pixels, so that it is as sharp as it was drawn.</summary>
    private void DrawExactly(DrawnPicture drawn)
    {
        var corner = Matrix.MapPoint(drawn.Corner);
        var place = SKRect.Create(MathF.Round(corner.X), MathF.Round(corner.Y), drawn.Part.Width, drawn.Part.Height);
        Canvas.ResetMatrix();
        Canvas.DrawImage(drawn.Image, drawn.Part, place, Exact, paint);
        Canvas.SetMatrix(Matrix);
    }

    private void PaintAtOnce(Picture picture, float scale, float alpha)
    {
        alpha *= Alpha;
        paint.Color = SKColors.White.WithAlpha((byte)MathF.Round(255 * Math.Clamp(alpha, 0, 1)));
        using var drawn = cache.PaintForCard(picture, scale);
        if (drawn != null)
        {
            if (IsUpright(Matrix)) DrawExactly(drawn);
            else Canvas.DrawImage(drawn.Image, drawn.Part, drawn.Place, Smooth, paint);
            return;
        }
        if (alpha < 1) Canvas.SaveLayer(picture.Bounds, paint);
        else Canvas.Save();
        picture.Paint(Canvas);
        Canvas.Restore();
    }

    /// <summary>What moves is likely to come to rest at full size.</summary>
    internal static float GetScaleToKeep(float scale, float viewScale, bool rests) => rests ? scale : Math.Max(scale, viewScale);

    /// <summary>While something grows or shrinks its pixels are stretched; they are made anew once it rests or is far off.</summary>
    private static bool Fits(float drawn, float needed, bool rests) =>
        rests ? MathF.Abs(drawn - needed) < 0.001f * needed : drawn > needed * 0.7f;

    private static SKColorFilter? FilterFor(ref PictureSlot slot, Color tint)
    {
        if (tint is { R: 1, G: 1, B: 1 }) return null;
        var opaque = tint.Fade(1);
        if (slot.TintFilter == null || slot.Tint != opaque)
        {
            slot.Tint = opaque;
            slot.TintFilter = SKColorFilter.CreateBlendMode(opaque.ToSkia(), SKBlendMode.Modulate);
        }
        return slot.TintFilter;
    }

    internal static float ScaleOf(SKMatrix matrix) => MathF.Sqrt(Math.Max(
        matrix.ScaleX * matrix.ScaleX + matrix.SkewY * matrix.SkewY,
        matrix.ScaleY * matrix.ScaleY + matrix.SkewX * matrix.SkewX));

    /// <summary>What moves by whole pixels, as lists do, is as sharp as what rests.</summary>
    private static bool IsWholeStep(SKMatrix from, SKMatrix to) =>
        from.ScaleX == to.ScaleX && from.ScaleY == to.ScaleY && from.SkewX == to.SkewX && from.SkewY == to.SkewY
        && IsWhole(to.TransX - from.TransX) && IsWhole(to.TransY - from.TransY);

    private static bool IsWhole(float length) => MathF.Abs(length - MathF.Round(length)) < 0.01f;

    private static bool IsUpright(SKMatrix matrix) =>
        matrix.SkewX == 0 && matrix.SkewY == 0 && matrix.ScaleX > 0 && matrix.ScaleX == matrix.ScaleY;
}
