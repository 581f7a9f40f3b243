using ZendaFramework;

namespace MainGame;

/// <remarks>For developers who want to know what a bundle brings with it. The start calls none of this.</remarks>
public sealed partial class AppLoader
{
    private const string HomeBundle = "home";

    /// <summary>The short names of what the first bundle with that in its name needs; null when there is no such bundle.</summary>
    public List<string>? GetBundleDependencies(string bundleName)
    {
        if (AssetDataTable.S.GetAllABUnit().FirstOrDefault(unit => unit.abName.Contains(bundleName, StringComparison.Ordinal)) is not { } bundle)
        {
            Log.e($"No bundle is called {bundleName}");
            return null;
        }
        List<string> names = [.. bundle.abDepends.Select(path => Path.GetFileNameWithoutExtension(path))];
        Log.i($"{bundle.abName} needs {names.Count}: {string.Join(", ", names)}");
        return names;
    }

    public void Test() => GetBundleDependencies(HomeBundle);

    /// <summary>Logs every bundle, and what the home screen needs.</summary>
    public void 加载Bundle()
    {
        foreach (var unit in AssetDataTable.S.GetAllABUnit()) Log.i(unit.abName);
        GetBundleDependencies(HomeBundle);
    }
}
