namespace ZendaFramework;

/// <summary>A scene in a bundle. It has no asset of its own and is ready as soon as the bundle is open.</summary>
public sealed class SceneRes : AssetRes
{
    public override object? asset => null;

    public static new SceneRes Allocate(string name)
    {
        var res = ObjectPool<SceneRes>.S.Allocate();
        res.SetName(name);
        return res;
    }

    public override void LoadAsync() => LoadSync();

    public override void Recycle2Cache() => ObjectPool<SceneRes>.S.Recycle(this);

    protected override object? Load() => FindBundle();
}
