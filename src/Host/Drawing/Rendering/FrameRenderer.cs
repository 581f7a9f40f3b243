using SkiaSharp;

namespace Cardwise.Host;

/// <summary>Draws everything below a node: onto the window, onto a surface in memory, or into a picture file.</summary>
public sealed class FrameRenderer : IDisposable
{
    /// <summary>A single processor draws fewer sooner than the others are woken.</summary>
    private const int FewestForStrips = 100_000;

    private readonly PictureCache cache;
    private readonly Painter painter;
    private readonly Preparer preparer;
    private readonly Action<Graphic> prepare;
    private readonly ScopeStack scopes;
    private readonly Rehearsal? rehearsal;
    private int preparedVersion;
    private bool hasDrawn;

    /// <param name="context">The graphics card's context when it is to keep the drawn pictures.</param>
    public FrameRenderer(GRContext? context = null)
    {
        cache = new(context);
        painter = new(cache);
        preparer = new(cache);
        prepare = graphic => Call(graphic, prepares: true);
        scopes = new(this);
        if (context != null) rehearsal = new(context);
    }

    /// <summary>Draws for a one-off picture: everything as sharp as it can be at once.</summary>
    public bool IsStill { get; init; }

    /// <summary>A picture is still on its way, and a later frame will look different, even if nothing changes.</summary>
    public bool IsPainting => cache.IsPainting;

    /// <summary>Pictures are ready that the last frame lacked: all of the next one is to be drawn.</summary>
    public bool HasNews => cache.HasNews;

    /// <summary>Room for the pictures that are kept; null for as much as suits the window.</summary>
    public long? MostPictureBytes { get; set; }

    internal FrameView View { get; private set; }

    /// <summary>Draws so that the rectangle of the order's root fills the pixels.</summary>
    public void Draw(SKCanvas canvas, DrawOrder order, SKSizeI pixels)
    {
        var isPaintedAhead = order.Version == preparedVersion;
        if (!Prepare(order, pixels)) return;
        cache.BeginFrame();
        if (!cache.HoldsUpFade) preparer.LetAllIn();
        if (hasDrawn) rehearsal?.Step(canvas);
        cache.KeepAsked(usesPages: hasDrawn || !isPaintedAhead);
        hasDrawn = true;
        canvas.Save();
        var items = order.Items;
        Draw(canvas, items[View.FindGround(items, preparer)..]);
        canvas.Restore();
        cache.EndFrame();
    }

    /// <summary>Makes a frame of the one before, which the surface still shows, by drawing only where they differ.</summary>
    public void DrawOver(SKSurface surface, DrawOrder order, SKSizeI pixels, Patches changed)
    {
        using var memory = changed.Pixels < FewestForStrips ? null : surface.PeekPixels();
        if (memory != null)
        {
            Strips.Draw(memory, DrawAll, changed);
            return;
        }
        surface.Canvas.Save();
        changed.Clip(surface.Canvas);
        DrawAll(surface.Canvas);
        surface.Canvas.Restore();

        void DrawAll(SKCanvas canvas)
        {
            canvas.Clear(SKColors.Black);
            Draw(canvas, order, pixels);
        }
    }

    /// <summary>
    /// Sets about the pictures of all that has come since the last frame; false when there is nothing to draw on. This leaves the
    /// graphics card alone, so another thread may do it for the first frame while the card is made ready.
    /// </summary>
    public bool Prepare(DrawOrder order, SKSizeI pixels)
    {
        if (FrameView.Of(order.Root, pixels) is not { } view) return false;
        (View, cache.Waits, cache.MostBytes) = (view, IsStill, MostPictureBytes ?? cache.GetRoomFor(pixels));
        var items = order.Items;
        if (order.Version != preparedVersion) preparer.Run(items[view.FindGround(items, preparer)..], view, prepare);
        preparedVersion = order.Version;
        return true;
    }

    /// <summary>
    /// Waits until the next frame can have all pictures that are painted beside this thread. For measurements, which have to meet
    /// them in the same frame each time.
    /// </summary>
    public void WaitForPaintings() => cache.WaitForPaintings();

    public void Dispose()
    {
        preparer.LetAllIn();
        cache.Dispose();
        scopes.Dispose();
    }

    private void Draw(SKCanvas canvas, ReadOnlySpan<DrawItem> items)
    {
        painter.Begin(canvas, View, IsStill);
        for (var i = 0; i < items.Length; i++)
        {
            var node = items[i].Graphic.Node;
            if (node.Layer == Node.UnseenLayer || preparer.HoldsBack(items[i].Scope)) continue;
            scopes.Enter(canvas, items, i);
            if (scopes.Alpha <= 0) continue;
            painter.Enter(View.MatrixOf(node), scopes.Alpha, items[i].Scope.Alpha);
            Call(items[i].Graphic, prepares: false);
        }
        scopes.CloseAll(canvas);
    }

    private void Call(Graphic graphic, bool prepares)
    {
        try
        {
            if (prepares) graphic.Prepare(preparer);
            else graphic.Draw(painter);
        }
        catch (Exception exception)
        {
            HostLog.Error($"drawing {graphic.Node.PathName}, which is hidden from now on", exception);
            graphic.Enabled = false;
        }
    }
}
