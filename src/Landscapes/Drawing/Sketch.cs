/*
 * Turns shapes in double coordinates into calls on a Skia canvas. The public methods for outlines
 * and polygons end in the internal Fill and Stroke, which also take a matrix, while ovals and
 * rectangles go to the canvas directly. One paint for filling and one for strokes are shared by
 * all calls, so each call sets its colour anew before drawing.
 */
using SkiaSharp;

namespace Cardwise.Landscapes;

/// <summary>The sheet a landscape is drawn on: filled and stroked shapes in one colour or gradient, each with its opacity.</summary>
internal sealed class Sketch : IDisposable
{
    /// <summary>
    /// Not disposed here; it remains with the caller.
    /// </summary>
    private readonly SKCanvas canvas;
    private readonly SKPaint fill = new() { IsAntialias = true };
    private readonly SKPaint stroke = new()
    {
        IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round,
    };

    public Sketch(SKCanvas canvas, double width, double height)
    {
        this.canvas = canvas;
        (Width, Height) = (width, height);
    }

    public double Width { get; }

    public double Height { get; }

    public void Fill(Outline outline, Ink ink, double opacity = 1) => Fill(outline, SKMatrix.Identity, ink, opacity);

    /// <summary>
    /// The span is copied to an array because the outline reads its points as an enumerable, which
    /// a span can't be.
    /// </summary>
    public void Polygon(ReadOnlySpan<Spot> points, Ink ink, double opacity = 1) => Fill(Outline.Through(points.ToArray()), ink, opacity);

    public void Stroke(Outline outline, Tone tone, double width, double opacity = 1) =>
        Stroke(outline, SKMatrix.Identity, tone, width, opacity);

    public void Circle(double x, double y, double radius, Ink ink, double opacity = 1) => Ellipse(x, y, radius, radius, ink, opacity);

    public void Ellipse(double x, double y, double radiusX, double radiusY, Ink ink, double opacity = 1)
    {
        // Shapes without extent are left out before a shader is created.
        if (radiusX <= 0 || radiusY <= 0) return;
        using var shader = Dip(fill, ink, opacity);
        canvas.DrawOval((float)x, (float)y, (float)radiusX, (float)radiusY, fill);
    }

    /// <summary>A rectangle from its left upper corner, its corners rounded by <paramref name="radius"/>.</summary>
    public void Rect(double x, double y, double width, double height, Ink ink, double opacity = 1, double radius = 0)
    {
        if (width <= 0 || height <= 0) return;
        using var shader = Dip(fill, ink, opacity);
        var rect = SKRect.Create((float)x, (float)y, (float)width, (float)height);
        // The radius is capped at half of each side, so a large one gives fully rounded ends.
        if (radius > 0)
            canvas.DrawRoundRect(rect, (float)Math.Min(radius, width / 2), (float)Math.Min(radius, height / 2), fill);
        else
            canvas.DrawRect(rect, fill);
    }

    public void Dispose()
    {
        fill.Dispose();
        stroke.Dispose();
    }

    internal void Fill(Outline outline, in SKMatrix matrix, Ink ink, double opacity)
    {
        // Finishing takes the path out of the outline and disposes its builder, so an outline can
        // be drawn only once.
        using var path = outline.Finish(in matrix);
        using var shader = Dip(fill, ink, opacity);
        canvas.DrawPath(path, fill);
    }

    internal void Stroke(Outline outline, in SKMatrix matrix, Tone tone, double width, double opacity)
    {
        using var path = outline.Finish(in matrix);
        stroke.Color = Ink.Color(tone, opacity);
        stroke.StrokeWidth = (float)width;
        canvas.DrawPath(path, stroke);
    }

    /// <summary>
    /// Readies the paint and returns the shader, or null for a plain colour, for the caller to
    /// dispose after drawing.
    /// </summary>
    private static SKShader? Dip(SKPaint paint, Ink ink, double opacity)
    {
        var shader = ink.Gradient?.CreateShader();
        // Set even when null, or the gradient of the previous shape would remain in the shared
        // paint.
        paint.Shader = shader;
        // With a gradient only the alpha of this colour counts, and it multiplies the opacity of
        // the stops: .5 here over a stop of .5 gives about .25.
        paint.Color = Ink.Color(ink.Tone, opacity);
        return shader;
    }
}
