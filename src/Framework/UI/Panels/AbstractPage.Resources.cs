using Cardwise.Host;

namespace ZendaFramework;

public abstract partial class AbstractPage
{
    /// <summary>Loads an asset that lives as long as the page; null when it cannot be had.</summary>
    public object? LoadPageRes(string resName) => Loader.LoadSync(resName);

    /// <summary>A sprite by its name, held for the page; null and a log line when there is none.</summary>
    public Sprite? FindSprite(string spriteName)
    {
        if (LoadPageRes(spriteName) is Sprite sprite) return sprite;
        Log.e("Not Find Sprite:" + spriteName);
        return null;
    }

    public void ReleasePageRes(string resName) => loader?.ReleaseRes(resName);

    public void ReleaseAllGlobalRes()
    {
        loader?.Recycle2Cache();
        loader = null;
    }

    private ResLoader Loader => loader ??= ResLoader.Allocate("AbstractPage");
}
