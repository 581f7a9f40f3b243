using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Tells which bundle holds an asset, and what each bundle needs.</summary>
public sealed class AssetDataTable : TSingleton<AssetDataTable>
{
    private readonly List<AssetDataPackage> packages = [];
    private string language = "";

    public IReadOnlyList<AssetDataPackage> allAssetDataPackages => packages;

    public void Reset() => packages.Clear();

    /// <summary>
    /// Takes the package of a table file in. A file that is damaged is logged and changes nothing, and so does one that is
    /// older than the package of the same key.
    /// </summary>
    public void LoadPackageFromFile(string path)
    {
        try
        {
            AddPackage(AssetTableFile.Read(path));
        }
        catch (Exception exception) when (exception is InvalidDataException or IOException or UnauthorizedAccessException)
        {
            HostLog.Error($"Failed Load AssetDataTable:{path}: {exception.Message}");
        }
    }

    public void AddPackage(AssetDataPackage package)
    {
        var known = GetAssetDataPackage(package.key);
        if (known?.buildTime > package.buildTime) return;
        if (known != null) packages.Remove(known);
        packages.Add(package);
        // Loaders follow dependencies to their end, so a circle must never get in.
        if (!CheckCircleDepends()) return;
        packages.Remove(package);
        if (known != null) packages.Add(known);
    }

    /// <summary>Leaves the packages of other languages out of all look-ups by asset name.</summary>
    public void SetI18NRes(string key)
    {
        language = $"[{key}]";
        Log.i("change i18n res:" + key);
    }

    /// <summary>Whether an asset of that name can be loaded, whatever the case of its letters.</summary>
    public bool HasAsset(string assetName) => packages.Exists(package => package.HasAsset(assetName) && IsActive(package));

    /// <summary>The bundle of that name, or the one that holds the asset of that name.</summary>
    public ABUnit? GetABUnit(string name) =>
        packages.OrderByDescending(IsActive).Select(package => package.GetABUnit(name)).FirstOrDefault(unit => unit != null);

    public IEnumerable<ABUnit> GetAllABUnit() => packages.SelectMany(package => package.abUnitArray);

    public AssetDataPackage? GetAssetDataPackage(string key) => packages.Find(package => package.key == key);

    /// <summary>Enters a bundle, or its new values, into the package that its name tells.</summary>
    public AssetDataPackage AddAssetBundle(ABUnit unit)
    {
        var key = BundleNames.GetPackageKeyFromABName(unit.abName).Key;
        var package = GetAssetDataPackage(key);
        if (package == null) packages.Add(package = new(key, unit.buildTime));
        package.AddAssetBundle(unit);
        return package;
    }

    /// <summary>Whether any bundle needs itself, directly or through others; the circle is logged.</summary>
    public bool CheckCircleDepends()
    {
        var units = GetAllABUnit().DistinctBy(unit => unit.abName).ToDictionary(unit => unit.abName);
        var cleared = new HashSet<string>();
        return units.Keys.Any(name => IsInCircle(name, []));

        bool IsInCircle(string name, List<string> way)
        {
            if (way.Contains(name))
            {
                HostLog.Error($"circle depend : {string.Join(" depend ", way.Append(name))}");
                return true;
            }
            if (!units.TryGetValue(name, out var unit) || cleared.Contains(name)) return false;
            way.Add(name);
            if (unit.abDepends.Any(needed => IsInCircle(needed, way))) return true;
            way.RemoveAt(way.Count - 1);
            cleared.Add(name);
            return false;
        }
    }

    private bool IsActive(AssetDataPackage package) =>
        !package.key.Contains("i18res", StringComparison.Ordinal) || package.key.Contains(language, StringComparison.Ordinal);
}
