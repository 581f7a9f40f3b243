using Cardwise.Host;
using SkiaSharp;

namespace Cardwise.Bench;

/// <summary>Draws frames as the game's window does on this machine: with its graphics card, or in memory if it has none.</summary>
internal sealed class FrameTarget : IDisposable
{
    public static readonly SKSizeI Pixels = new(1080, 1920);

    private readonly OffscreenCard? card = OffscreenCard.Open();
    private readonly SKSurface surface;

    public FrameTarget() =>
        surface = card?.CreateSurface(Pixels) ?? SKSurface.Create(new SKImageInfo(Pixels.Width, Pixels.Height, SKColorType.Bgra8888, SKAlphaType.Premul));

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
