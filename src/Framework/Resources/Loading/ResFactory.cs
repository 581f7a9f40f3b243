using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Makes the right kind of record for a name: a bundle or an asset of the table, or a kind that a prefix stands for.</summary>
public static class ResFactory
{
    private static readonly List<(string Prefix, Func<string, IRes> Create)> Creators = [];

    static ResFactory()
    {
        ObjectPool<AssetBundleRes>.S.maxCacheCount = 20;
        ObjectPool<AssetRes>.S.maxCacheCount = 40;
        ObjectPool<InternalRes>.S.maxCacheCount = 40;
        ObjectPool<NetImageRes>.S.maxCacheCount = 20;
        ObjectPool<LocalAudioRes>.S.maxCacheCount = 5;
        RegisterResCreate(InternalRes.PREFIX_KEY, InternalRes.Allocate);
        RegisterResCreate(NetImageRes.PREFIX_KEY, NetImageRes.Allocate);
        RegisterResCreate(NetTextRes.PREFIX_KEY, NetTextRes.Allocate);
        RegisterResCreate(HotUpdateRes.PREFIX_KEY, HotUpdateRes.Allocate);
        RegisterResCreate(LocalAudioRes.PREFIX_KEY, LocalAudioRes.Allocate);
    }

    public static void RegisterResCreate(string key, Func<string, IRes> creator) => Creators.Add((key, creator));

    /// <summary>Null, and a line in the log, for a name that means nothing.</summary>
    public static IRes? Create(string name)
    {
        if (AssetDataTable.S.HasAsset(name)) return AssetRes.Allocate(name);
        if (AssetDataTable.S.GetABUnit(name) != null) return AssetBundleRes.Allocate(name);
        var found = Creators.FindLast(creator => name.StartsWith(creator.Prefix, StringComparison.Ordinal));
        if (found.Create != null) return found.Create(name);
        HostLog.Error("Not Find ResCreate For Res:" + name);
        return null;
    }
}
