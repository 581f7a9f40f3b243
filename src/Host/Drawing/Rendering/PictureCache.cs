using SkiaSharp;

namespace Cardwise.Host;

/// <summary>
/// Drawn pictures by what they show and their scale. When they take more room than they may, those that were not seen
/// for longest go.
/// </summary>
internal sealed class PictureCache(GRContext? context) : IDisposable
{
    private const int LargestSide = 4096;

    /// <summary>Larger ones have a texture of their own.</summary>
    private const int LargestSideOnPage = 512;

    private const int MostPages = 8;

    private readonly Dictionary<(object Key, int Scale), DrawnPicture> pictures = [];
    private readonly List<AtlasPage> pages = [];
    private readonly List<KeyValuePair<(object, int), DrawnPicture>> oldest = [];
    private long bytes;
    private long frame;

    public long MostBytes { get; set; } = 256L << 20;

    /// <summary>Null for a picture without size.</summary>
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
        MarkUsed(drawn);
        return drawn;
    }

    public void MarkUsed(DrawnPicture drawn) => drawn.LastUse = frame;

    public void EndFrame()
    {
        if (bytes > MostBytes) FreeOldest();
        frame++;
    }

    public void Dispose()
    {
        foreach (var drawn in pictures.Values) drawn.Dispose();
        foreach (var page in pages) page.Dispose();
        pictures.Clear();
        pages.Clear();
    }

    private DrawnPicture? Draw(Picture picture, float scale)
    {
        var bounds = picture.Bounds;
        if (bounds.IsEmpty) return null;
        scale = Math.Min(scale, (LargestSide - 2) / Math.Max(bounds.Width, bounds.Height));
        // One clear pixel all around keeps the rim smooth when the picture is turned.
        var left = (int)MathF.Floor(bounds.Left * scale) - 1;
        var top = (int)MathF.Floor(bounds.Top * scale) - 1;
        var size = new SKSizeI((int)MathF.Ceiling(bounds.Right * scale) + 1 - left, (int)MathF.Ceiling(bounds.Bottom * scale) + 1 - top);
        var corner = new SKPoint(left / scale, top / scale);
        if (FindPlace(size) is var (page, place))
        {
            Paint(page.Open(place));
            return new(page, place, corner, scale);
        }

        using var surface = CreateSurface(size);
        surface.Canvas.Clear(SKColors.Transparent);
        surface.Canvas.Save();
        Paint(surface.Canvas);
        return new(surface.Snapshot(), corner, scale);

        void Paint(SKCanvas canvas)
        {
            canvas.Translate(-left, -top);
            canvas.Scale(scale);
            picture.Paint(canvas);
            canvas.Restore();
        }
    }

    private (AtlasPage Page, SKRectI Place)? FindPlace(SKSizeI size)
    {
        if (Math.Max(size.Width, size.Height) > LargestSideOnPage) return null;
        foreach (var page in pages)
            if (page.Take(size) is { } place) return (page, place);
        if (pages.Count == MostPages) return null;
        pages.Add(new(CreateSurface(new(AtlasPage.Side, AtlasPage.Side))));
        return (pages[^1], pages[^1].Take(size)!.Value);
    }

    private SKSurface CreateSurface(SKSizeI size)
    {
        var info = new SKImageInfo(size.Width, size.Height);
        return (context == null ? null : SKSurface.Create(context, true, info)) ?? SKSurface.Create(info);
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
            drawn.Dispose();
        }
        oldest.Clear();
    }
}
