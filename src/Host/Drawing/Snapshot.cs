using SkiaSharp;

namespace Cardwise.Host;

/// <summary>A node with all below it as a picture of its own.</summary>
public static class Snapshot
{
    private const int JpegQuality = 75;

    /// <summary>Saves the node's rectangle as a PNG file with that many pixels to a canvas unit.</summary>
    public static void Save(Node node, string path, float scale = 1)
    {
        using var image = Take(node, new((int)MathF.Round(node.Width * scale), (int)MathF.Round(node.Height * scale)));
        Save(image, path);
    }

    /// <summary>The node's rectangle as a sprite of that many pixels, by default none of them see-through.</summary>
    public static Sprite TakeSprite(string name, Node node, int width, int height, bool isOpaque = true)
    {
        Engine.Current.Arrangers.Run();
        return new(name, Take(node, new(width, height), isOpaque ? SKAlphaType.Opaque : SKAlphaType.Premul));
    }

    /// <summary>Saves a sprite as a PNG file, pixel for pixel.</summary>
    public static void Save(Sprite sprite, string path) => Save(sprite.Pixels ?? throw new IOException($"{sprite.Name} has no picture."), path);

    /// <summary>Saves a sprite as a JPEG file: all of it, or a part given in pixels from its lower left corner.</summary>
    public static void SaveJpeg(Sprite sprite, string path, Rect? part = null)
    {
        var image = sprite.Pixels ?? throw new IOException($"{sprite.Name} has no picture.");
        var area = image.Info.Rect;
        if (part is { } cut) area.Intersect(new((int)cut.Min.X, image.Height - (int)cut.Max.Y, (int)cut.Max.X, image.Height - (int)cut.Min.Y));
        if (area.Width <= 0 || area.Height <= 0) throw new IOException($"The part lies outside {sprite.Name}.");
        using var all = image.PeekPixels();
        using var pixels = all.ExtractSubset(area);
        using var data = pixels?.Encode(SKEncodedImageFormat.Jpeg, JpegQuality) ?? throw new IOException($"{sprite.Name} cannot be encoded.");
        Write(data, path);
    }

    internal static void Save(SKImage image, string path)
    {
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        Write(data, path);
    }

    private static void Write(SKData data, string path)
    {
        if (Path.GetDirectoryName(Path.GetFullPath(path)) is { } folder) Directory.CreateDirectory(folder);
        using var file = File.Create(path);
        data.SaveTo(file);
    }

    internal static SKImage Take(Node node, SKSizeI pixels, SKAlphaType alpha = SKAlphaType.Premul)
    {
        using var surface = SKSurface.Create(new SKImageInfo(pixels.Width, pixels.Height, SKImageInfo.PlatformColorType, alpha));
        surface.Canvas.Clear(alpha == SKAlphaType.Opaque ? SKColors.Black : SKColors.Transparent);
        using var renderer = new FrameRenderer { IsStill = true };
        renderer.Draw(surface.Canvas, new DrawOrder(node), pixels);
        return surface.Snapshot();
    }
}
