using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Cardwise.Host;

/// <summary>Draws with the graphics card, straight into the window.</summary>
internal sealed unsafe class CardSurface : IWindowSurface
{
    /// <summary>What the drawing library needs to clip.</summary>
    public const int StencilBits = 8;

    private const uint Rgba8 = 0x8058;
    private const long MostCardBytes = 512L << 20;

    private readonly SDL_Window* window;
    private readonly SDL_GLContextState* state;
    private SKSurface? surface;
    private SKSizeI size;

    private CardSurface(SDL_Window* window, SDL_GLContextState* state, GRContext context)
    {
        this.window = window;
        this.state = state;
        Context = context;
        context.SetResourceCacheLimit(MostCardBytes);
        // 1: each frame waits for the display, so that none is torn and none is drawn in vain.
        WaitsForDisplay = SDL_GL_SetSwapInterval(1);
    }

    public SDL_Window* Window => window;

    public string About => "with the graphics card";

    public GRContext Context { get; }

    public bool WaitsForDisplay { get; }

    public bool KeepsFrame => false;

    /// <summary>Null when there is no card, or when it cannot be used, which is logged.</summary>
    public static CardSurface? Create(SDL_Window* window)
    {
        var state = SDL_GL_CreateContext(window);
        if (state == null)
        {
            HostLog.Warning($"The graphics card cannot be used ({SDL_GetError()}).");
            return null;
        }

        if (GraphicsCard.IsSimulated())
        {
            SDL_GL_DestroyContext(state);
            return null;
        }

        // The first way knows the older connection to X11 only, the second one crashes with exactly that.
        using var connection = GRGlInterface.Create() ?? GRGlInterface.Create(name => SDL_GL_GetProcAddress(name));
        var context = connection == null ? null : GRContext.CreateGl(connection);
        if (context != null) return new(window, state, context);
        HostLog.Warning("The graphics card's driver lacks what drawing needs.");
        SDL_GL_DestroyContext(state);
        return null;
    }

    /// <summary>The driver sets up its compiler with the first picture that it is asked to draw.</summary>
    public void WarmUp(SKSizeI pixels)
    {
        if (Begin(pixels)?.Canvas is not { } canvas) return;
        using var dot = SKSurface.Create(new SKImageInfo(4, 4));
        using var image = dot.Snapshot();
        using var paint = new SKPaint { IsAntialias = true };
        canvas.Clear(SKColors.Black);
        canvas.DrawImage(image, SKRect.Create(4, 4), SKRect.Create(0.5f, 0.5f, 4, 4), new SKSamplingOptions(SKFilterMode.Linear), paint);
        Context.Flush(submit: true, synchronous: true);
    }

    public SKSurface? Begin(SKSizeI pixels)
    {
        if (surface != null && size == pixels) return surface;
        surface?.Dispose();
        size = pixels;
        using var target = new GRBackendRenderTarget(pixels.Width, pixels.Height, 0, StencilBits, new GRGlFramebufferInfo(0, Rgba8));
        return surface = SKSurface.Create(Context, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
    }

    public void Show(ReadOnlySpan<SKRectI> changed)
    {
        // Only one frame is on its way at a time: a driver that took more would show late what the player does, and keep them all.
        Context.Flush(submit: true, synchronous: true);
        if (SDL_GL_SwapWindow(window)) return;
        // Nothing more can be drawn or freed there.
        Context.AbandonContext();
        var lost = new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_RENDER_DEVICE_LOST };
        SDL_PushEvent(&lost);
    }

    public void Dispose()
    {
        surface?.Dispose();
        Context.Dispose();
        SDL_GL_DestroyContext(state);
        SDL_DestroyWindow(window);
    }
}
