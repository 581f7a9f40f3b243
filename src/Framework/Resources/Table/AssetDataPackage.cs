using Cardwise.Host;

namespace ZendaFramework;

/// <summary>The part of the asset table that comes from one file: a group of bundles that are built together.</summary>
public sealed class AssetDataPackage(string key, long buildTime)
{
    private readonly List<ABUnit> units = [];
    private readonly Dictionary<string, AssetData> assets = new(StringComparer.OrdinalIgnoreCase);

    public string key { get; } = key;

    public long buildTime { get; } = buildTime;

    public IReadOnlyList<ABUnit> abUnitArray => units;

    public IReadOnlyCollection<AssetData> assetDataArray => assets.Values;

    /// <summary>The bundle's place in the list. A bundle that is there already takes on the new values.</summary>
    public int AddAssetBundle(ABUnit unit)
    {
        var index = units.FindIndex(known => known.abName == unit.abName);
        if (index >= 0)
        {
            units[index] = unit;
            return index;
        }
        units.Add(unit);
        return units.Count - 1;
    }

    /// <summary>False when another asset has that name already; it stays.</summary>
    public bool AddAssetData(AssetData data)
    {
        if (assets.TryAdd(data.assetName, data)) return true;
        var first = units[assets[data.assetName].assetBundleIndex].abName;
        HostLog.Error($"Two assets are called {data.assetName}: in {first} and in {units[data.assetBundleIndex].abName}.");
        return false;
    }

    public bool HasAsset(string assetName) => assets.ContainsKey(assetName);

    /// <summary>The bundle of that name, or the one that holds the asset of that name.</summary>
    public ABUnit? GetABUnit(string name) =>
        assets.TryGetValue(name, out var data) ? units[data.assetBundleIndex] : units.Find(unit => unit.abName == name);
}
