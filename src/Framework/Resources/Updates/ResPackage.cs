namespace ZendaFramework;

/// <summary>A group of bundles with one table that is kept up to date together, such as "sprites".</summary>
/// <param name="relativePath">The folder that it lies in, below that of all bundles: empty, or with a "/" at its end.</param>
public sealed class ResPackage(string packageName, string relativePath = "")
{
    public string packageName { get; } = packageName;

    /// <summary>Bundles that are never updated.</summary>
    public List<string> updateBlackList { get; } = [];

    public string relativeLocalPackageFolder => relativePath + packageName;

    public string relativeLocalParentFolder => relativePath + packageName[..(packageName.LastIndexOf('/') + 1)];

    /// <summary>The table's place below the folder of bundles, here and on the server.</summary>
    public string configFile => $"{relativeLocalPackageFolder}/{ProjectPathConfig.assetsBundleConfigFile}";

    public string zipFileName => packageName.Replace('/', '_') + ".zip";

    /// <summary>Empty when the settings name no address for archives.</summary>
    public string zipUrl => ResUpdateConfig.ZIP_WEB_URL.Length == 0 ? "" : ResUpdateConfig.ZIP_WEB_URL + zipFileName;

    /// <summary>Where the downloaded table is used.</summary>
    public string localConfigFile => PathHelper.AssetBundleName2PersistPath(configFile);

    /// <summary>Where the table waits until all its bundles are there.</summary>
    public string waitingConfigFile => PathHelper.persistentDownloadCachePath + configFile;

    public string waitingZipFile => PathHelper.persistentDownloadCachePath + relativeLocalParentFolder + zipFileName;

    public string GetABLocalRelativePath(string abName) => relativePath + abName;

    /// <summary>The full address of a file, empty when downloads are off.</summary>
    public static string GetAssetUrl(string assetName) => ResUpdateConfig.RES_WEB_URL.Length == 0 ? "" : ResUpdateConfig.RES_WEB_URL + assetName;
}
