using SkiaSharp;

namespace Cardwise.Host;

/// <summary>A node with all below it as a picture of its own.</summary>
public static class Snapshot
{
    /// <summary>Saves the node's rectangle as a PNG file with that many pixels to a canvas unit.</summary>
    public static void Save(Node node, string path, float scale = 1)
    {
        using var image = Take(node, new((int)MathF.Round(node.Width * scale), (int)MathF.Round(node.Height * scale)));
        Save(image, path);
    }

    internal static void Save(SKImage image, string path)
    {
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        if (Path.GetDirectoryName(Path.GetFullPath(path)) is { } folder) Directory.CreateDirectory(folder);
        using var file = File.Create(path);
        data.SaveTo(file);
    }

    internal static SKImage Take(Node node, SKSizeI pixels)
    {
        using var surface = SKSurface.Create(new SKImageInfo(pixels.Width, pixels.Height));
        surface.Canvas.Clear(SKColors.Transparent);
        using var renderer = new FrameRenderer { IsStill = true };
        renderer.Draw(surface.Canvas, new DrawOrder(node), pixels);
        return surface.Snapshot();
    }
}
