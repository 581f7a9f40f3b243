using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Tells which bundle holds an asset, and what each bundle needs.</summary>
public sealed class AssetDataTable : TSingleton<AssetDataTable>
{
    private readonly List<AssetDataPackage> packages = [];
    private List<AssetDataPackage>? searched;
    private string language = "";

    public IReadOnlyList<AssetDataPackage> allAssetDataPackages => packages;

    /// <summary>Whoever still holds one of the packages finds nothing in it any more.</summary>
    public void Reset()
    {
        foreach (var package in packages) package.Reset();
        packages.Clear();
        searched = null;
    }

    /// <summary>
    /// Takes the package of a table file in. A file that is damaged is logged and changes nothing, and so does one that is
    /// older than the package of the same key.
    /// </summary>
    public void LoadPackageFromFile(string path)
    {
        if (AssetDataPackage.ReadFile(path) is { } data) AddPackage(BuildAssetDataPackage(data, path));
    }

    public static AssetDataPackage BuildAssetDataPackage(AssetDataPackage.SerializeData data, string path) => new(data, path);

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

    /// <summary>From now on assets are looked up in the other table's packages.</summary>
    public void SetAllAssetDataPackages(AssetDataTable table) => searched = table.packages;

    /// <summary>The entry of an asset or bundle that can be loaded, whatever the case of its letters.</summary>
    public AssetData? GetAssetData(string assetName) => FindPackage(assetName)?.GetAssetData(assetName);

    public string? GetAssetBundleName(string assetName, int index)
    {
        if (FindPackage(assetName) is { } package && package.GetAssetBundleName(assetName, index, out var name)) return name;
        Log.w($"Failed GetAssetBundleName : {assetName} - Index:{index}");
        return null;
    }

    public string? GetAssetBundlePath(string assetName)
    {
        if (FindPackage(assetName) is { } package && package.GetAssetBundlePath(assetName, out var path)) return path;
        Log.w($"Failed GetAssetBundlePath : {assetName}");
        return null;
    }

    /// <summary>What a bundle needs, by its name or its path in the package; null for an unknown one.</summary>
    public string[]? GetAllDependenciesByUrl(string url)
    {
        var name = PathHelper.AssetsBundlePath2Name(url);
        return FindPackage(name) is { } package && package.GetAssetBundleDepends(name, out var needed) ? needed : null;
    }

    /// <summary>The bundle of that name, or the one that holds the asset of that name.</summary>
    public ABUnit? GetABUnit(string name) =>
        packages.OrderByDescending(IsActive).Select(package => package.GetABUnit(name)).FirstOrDefault(unit => unit != null);

    public IEnumerable<ABUnit> GetAllABUnit() => packages.SelectMany(package => package.GetAllABUnit());

    public AssetDataPackage? GetAssetDataPackage(string key) => packages.Find(package => package.key == key);

    /// <summary>Enters a bundle, or its new values, into the package that its name tells. Gives its place there, -1 without a name.</summary>
    public int AddAssetBundleName(string name, string[] depends, string md5, int fileSize, long buildTime, out AssetDataPackage? package)
    {
        var (key, path) = BundleNames.GetPackageKeyFromABName(name);
        package = GetAssetDataPackage(key);
        if (package == null && key.Length > 0)
        {
            packages.Add(package = new(key, path, buildTime));
            Log.Log_FrameWork("#Create Res Group:" + key);
        }
        return package?.AddAssetBundleName(name, depends, md5, fileSize, buildTime) ?? -1;
    }

    public bool AddAssetData(string key, AssetData data)
    {
        if (GetAssetDataPackage(key) is { } package) return package.AddAssetData(data);
        HostLog.Error("Not Find Group:" + key);
        return false;
    }

    /// <summary>Writes the file of every package; true when all stand.</summary>
    public bool Save(string outFolder) => packages.Count(package => package.Save(outFolder)) == packages.Count;

    public void Dump()
    {
        Log.i("#DUMP AssetDataTable BEGIN");
        foreach (var package in packages) package.Dump();
        Log.i("#DUMP AssetDataTable END");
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

    private AssetDataPackage? FindPackage(string name) => (searched ?? packages).Find(package => package.GetAssetData(name) != null && IsActive(package));

    private bool IsActive(AssetDataPackage package) =>
        !package.key.Contains("i18res", StringComparison.Ordinal) || package.key.Contains(language, StringComparison.Ordinal);
}
