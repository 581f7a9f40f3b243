/*
 * Handles a finished bundle alike for both ways of loading, by queueing its files on the same
 * loader.
 */
namespace ZendaFramework;

/// <summary>Loads everything that is in the bundles of its loader.</summary>
public sealed class UILoaderStrategy : AbstractResLoaderStrategy
{
    public static UILoaderStrategy S { get; } = new();

    public override void OnSyncLoadFinish(IResLoader loader, AssetBundleRes res) => AddContent(loader, res);

    public override void OnAsyncLoadFinish(IResLoader loader, AssetBundleRes res) => AddContent(loader, res);

    private static void AddContent(IResLoader loader, AssetBundleRes res)
    {
        // Folder and extension are dropped, so "a/Shop.prefab" is queued as "Shop"; without a
        // bundle nothing is added.
        foreach (var file in res.assetBundle?.Files ?? []) loader.Add2Load(Path.GetFileNameWithoutExtension(file.Name), lastOrder: false);
    }
}
