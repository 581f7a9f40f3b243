using Cardwise.Host;
using SkiaSharp;

namespace Cardwise.Bench;

/// <summary>Draws frames as the game's window does on this machine: with its graphics card, or in memory if it has none.</summary>
internal sealed class FrameTarget : IDisposable
{
    public static readonly SKSizeI Upright = new(1080, 1920);

    private readonly OffscreenCard? card;
    private readonly SKSurface surface;

    /// <param name="pixels">The size of the window.</param>
    /// <param name="usesCard">Off: draws in memory on any machine.</param>
    public FrameTarget(SKSizeI pixels, bool usesCard = true)
    {
        Pixels = pixels;
        card = usesCard ? OffscreenCard.Open() : null;
        surface = card?.CreateSurface(pixels) ?? SKSurface.Create(new SKImageInfo(pixels.Width, pixels.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
    }

    public SKSizeI Pixels { get; }

    public FrameRenderer CreateRenderer() => new(card?.Context);

    /// <param name="watch">Tells what the renderer's last frame showed.</param>
    public void Draw(FrameRenderer renderer, FrameWatch watch, DrawOrder order)
    {
        renderer.Prepare(order, Pixels);
        if (card != null || renderer.HasNews) watch.Forget();
        watch.Look(order, Pixels);
        if (watch.Changed.IsEmpty) return;
        renderer.DrawOver(surface, order, Pixels, watch.Changed);
        card?.Finish();
    }

    public void Dispose()
    {
        surface.Dispose();
        card?.Dispose();
    }
}
