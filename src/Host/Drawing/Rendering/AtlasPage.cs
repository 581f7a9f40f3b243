using SkiaSharp;

namespace Cardwise.Host;

/// <summary>A large texture with many drawn pictures. The graphics card draws all that lie on one page in a single go.</summary>
internal sealed class AtlasPage(SKSurface surface) : IDisposable
{
    /// <summary>A new page of twice that takes longer to set up than a frame may.</summary>
    public const int Side = 1024;

    /// <summary>Shelves of few different heights are filled up better.</summary>
    private const int HeightStep = 16;

    private static readonly SKSamplingOptions Exact = new(SKFilterMode.Nearest);
    private static readonly SKPaint Replace = new() { BlendMode = SKBlendMode.Src };

    private readonly List<Shelf> shelves = [];
    private SKImage? image;

    /// <summary>The page as it is now; to be asked for at each use.</summary>
    public SKImage Image => image ??= surface.Snapshot();

    /// <summary>A free place on the page, or null.</summary>
    public SKRectI? Take(SKSizeI size)
    {
        var height = (size.Height + HeightStep - 1) / HeightStep * HeightStep;
        var top = 0;
        foreach (var shelf in shelves)
        {
            top = shelf.Top + shelf.Height;
            if (shelf.Height == height && shelf.Take(size.Width) is >= 0 and var left) return SKRectI.Create(left, shelf.Top, size.Width, size.Height);
        }
        if (top + height > Side) return null;
        shelves.Add(new(top, height, Side));
        return SKRectI.Create(shelves[^1].Take(size.Width), top, size.Width, size.Height);
    }

    public void Free(SKRectI place)
    {
        shelves.Find(shelf => shelf.Top == place.Top)!.Free(place.Left, place.Right);
        while (shelves.Count > 0 && shelves[^1].IsEmpty) shelves.RemoveAt(shelves.Count - 1);
    }

    public void Put(SKImage pixels, SKRectI place)
    {
        // While somebody holds the page as an image, every change would copy all of it.
        image?.Dispose();
        image = null;
        surface.Canvas.DrawImage(pixels, place.Left, place.Top, Exact, Replace);
    }

    public void Dispose()
    {
        image?.Dispose();
        surface.Dispose();
    }
}
