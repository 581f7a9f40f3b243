/*
 * Keeps a copy of the points and a width, and turns them into a picture of one open stroke. The
 * setters go through Change, and CreatePicture shifts the points into the picture's space before
 * Stroke paints and measures them.
 */
using SkiaSharp;

namespace Cardwise.Prototypes;

/// <summary>A stroke with round ends through points of its node's own space, in the colour of its tint.</summary>
public sealed class LineRenderer : PictureGraphic
{
    private Vector2[] positions = [];
    private float width = 1;

    public LineRenderer() => TakesTaps = false;

    public float Width { get => width; set => Change(ref width, value); }

    public IReadOnlyList<Vector2> Positions
    {
        get => positions;
        set
        {
            // Compares by value with its own copy, so a caller may alter its list in place and
            // assign it again.
            if (!positions.SequenceEqual(value)) Change(ref positions, [.. value]);
        }
    }

    protected override Picture? CreatePicture(Vector2 size)
    {
        var rect = Node.Rect;
        // Y is flipped to count down from the upper edge: in a rectangle from (-50, -50) to (50,
        // 50), the point (0, 40) becomes (50, 10).
        return positions.Length < 2 ? null : new Stroke([.. positions.Select(point => new SKPoint(point.X - rect.Min.X, rect.Max.Y - point.Y))], width);
    }

    private sealed class Stroke(SKPoint[] points, float width) : Picture
    {
        public override void Paint(SKCanvas canvas)
        {
            using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true, StrokeWidth = width, StrokeCap = SKStrokeCap.Round };
            (paint.Style, paint.StrokeJoin) = (SKPaintStyle.Stroke, SKStrokeJoin.Round);
            using var builder = new SKPathBuilder();
            builder.AddPoly(points, close: false);
            using var path = builder.Detach();
            canvas.DrawPath(path, paint);
        }

        /// <summary>
        /// The margin is the whole width, though a round end reaches only half of it past a point.
        /// Min and Max need a point, which CreatePicture ensures.
        /// </summary>
        protected override SKRect Measure() => new(
            points.Min(point => point.X) - width, points.Min(point => point.Y) - width,
            points.Max(point => point.X) + width, points.Max(point => point.Y) + width);
    }
}
