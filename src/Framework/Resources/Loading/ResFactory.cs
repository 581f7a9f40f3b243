using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Makes the right kind of record for a name.</summary>
public static class ResFactory
{
    static ResFactory()
    {
        ObjectPool<AssetBundleRes>.S.maxCacheCount = 20;
        ObjectPool<AssetRes>.S.maxCacheCount = 40;
    }

    public static IRes? Create(string name)
    {
        if (AssetDataTable.S.GetAssetBundleName(name) != null) return AssetRes.Allocate(name);
        if (AssetDataTable.S.GetABUnit(name) != null) return AssetBundleRes.Allocate(name);
        HostLog.Error("Not Find ResCreate For Res:" + name);
        return null;
    }
}
