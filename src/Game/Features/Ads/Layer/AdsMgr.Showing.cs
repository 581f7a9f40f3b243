using System.Globalization;
using Logger = ZendaFramework.Log;

namespace MainGame;

public sealed partial class AdsMgr
{
    private BaseAd? currentBanner;

    /// <summary>The level of the last interstitial, for its reports.</summary>
    public int interShowLevel { get; private set; }

    /// <param name="retryCountIfNoReady">Above 0, units that have given up are loaded once more.</param>
    public bool IsAdReady(AdType adType, string adScene, int retryCountIfNoReady) =>
        NewAdMgr.S.IsAdReady(adType, retryCountIfNoReady) || adType != AdType.Banner && FindReady(adType, adScene, retryCountIfNoReady) != null;

    public void ShowBanner(string adScene) => NewAdMgr.S.ShowBanner();

    public void HideBanner() => NewAdMgr.S.HideBanner();

    public bool ShowInter(string sceneName, int level)
    {
        interShowLevel = level;
        AdReportEvents.Report(AdReportEvents.game_interstitial_ad_prepare, ("Level_Num", level), ("type", sceneName));
        onAdPrepare?.Invoke(AdType.Interstitial);
        return NewAdMgr.S.ShowInter(null, sceneName) || ShowConfigured(AdType.Interstitial, sceneName);
    }

    /// <param name="callback">Called once, with true, when the reward is earned; otherwise never.</param>
    public bool ShowReward(string sceneName, Action<bool>? callback, int level, bool retry)
    {
        if (!retry) AdReportEvents.Report(AdReportEvents.game_reward_ad_prepare, ("Level_Num", level.ToString(CultureInfo.InvariantCulture)));
        onAdPrepare?.Invoke(AdType.Reward);
        if (NewAdMgr.S.ShowReward(callback)) return true;
        if (!ShowConfigured(AdType.Reward, sceneName)) return false;
        onAdReward = callback;
        return true;
    }

    /// <summary>Shows a banner past the waterfall: the same one as before, else the first that is ready.</summary>
    public MaxBanner? ShowMaxBanner()
    {
        currentBanner ??= FindReady(AdType.Banner, Define.banner0, 0);
        currentBanner?.ShowAd();
        return currentBanner as MaxBanner;
    }

    /// <summary>The placement's first unit, whatever its id.</summary>
    public BaseAd? GetRewardAd(string scene, string unitId) => units.GetValueOrDefault((AdType.Reward, scene))?[0];

    private BaseAd? FindReady(AdType format, string scene, int retryCount) => units.GetValueOrDefault((format, scene))?.Find(ad => ad.IsReady(retryCount));

    private bool ShowConfigured(AdType format, string scene)
    {
        if (!units.TryGetValue((format, scene), out var ads))
        {
            // A new player can ask for a film before the service is started, which is when the units are made.
            if (IsPlatformReady(AdPlatform.Max)) Logger.e("no " + scene);
            return false;
        }
        if (strategy.ShowAd(ads) != null) return true;
        AdReportEvents.Report(AdReportEvents.ad_all_show_failed, ("type", format.ToString().ToLowerInvariant()));
        return false;
    }
}
