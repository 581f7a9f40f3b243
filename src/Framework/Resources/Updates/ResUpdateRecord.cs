using System.Globalization;

namespace ZendaFramework;

/// <summary>
/// Remembers which bundles of an update have arrived, so that one that was interrupted does not begin anew: one line a
/// bundle, with its name, digest, size and time.
/// </summary>
public sealed class ResUpdateRecord(ResPackage package)
{
    private readonly string path = PathHelper.AssetBundleName2PersistPath(package.packageName + "/update_config.bin");

    public void AddRecord(ABUnit unit)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.AppendAllText(path, string.Create(CultureInfo.InvariantCulture, $"{unit.abName}:{unit.md5}:{unit.fileSize}:{unit.buildTime}\n"));
    }

    /// <summary>Tells the table what is there already.</summary>
    public void ModifyAssetDataTable(AssetDataTable table)
    {
        if (!File.Exists(path)) return;
        foreach (var line in File.ReadLines(path))
        {
            if (line.Split(':') is not [var name, var md5, var size, var time]) continue;
            if (!int.TryParse(size, CultureInfo.InvariantCulture, out var bytes) || !long.TryParse(time, CultureInfo.InvariantCulture, out var ticks)) continue;
            table.AddAssetBundle(new(name, table.GetABUnit(name)?.abDepends ?? [], md5, bytes, ticks));
        }
    }

    public void Delete() => IOHelper.DeleteFile(path);
}
