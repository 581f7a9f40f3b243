namespace ZendaFramework;

/// <summary>A group of bundles with one table that is kept up to date together, such as "sprites".</summary>
public sealed class ResPackage(string packageName)
{
    public string packageName { get; } = packageName;

    /// <summary>Bundles that are never updated.</summary>
    public List<string> updateBlackList { get; } = [];

    /// <summary>The table's place below the folder of bundles, here and on the server.</summary>
    public string configFile => $"{packageName}/{ProjectPathConfig.assetsBundleConfigFile}";

    public string zipFileName => packageName.Replace('/', '_') + ".zip";

    /// <summary>Where the downloaded table is used.</summary>
    public string localConfigFile => PathHelper.AssetBundleName2PersistPath(configFile);

    /// <summary>Where the table waits until all its bundles are there.</summary>
    public string waitingConfigFile => PathHelper.persistentDownloadCachePath + configFile;

    public string waitingZipFile => PathHelper.persistentDownloadCachePath + zipFileName;
}
