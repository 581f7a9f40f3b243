using SkiaSharp;

namespace ZendaFramework;

/// <summary>How a picture is made that code draws into and then uses as a texture.</summary>
public sealed class RenderTextureConfig
{
    /// <summary>In pixels.</summary>
    public Vector2Int Size { get; set; }

    public SKColorType Format { get; set; } = SKColorType.RgbaF16;

    public SKFilterMode FilterMode { get; set; } = SKFilterMode.Nearest;

    public SKShaderTileMode WrapMode { get; set; } = SKShaderTileMode.Repeat;

    /// <summary>The caller disposes of it. Null for a size without pixels.</summary>
    public RenderTexture? Allocate() => SKSurface.Create(new SKImageInfo(Size.x, Size.y, Format)) is { } surface ? new(surface, FilterMode, WrapMode) : null;
}
