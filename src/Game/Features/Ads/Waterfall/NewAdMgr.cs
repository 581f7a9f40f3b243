/*
 * Loads ads and decides which queue serves them. PreLoadAd hooks the close event and starts the
 * loads; after that the check timers and closed full-screen ads lead to Reload, which picks floor
 * or fixed queues by GameUtility.IsVesk2. Showing and readiness ask the floor queue first and fall
 * back to the fixed one. Until PreLoadAd has set isInited, ready checks, shows and timer checks do
 * nothing.
 */
using Cardwise.Host;
using ZendaFramework;
using Logger = ZendaFramework.Log;

namespace MainGame;

/// <summary>The waterfall: for each format a queue of units, the best paying first, which is loaded anew by the clock and after every ad.</summary>
public sealed partial class NewAdMgr : TSingleton<NewAdMgr>
{
    /// <summary>
    /// Fixed units count up from here and floor units start above 2000, so the two ranges stay
    /// apart for fixed lists of up to 1000 units.
    /// </summary>
    private const int FirstFixedLayer = 1001;
    private const float RewardDelay = 10;

    private readonly FullScreenQueues<MaxInterstitial> inters = new(AdType.Interstitial, AdSettings.S.interstitialUnits, minRevenue: 20);
    private readonly FullScreenQueues<MaxReward> rewards = new(AdType.Reward, AdSettings.S.rewardUnits, minRevenue: 23);
    private readonly Dictionary<AdType, int> checkTimerIds = [];
    private bool isInited;
    /// <summary>
    /// While false, timer checks skip interstitials; rewards go on.
    /// </summary>
    private bool needLoadInter = true;

    public VeskCloudData veskCloudData { get; } = new();

    internal static void Log(string text) => Logger.Log_AD("[ads_vesk]:" + text);

    public static AdConfig CreateAdConfig(AdType adType, string adUnit) => new(AdPlatform.Max, adType, "vesk", adUnit, 0);

    /// <summary>Starts the waterfall, once.</summary>
    public void PreLoadAd(bool onlyPullRewardedAfterInit)
    {
        // A second call must stop here, or the close handler would be added twice and each closed
        // ad would reload twice.
        if (isInited) return;
        isInited = true;
        AdsMgr.S.onAdClose += OnNormalAdClose;
        InitBannerSerial();
        needLoadInter = !onlyPullRewardedAfterInit;
        if (needLoadInter)
        {
            StartRefreshBanner();
            Reload(AdType.Interstitial, AdLoadScenario.Initialization);
        }
        StartRewards().Forget();
    }

    /// <summary>For a waterfall that was started with rewarded ads only.</summary>
    public void LoadInterstitialAndBanner()
    {
        // Set first, so that timer checks let interstitials through from now on. The load below
        // uses the fixed queue whatever IsVesk2 says.
        needLoadInter = true;
        StartRefreshBanner();
        LoadInterAdSerial(AdLoadScenario.Initialization);
    }

    public void LoadInterAdSerial(AdLoadScenario scenario) => inters.LoadFixed(scenario);

    public void LoadRewardAdSerial(AdLoadScenario scenario) => rewards.LoadFixed(scenario);

    /// <summary>
    /// The switch binds tighter than the &amp;&amp;, so before PreLoadAd the answer is false for
    /// every format and no queue is asked.
    /// </summary>
    public bool IsAdReady(AdType adType, int retryCountIfNoReady) => isInited && adType switch
    {
        AdType.Reward => IsVesk2RewardReady(retryCountIfNoReady) || rewards.IsFixedReady(retryCountIfNoReady),
        AdType.Interstitial => IsVesk2InterReady(retryCountIfNoReady) || inters.IsFixedReady(retryCountIfNoReady),
        AdType.Banner => banners?.ReadyAd(retryCountIfNoReady) != null,
        _ => false,
    };

    /// <param name="callback">Called at once when an ad is shown.</param>
    public bool ShowInter(Action? callback, string sceneName)
    {
        Log(" try show inter");
        // The fixed queue is tried only when the floor queue showed nothing, which includes having
        // no floor queue yet.
        if (!isInited || !(ShowVesk2Inter() || inters.ShowFixed())) return false;
        callback?.Invoke();
        return true;
    }

    public bool ShowReward(Action<bool>? callback)
    {
        Log("try show reward");
        if (!isInited || !(ShowVesk2Reward() || rewards.ShowFixed())) return false;
        // A failed show has returned by now, so it leaves the callback of an earlier ad in place.
        AdsMgr.S.onAdReward = callback;
        return true;
    }

    /// <summary>
    /// The plain average, without the factor of 1000 that GetVesk2AdRevenue applies to compare it
    /// with floors.
    /// </summary>
    public double GetVesk2AdRevenueForEvent(AdType format) => AdsMgr.S.GetLast5AverageAdRevenue(format);

    /// <summary>The two full-screen formats are checked in turn.</summary>
    public async Task StartAdRefreshTimer()
    {
        StartCheckTimer(AdType.Interstitial);
        // With the default of 300 seconds, rewards begin their count 150 seconds after
        // interstitials.
        await Wait.Seconds(veskCloudData.intAndRewRefreshTime / 2f);
        StartCheckTimer(AdType.Reward);
    }

    public void ResetAdRefreshTimer(AdType adType)
    {
        Log($"reset ad refresh timer {adType}");
        if (adType is AdType.Interstitial or AdType.Reward) StartCheckTimer(adType);
    }

    internal static AdSerialLoadHandler<T> BuildFixedQueue<T>(AdType format, string[] ids, Func<T> create) where T : BaseAd
    {
        var ads = new List<T>();
        foreach (var (index, id) in ids.Index())
        {
            var ad = create();
            // Three interstitial ids get layers 1001, 1002 and 1003; three banner ids get 1001,
            // 1002 and 0.
            ad.layer = format == AdType.Banner && index == ids.Length - 1 ? 0 : FirstFixedLayer + index;
            ad.loadId = index + 1;
            ad.Init(CreateAdConfig(format, id));
            ads.Add(ad);
        }
        var queue = new AdSerialLoadHandler<T>();
        queue.Init(format, ads, autoNextLife: true);
        return queue;
    }

    private async Task StartRewards()
    {
        await Wait.Seconds(RewardDelay);
        Reload(AdType.Reward, AdLoadScenario.Initialization);
        StartAdRefreshTimer().Forget();
        Log("new ad inited");
    }

    private void StartCheckTimer(AdType format)
    {
        // Without the cancel, a reset would leave two timers ticking for the format.
        if (checkTimerIds.TryGetValue(format, out var running)) Timer.S.Cancel(running);
        checkTimerIds[format] = Timer.S.Post2Scale(_ => Check(format), veskCloudData.intAndRewRefreshTime, -1);
    }

    private void Check(AdType format)
    {
        if (!isInited || format == AdType.Interstitial && !needLoadInter) return;
        Log($"{format} ad check tick");
        Reload(format, AdLoadScenario.TimerCheck);
    }

    /// <summary>The fixed queues start again by themselves.</summary>
    private void OnNormalAdClose(AdType adType)
    {
        Log($"on normal ad close {adType}");
        // Floor queues are built with autoNextLife false, so the close has to start their next
        // load.
        if (GameUtility.IsVesk2() && adType != AdType.Banner) Reload(adType, AdLoadScenario.AdConsumed);
    }

    private void Reload(AdType format, AdLoadScenario scenario)
    {
        // Any format but Reward lands in the interstitial arms, so callers must keep banners out.
        // The floor loads go back to ReloadFixed when the target is zero or less.
        Action<AdLoadScenario> load = (format, GameUtility.IsVesk2()) switch
        {
            (AdType.Reward, true) => LoadVesk2Reward,
            (AdType.Reward, false) => rewards.ReloadFixed,
            (_, true) => LoadVesk2Inter,
            (_, false) => inters.ReloadFixed,
        };
        load(scenario);
    }
}
