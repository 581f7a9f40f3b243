using System.Runtime.CompilerServices;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Pictures by name, and players' pictures by address. What was shown once stays loaded.</summary>
public sealed class SpriteLoader : TSingleton<SpriteLoader>
{
    /// <summary>Shown for a player whose picture cannot be had.</summary>
    private const string DefaultPicture = "ic_potu";

    private readonly ResLoader loader = ResLoader.Allocate("sprite_loader");
    private readonly Dictionary<(string Name, Borders Border), Sprite> stretchable = [];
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
    public Sprite? GetSpriteByName(string spriteName, Borders border)
    {
        if (stretchable.TryGetValue((spriteName, border), out var made)) return made;
        if (GetSpriteByName(spriteName) is not { } plain) return null;
        return stretchable[(spriteName, border)] = plain.WithBorders(border);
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
