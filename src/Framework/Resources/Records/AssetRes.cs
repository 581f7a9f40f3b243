using Cardwise.Host;

namespace ZendaFramework;

/// <summary>An asset out of a bundle. The bundle must be open when the load begins.</summary>
public class AssetRes : AbstractRes
{
    private string[] bundles = [];

    /// <summary>Empty for a name that the table does not know.</summary>
    public string assetBundleName => bundles.FirstOrDefault("");

    public static AssetRes Allocate(string name)
    {
        var res = ObjectPool<AssetRes>.S.Allocate();
        res.SetName(name);
        return res;
    }

    public override IReadOnlyList<string> GetDependResList() => bundles;

    public override void AcceptLoaderStrategySync(IResLoader loader, IResLoaderStrategy strategy) => strategy.OnSyncLoadFinish(loader, this);

    public override void AcceptLoaderStrategyAsync(IResLoader loader, IResLoaderStrategy strategy) => strategy.OnAsyncLoadFinish(loader, this);

    public override void Recycle2Cache() => ObjectPool<AssetRes>.S.Recycle(this);

    protected void SetName(string assetName)
    {
        name = assetName;
        var data = AssetDataTable.S.GetAssetData(name);
        if (data == null) HostLog.Error("Not Find AssetData For Asset:" + name);
        bundles = data != null && AssetDataTable.S.GetAssetBundleName(name, data.assetBundleIndex) is { } bundle ? [bundle] : [];
    }

    /// <summary>Null, and a line in the log, when it is not open.</summary>
    protected Bundle? FindBundle()
    {
        var bundle = ResMgr.S.GetRes<AssetBundleRes>(assetBundleName)?.assetBundle;
        if (bundle == null) HostLog.Error($"Failed to Load Asset, Not Find AssetBundleImage:{assetBundleName} (for {name})");
        return bundle;
    }

    protected override object? Load()
    {
        if (FindBundle() is not { } bundle) return null;
        var asset = bundle.Find(name) is { } file ? AssetFormats.Create(file) : null;
        if (asset == null) HostLog.Error("Failed Load Asset:" + name);
        return asset;
    }
}
