using System.Text;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>What becomes of a file; its ending tells.</summary>
public static class AssetFormats
{
    /// <summary>Null for a file that is damaged, which is logged.</summary>
    public static object? Create(BundleFile file)
    {
        var name = Path.GetFileNameWithoutExtension(file.Name);
        return Path.GetExtension(file.Name) switch
        {
            ".layout" => new NodeTemplate(name, Encoding.UTF8.GetString(file.Read())),
            ".png" or ".jpg" or ".webp" => Sprites.Get(name),
            ".ogg" => SoundClip.Open(file),
            _ => new TextAsset(name, file.Read()),
        };
    }
}
