/*
 * Starts the ad service for one platform row and, once it has answered, builds and loads the units
 * of that row. Init only sends the request and sets inited. The answer is handled on the main
 * thread: InitAdAfterSDKInit creates the units through InitAd and loads them, and isReady is set
 * last.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>The platform behind <see cref="OutsideServices.Ads"/>.</summary>
public sealed class MaxAdapter : BaseAdPlatformAdapter
{
    public static void SetUserId(string uId) => OutsideServices.Ads.UserId = uId;

    public override void Init(AdPlatformConfig config, bool onlyPullRewardedAfterInit)
    {
        if (inited) return;
        PlatformConfig = config;
        var key = string.IsNullOrEmpty(config.appId) ? AdSettings.S.serviceKey : config.appId;
        // The units do their own retrying.
        var parameters = new Dictionary<string, string> { ["disable_auto_retry_ad_formats"] = "INTER,REWARDED" };
        // Taken before the start, as the answer may come on another thread, where only
        // RunOnMainThread is then called.
        var mainThread = ThreadMgr.S;
        OutsideServices.Ads.Start(new(key, AdSettings.S.bidderAppId, parameters), () => mainThread.RunOnMainThread(() =>
        {
            AdsMgr.Log("ad service init success");
            InitAdAfterSDKInit(onlyPullRewardedAfterInit);
            isReady = true;
        }));
        inited = true;
        AdsMgr.Log("ad service inited");
    }

    public override void InitAd(AdConfig config)
    {
        BaseAd? ad = config.adType switch
        {
            AdType.Reward => new MaxReward(),
            AdType.Interstitial => new MaxInterstitial(),
            AdType.Banner => new MaxBanner(),
            _ => null,
        };
        if (ad == null) return;
        // Init comes before OnAdInit, which files the unit by the type and scene in its adConfig.
        ad.Init(config);
        Ads.Add(ad);
        AdsMgr.S.OnAdInit(ad);
    }

    /// <summary>The banners are the waterfall's alone.</summary>
    private void InitAdAfterSDKInit(bool onlyPullRewardedAfterInit)
    {
        foreach (var row in PlatformConfig.adConfigs ?? [])
            if (row.adType != AdType.Banner) InitAd(row);
        LoadAllAd(onlyPullRewardedAfterInit);
    }
}
