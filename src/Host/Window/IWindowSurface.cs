using SDL;
using SkiaSharp;

namespace Cardwise.Host;

/// <summary>Where frames are drawn so that they appear in the window, which ends with it.</summary>
internal unsafe interface IWindowSurface : IDisposable
{
    SDL_Window* Window { get; }

    /// <summary>A word for the log on how frames come to the screen.</summary>
    string About { get; }

    /// <summary>Keeps drawn pictures on the graphics card; null where there is none.</summary>
    GRContext? Context { get; }

    /// <summary>Whether <see cref="Show"/> waits for the display by itself.</summary>
    bool WaitsForDisplay { get; }

    /// <summary>Whether <see cref="Begin"/> gives the last frame back, so that only what has changed need be drawn.</summary>
    bool KeepsFrame { get; }

    /// <summary>Does what would make the first frame slower than the others.</summary>
    void WarmUp(SKSizeI pixels);

    /// <summary>The surface for the next frame; null while the window has no size.</summary>
    SKSurface? Begin(SKSizeI pixels);

    /// <param name="changed">Where the frame differs from the one that is shown.</param>
    void Show(ReadOnlySpan<SKRectI> changed);
}
