namespace MainGame;

/// <summary>The lowest priority number first. The list stays sorted, and equal units keep their order.</summary>
public sealed class AdPriorityShowStrategy : BaseAdShowStrategy
{
    public override BaseAd? ShowAd(List<BaseAd>? ads)
    {
        if (ads == null) return null;
        BaseAd[] sorted = [.. ads.OrderBy(ad => ad.adConfig.priority)];
        ads.Clear();
        ads.AddRange(sorted);
        return ShowFirstReady(ads, "priority");
    }
}
