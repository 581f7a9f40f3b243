using SkiaSharp;

namespace ZendaFramework;

/// <summary>A picture that is drawn out of sight.</summary>
public sealed class RenderTexture(SKSurface surface, SKFilterMode filter, SKShaderTileMode wrap) : IDisposable
{
    public SKCanvas Canvas => surface.Canvas;

    /// <summary>What was drawn so far, to fill shapes with.</summary>
    public SKShader ToShader()
    {
        using var image = surface.Snapshot();
        return image.ToShader(wrap, wrap, new SKSamplingOptions(filter));
    }

    public void Dispose() => surface.Dispose();
}
