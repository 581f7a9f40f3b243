using System.Runtime.CompilerServices;
using Cardwise.Host;
using SkiaSharp;

namespace ZendaFramework;

/// <summary>Pictures by name, and players' pictures by address. What was shown once stays loaded.</summary>
public sealed class SpriteLoader : TSingleton<SpriteLoader>
{
    /// <summary>Shown for a player whose picture cannot be had.</summary>
    private const string DefaultPicture = "ic_potu";

    private const int UsualPixelsPerUnit = 100;

    private readonly ResLoader loader = ResLoader.Allocate("sprite_loader");
    private readonly Dictionary<(string Name, int PxPerUnit, Borders Border), Sprite> variants = [];
    private readonly Dictionary<string, Sprite> found = [];
    private readonly ConditionalWeakTable<Image, string> wanted = [];

    /// <summary>Null, and a line in the log, when there is no such picture.</summary>
    public Sprite? GetSpriteByName(string? spriteName)
    {
        if (string.IsNullOrEmpty(spriteName))
        {
            Log.e("sprite name is null");
            return null;
        }
        var sprite = loader.LoadSync(spriteName) as Sprite;
        if (sprite == null) HostLog.Error($"load sprite {spriteName} error !");
        return sprite;
    }

    /// <summary>A background whose borders keep their size when it is stretched.</summary>
    public Sprite? GetSpriteByName(string spriteName, Borders border) => GetSpriteByName(spriteName, UsualPixelsPerUnit, border, isForceBorder: true);

    /// <param name="pxPerUnit">Twice the usual 100 gives half the size.</param>
    /// <param name="isForceBorder">Without it the picture keeps the borders that it has.</param>
    public Sprite? GetSpriteByName(string spriteName, int pxPerUnit, Borders border, bool isForceBorder)
    {
        if (GetSpriteByName(spriteName) is not { } plain) return null;
        if (!isForceBorder && pxPerUnit == UsualPixelsPerUnit) return plain;
        var key = (spriteName, pxPerUnit, Border: isForceBorder ? border : plain.Borders);
        if (!variants.TryGetValue(key, out var made)) variants[key] = made = plain.WithBorders(key.Border, (float)UsualPixelsPerUnit / pxPerUnit);
        return made;
    }

    /// <summary>A sprite of pixels in memory, or of a part of them. Null, and a line in the log, without any.</summary>
    public Sprite? GetSpriteByTexture2D(SKImage? texture, SKRectI? rect = null, float pixelsPerUnit = UsualPixelsPerUnit, Borders board = default)
    {
        var pixels = rect is { } part ? texture?.Subset(part) : texture;
        if (pixels != null) return Sprite.Of("texture", pixels).WithBorders(board, UsualPixelsPerUnit / pixelsPerUnit);
        HostLog.Error("texture is null!");
        return null;
    }

    /// <summary>The picture file of that name in a folder of the player's, else the one that ships with the game.</summary>
    public Sprite? GetSpriteCacheFirst(string spriteName, string path)
    {
        var file = path + spriteName + ".png";
        if (found.TryGetValue(file, out var known)) return known;
        if (!IOHelper.IsFileExist(file) || Sprite.Decode(file, File.ReadAllBytes(file)) is not { } sprite) return GetSpriteByName(spriteName);
        return found[file] = sprite;
    }

    /// <summary>The picture at a web address. The default picture stands in when there is none, and the next call tries again.</summary>
    public async Task<Sprite?> LoadSpriteFromURL(string url)
    {
        if (found.TryGetValue(url, out var known)) return known;
        var (bytes, error) = await WebFile.Read(url);
        if (bytes != null && Sprite.Decode(url, bytes) is { } sprite) return found[url] = sprite;
        HostLog.Warning($"The picture {url} was not loaded: {error}");
        return GetSpriteByName(DefaultPicture);
    }

    /// <summary>Shows the picture at a web address once it is there, unless the image has been given another one by then.</summary>
    public async Task ShowSpriteFromURL(Image image, string url)
    {
        var before = image.Sprite;
        wanted.AddOrUpdate(image, url);
        var sprite = await LoadSpriteFromURL(url);
        if (image.IsAlive && image.Sprite == before && wanted.TryGetValue(image, out var latest) && latest == url) image.Sprite = sprite;
    }
}
