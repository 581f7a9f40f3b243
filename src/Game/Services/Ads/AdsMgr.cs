using ZendaFramework;

namespace MainGame;

/// <summary>The ads on screen. There is no banner yet, so none needs hiding.</summary>
public sealed class AdsMgr : TSingleton<AdsMgr>
{
    public IRewardedAds Rewarded { get; set; } = new HouseAds();

    public void HideBanner()
    {
    }
}
