using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Brings one package up to date: finds which bundles are newer on the server, then fetches them.</summary>
public sealed class ResPackageHandler(ResPackage package)
{
    private const int MostPasses = 3;
    private const float SecondsBetweenPasses = 5;

    private readonly ResUpdateRecord record = new(package);
    private List<ABUnit> missing = [];

    public ResPackage package { get; } = package;

    public bool needUpdate => missing.Count > 0;

    public int needUpdateFileCount { get; private set; }

    public long needUpdateFileSize { get; private set; }

    public int alreadyUpdateFileCount => needUpdateFileCount - missing.Count;

    public long alreadyUpdateFileSize => needUpdateFileSize - missing.Sum(unit => (long)unit.fileSize);

    /// <summary>Whether the last update has brought every file.</summary>
    public bool updateResult { get; private set; }

    public string currentUpdateFile => WWWDownloader.S.targetFile;

    /// <summary>The name of the record that downloads a file.</summary>
    public static string AssetName2ResName(string assetName) => HotUpdateRes.PREFIX_KEY + assetName;

    /// <summary>Compares the server's table with ours. Without an answer nothing is to be updated.</summary>
    public async Task CheckUpdateList()
    {
        record.Load();
        record.ModifyAssetDataTable(AssetDataTable.S);
        missing = [];
        var remote = new AssetDataTable();
        if (await Fetch(package.configFile, package.waitingConfigFile, ResPackage.GetAssetUrl(package.configFile)))
            remote.LoadPackageFromFile(package.waitingConfigFile);
        else HostLog.Warning($"The table of {package.packageName} was not downloaded.");

        missing = ABUnitHelper.CalculateLateList(AssetDataTable.S, remote, addNew: true);
        missing.RemoveAll(unit => package.updateBlackList.Contains(unit.abName));
        needUpdateFileCount = missing.Count;
        needUpdateFileSize = missing.Sum(unit => (long)unit.fileSize);
    }

    /// <summary>
    /// Fetches what the last check found missing; what fails is tried again a few times, after a pause. The new table comes
    /// into use only with all its bundles. False when some are still missing.
    /// </summary>
    public async Task<bool> StartUpdate()
    {
        if (!needUpdate) return true;
        for (var pass = 0; pass < MostPasses && needUpdate; pass++)
        {
            if (pass > 0) await Wait.RealSeconds(SecondsBetweenPasses);
            await FetchMissing();
        }
        updateResult = !needUpdate;
        if (!updateResult) return false;
        WholeFile.PutInPlace(package.waitingConfigFile, package.localConfigFile);
        record.Delete();
        AssetDataTable.S.LoadPackageFromFile(package.localConfigFile);
        return true;
    }

    /// <summary>Fetches the whole package as one archive, for <see cref="UnZipPackage"/>.</summary>
    public Task<bool> DownloadPackage() => Fetch(package.packageName, package.waitingZipFile, package.zipUrl);

    public Task<bool> UnZipPackage() =>
        ZipMgr.S.UnZip(package.waitingZipFile, Path.Combine(Bundles.DownloadFolder, package.relativeLocalParentFolder));

    /// <summary>The bundles here that the server does not have any more.</summary>
    public static List<ABUnit> CalculateDeleteList(AssetDataTable local, AssetDataTable remote) =>
        remote.GetAllABUnit().Any() ? [.. local.GetAllABUnit().Where(unit => remote.GetABUnit(unit.abName) == null)] : [];

    public void Dump() =>
        Log.i(needUpdate ? $"#Package:{package.packageName}" + string.Concat(missing.Select(unit => $"\n    :{unit}")) : "Not Need 2 Update");

    private async Task FetchMissing()
    {
        var loader = ResLoader.Allocate("ResPackageHolder");
        foreach (var unit in missing.ToArray())
        {
            var name = AssetName2ResName(unit.abName);
            loader.Add2Load(name, (isThere, _) =>
            {
                if (!isThere) return;
                missing.Remove(unit);
                record.AddRecord(unit);
            });
            ResMgr.S.GetRes<HotUpdateRes>(name)!.SetUpdateInfo(unit, package.GetABLocalRelativePath(unit.abName));
        }
        await LoadAll(loader);
        loader.Recycle2Cache();
    }

    private static async Task<bool> Fetch(string file, string path, string address)
    {
        var loader = ResLoader.Allocate("ResPackageHolder");
        var name = AssetName2ResName(file);
        loader.Add2Load(name);
        ResMgr.S.GetRes<HotUpdateRes>(name)!.SetUpdateInfo(path, address);
        await LoadAll(loader);
        var isThere = loader.IsAllResLoadSuccess();
        loader.Recycle2Cache();
        return isThere;
    }

    private static Task LoadAll(ResLoader loader)
    {
        var end = new TaskCompletionSource();
        loader.LoadAsync(end.SetResult);
        return end.Task;
    }
}
