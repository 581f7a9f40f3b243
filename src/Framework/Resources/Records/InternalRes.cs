/*
 * Finds a file of the package folder by its path without ending and has AssetFormats build the
 * asset from it. Records come from a pool through Allocate and go back through Recycle2Cache.
 */
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>A single file of the package, "Resources/" and its path without ending.</summary>
public sealed class InternalRes : AbstractRes
{
    public const string PREFIX_KEY = "Resources/";

    public static InternalRes Allocate(string name)
    {
        var res = ObjectPool<InternalRes>.S.Allocate();
        res.name = name;
        return res;
    }

    /// <summary>
    /// Cuts off the first 10 characters unseen, so the name must begin with the prefix.
    /// </summary>
    public static string Name2Path(string name) => name[PREFIX_KEY.Length..];

    public override void AcceptLoaderStrategySync(IResLoader loader, IResLoaderStrategy strategy) => strategy.OnSyncLoadFinish(loader, this);

    public override void AcceptLoaderStrategyAsync(IResLoader loader, IResLoaderStrategy strategy) => strategy.OnAsyncLoadFinish(loader, this);

    public override void Recycle2Cache() => ObjectPool<InternalRes>.S.Recycle(this);

    protected override object? Load()
    {
        var path = PackageFolder.Combine(Name2Path(name));
        var folder = Path.GetDirectoryName(path)!;
        // EnumerateFiles throws on a missing folder, hence the test. "Resources/ui/logo" searches
        // for "logo.*" and finds logo.png; of several matches the first listed is taken.
        var file = Directory.Exists(folder) ? Directory.EnumerateFiles(folder, Path.GetFileName(path) + ".*").FirstOrDefault() : null;
        if (file != null) return AssetFormats.Create(new(Path.GetFileName(file), () => File.ReadAllBytes(file)));
        HostLog.Error("Failed to Load Asset From Resources:" + Name2Path(name));
        return null;
    }
}
