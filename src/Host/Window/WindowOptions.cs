using SkiaSharp;

namespace Cardwise.Host;

public sealed record WindowOptions
{
    public string Title { get; init; } = "";

    /// <summary>Sprite shown as the window's icon.</summary>
    public string Icon { get; init; } = "";

    /// <summary>In the desktop's own units; null takes as much of the desktop's height as is good to look at.</summary>
    public SKSizeI? Size { get; init; }

    /// <summary>Off: draws without the graphics card.</summary>
    public bool UsesGraphicsCard { get; init; } = true;

    /// <summary>Closes by itself after that many frames; 0 leaves it to the player.</summary>
    public int Frames { get; init; }

    /// <summary>A PNG file for the last frame of a window that closes by itself.</summary>
    public string Screenshot { get; init; } = "";
}
