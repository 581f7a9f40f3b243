using Cardwise.Host;

namespace ZendaFramework;

/// <summary>
/// The content folder of the source tree, used as it is: each folder in one of the <see cref="Folders"/> is a bundle.
/// </summary>
public sealed class SourceBundles : IBundleStore
{
    /// <summary>What is loaded by name. The other folders are read by those who know their files.</summary>
    public static readonly string[] Folders = ["boards", "layouts", "sounds", "sprites", "words"];

    private readonly Dictionary<string, List<string>> files = [];

    public SourceBundles(string root)
    {
        foreach (var top in Folders)
        {
            var folder = Path.Combine(root, top);
            if (!Directory.Exists(folder)) continue;
            foreach (var file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories))
            {
                if (file.EndsWith(".md", StringComparison.Ordinal)) continue;
                var bundle = BundleName(top, Path.GetRelativePath(folder, file));
                if (!files.TryGetValue(bundle, out var list)) files[bundle] = list = [];
                list.Add(file);
            }
        }
    }

    public void FillTable(AssetDataTable table)
    {
        foreach (var (bundle, list) in files) table.Add(bundle, list.Select(file => Path.GetFileNameWithoutExtension(file)!));
    }

    public AssetBundle? Open(string name) => files.TryGetValue(name, out var list) ? new FolderBundle(list) : null;

    private static string BundleName(string top, string relative)
    {
        var end = relative.IndexOf(Path.DirectorySeparatorChar);
        return $"{top}/{(end < 0 ? "main" : relative[..end])}";
    }
}
