using SkiaSharp;

namespace Cardwise.Host;

/// <summary>
/// Drawn pictures by what they show and their scale. When they take more room than they may, those that were not seen
/// for longest go.
/// </summary>
internal sealed class PictureCache : IDisposable
{
    /// <summary>Larger ones have a texture of their own.</summary>
    private const int LargestSideOnPage = 512, MostPixelsOnPage = 100_000;

    private const int MostPages = 32;

    /// <summary>A graphics card has memory of its own.</summary>
    private const long MostBytesOnCard = 256L << 20;

    /// <summary>
    /// In the program's memory there is room for what fills the window so many times, within these bounds. With less than the lower one,
    /// a player who goes from level to level would have the same pictures painted again and again.
    /// </summary>
    private const long WindowsInMemory = 8, LeastBytesInMemory = 32L << 20, MostBytesInMemory = 96L << 20;

    /// <summary>A screen that is coming in has pictures that no frame has shown yet.</summary>
    private const int FramesToBeSeen = 60;

    /// <summary>All parts of a page may come to rest in the same frame.</summary>
    private const int MostSharpenedAFrame = 2;

    /// <summary>For sprites as their files have them. The drawn pictures are kept, so these are seldom needed twice.</summary>
    private const long MostSourceBytes = 16L << 20;

    /// <summary>A frame does not wait for a picture that has more, unless it must.</summary>
    private const int MostPixelsAtOnce = 35_000;

    /// <summary>What changes with every frame is painted for the graphics card up to this size, and by it beyond.</summary>
    private const int MostPixelsForCard = 100_000;

    /// <summary>Taking pixels over from another thread has its price, too.</summary>
    private const long MostLatePixelsAFrame = 1_500_000;

    /// <summary>So many pixels of a slow picture can be painted within a frame.</summary>
    private const float DraftPixels = 270 * 480;

    /// <summary>And so many while a screen waits to fade in. What it lacks is painted while it fades, and slows its frames down.</summary>
    private const float WaitedPixels = 1440 * 2560;

    private readonly GRContext? context;

    /// <summary>In the other order, every pixel would be turned around when it is drawn in memory or handed to the card.</summary>
    private readonly SKColorType colors;

    private readonly Dictionary<(object Key, int Scale), DrawnPicture> pictures = [];
    private readonly Dictionary<(object Key, int Scale), PictureSketch> asked = [];
    private readonly Dictionary<(object Key, int Scale), LatePicture> late = [];
    private readonly Dictionary<object, DrawnPicture> standIns = [];
    private readonly Dictionary<object, LateLand> lands = [];
    private readonly Easel<(SlowPicture Picture, float Scale)> easel;
    private readonly List<AtlasPage> pages = [];
    private readonly List<KeyValuePair<(object Key, int Scale), DrawnPicture>> oldest = [];
    private long bytes;
    private long frame;
    private int sharpened;

    /// <summary>The frame that took a late picture may have drawn only a part of the window.</summary>
    private bool hasTaken;

    static PictureCache()
    {
        // Before this, the library only uses what every processor has, and draws all that is turned or tinted half as fast.
        SKGraphics.Init();
        SKGraphics.SetResourceCacheTotalByteLimit(MostSourceBytes);
    }

    public PictureCache(GRContext? context)
    {
        this.context = context;
        colors = context == null ? SKColorType.Bgra8888 : SKColorType.Rgba8888;
        easel = new(order => PaintPixels(order.Picture, order.Scale));
    }

    public long MostBytes { get; set; }

    /// <summary>Slow pictures are waited for, and nothing stands in for them.</summary>
    public bool Waits { get; set; }

    /// <summary>A picture is on its way that a later frame is to show.</summary>
    public bool IsPainting => easel.IsBusy || late.Count > 0 || lands.Count > 0 || sharpened > MostSharpenedAFrame;

    /// <summary>A picture is ready that the last frame lacked, or was put off by it.</summary>
    public bool HasNews
    {
        get
        {
            if (hasTaken || easel.IsDone || sharpened > MostSharpenedAFrame) return true;
            foreach (var coming in late.Values)
                if (coming.Painting.IsCompleted) return true;
            foreach (var land in lands.Values)
                if (land.Painting.IsCompleted) return true;
            return false;
        }
    }

    /// <summary>When this frame began, a picture was still missing that something waits for to fade in.</summary>
    public bool HoldsUpFade { get; private set; }

    public long GetRoomFor(SKSizeI window) =>
        context != null ? MostBytesOnCard : Math.Clamp(WindowsInMemory * 4 * window.Width * window.Height, LeastBytesInMemory, MostBytesInMemory);

    /// <summary>Null for a picture without size, and for one that comes late. A slow one may come in another scale until it is painted.</summary>
    /// <param name="isInSight">The last frame has shown it, so this one has to.</param>
    public DrawnPicture? Get(Picture picture, float scale, bool isInSight = false)
    {
        if (picture.Bounds.IsEmpty) return null;
        var key = KeyOf(picture, scale);
        if (!pictures.TryGetValue(key, out var drawn))
        {
            if (!isInSight && MayComeLate(picture)) Ask(picture, scale, Urgency.Whenever);
            if (late.TryGetValue(key, out var coming)) return coming.Urgency == Urgency.Whenever && !isInSight ? null : KeepLate(key, coming);
            drawn = picture is SlowPicture slow ? GetSlow(slow, scale) : Paint(picture, scale);
        }
        MarkUsed(drawn);
        return drawn;
    }

    /// <summary>
    /// Pixels that are not kept. The card would first compile a program for each kind of text and shape that it has to paint, and
    /// the first word of the day would stutter. Null for a large picture, and without a card: then the canvas paints it as fast.
    /// </summary>
    public DrawnPicture? PaintForCard(Picture picture, float scale)
    {
        if (context == null || picture.Bounds.IsEmpty || CountPixels(picture, scale) > MostPixelsForCard) return null;
        using var sketch = new PictureSketch(picture, scale, colors);
        return PlaceAlone(sketch);
    }

    /// <summary>The same picture in a scale that fits better; null while it has to wait for that.</summary>
    public DrawnPicture? GetSharper(Picture picture, float scale)
    {
        var key = KeyOf(picture, scale);
        if (Waits || picture is SlowPicture || pictures.ContainsKey(key)) return Get(picture, scale);
        if (!IsLarge(picture, scale)) return ++sharpened <= MostSharpenedAFrame ? Get(picture, scale) : null;
        // One at a time, or something that keeps growing would order a picture in every frame.
        if (late.Count == 0) Ask(picture, scale, Urgency.Whenever);
        return null;
    }

    /// <summary>
    /// Tells of a picture that is about to be needed; <see cref="PaintAsked"/> paints all of them together. True for one that
    /// comes in a later frame instead.
    /// </summary>
    public bool Ask(Picture picture, float scale, Urgency urgency)
    {
        var key = KeyOf(picture, scale);
        if (picture.Bounds.IsEmpty || pictures.ContainsKey(key) || asked.ContainsKey(key)) return false;
        if (picture is SlowPicture slow) return urgency == Urgency.BeforeFadingIn && AskLand(slow, scale);
        if (urgency == Urgency.Now && MayComeLate(picture)) urgency = Urgency.Whenever;
        if (late.TryGetValue(key, out var coming))
        {
            if (coming.Urgency == Urgency.Whenever) late[key] = coming with { Urgency = urgency };
            return true;
        }
        var sketch = new PictureSketch(picture, scale, colors);
        var comesLate = !Waits && (urgency == Urgency.BeforeFadingIn || (urgency == Urgency.Whenever && IsLarge(picture, scale)));
        if (comesLate) late[key] = new(sketch, Aside.Run(sketch.Paint), urgency, AskedIn: frame);
        else asked[key] = sketch;
        return comesLate;
    }

    /// <summary>On all processors, as a new screen has many pictures at once. Leaves the graphics card alone.</summary>
    public void PaintAsked()
    {
        if (asked.Count == 0) return;
        var sketches = asked.Values.ToArray();
        Parallel.For(0, sketches.Length, i => sketches[i].Paint());
    }

    /// <param name="usesPages">A page takes longer to make than a few pictures gain from it in their first frames.</param>
    public void KeepAsked(bool usesPages)
    {
        if (asked.Count == 0) return;
        foreach (var (key, sketch) in asked)
            using (sketch) Keep(key, usesPages ? Place(sketch) : PlaceAlone(sketch));
        asked.Clear();
    }

    public void MarkUsed(DrawnPicture drawn) => drawn.LastUse = frame;

    /// <summary>Marks it as used if the last frame has shown it, too; false if not.</summary>
    public bool KeepInSight(DrawnPicture? drawn)
    {
        if (drawn is not { IsGone: false } || drawn.LastUse < frame - 1) return false;
        MarkUsed(drawn);
        return true;
    }

    public void BeginFrame()
    {
        var slow = easel.Take();
        hasTaken = slow != null;
        if (slow is var ((picture, scale), pixels)) KeepSlow(picture, scale, pixels);
        var room = MostLatePixelsAFrame;
        KeepLands();
        (HoldsUpFade, sharpened) = (lands.Count > 0, 0);
        foreach (var (key, coming) in late)
        {
            // The frame that builds a screen has enough to do.
            if (room > 0 && coming.AskedIn < frame && coming.Painting.IsCompleted) room -= KeepLate(key, coming).Bytes / 4;
            else HoldsUpFade |= coming.Urgency == Urgency.BeforeFadingIn;
        }
    }

    public void EndFrame()
    {
        if (bytes > MostBytes) FreeOldest();
        frame++;
    }

    /// <summary>Until the next frame can have all that is painted beside the game's thread.</summary>
    public void WaitForPaintings()
    {
        easel.Wait();
        foreach (var coming in late.Values) Task.WaitAny(coming.Painting);
        foreach (var land in lands.Values) Task.WaitAny(land.Painting);
    }

    public void Dispose()
    {
        WaitForPaintings();
        easel.Dispose();
        foreach (var coming in late.Values) coming.Sketch.Dispose();
        late.Clear();
        lands.Clear();
        foreach (var drawn in pictures.Values) drawn.Dispose();
        foreach (var page in pages) page.Dispose();
        pictures.Clear();
        pages.Clear();
    }

    /// <summary>A thousandth more or less is not seen, and rounding errors must not make new pictures.</summary>
    private static (object, int) KeyOf(Picture picture, float scale) => (picture.Key, (int)MathF.Round(scale * 1000));

    private static float GetScaleFor(float pixels, Picture picture) => MathF.Sqrt(pixels / (picture.Bounds.Width * picture.Bounds.Height));

    private static float CountPixels(Picture picture, float scale) => picture.Bounds.Width * picture.Bounds.Height * scale * scale;

    private bool IsLarge(Picture picture, float scale) => MayComeLate(picture) || CountPixels(picture, scale) > MostPixelsAtOnce;

    /// <summary>The first frame is shown whole, as nothing has moved yet that could halt.</summary>
    private bool MayComeLate(Picture picture) => picture.MayComeLate && !Waits && frame > 0;

    private DrawnPicture KeepLate((object, int) key, LatePicture coming)
    {
        hasTaken = true;
        late.Remove(key);
        Task.WaitAny(coming.Painting);
        using (coming.Sketch) return Keep(key, Place(coming.Sketch));
    }

    private DrawnPicture Paint(Picture picture, float scale)
    {
        using var sketch = new PictureSketch(picture, scale, colors);
        return Keep(KeyOf(picture, scale), Place(sketch));
    }

    private DrawnPicture GetSlow(SlowPicture picture, float scale)
    {
        var draftScale = GetScaleFor(DraftPixels, picture);
        if (Waits || scale <= draftScale) return PaintNow(picture, scale);
        var standIn = standIns.GetValueOrDefault(picture.Key) ?? PaintNow(picture, draftScale);
        easel.TryBegin((picture, scale));
        return standIn;
    }

    /// <summary>A screen that is yet to fade in waits for its land, which is painted aside.</summary>
    private bool AskLand(SlowPicture picture, float scale)
    {
        if (Waits || standIns.ContainsKey(picture.Key)) return false;
        scale = Math.Min(scale, GetScaleFor(WaitedPixels, picture));
        if (!lands.ContainsKey(picture.Key)) lands[picture.Key] = new(picture, scale, Aside.Run(() => PaintPixels(picture, scale)));
        return true;
    }

    /// <summary>One that has failed is tried again when it is drawn, which tells of the fault.</summary>
    private void KeepLands()
    {
        foreach (var (key, (picture, scale, painting)) in lands)
        {
            if (!painting.IsCompleted) continue;
            hasTaken = true;
            lands.Remove(key);
            if (painting.Exception != null) continue;
            if (standIns.ContainsKey(key)) painting.Result.Dispose();
            else KeepSlow(picture, scale, painting.Result);
        }
    }

    private DrawnPicture PaintNow(SlowPicture picture, float scale) => KeepSlow(picture, scale, PaintPixels(picture, scale));

    private SKImage PaintPixels(SlowPicture picture, float scale)
    {
        var pixels = picture.Paint(picture.GetSize(PictureSketch.Limit(picture, scale)));
        if (pixels.ColorType == colors) return pixels;
        using (pixels)
        using (var turned = SKSurface.Create(pixels.Info.WithColorType(colors)))
        {
            turned.Canvas.DrawImage(pixels, 0, 0, SKSamplingOptions.Default);
            return turned.Snapshot();
        }
    }

    private DrawnPicture KeepSlow(SlowPicture picture, float scale, SKImage pixels) => standIns[picture.Key] =
        Keep(KeyOf(picture, scale), new(MoveToCard(pixels), picture.Bounds.Location, PictureSketch.Limit(picture, scale)));

    private DrawnPicture Keep((object, int) key, DrawnPicture drawn)
    {
        if (pictures.Remove(key, out var former)) Free(former);
        pictures[key] = drawn;
        bytes += drawn.Bytes;
        MarkUsed(drawn);
        return drawn;
    }

    private DrawnPicture Place(PictureSketch sketch)
    {
        if (FindPlace(sketch.Size) is not var (page, place)) return PlaceAlone(sketch);
        using var pixels = sketch.Paint();
        page.Put(pixels, place);
        return new(page, place, sketch.Corner, sketch.Scale);
    }

    private DrawnPicture PlaceAlone(PictureSketch sketch) => new(MoveToCard(sketch.Paint()), sketch.Corner, sketch.Scale);

    private SKImage MoveToCard(SKImage pixels)
    {
        if (context == null || pixels.ToTextureImage(context) is not { } texture) return pixels;
        pixels.Dispose();
        return texture;
    }

    private (AtlasPage Page, SKRectI Place)? FindPlace(SKSizeI size)
    {
        // In memory a page has no use, and to put something on it while a frame holds it would copy all of it.
        if (context == null || Math.Max(size.Width, size.Height) > LargestSideOnPage || size.Width * size.Height > MostPixelsOnPage) return null;
        foreach (var page in pages)
            if (page.Take(size) is { } place) return (page, place);
        if (pages.Count == MostPages) return null;
        var info = new SKImageInfo(AtlasPage.Side, AtlasPage.Side);
        pages.Add(new(SKSurface.Create(context, true, info) ?? SKSurface.Create(info)));
        return (pages[^1], pages[^1].Take(size)!.Value);
    }

    private void FreeOldest()
    {
        foreach (var entry in pictures)
            if (entry.Value.LastUse < frame - FramesToBeSeen) oldest.Add(entry);
        oldest.Sort((one, other) => one.Value.LastUse.CompareTo(other.Value.LastUse));
        foreach (var (key, drawn) in oldest)
        {
            if (bytes < MostBytes * 3 / 4) break;
            pictures.Remove(key);
            if (standIns.GetValueOrDefault(key.Key) == drawn) standIns.Remove(key.Key);
            Free(drawn);
        }
        oldest.Clear();
    }

    private void Free(DrawnPicture drawn)
    {
        bytes -= drawn.Bytes;
        drawn.Dispose();
    }

    private readonly record struct LatePicture(PictureSketch Sketch, Task Painting, Urgency Urgency, long AskedIn);

    private readonly record struct LateLand(SlowPicture Picture, float Scale, Task<SKImage> Painting);
}
