using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Cardwise.Host;

/// <summary>Opens the window together with a way to draw in it.</summary>
internal static unsafe class WindowSurfaces
{
    private const double WidthToHeight = 9.0 / 16;
    private const int TallestAtStart = 1920;

    /// <summary>In a smaller window the letters on the cards cannot be read.</summary>
    private const int LeastWidth = 360, LeastHeight = 540;

    /// <summary>Null when the graphics card cannot be used, which is logged if there is one.</summary>
    public static IWindowSurface? OpenOnCard(WindowOptions options)
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, CardSurface.StencilBits);
        var window = CreateWindow(options, SDL_WindowFlags.SDL_WINDOW_OPENGL);
        if (window == null) HostLog.Warning($"The graphics card cannot be used ({SDL_GetError()}).");
        else if (CardSurface.Create(window) is { } surface) return surface;
        else SDL_DestroyWindow(window);
        return null;
    }

    /// <summary>Null, and a line in the log, when no window can be opened.</summary>
    public static IWindowSurface? OpenInMemory(WindowOptions options)
    {
        // Else the frames would still go through the graphics card, which may be what does not work.
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
        var window = CreateWindow(options, 0);
        if (window != null) return new MemorySurface(window);
        HostLog.Error($"No window can be opened ({SDL_GetError()}).");
        return null;
    }

    private static SDL_Window* CreateWindow(WindowOptions options, SDL_WindowFlags flags)
    {
        var size = options.Size ?? SizeForDesktop();
        flags |= SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        var window = SDL_CreateWindow(options.Title, size.Width, size.Height, flags);
        if (window != null) SDL_SetWindowMinimumSize(window, LeastWidth, LeastHeight);
        return window;
    }

    private static SKSizeI SizeForDesktop()
    {
        SDL_Rect desktop;
        if (!SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &desktop)) return new(540, 960);
        // The title bar and some air around the window must fit, too.
        var height = Math.Min(TallestAtStart, desktop.h * 9 / 10);
        return new((int)(height * WidthToHeight), height);
    }
}
