/*
 * Skia paints into a surface in ordinary memory, and SDL copies the changed rectangles from there
 * into the window's own surface. A frame runs through Begin, painting and Show. Both methods share
 * `surface` and `target`, which Begin replaces together when the size changes or the window has no
 * surface any more.
 */
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Cardwise.Host;

/// <summary>Draws in memory and copies what has changed into the window: slower, but works everywhere.</summary>
internal sealed unsafe class MemorySurface(SDL_Window* window) : IWindowSurface
{
    private SKSurface? surface;
    private SDL_Surface* target;
    private SKSizeI size;

    public SDL_Window* Window => window;

    public string About => "without the graphics card";

    public GRContext? Context => null;

    public bool WaitsForDisplay => false;

    public bool KeepsFrame => surface != null && SDL_WindowHasSurface(window);

    public void WarmUp(SKSizeI pixels)
    {
        Begin(pixels)?.Canvas.Clear(SKColors.Black);
        Show([SKRectI.Create(pixels)]);
    }

    public SKSurface? Begin(SKSizeI pixels)
    {
        // An equal size is not enough: without a window surface, `target` must be fetched anew.
        // After a failed fetch this test fails too, so the next call tries again.
        if (size == pixels && SDL_WindowHasSurface(window)) return surface;
        size = pixels;
        surface?.Dispose();
        surface = null;
        target = SDL_GetWindowSurface(window);
        if (target == null)
        {
            HostLog.Error($"The window cannot show a picture ({SDL_GetError()}).");
            return null;
        }
        surface = SKSurface.Create(new SKImageInfo(target->w, target->h, SKColorType.Bgra8888, SKAlphaType.Premul));
        return surface;
    }

    public void Show(ReadOnlySpan<SKRectI> changed)
    {
        if (surface == null) return;
        using var pixels = surface.PeekPixels();
        // Wraps Skia's pixels without copying them, so `pixels` has to outlive `from`. Bgra8888
        // bytes, read as little-endian 32-bit numbers, are XRGB8888, which ignores alpha.
        var from = SDL_CreateSurfaceFrom(pixels.Width, pixels.Height, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888, pixels.GetPixels(), pixels.RowBytes);
        var rects = stackalloc SDL_Rect[changed.Length];
        for (var i = 0; i < changed.Length; i++)
        {
            rects[i] = new() { x = changed[i].Left, y = changed[i].Top, w = changed[i].Width, h = changed[i].Height };
            SDL_BlitSurface(from, rects + i, target, rects + i);
        }
        SDL_DestroySurface(from);
        SDL_UpdateWindowSurfaceRects(window, rects, changed.Length);
    }

    public void Dispose()
    {
        surface?.Dispose();
        SDL_DestroyWindow(window);
    }
}
