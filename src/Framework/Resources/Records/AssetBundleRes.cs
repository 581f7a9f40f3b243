/*
 * Record of one bundle, pooled and shared through ResMgr. Allocate looks up the bundles it depends
 * on, and ResLoader waits for their loads to end before it starts this one. What Load opens is
 * kept by AbstractRes until OnReleaseRes closes it.
 */
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>An open bundle.</summary>
public sealed class AssetBundleRes : AbstractRes
{
    private string[] dependencies = [];

    /// <summary>How many bundles are open.</summary>
    public static int s_ActiveCount { get; private set; }

    public Bundle? assetBundle => loaded as Bundle;

    public static AssetBundleRes Allocate(string name)
    {
        var res = ObjectPool<AssetBundleRes>.S.Allocate();
        res.name = name;
        res.dependencies = AssetDataTable.S.GetAllDependenciesByUrl(name) ?? [];
        return res;
    }

    public override IReadOnlyList<string> GetDependResList() => dependencies;

    /// <summary>
    /// True makes ResLoader.UnloadImage give this record back, whatever the flag.
    /// </summary>
    public override bool UnloadImage(bool flag) => true;

    /// <summary>
    /// Repeated here because the static type of "this" picks the strategy's overload for bundles.
    /// </summary>
    public override void AcceptLoaderStrategySync(IResLoader loader, IResLoaderStrategy strategy) => strategy.OnSyncLoadFinish(loader, this);

    public override void AcceptLoaderStrategyAsync(IResLoader loader, IResLoaderStrategy strategy) => strategy.OnAsyncLoadFinish(loader, this);

    public override void Recycle2Cache() => ObjectPool<AssetBundleRes>.S.Recycle(this);

    protected override object? Load()
    {
        var bundle = Bundles.Open(name);
        if (bundle == null) HostLog.Error("Failed Load AssetBundle:" + name);
        else s_ActiveCount++;
        return bundle;
    }

    protected override void OnReleaseRes()
    {
        assetBundle?.Dispose();
        // Balances the count in Load: ReleaseRes comes here only for a ready record, so a failed
        // open is never subtracted.
        s_ActiveCount--;
    }
}
