using Cardwise.Host;

namespace ZendaFramework;

/// <summary>The fixed names of what the build packs.</summary>
public static class ProjectPathConfig
{
    /// <summary>Where the <see cref="AppConfig"/> stands in the settings file.</summary>
    public const string appConfigPath = "app";

    public const string uiRootPath = "Resources/UI/UIRoot";

    public const string assetsBundleRootFolder = Bundles.PackedFolder + "/";

    public const string assetsBundleConfigFile = "asset_bindle_config.bin";

    public const string blackListBundleFolder = "blacklist/";

    public static string assetsBundleExportPath => PathHelper.streamingAssetsPath + assetsBundleRootFolder;
}
