using System.Text.RegularExpressions;

namespace ZendaFramework;

/// <summary>The rules for names of bundles, such as "sprites/cards".</summary>
public static partial class BundleNames
{
    private static readonly string[] GroupMarks = ["i18res", "subres"];

    /// <summary>
    /// Names come from downloaded tables too and become paths: only small letters, digits and "-_." in folders are let in,
    /// so that none leads out of the bundles' folder.
    /// </summary>
    public static bool IsValid(string name) => Shape().IsMatch(name);

    /// <summary>
    /// The package that a bundle belongs to, and the folder of its table: the bundle's first folder. Below the folders
    /// "i18res" and "subres" every folder is a package of its own, so that languages can be chosen among.
    /// </summary>
    public static (string Key, string Path) GetPackageKeyFromABName(string name)
    {
        foreach (var mark in GroupMarks)
        {
            var start = name.IndexOf(mark + "/", StringComparison.Ordinal);
            if (start < 0) continue;
            var group = start + mark.Length + 1;
            var end = name.IndexOf('/', group);
            var member = end < 0 ? name[group..] : name[group..end];
            if (member.Length > 0) return ($"{name[..group]}[{member}]", name[..group] + member);
        }
        var first = name.Split('/')[0];
        return (first, first);
    }

    [GeneratedRegex(@"^[a-z0-9_-][a-z0-9_.-]*(/[a-z0-9_-][a-z0-9_.-]*)+\z", RegexOptions.CultureInvariant)]
    private static partial Regex Shape();
}
