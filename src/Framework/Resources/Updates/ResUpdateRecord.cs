using System.Globalization;

namespace ZendaFramework;

/// <summary>
/// Remembers which bundles of an update have arrived, so that one that was interrupted does not begin anew: one line a
/// bundle, with its name, digest, size and time.
/// </summary>
public sealed class ResUpdateRecord(ResPackage package)
{
    private readonly List<ABUnit> arrived = [];

    public string recordFilePath { get; } = PathHelper.AssetBundleName2PersistPath(package.relativeLocalPackageFolder + "/update_config.bin");

    /// <summary>A line that was cut off is passed over.</summary>
    public void Load()
    {
        arrived.Clear();
        if (!File.Exists(recordFilePath)) return;
        foreach (var line in File.ReadLines(recordFilePath))
        {
            if (line.Split(':') is not [var name, var md5, var size, var time]) continue;
            if (int.TryParse(size, CultureInfo.InvariantCulture, out var bytes) && long.TryParse(time, CultureInfo.InvariantCulture, out var ticks))
                arrived.Add(new(name, [], md5, bytes, ticks));
        }
    }

    public void AddRecord(ABUnit unit)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(recordFilePath)!);
        File.AppendAllText(recordFilePath, string.Create(CultureInfo.InvariantCulture, $"{unit.abName}:{unit.md5}:{unit.fileSize}:{unit.buildTime}\n"));
        arrived.Add(unit);
    }

    /// <summary>Tells the table what is there already.</summary>
    public void ModifyAssetDataTable(AssetDataTable table)
    {
        foreach (var unit in arrived)
            table.AddAssetBundleName(unit.abName, table.GetABUnit(unit.abName)?.abDepends ?? [], unit.md5, unit.fileSize, unit.buildTime, out _);
    }

    public void Delete() => IOHelper.DeleteFile(recordFilePath);
}
