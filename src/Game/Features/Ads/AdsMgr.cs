using ZendaFramework;

namespace MainGame;

/// <summary>The ads on screen. No banner is set up, so none comes and none needs hiding.</summary>
public sealed class AdsMgr : TSingleton<AdsMgr>
{
    /// <summary>Hears of every paid showing, with its value in US dollars.</summary>
    public Action<double>? onAdRevenue { get; set; }

    public Action<AdType>? onAdShow { get; set; }

    /// <summary>What this player's ads have earned in all, in US dollars. House cards earn nothing.</summary>
    public double m_LifeTimeValue { get; set; }

    public IRewardedAds Rewarded { get; set; } = new HouseAds();

    public void ShowBanner()
    {
    }

    public void HideBanner()
    {
    }
}
