using Cardwise.Host;

namespace ZendaFramework;

/// <summary>An asset out of a bundle. The bundle must be open when the load begins.</summary>
public sealed class AssetRes : AbstractRes
{
    private string[] bundles = [];

    public string assetBundleName => bundles[0];

    public static AssetRes Allocate(string name)
    {
        var res = ObjectPool<AssetRes>.S.Allocate();
        res.name = name;
        res.bundles = [AssetDataTable.S.GetABUnit(name)!.abName];
        return res;
    }

    public override IReadOnlyList<string> GetDependResList() => bundles;

    public override void Recycle2Cache() => ObjectPool<AssetRes>.S.Recycle(this);

    protected override object? Load()
    {
        if (ResMgr.S.GetRes<AssetBundleRes>(assetBundleName)?.assetBundle is not { } bundle)
        {
            HostLog.Error($"Failed to Load Asset, Not Find AssetBundleImage:{assetBundleName} (for {name})");
            return null;
        }
        var asset = bundle.Find(name) is { } file ? AssetFormats.Create(file) : null;
        if (asset == null) HostLog.Error("Failed Load Asset:" + name);
        return asset;
    }
}
