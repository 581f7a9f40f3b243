using SkiaSharp;

namespace Cardwise.Host;

/// <summary>
/// The graphics card compiles a program for each way of drawing when it first meets it, which would make the first word of the day
/// stutter. So each way is tried once, unseen, in the first frames of the game.
/// </summary>
internal sealed class Rehearsal(GRContext context)
{
    private const int Side = 8;

    /// <summary>All mixtures, but an opaque picture is too large for a page, and none is tinted, turned or glowing.</summary>
    private static readonly Ways[] All = [.. Enumerable.Range(0, (int)Ways.Opaque).Select(mixture => (Ways)mixture), Ways.Opaque, Ways.Opaque | Ways.Faded];

    private int next;

    /// <summary>How <see cref="Painter"/> and <see cref="ScopeStack"/> may draw a picture.</summary>
    [Flags]
    private enum Ways
    {
        OnPage = 1,
        Tinted = 2,
        Turned = 4,
        Glowing = 8,
        Faded = 16,
        Opaque = 32,
    }

    /// <summary>Tries the next way, in a corner that the frame is still to be drawn over.</summary>
    public void Step(SKCanvas canvas)
    {
        if (next == All.Length) return;
        var ways = All[next++];
        using var source = SKSurface.Create(context, true, new SKImageInfo(2 * Side, 2 * Side));
        using var image = source?.Snapshot();
        if (image == null) return;
        using var tint = ways.HasFlag(Ways.Tinted) ? SKColorFilter.CreateBlendMode(SKColors.Gold, SKBlendMode.Modulate) : null;
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White.WithAlpha(1) };
        if (ways.HasFlag(Ways.Faded)) canvas.SaveLayer(SKRect.Create(4 * Side, 4 * Side), paint);
        else canvas.Save();
        paint.ColorFilter = tint;
        paint.BlendMode = ways.HasFlag(Ways.Glowing) ? SKBlendMode.Plus : ways.HasFlag(Ways.Opaque) ? SKBlendMode.Src : SKBlendMode.SrcOver;
        var part = ways.HasFlag(Ways.OnPage) ? SKRect.Create(2, 2, Side, Side) : SKRect.Create(image.Width, image.Height);
        if (ways.HasFlag(Ways.Turned)) canvas.RotateDegrees(10);
        else canvas.DrawImage(image, part, SKRect.Create(part.Size), new SKSamplingOptions(SKFilterMode.Nearest), paint);
        canvas.DrawImage(image, part, SKRect.Create(Side + 0.3f, 0.3f, Side - 1, Side - 1), new SKSamplingOptions(SKFilterMode.Linear), paint);
        canvas.Restore();
    }
}
