using System.Diagnostics.CodeAnalysis;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>The part of the asset table that comes from one file: a group of bundles that are built together.</summary>
public sealed partial class AssetDataPackage(string key, string exportPath, long buildTime)
{
    private readonly List<ABUnit> units = [];
    private readonly Dictionary<string, AssetData> assets = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>The folder that the bundles' names start from, with a "/" at its end; empty unless the package came from a file.</summary>
    private readonly string bundleRoot = "";

    /// <param name="path">The table file that the data came from.</param>
    public AssetDataPackage(SerializeData data, string path) : this("", "", 0)
    {
        SetSerizlizeData(data);
        var folder = PathHelper.PathFixSplash(Path.GetDirectoryName(path) ?? "");
        bundleRoot = folder.EndsWith(this.exportPath, StringComparison.Ordinal) ? folder[..^this.exportPath.Length] : folder + "/";
    }

    public string key { get; private set; } = key;

    /// <summary>The folder of the table file, below that of all bundles.</summary>
    public string exportPath { get; private set; } = exportPath;

    public long buildTime { get; private set; } = buildTime;

    public IReadOnlyList<ABUnit> GetAllABUnit() => units;

    public AssetData? GetAssetData(string name) => assets.GetValueOrDefault(name);

    /// <summary>The bundle of that name, or the one that holds the asset of that name.</summary>
    public ABUnit? GetABUnit(string name) => GetAssetData(name) is { } data ? units[data.assetBundleIndex] : null;

    /// <summary>-1 for a bundle that is not here.</summary>
    public int GetAssetBundleIndex(string name) => units.FindIndex(unit => unit.abName == name);

    public bool GetAssetBundleName(string assetName, int index, [NotNullWhen(true)] out string? result) =>
        (result = assets.ContainsKey(assetName) ? units.ElementAtOrDefault(index)?.abName : null) != null;

    public bool GetAssetBundlePath(string assetName, [NotNullWhen(true)] out string? result) =>
        (result = GetABUnit(assetName) is { } unit ? bundleRoot + unit.abName : null) != null;

    public bool GetAssetBundleDepends(string abName, [NotNullWhen(true)] out string[]? result) => (result = GetABUnit(abName)?.abDepends) != null;

    /// <summary>The bundle's place in the list, -1 without a name. A bundle that is there already takes on the new values.</summary>
    public int AddAssetBundleName(string name, string[] depends, string md5, int fileSize, long buildTime)
    {
        if (name.Length == 0) return -1;
        var unit = new ABUnit(name, depends, md5, fileSize, buildTime);
        if (GetAssetBundleIndex(name) is >= 0 and var index)
        {
            units[index] = unit;
            return index;
        }
        units.Add(unit);
        AddAssetData(new(name, eResType.kAssetBundle, units.Count - 1));
        return units.Count - 1;
    }

    /// <summary>False when another asset has that name already; it stays.</summary>
    public bool AddAssetData(AssetData data)
    {
        if (assets.TryAdd(data.assetName, data)) return true;
        HostLog.Error($"Two assets are called {data.assetName}: in {GetABUnit(data.assetName)!.abName} and in {units[data.assetBundleIndex].abName}.");
        return false;
    }

    public void Reset()
    {
        units.Clear();
        assets.Clear();
    }

    public SerializeData GetSerializeData() => new(key, buildTime, [.. units], [.. assets.Values]);

    public void SetSerizlizeData(SerializeData data)
    {
        Reset();
        (key, buildTime) = (data.key, data.buildTime);
        if (data.abUnitArray is [var first, ..]) exportPath = BundleNames.GetPackageKeyFromABName(first.abName).Path;
        units.AddRange(data.abUnitArray);
        foreach (var asset in data.assetDataArray) AddAssetData(asset);
    }

    /// <summary>Writes the table file to its place below the folder of all bundles; true when it stands.</summary>
    public bool Save(string outFolder)
    {
        var path = Path.Combine(outFolder, exportPath, ProjectPathConfig.assetsBundleConfigFile);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var isSaved = SerializeHelper.SerializeBinary(path, GetSerializeData());
        if (isSaved) Log.i("Success Save AssetDataTable:" + path);
        else HostLog.Error("Failed Save AssetDataTable:" + path);
        return isSaved;
    }

    /// <summary>The package is empty afterwards when the file cannot be read.</summary>
    public void LoadFromFile(string path)
    {
        Reset();
        if (ReadFile(path) is { } data) SetSerizlizeData(data);
    }

    public void Dump() => Log.i(string.Join('\n', [key, .. units.Select(unit => unit.ToString()), .. assets.Keys]));

    internal static SerializeData? ReadFile(string path)
    {
        var data = SerializeHelper.DeserializeBinary<SerializeData>(path);
        if (data == null) HostLog.Error("Failed Deserialize AssetDataTable:" + path);
        return data;
    }
}
