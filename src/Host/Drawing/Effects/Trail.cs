using System.Numerics;
using SkiaSharp;

namespace Cardwise.Host;

/// <summary>A soft band along the way that the node has just taken.</summary>
public sealed class Trail : Graphic
{
    private static readonly SKPaint Paint = new() { Color = SKColors.White };

    /// <summary>The way taken, the oldest point first.</summary>
    private List<TrailPoint> points = [];

    public Trail() => TakesTaps = false;

    /// <summary>How long the band stays behind the node.</summary>
    public float Seconds { get; set; } = 0.4f;

    public float Width { get; set; } = 20;

    /// <summary>Share of the width at the far end.</summary>
    public float EndWidth { get; set; }

    /// <summary>Colours from the node to the far end.</summary>
    public Gradient Colors { get; set; } = new(new ColorStop(0, Color.White), new ColorStop(1, Color.White.Fade(0)));

    /// <summary>Forgets the way taken so far; to be called when the node jumps.</summary>
    public void Clear() => points.Clear();

    protected internal override void OnDisable() => Clear();

    protected internal override void OnCopied(Component original) => points = [];

    protected internal override void OnLateFrame()
    {
        var now = Engine.Current.Clock.Time;
        points.RemoveAll(point => now - point.Time > Seconds);
        var position = Node.Position;
        if (points.Count == 0 || points[^1].Position != position) points.Add(new(position, now));
    }

    internal override SKRect GetPlace(in FrameView view)
    {
        if (points.Count < 2) return SKRect.Empty;
        var extent = new Extent();
        foreach (var point in points) extent.Add(point.Position, Width / 2 * Math.Max(1, EndWidth));
        return extent.In(view);
    }

    protected internal override void Draw(Painter painter)
    {
        if (points.Count < 2) return;
        var now = Engine.Current.Clock.Time;
        var left = new SKPoint[2 * points.Count];
        var right = new SKPoint[2 * points.Count];
        var colors = new SKColor[2 * points.Count];
        for (var i = 0; i < points.Count; i++)
        {
            var age = Math.Clamp((now - points[i].Time) / Seconds, 0, 1);
            var color = Colors.At(age) * Tint;
            var ahead = Vector2.Normalize(points[Math.Min(i + 1, points.Count - 1)].Position - points[Math.Max(i - 1, 0)].Position);
            var side = new Vector2(-ahead.Y, ahead.X) * Width / 2 * (1 + (EndWidth - 1) * age);
            left[2 * i] = right[2 * i] = ToSkia(points[i].Position);
            left[2 * i + 1] = ToSkia(points[i].Position + side);
            right[2 * i + 1] = ToSkia(points[i].Position - side);
            // Full in the middle, clear at both rims.
            colors[2 * i] = color.Fade(color.A * painter.Alpha).ToSkia();
            colors[2 * i + 1] = color.Fade(0).ToSkia();
        }
        painter.Canvas.SetMatrix(painter.World);
        painter.Canvas.DrawVertices(SKVertexMode.TriangleStrip, left, colors, Paint);
        painter.Canvas.DrawVertices(SKVertexMode.TriangleStrip, right, colors, Paint);
    }

    protected internal override void AddLooks(ref LooksHash hash)
    {
        base.AddLooks(ref hash);
        if (points.Count > 1) hash.Add(Engine.Current.Clock.FrameCount);
    }

    private static SKPoint ToSkia(Vector2 point) => new(point.X, point.Y);

    private readonly record struct TrailPoint(Vector2 Position, float Time);
}
