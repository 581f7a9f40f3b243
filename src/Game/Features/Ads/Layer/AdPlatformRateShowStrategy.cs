using Cardwise.Host;

namespace MainGame;

/// <summary>Shares the showings between two platforms by the rate of the first; each stands in when the other has nothing.</summary>
public sealed class AdPlatformRateShowStrategy : BaseAdShowStrategy
{
    private const string Name = "platform rate";

    public override BaseAd? ShowAd(List<BaseAd>? ads)
    {
        if (ads == null) return null;
        if (ads.Count == 1) return ShowFirstReady(ads, Name);
        var rate = AdsMgr.S.GetPlatConfig(AdPlatform.Admob)?.PlatformConfig.rate ?? 0;
        AdPlatform[] order = Engine.Current.Random.NextDouble() < rate / 100.0 ? [AdPlatform.Admob, AdPlatform.TradPlus] : [AdPlatform.TradPlus, AdPlatform.Admob];
        AdsMgr.Log($"platform {(int)order[0]} first");
        return ShowFirstReady(order.SelectMany(platform => ads.Where(ad => ad.adConfig.platform == platform)), Name);
    }
}
