using Cardwise.Host;
using ZendaFramework;
using Logger = ZendaFramework.Log;

namespace MainGame;

/// <summary>
/// The entry of the ad layer, below the game's rules in <see cref="GameAdMgr"/>. Every request goes to the waterfall first and
/// then to the units of the ad file. Until the ad service has started, nothing is ready.
/// </summary>
public sealed partial class AdsMgr : TSingleton<AdsMgr>
{
    private const float CheckSeconds = 45;

    private readonly Dictionary<AdPlatform, BaseAdPlatformAdapter> adapters = [];
    private readonly Dictionary<(AdType Format, string Scene), List<BaseAd>> units = [];
    private BaseAdShowStrategy strategy = new AdPriorityShowStrategy();
    private int checkTimerId = -1;
    private bool isInited;

    public static bool IsLogging => Logger.CurLogFlag.IsHasFlag(Logger.LogFlag.AD);

    public Action<AdType>? onAdPrepare { get; set; }

    public Action<AdType>? onAdLoaded { get; set; }

    public Action<AdType>? onAdLoadFailed { get; set; }

    public Action<AdType>? onAdShow { get; set; }

    /// <summary>An ad that was to show has not, and no close will follow.</summary>
    public Action<AdType>? onAdShowFailed { get; set; }

    public Action<AdType>? onAdClick { get; set; }

    public Action<AdType>? onAdClose { get; set; }

    /// <summary>The one callback of the rewarded ad that was shown last, until it is called.</summary>
    public Action<bool>? onAdReward { get; set; }

    public static void Log(string text) => Logger.logGrey("[AdsMgrLog]:" + text, Logger.LogFlag.AD);

    /// <summary>Takes one step a frame.</summary>
    public async Task Init(string configFile, bool onlyPullRewardedAfterInit)
    {
        if (isInited) return;
        Log("init config name:" + configFile);
        // Purchases are reported with these, also where no ad can be shown.
        LoadLTV();
        LoadLast5AdRevenue();
        LoadAdShowCounts();
        if (ReadPlatforms(configFile) is not { } platforms) return;
        SetAdShowStrategy(AdShowStrategy.Priority);
        await Wait.NextFrame();
        foreach (var row in platforms)
        {
            if (row is not { enable: true, platform: AdPlatform.Max } || adapters.ContainsKey(row.platform)) continue;
            var adapter = new MaxAdapter();
            adapter.Init(row, onlyPullRewardedAfterInit);
            adapters.Add(row.platform, adapter);
        }
        await Wait.NextFrame();
        CheckAdState();
        isInited = true;
    }

    public void OnAdInit(BaseAd ad)
    {
        var place = (ad.adConfig.adType, ad.adConfig.sceneName);
        if (!units.TryGetValue(place, out var ads)) units[place] = ads = [];
        ads.Add(ad);
    }

    public void PreLoadAllAd(bool onlyPullRewardedAfterInit)
    {
        foreach (var adapter in adapters.Values) adapter.LoadAllAd(onlyPullRewardedAfterInit);
    }

    public void LoadIntertitalAndBanner()
    {
        foreach (var adapter in adapters.Values) adapter.LoadInterstitalAndBanner();
    }

    public void SetAdShowStrategy(AdShowStrategy strategy)
    {
        Log($"set show strategy : {strategy}");
        this.strategy = strategy switch
        {
            AdShowStrategy.Priority => new AdPriorityShowStrategy(),
            AdShowStrategy.PlatformRate => new AdPlatformRateShowStrategy(),
            _ => this.strategy,
        };
    }

    public BaseAdPlatformAdapter? GetPlatConfig(AdPlatform platform) => adapters.GetValueOrDefault(platform);

    public bool IsPlatformReady(AdPlatform platform) => GetPlatConfig(platform) is { isReady: true };

    /// <summary>From now on the full-screen units write into the log whether they are ready. None is reloaded for it.</summary>
    public void CheckAdState()
    {
        Timer.S.Cancel(checkTimerId);
        checkTimerId = Timer.S.Post2Really(_ =>
        {
            foreach (var (place, ads) in units)
                if (place.Format != AdType.Banner) ads.ForEach(static ad => ad.IsReady(0));
        }, CheckSeconds, -1);
    }

    private static List<AdPlatformConfig>? ReadPlatforms(string configFile)
    {
        if (!ServiceFile.Exists(configFile))
        {
            Logger.e($"There is no {configFile}.json; {AdFiles.Units}.json takes its place.");
            configFile = AdFiles.Units;
        }
        var platforms = ServiceFile.Read<List<AdPlatformConfig>>(configFile, reason => Logger.e(reason));
        platforms?.RemoveAll(row => row?.OnLoaded() != true);
        return platforms;
    }
}
