using System.Text;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>What becomes of a file's content; its ending tells.</summary>
public static class AssetFormats
{
    public static object? Create(string fileName, Func<byte[]> read)
    {
        var name = Path.GetFileNameWithoutExtension(fileName);
        return Path.GetExtension(fileName) switch
        {
            ".layout" => new NodeTemplate(name, Encoding.UTF8.GetString(read())),
            ".png" or ".jpg" or ".webp" => Sprites.Get(name),
            _ => new TextAsset(name, read()),
        };
    }
}
