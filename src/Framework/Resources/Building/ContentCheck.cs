/*
 * Walks the folders listed in AssetTableUtils and returns its findings as text, changing nothing
 * on disk. Bundle folder names are checked first, then each file's name. One dictionary spans all
 * folders, because a name without its ending must be unique across the whole content.
 */
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Finds what would keep files of the source tree from being loaded by name.</summary>
public static class ContentCheck
{
    /// <summary>One sentence a problem.</summary>
    public static List<string> Problems()
    {
        var problems = new List<string>();
        var places = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        foreach (var folder in AssetTableUtils.Folders)
        {
            problems.AddRange(Bundles.In(folder).Where(name => !BundleNames.IsValid(name))
                .Select(name => $"The folder '{name}' may have small letters, digits and the marks - _ . only."));

            var path = PackageFolder.Combine(folder);
            if (!Directory.Exists(path)) continue;
            foreach (var file in Directory.EnumerateFiles(path, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
            {
                if (file.EndsWith(".md", StringComparison.Ordinal)) continue;
                var place = Path.GetRelativePath(PackageFolder.Path, file);
                var name = Path.GetFileNameWithoutExtension(file);
                if (name != name.Trim()) problems.Add($"'{place}' has a blank at an end of its name.");
                // Case and ending do not count: boards/a/Main.txt clashes with sounds/b/main.ogg.
                // TryAdd keeps the first place, so a third such file is reported against the
                // first.
                if (!places.TryAdd(name, place)) problems.Add($"{places[name]} and {place} have the same name.");
            }
        }
        return problems;
    }
}
