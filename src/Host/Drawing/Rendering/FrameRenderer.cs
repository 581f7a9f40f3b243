using System.Numerics;
using SkiaSharp;

namespace Cardwise.Host;

/// <summary>
/// Draws everything below a node: onto the window, onto a surface in memory, or into a picture file.
/// The one place where the engine's space (y up) becomes pixels.
/// </summary>
public sealed class FrameRenderer : IDisposable
{
    private readonly PictureCache cache;
    private readonly Painter painter;
    private readonly ScopeStack scopes;
    private readonly Rehearsal? rehearsal;
    private Matrix3x2 view;
    private int preparedVersion;
    private bool isPaintedAhead;

    /// <param name="context">The graphics card's context when it is to keep the drawn pictures.</param>
    public FrameRenderer(GRContext? context = null)
    {
        cache = new(context);
        painter = new(cache);
        scopes = new(this);
        if (context != null) rehearsal = new(context);
    }

    /// <summary>Draws for a one-off picture: everything as sharp as it can be at once.</summary>
    public bool IsStill { get; init; }

    /// <summary>A picture is still being painted: further frames are to be drawn, even if nothing changes.</summary>
    public bool IsPainting => cache.IsPainting;

    /// <summary>Room for the pictures that are kept.</summary>
    public long MostPictureBytes { get => cache.MostBytes; set => cache.MostBytes = value; }

    /// <summary>Draws so that the rectangle of the order's root fills the pixels.</summary>
    public void Draw(SKCanvas canvas, DrawOrder order, SKSizeI pixels)
    {
        if (!TryBegin(canvas, order, pixels)) return;
        cache.BeginFrame();
        if (!isPaintedAhead) rehearsal?.Step(canvas);
        canvas.Save();
        var items = order.Items;
        var ground = FindGround(items, pixels);
        if (order.Version != preparedVersion) Prepare(items[ground..]);
        cache.KeepAsked(usesPages: !isPaintedAhead);
        (preparedVersion, isPaintedAhead) = (order.Version, false);
        for (var i = ground; i < items.Length; i++)
        {
            var node = items[i].Graphic.Node;
            if (node.Layer == Node.UnseenLayer) continue;
            scopes.Enter(canvas, items, i);
            if (scopes.Alpha <= 0) continue;
            painter.Enter(MatrixOf(node), scopes.Alpha);
            Call(items[i].Graphic, prepares: false);
        }
        scopes.CloseAll(canvas);
        canvas.Restore();
        cache.EndFrame();
    }

    /// <summary>
    /// Paints what the first frame will need. This leaves the graphics card alone, so another thread may do it while the card is
    /// made ready.
    /// </summary>
    public void PaintAhead(DrawOrder order, SKSizeI pixels)
    {
        using var nowhere = new SKNoDrawCanvas(pixels.Width, pixels.Height);
        if (!TryBegin(nowhere, order, pixels)) return;
        Prepare(order.Items[FindGround(order.Items, pixels)..]);
        isPaintedAhead = true;
    }

    public void Dispose()
    {
        cache.Dispose();
        scopes.Dispose();
    }

    /// <summary>From the space that graphics draw in (y down, the origin in the rectangle's upper left corner) to pixels.</summary>
    internal SKMatrix MatrixOf(Node node)
    {
        var rect = node.Rect;
        return (new Matrix3x2(1, 0, 0, -1, rect.Min.X, rect.Max.Y) * node.ToWorld * view).ToSkia();
    }

    private bool TryBegin(SKCanvas canvas, DrawOrder order, SKSizeI pixels)
    {
        var rect = order.Root.Rect;
        if (rect.Width <= 0 || !Matrix3x2.Invert(order.Root.ToWorld, out var fromWorld)) return false;
        var scale = pixels.Width / rect.Width;
        view = fromWorld * new Matrix3x2(scale, 0, 0, -scale, -rect.Min.X * scale, rect.Max.Y * scale);
        painter.Begin(canvas, view.ToSkia(), IsStill);
        cache.Waits = IsStill;
        return true;
    }

    /// <summary>The uppermost graphic that covers everything below it: a screen that others lie under. Else the first one.</summary>
    private int FindGround(ReadOnlySpan<DrawItem> items, SKSizeI pixels)
    {
        for (var i = items.Length - 1; i > 0; i--)
        {
            var (graphic, scope) = (items[i].Graphic, items[i].Scope);
            if (!graphic.IsOpaque || graphic.Alpha < 1 || scope.Alpha < 1 || scope.Clip != null || graphic.Node.Layer == Node.UnseenLayer) continue;
            var matrix = MatrixOf(graphic.Node);
            var covered = matrix.MapRect(SKRect.Create(graphic.Node.Width, graphic.Node.Height));
            covered.Inflate(0.5f, 0.5f);
            if (matrix is { SkewX: 0, SkewY: 0 } && covered.Contains(SKRect.Create(pixels.Width, pixels.Height))) return i;
        }
        return 0;
    }

    /// <summary>Makes the pictures of all that has come since the last frame.</summary>
    private void Prepare(ReadOnlySpan<DrawItem> items)
    {
        foreach (var item in items)
        {
            if (item.Graphic.Node.Layer == Node.UnseenLayer || item.Scope.Alpha <= 0) continue;
            painter.Enter(MatrixOf(item.Graphic.Node), item.Scope.Alpha);
            Call(item.Graphic, prepares: true);
        }
        cache.PaintAsked();
    }

    private void Call(Graphic graphic, bool prepares)
    {
        try
        {
            if (prepares) graphic.Prepare(painter);
            else graphic.Draw(painter);
        }
        catch (Exception exception)
        {
            HostLog.Error($"drawing {graphic.Node.PathName}, which is hidden from now on", exception);
            graphic.Enabled = false;
        }
    }
}
