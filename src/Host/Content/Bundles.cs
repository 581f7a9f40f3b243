namespace Cardwise.Host;

/// <summary>
/// All bundles by names such as "sprites/cards". While the game is built, each is a folder below <c>content</c>, and files
/// that lie in no such folder are the bundle "main". A published program has each packed in one file. A copy that was
/// downloaded later is taken before the one that shipped.
/// </summary>
public static class Bundles
{
    /// <summary>Where packed bundles lie, below the package folder and below the folder of downloads.</summary>
    public const string PackedFolder = "export_bundles";

    private const string LooseName = "main";

    public static string DownloadFolder => PrivateFolder.Combine("Res/" + PackedFolder);

    private static string ShippedFolder => PackageFolder.Combine(PackedFolder);

    /// <summary>Whether the content is used as it lies in the source tree.</summary>
    public static bool AreLoose => !Directory.Exists(ShippedFolder);

    /// <summary>The names of the bundles below one of the content's folders.</summary>
    public static IEnumerable<string> In(string folder)
    {
        if (!AreLoose)
        {
            return NamesIn(Path.Combine(ShippedFolder, folder), Directory.EnumerateFiles)
                .Union(NamesIn(Path.Combine(DownloadFolder, folder), Directory.EnumerateFiles))
                .Where(name => !Path.HasExtension(name))
                .Select(name => $"{folder}/{name}");
        }
        return NamesIn(PackageFolder.Combine(folder), Directory.EnumerateDirectories).Append(LooseName).Select(name => $"{folder}/{name}");
    }

    /// <summary>Whether the bundle came with the game, packed or loose.</summary>
    public static bool IsShipped(string name) => File.Exists(Path.Combine(ShippedFolder, name)) || (AreLoose && Directory.Exists(FolderOf(name)));

    /// <summary>Null when there is no such bundle or it is damaged.</summary>
    public static Bundle? Open(string name)
    {
        if (AreLoose && OpenLoose(name) is { } loose) return loose;
        foreach (var folder in new[] { DownloadFolder, ShippedFolder })
        {
            var pack = Path.Combine(folder, name);
            if (File.Exists(pack) && Bundle.OfPack(pack) is { } packed) return packed;
        }
        return null;
    }

    /// <summary>A single file below one of the content's folders, by its name without ending. A missing one throws.</summary>
    public static byte[] ReadFile(string folder, string name)
    {
        foreach (var bundleName in In(folder))
        {
            using var bundle = Open(bundleName);
            if (bundle?.Find(name) is { } file) return file.Read();
        }
        throw new FileNotFoundException($"There is no {name} in content/{folder}.");
    }

    /// <summary>All files below one of the content's folders that end in one of the ways given, by name without ending.</summary>
    public static Dictionary<string, BundleFile> FilesIn(string folder, params string[] endings)
    {
        var found = new Dictionary<string, BundleFile>();
        foreach (var bundle in In(folder))
            foreach (var file in Open(bundle)?.Files ?? [])
                if (endings.Contains(Path.GetExtension(file.Name))) found[Path.GetFileNameWithoutExtension(file.Name)] = file;
        return found;
    }

    private static Bundle? OpenLoose(string name)
    {
        var folder = FolderOf(name);
        if (!Directory.Exists(folder)) return null;
        return Bundle.OfFiles(Directory.EnumerateFiles(folder, "*", IsMain(name) ? SearchOption.TopDirectoryOnly : SearchOption.AllDirectories)
            .Where(file => !file.EndsWith(".md", StringComparison.Ordinal)));
    }

    private static string FolderOf(string name) => PackageFolder.Combine(IsMain(name) ? name[..^(LooseName.Length + 1)] : name);

    private static bool IsMain(string name) => name.EndsWith('/' + LooseName, StringComparison.Ordinal);

    private static IEnumerable<string> NamesIn(string folder, Func<string, IEnumerable<string>> list) =>
        Directory.Exists(folder) ? list(folder).Select(path => Path.GetFileName(path)) : [];
}
