using SkiaSharp;

namespace Cardwise.Host;

/// <summary>
/// Drawn pictures by what they show and their scale. When they take more room than they may, those that were not seen
/// for longest go.
/// </summary>
internal sealed class PictureCache(GRContext? context) : IDisposable
{
    private const int LargestSide = 4096;

    private readonly Dictionary<(object Key, int Scale), DrawnPicture> pictures = [];
    private readonly List<KeyValuePair<(object, int), DrawnPicture>> oldest = [];
    private long bytes;
    private long frame;

    public long MostBytes { get; set; } = 256L << 20;

    public int Count => pictures.Count;

    public DrawnPicture? Get(Picture picture, float scale)
    {
        // A thousandth more or less is not seen, and rounding errors must not make new pictures.
        var key = (picture.Key, (int)MathF.Round(scale * 1000));
        if (!pictures.TryGetValue(key, out var drawn))
        {
            drawn = Draw(picture, scale);
            if (drawn == null) return null;
            pictures[key] = drawn;
            bytes += drawn.Bytes;
        }
        drawn.LastUse = frame;
        return drawn;
    }

    public void EndFrame()
    {
        if (bytes > MostBytes) FreeOldest();
        frame++;
    }

    public void MarkUsed(DrawnPicture drawn) => drawn.LastUse = frame;

    public void Dispose()
    {
        foreach (var drawn in pictures.Values) drawn.Free();
        pictures.Clear();
        bytes = 0;
    }

    private DrawnPicture? Draw(Picture picture, float scale)
    {
        var bounds = picture.Bounds;
        if (bounds.IsEmpty) return null;
        scale = Math.Min(scale, (LargestSide - 2) / Math.Max(bounds.Width, bounds.Height));
        // One clear pixel all around keeps the rim smooth when the picture is turned.
        var left = (int)MathF.Floor(bounds.Left * scale) - 1;
        var top = (int)MathF.Floor(bounds.Top * scale) - 1;
        var info = new SKImageInfo(
            (int)MathF.Ceiling(bounds.Right * scale) + 1 - left, (int)MathF.Ceiling(bounds.Bottom * scale) + 1 - top);
        using var surface = (context == null ? null : SKSurface.Create(context, true, info)) ?? SKSurface.Create(info);
        surface.Canvas.Clear(SKColors.Transparent);
        surface.Canvas.Translate(-left, -top);
        surface.Canvas.Scale(scale);
        picture.Paint(surface.Canvas);
        return new(surface.Snapshot(), new(left / scale, top / scale), scale);
    }

    private void FreeOldest()
    {
        foreach (var entry in pictures)
            if (entry.Value.LastUse < frame) oldest.Add(entry);
        oldest.Sort((one, other) => one.Value.LastUse.CompareTo(other.Value.LastUse));
        foreach (var (key, drawn) in oldest)
        {
            if (bytes < MostBytes * 3 / 4) break;
            pictures.Remove(key);
            bytes -= drawn.Bytes;
            drawn.Free();
        }
        oldest.Clear();
    }
}
