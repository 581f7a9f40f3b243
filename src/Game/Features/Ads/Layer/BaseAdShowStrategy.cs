namespace MainGame;

public enum AdShowStrategy
{
    Priority = 0,
    PlatformRate = 1,
}

/// <summary>Chooses among the units of one placement.</summary>
public abstract class BaseAdShowStrategy
{
    /// <returns>The unit that is showing now; null when none was ready.</returns>
    public abstract BaseAd? ShowAd(List<BaseAd>? ads);

    protected static BaseAd? ShowFirstReady(IEnumerable<BaseAd> ads, string strategy)
    {
        if (ads.FirstOrDefault(ad => ad.IsReady(0)) is not { } ready) return null;
        AdsMgr.Log($"{strategy} strategy {ready.adConfig.sceneName} {ready.adConfig.priority} show");
        ready.ShowAd();
        return ready;
    }
}
