/*
 * Indexes files by name without ending, ignoring case; two paths that share such a name make the
 * constructor throw. Unknown names load as null.
 */
namespace ZendaFramework;

/// <summary>Loose files that count as one bundle.</summary>
internal sealed class FolderBundle(IEnumerable<string> files) : AssetBundle
{
    private readonly Dictionary<string, string> paths = files.ToDictionary(
        file => Path.GetFileNameWithoutExtension(file), StringComparer.OrdinalIgnoreCase);

    public override object? Load(string name) =>
        paths.TryGetValue(name, out var path) ? AssetFormats.Create(Path.GetFileName(path), () => File.ReadAllBytes(path)) : null;
}
