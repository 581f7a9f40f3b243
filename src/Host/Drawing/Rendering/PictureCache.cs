using SkiaSharp;

namespace Cardwise.Host;

/// <summary>
/// Drawn pictures by what they show and their scale. When they take more room than they may, those that were not seen
/// for longest go.
/// </summary>
internal sealed class PictureCache(GRContext? context) : IDisposable
{
    /// <summary>Larger ones have a texture of their own.</summary>
    private const int LargestSideOnPage = 512;

    private const int MostPages = 8;

    /// <summary>For sprites as their files have them. The drawn pictures are kept, so these are seldom needed twice.</summary>
    private const long MostSourceBytes = 16L << 20;

    private readonly Dictionary<(object Key, int Scale), DrawnPicture> pictures = [];
    private readonly Dictionary<(object Key, int Scale), PictureSketch> asked = [];
    private readonly List<AtlasPage> pages = [];
    private readonly List<KeyValuePair<(object, int), DrawnPicture>> oldest = [];
    private long bytes;
    private long frame;

    static PictureCache() => SKGraphics.SetResourceCacheTotalByteLimit(MostSourceBytes);

    public long MostBytes { get; set; } = 256L << 20;

    /// <summary>Null for a picture without size.</summary>
    public DrawnPicture? Get(Picture picture, float scale)
    {
        if (picture.Bounds.IsEmpty) return null;
        var key = KeyOf(picture, scale);
        if (!pictures.TryGetValue(key, out var drawn))
        {
            using var sketch = new PictureSketch(picture, scale);
            drawn = Keep(key, sketch, sketch.Paint());
        }
        MarkUsed(drawn);
        return drawn;
    }

    /// <summary>Tells of a picture that is about to be needed; <see cref="PaintAsked"/> paints all of them together.</summary>
    public void Ask(Picture picture, float scale)
    {
        var key = KeyOf(picture, scale);
        if (!picture.Bounds.IsEmpty && !pictures.ContainsKey(key) && !asked.ContainsKey(key)) asked[key] = new(picture, scale);
    }

    /// <summary>On all processors, as a new screen has many pictures at once.</summary>
    public void PaintAsked()
    {
        if (asked.Count == 0) return;
        var sketches = asked.ToArray();
        var painted = new SKImage[sketches.Length];
        Parallel.For(0, sketches.Length, i => painted[i] = sketches[i].Value.Paint());
        for (var i = 0; i < sketches.Length; i++)
        {
            var (key, sketch) = sketches[i];
            MarkUsed(Keep(key, sketch, painted[i]));
            sketch.Dispose();
        }
        asked.Clear();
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

    /// <summary>A thousandth more or less is not seen, and rounding errors must not make new pictures.</summary>
    private static (object, int) KeyOf(Picture picture, float scale) => (picture.Key, (int)MathF.Round(scale * 1000));

    private DrawnPicture Keep((object, int) key, PictureSketch sketch, SKImage pixels)
    {
        var drawn = Place(sketch, pixels);
        pictures[key] = drawn;
        bytes += drawn.Bytes;
        return drawn;
    }

    private DrawnPicture Place(PictureSketch sketch, SKImage pixels)
    {
        if (FindPlace(sketch.Size) is not var (page, place)) return new(MoveToCard(pixels), sketch.Corner, sketch.Scale);
        using (pixels) page.Put(pixels, place);
        return new(page, place, sketch.Corner, sketch.Scale);
    }

    private SKImage MoveToCard(SKImage pixels)
    {
        if (context == null || pixels.ToTextureImage(context) is not { } texture) return pixels;
        pixels.Dispose();
        return texture;
    }

    private (AtlasPage Page, SKRectI Place)? FindPlace(SKSizeI size)
    {
        if (Math.Max(size.Width, size.Height) > LargestSideOnPage) return null;
        foreach (var page in pages)
            if (page.Take(size) is { } place) return (page, place);
        if (pages.Count == MostPages) return null;
        pages.Add(new(CreatePage()));
        return (pages[^1], pages[^1].Take(size)!.Value);
    }

    private SKSurface CreatePage()
    {
        var info = new SKImageInfo(AtlasPage.Side, AtlasPage.Side);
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
