using ZendaFramework;

namespace MainGame;

/// <summary>The ads on screen. No banner is set up, so none comes and none needs hiding.</summary>
public sealed class AdsMgr : TSingleton<AdsMgr>
{
    public IRewardedAds Rewarded { get; set; } = new HouseAds();

    public void ShowBanner()
    {
    }

    public void HideBanner()
    {
    }
}
