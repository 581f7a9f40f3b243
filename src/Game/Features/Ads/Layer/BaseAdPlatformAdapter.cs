/*
 * Holds the units of one ad platform and hands load requests on to them. A subclass starts the
 * platform in Init, builds a unit from a row in InitAd and adds it to Ads. The load methods go
 * through Ads by format and then pass the request to NewAdMgr.
 */
namespace MainGame;

/// <summary>Starts one platform and owns the units that the ad file gives it.</summary>
public abstract class BaseAdPlatformAdapter
{
    public AdPlatformConfig PlatformConfig { get; protected set; } = null!;

    /// <summary>The platform has been asked to start.</summary>
    public bool inited { get; protected set; }

    /// <summary>It has answered.</summary>
    public bool isReady { get; protected set; }

    protected List<BaseAd> Ads { get; } = [];

    public abstract void Init(AdPlatformConfig config, bool onlyPullRewardedAfterInit);

    public abstract void InitAd(AdConfig config);

    public void LoadAd(AdType adType)
    {
        foreach (var ad in Ads.Where(ad => ad.adConfig.adType == adType))
        {
            ad.LoadAd(AdLoadScenario.Initialization);
            // Listening after the load is early enough, because the service never answers inside
            // the call.
            if (adType == AdType.Banner) ad.RegisterAdLoadSuccess(OnBannerLoadSuc);
        }
    }

    public void LoadAllAd(bool onlyPullRewardedAfterInit)
    {
        if (!onlyPullRewardedAfterInit) LoadAd(AdType.Interstitial);
        LoadAd(AdType.Reward);
        NewAdMgr.S.PreLoadAd(onlyPullRewardedAfterInit);
    }

    public void LoadInterstitalAndBanner()
    {
        LoadAd(AdType.Banner);
        LoadAd(AdType.Interstitial);
        NewAdMgr.S.LoadInterstitialAndBanner();
    }

    private static void OnBannerLoadSuc(BaseAd ad) => GameAdMgr.S.ShowBannerIfWanted();
}
