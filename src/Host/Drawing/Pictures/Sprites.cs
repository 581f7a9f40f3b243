using SkiaSharp;

namespace Cardwise.Host;

/// <summary>All sprites by the names of their files in <c>content/sprites</c>, whatever the folder.</summary>
public static class Sprites
{
    /// <summary>Pixels of the file to one canvas unit.</summary>
    public const float PixelsPerUnit = 2;

    private static readonly Dictionary<string, Sprite> Loaded = [];
    private static Dictionary<string, BundleFile>? files;

    private static Dictionary<string, BundleFile> Files => files ??= Bundles.FilesIn("sprites", ".png", ".jpg", ".webp");

    public static IEnumerable<string> Names => Files.Keys;

    public static bool Has(string name) => Files.ContainsKey(name);

    /// <summary>A missing or broken sprite is logged once and shown as a bright placeholder.</summary>
    public static Sprite Get(string name)
    {
        if (Loaded.TryGetValue(name, out var sprite)) return sprite;
        return Loaded[name] = new(name, Load(name));
    }

    private static SKImage? Load(string name)
    {
        if (!Files.TryGetValue(name, out var file))
        {
            HostLog.Error($"There is no sprite '{name}' in content/sprites.");
            return null;
        }
        // The file is only decoded when it is drawn, and the drawn picture is what is kept.
        using var data = SKData.CreateCopy(file.Read());
        var image = SKImage.FromEncodedData(data);
        if (image == null) HostLog.Error($"{file.Name} is no picture that can be read.");
        return image;
    }
}
