namespace MainGame;

/// <summary>Loads assets in one call, and holds them for as long as the root stands.</summary>
public sealed class ResUtility : IUtility
{
    private ResLoader? resLoader;

    public void OnInit() => resLoader ??= ResLoader.Allocate("AbstractModel");

    public void OnDeinit()
    {
        resLoader?.Recycle2Cache();
        resLoader = null;
    }

    /// <summary>Null for an asset that is missing or of another kind.</summary>
    public T? Load<T>(string name) where T : class
    {
        OnInit();
        return resLoader!.LoadSync(name) as T;
    }
}
