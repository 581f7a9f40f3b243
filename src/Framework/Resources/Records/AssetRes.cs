using Cardwise.Host;

namespace ZendaFramework;

/// <summary>An asset out of a bundle, which must be open when the load begins.</summary>
public sealed class AssetRes : AbstractRes
{
    private string[] bundles = [];

    public string? assetBundleName => bundles.FirstOrDefault();

    public static AssetRes Allocate(string name)
    {
        var res = ObjectPool<AssetRes>.S.Allocate();
        res.name = name;
        res.bundles = AssetDataTable.S.GetAssetBundleName(name) is { } bundle ? [bundle] : [];
        if (res.bundles.Length == 0) HostLog.Error("Not Find AssetData For Asset:" + name);
        return res;
    }

    public override IReadOnlyList<string> GetDependResList() => bundles;

    public override void Recycle2Cache() => ObjectPool<AssetRes>.S.Recycle(this);

    protected override object? Load()
    {
        if (assetBundleName == null) return null;
        if (ResMgr.S.GetRes<AssetBundleRes>(assetBundleName)?.assetBundle is not { } bundle)
        {
            HostLog.Error("Failed to Load Asset, Not Find AssetBundleImage:" + assetBundleName);
            return null;
        }
        var loaded = bundle.Load(name);
        if (loaded == null) HostLog.Error("Failed Load Asset:" + name);
        return loaded;
    }
}
