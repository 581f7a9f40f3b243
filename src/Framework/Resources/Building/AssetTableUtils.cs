using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Makes the asset table of the content as it lies in the source tree.</summary>
public static class AssetTableUtils
{
    /// <summary>What is loaded by name. The content's other folders are read by those who know their files.</summary>
    public static readonly string[] Folders = ["boards", "layouts", "sounds", "sprites", "words"];

    /// <summary>One package a folder, one bundle a folder in it; all of them need the bundle "shared" beside them.</summary>
    public static IEnumerable<AssetDataPackage> BuildEditorDataTable(long buildTime = 0)
    {
        foreach (var folder in Folders)
        {
            var package = new AssetDataPackage(folder, folder, buildTime);
            var names = Bundles.In(folder).ToList();
            var shared = names.Find(name => name == folder + "/shared");
            foreach (var name in names)
            {
                using var bundle = Bundles.Open(name);
                if (bundle is not { Files.Count: > 0 }) continue;
                var index = package.AddAssetBundleName(name, shared == null || shared == name ? [] : [shared], "", 0, buildTime);
                foreach (var file in bundle.Files) package.AddAssetData(new(AssetPath2Name(file.Name), eResType.kABAsset, index));
            }
            yield return package;
        }
    }

    /// <summary>The name under which a file stands in the table.</summary>
    public static string AssetPath2Name(string assetPath) => PathHelper.FileNameWithoutSuffix(Path.GetFileName(assetPath)).ToLowerInvariant();
}
