using Cardwise.Host;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Cardwise.Bench;

/// <summary>The graphics card without a window, so that drawing can be measured on a machine without a display.</summary>
internal sealed unsafe class OffscreenCard : IDisposable
{
    private readonly GRContext context;

    private OffscreenCard(GRContext context) => this.context = context;

    public GRContext Context => context;

    /// <summary>Null on a machine where the game would draw without one.</summary>
    public static OffscreenCard? Open()
    {
        if (!GraphicsCard.MayBeThere) return null;
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen"u8);
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO)) return null;
        var window = SDL_CreateWindow("bench"u8, 64, 64, SDL_WindowFlags.SDL_WINDOW_OPENGL);
        if (window == null || SDL_GL_CreateContext(window) == null || GraphicsCard.IsSimulated()) return null;
        using var connection = GRGlInterface.Create(name => SDL_GL_GetProcAddress(name));
        return connection != null && GRContext.CreateGl(connection) is { } context ? new(context) : null;
    }

    public SKSurface CreateSurface(SKSizeI size) => SKSurface.Create(context, true, new SKImageInfo(size.Width, size.Height));

    /// <summary>Waits until all that was drawn is there.</summary>
    public void Finish() => context.Flush(true, true);

    public void Dispose()
    {
        context.Dispose();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }
}
