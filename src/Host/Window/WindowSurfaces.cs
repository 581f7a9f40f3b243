using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Cardwise.Host;

/// <summary>Opens the window together with the best way to draw in it that this machine has.</summary>
internal static unsafe class WindowSurfaces
{
    private const double WidthToHeight = 9.0 / 16;
    private const int TallestAtStart = 1920;

    /// <summary>In a smaller window the letters on the cards cannot be read.</summary>
    private const int LeastWidth = 360, LeastHeight = 540;

    /// <summary>Null, and a line in the log, when no window can be opened.</summary>
    public static IWindowSurface? Open(WindowOptions options)
    {
        var size = options.Size ?? SizeForDesktop();
        if (options.UsesGraphicsCard && GraphicsCard.MayBeThere)
        {
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, CardSurface.StencilBits);
            var onCard = CreateWindow(size, SDL_WindowFlags.SDL_WINDOW_OPENGL);
            if (onCard == null) HostLog.Warning($"The graphics card cannot be used ({SDL_GetError()}).");
            else if (CardSurface.Create(onCard) is { } card) return card;
            else SDL_DestroyWindow(onCard);
        }

        // Else the frames would still go through the graphics card, which may be what does not work.
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
        var plain = CreateWindow(size, 0);
        if (plain != null) return new MemorySurface(plain);
        HostLog.Error($"No window can be opened ({SDL_GetError()}).");
        return null;

        SDL_Window* CreateWindow(SKSizeI size, SDL_WindowFlags flags)
        {
            flags |= SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
            var window = SDL_CreateWindow(options.Title, size.Width, size.Height, flags);
            if (window != null) SDL_SetWindowMinimumSize(window, LeastWidth, LeastHeight);
            return window;
        }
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
