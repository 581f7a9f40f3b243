using SkiaSharp;

namespace Cardwise.Host;

/// <summary>Draws everything below a node: onto the window, onto a surface in memory, or into a picture file.</summary>
public sealed class FrameRenderer : IDisposable
{
    private readonly PictureCache cache;
    private readonly Painter painter;
    private readonly ScopeStack scopes;
    private readonly Rehearsal? rehearsal;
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

    internal FrameView View { get; private set; }

    /// <summary>Draws so that the rectangle of the order's root fills the pixels.</summary>
    public void Draw(SKCanvas canvas, DrawOrder order, SKSizeI pixels)
    {
        if (!TryBegin(canvas, order, pixels)) return;
        cache.BeginFrame();
        if (!isPaintedAhead) rehearsal?.Step(canvas);
        canvas.Save();
        var items = order.Items;
        var ground = View.FindGround(items);
        if (order.Version != preparedVersion) Prepare(items[ground..]);
        cache.KeepAsked(usesPages: !isPaintedAhead);
        (preparedVersion, isPaintedAhead) = (order.Version, false);
        for (var i = ground; i < items.Length; i++)
        {
            var node = items[i].Graphic.Node;
            if (node.Layer == Node.UnseenLayer) continue;
            scopes.Enter(canvas, items, i);
            if (scopes.Alpha <= 0) continue;
            painter.Enter(View.MatrixOf(node), scopes.Alpha);
            Call(items[i].Graphic, prepares: false);
        }
        scopes.CloseAll(canvas);
        canvas.Restore();
        cache.EndFrame();
    }

    /// <summary>Makes a frame of the one before, which the canvas still shows, by drawing only where they differ.</summary>
    public void DrawOver(SKCanvas canvas, DrawOrder order, SKSizeI pixels, Patches changed)
    {
        canvas.Save();
        changed.Clip(canvas);
        canvas.Clear(SKColors.Black);
        Draw(canvas, order, pixels);
        canvas.Restore();
    }

    /// <summary>
    /// Paints what the first frame will need. This leaves the graphics card alone, so another thread may do it while the card is
    /// made ready.
    /// </summary>
    public void PaintAhead(DrawOrder order, SKSizeI pixels)
    {
        using var nowhere = new SKNoDrawCanvas(pixels.Width, pixels.Height);
        if (!TryBegin(nowhere, order, pixels)) return;
        Prepare(order.Items[View.FindGround(order.Items)..]);
        isPaintedAhead = true;
    }

    public void Dispose()
    {
        cache.Dispose();
        scopes.Dispose();
    }

    private bool TryBegin(SKCanvas canvas, DrawOrder order, SKSizeI pixels)
    {
        if (FrameView.Of(order.Root, pixels) is not { } view) return false;
        View = view;
        painter.Begin(canvas, view.FromWorld.ToSkia(), IsStill);
        cache.Waits = IsStill;
        return true;
    }

    /// <summary>Makes the pictures of all that has come since the last frame.</summary>
    private void Prepare(ReadOnlySpan<DrawItem> items)
    {
        foreach (var item in items)
        {
            if (item.Graphic.Node.Layer == Node.UnseenLayer || item.Scope.Alpha <= 0) continue;
            painter.Enter(View.MatrixOf(item.Graphic.Node), item.Scope.Alpha);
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
