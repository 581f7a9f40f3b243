namespace ZendaFramework;

/// <summary>Tells which bundle holds an asset.</summary>
public sealed class AssetDataTable : TSingleton<AssetDataTable>
{
    private readonly Dictionary<string, string> assets = new(StringComparer.OrdinalIgnoreCase);
    private readonly Dictionary<string, ABUnit> units = [];

    public void Reset()
    {
        assets.Clear();
        units.Clear();
    }

    public void Add(string bundle, IEnumerable<string> names)
    {
        units[bundle] = new(bundle, [], "", 0, 0);
        foreach (var name in names) assets.TryAdd(name, bundle);
    }

    public string? GetAssetBundleName(string assetName) => assets.GetValueOrDefault(assetName);

    public ABUnit? GetABUnit(string name) => units.GetValueOrDefault(assets.GetValueOrDefault(name, name));
}
