using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Makes the right kind of record for a name: a bundle or an asset of the table, or a kind that a prefix stands for.</summary>
public static class ResFactory
{
    private static readonly List<IResCreatorWrap> Creators = [];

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

    /// <summary>Makes the records of the names that it knows.</summary>
    public interface IResCreatorWrap
    {
        bool CheckResType(string name);

        IRes CreateRes(string name);
    }

    public static void RegisterResCreate(string key, Func<string, IRes> creator)
    {
        if (key.Length == 0) HostLog.Error("Register InValid Creator.");
        else RegisterResCreateWarp(new ResCreatorWrap(key, creator));
    }

    /// <summary>It is asked before those that came earlier.</summary>
    public static void RegisterResCreateWarp(IResCreatorWrap wrap) => Creators.Add(wrap);

    /// <summary>Null, and a line in the log, for a name that means nothing.</summary>
    public static IRes? Create(string name)
    {
        // A table may have been downloaded, and so has no say about kinds that lie outside of bundles.
        if (AssetDataTable.S.GetAssetData(name) is { } data)
            return data.assetType is eResType.kAssetBundle or eResType.kABAsset or eResType.kABScene ? Create(name, data.assetType) : null;
        if (Creators.FindLast(creator => creator.CheckResType(name)) is { } found) return found.CreateRes(name);
        HostLog.Error("Not Find ResCreate For Res:" + name);
        return null;
    }

    public static IRes? Create(string name, eResType assetType)
    {
        IRes? res = assetType switch
        {
            eResType.kAssetBundle => AssetBundleRes.Allocate(name),
            eResType.kABAsset => AssetRes.Allocate(name),
            eResType.kABScene => SceneRes.Allocate(name),
            eResType.kInternal => InternalRes.Allocate(name),
            eResType.kNetImageRes => NetImageRes.Allocate(name),
            eResType.kHotUpdateRes => HotUpdateRes.Allocate(name),
            _ => null,
        };
        if (res == null) HostLog.Error("Invalid assetType :" + assetType);
        return res;
    }

    private sealed class ResCreatorWrap(string key, Func<string, IRes> creator) : IResCreatorWrap
    {
        public bool CheckResType(string name) => name.StartsWith(key, StringComparison.Ordinal);

        public IRes CreateRes(string name) => creator(name);
    }
}
