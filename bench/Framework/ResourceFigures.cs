/*
 * Times how assets are found and loaded in a headless host: the asset table, the texts of one
 * language, and the pictures of the sprites package. The resource manager is set up first, because
 * the later steps work through it.
 */
using Cardwise.Host;
using ZendaFramework;

namespace Cardwise.Bench;

internal static class ResourceFigures
{
    public static IEnumerable<Figure> Measure()
    {
        using var host = new HeadlessHost();
        // Run once untimed, so that the figure below leaves out first-time compilation.
        ResMgr.S.Init();
        yield return new("Resources: the table of all assets", Timing.MillisecondsOf(ResMgr.S.Init), 20, "ms");
        I18NMgr.S.Init();
        yield return new("Resources: the texts of a language", Timing.MillisecondsOf(() => I18NMgr.S.LoadLanguageConfig(AllLanguage.French)), 20, "ms");

        var loader = ResLoader.Allocate("bench");
        var names = AssetDataTable.S.GetAssetDataPackage("sprites")!.GetSerializeData().assetDataArray
            .Where(asset => asset.assetType == eResType.kABAsset).Select(asset => asset.assetName).ToArray();
        // All names are loaded in one go, and the total is shared out among them.
        yield return new("Resources: a picture by name", Timing.MillisecondsOf(LoadAll) / names.Length, 0.5, "ms");

        void LoadAll()
        {
            loader.Add2Load(names);
            loader.LoadSync();
        }
    }
}
