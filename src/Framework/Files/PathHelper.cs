using Cardwise.Host;

namespace ZendaFramework;

/// <summary>
/// The folders of the game, all with a slash at their end: the player's own, in which everything is written, and the
/// package, which is read only.
/// </summary>
public static partial class PathHelper
{
    public static string persistentDataPath => PrivateFolder.Path.Replace('\\', '/').TrimEnd('/') + "/";

    public static string streamingAssetsPath => PackageFolder.Path.Replace('\\', '/').TrimEnd('/') + "/";

    /// <summary>Fetched resources, which go before those of the package.</summary>
    public static string persistentDataPath4Res => GetPersistentPath("Res/");

    public static string persistentDownloadCachePath => GetPersistentPath("Download/");

    public static string persistentDataPath4Photo => GetPersistentPath("Photos/");

    /// <summary>A folder below the player's own, which exists when this returns.</summary>
    public static string GetPersistentPath(string subFolder)
    {
        var path = persistentDataPath + subFolder;
        Directory.CreateDirectory(path);
        return path;
    }

    /// <summary>The fetched file when there is one, else where the package has it.</summary>
    public static string GetResPathInPersistentOrStream(string relativePath)
    {
        var fetched = persistentDataPath4Res + relativePath;
        return File.Exists(fetched) ? fetched : streamingAssetsPath + relativePath;
    }

    public static string AssetsBundleName2Path(string name) =>
        GetResPathInPersistentOrStream(ProjectPathConfig.assetsBundleRootFolder + name);

    public static string AssetBundleName2PersistPath(string name) =>
        persistentDataPath4Res + ProjectPathConfig.assetsBundleRootFolder + name;

    public static string AssetBundleName2StreamingPath(string name) => ProjectPathConfig.assetsBundleExportPath + name;

    public static string AssetsBundlePath2Name(string absPath) =>
        absPath.Replace(ProjectPathConfig.assetsBundleExportPath, "", StringComparison.Ordinal);

    public static bool ResExistInLocal(string name) => CheckStreamingFileExists(name) || File.Exists(AssetBundleName2PersistPath(name));

    /// <summary>Whether the package has a bundle of that name.</summary>
    public static bool CheckStreamingFileExists(string name) => Bundles.IsShipped(name);

    public static string GetResourcePath() => streamingAssetsPath + "Resources";
}
