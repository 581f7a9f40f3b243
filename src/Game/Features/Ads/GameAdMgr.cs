using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The features' way to ads, and the game's rules for them. Nothing of it is saved.</summary>
public sealed partial class GameAdMgr : TSingleton<GameAdMgr>
{
    /// <summary>Where loading is delayed, interstitials and banners are not loaded until this level is passed.</summary>
    private const int InterReqLevel = 20;
    private const double ReloadSeconds = 30;

    private readonly Dictionary<AdType, DateTime> lastReloads = [];
    private bool isInited;
    private bool isLayerStarted;
    private int panelsWithoutBanner;

    /// <summary>The screen below those panels wants its banner back.</summary>
    private bool isBannerOwed;

    /// <summary>A full-screen ad is on the screen, and no other is ready meanwhile.</summary>
    public bool adshow { get; set; }

    /// <summary>The game wants a banner. Whether there is one is another matter.</summary>
    public bool bannerShowing
    {
        get;
        set
        {
            field = value;
            EnumEventSystem.S.Send(EventID.OnBannerChange);
        }
    }

    private static int Level => SaveDataMgr.S.GetData<LevelsData>().GetCurLevel();

    /// <summary>Only rewarded ads are worth asking for: the others are delayed, or the service has none.</summary>
    private static bool IsInterHeldBack =>
        Switches.IsInterReq && Level <= InterReqLevel || OutsideServices.Ads is { HasInterstitials: false, HasBanners: false };

    /// <summary>Once in a run of the program; the remote caps that come later are not read.</summary>
    public void Init()
    {
        if (isInited) return;
        isInited = true;
        AppBehaviour.S.AddAppPauseListener(OnAppPause);
        EnumEventSystem.S.Register<LevelPass>(OnLevelPass);
        caps.Replace(FirebaseRCMgr.S.GetValue("inter_cap_key1"));
        AdsMgr.S.onAdClose += OnAdClose;
        AdsMgr.S.onAdShowFailed += _ => EndFullScreenAd();
    }

    public void InitAds(bool onlyPullRewardedAfterInit)
    {
        Log.Log_AD($"init ads, rewarded only: {onlyPullRewardedAfterInit}");
        InitAdsRoutine(onlyPullRewardedAfterInit).Forget();
    }

    /// <summary>Starts the ad layer, once in a run of the program.</summary>
    public Task InitAdsRoutine(bool onlyPullRewardedAfterInit)
    {
        if (isLayerStarted) return Task.CompletedTask;
        isLayerStarted = true;
        return AdsMgr.S.Init(AdFiles.Units, onlyPullRewardedAfterInit || IsInterHeldBack);
    }

    /// <summary>For a layer that was started with rewarded ads only, as when a time without ads ends.</summary>
    public void LoadIntertitalAndBanner()
    {
        if (!IsInterHeldBack) AdsMgr.S.LoadIntertitalAndBanner();
    }

    public void SetVesk2Config(string? unitIdsConfig, string? minRevenueConfig) => NewAdMgr.S.SetVesk2Config(unitIdsConfig, minRevenueConfig);

    /// <summary>What the ads of a first day earn among the best so many percent of the player's country; -1 when it is not known.</summary>
    public double GetAdRevenueThreshold(int percent)
    {
        var country = LocationMgr.S.GetCountryCode().ToUpperInvariant();
        if (country == "US") country += AndroidNativeHelper.S.GetLanguageFromResources();
        var key = $"NewUserAdLTVTOP{percent}_{country}";
        var value = FirebaseRCMgr.S.GetDouble(key);
        Log.i($"one day ad {percent} threshold:{key},{value}");
        return value;
    }

    /// <returns>Whether a banner was asked for.</returns>
    public bool ShowBanner()
    {
        if (GameIAPMgr.S.IsRemovedAd() || !OutsideServices.Ads.HasBanners) return false;
        AdsMgr.Log("ShowBanner");
        var wasWanted = bannerShowing;
        bannerShowing = true;
        AdsMgr.S.ShowBanner(Define.banner0);
        if (!wasWanted) NewAdMgr.S.LoadMissingBanner();
        return true;
    }

    public void HideBanner()
    {
        bannerShowing = isBannerOwed = false;
        AdsMgr.S.HideBanner();
        EnumEventSystem.S.Send(EventID.RemoveAd);
    }

    /// <summary>For a panel that needs the whole window, when it opens. A banner that was wanted comes back when the last such panel closes.</summary>
    public void HideBannerWhileOpen(AbstractPanel panel)
    {
        var isOwed = bannerShowing || isBannerOwed;
        HideBanner();
        isBannerOwed = isOwed;
        panelsWithoutBanner++;
        panel.RegisterCloseAction(() =>
        {
            if (--panelsWithoutBanner == 0 && isBannerOwed) ShowBanner();
        });
    }

    /// <summary>A film may have taken the sound output and left it silent.</summary>
    public void RestartAudio() => Engine.Current.Sound.RestartOutput();

    internal void ShowBannerIfWanted()
    {
        if (bannerShowing) ShowBanner();
    }

    private void OnLevelPass(LevelPass pass)
    {
        if (Switches.IsInterReq && pass.Level == InterReqLevel && Level == InterReqLevel + 1) LoadIntertitalAndBanner();
    }

    /// <summary>Units that have given up may load again when an ad is wanted, but not at every tap.</summary>
    private void WakeUnits(AdType format, string scene)
    {
        var now = DateHelper.GetNow();
        if ((now - lastReloads.GetValueOrDefault(format)).TotalSeconds < ReloadSeconds) return;
        lastReloads[format] = now;
        AdsMgr.S.IsAdReady(format, scene, 1);
    }

    private void BeginFullScreenAd() => adshow = isPausedByAd = true;

    private void EndFullScreenAd() => adshow = isPausedByAd = false;

    private void OnAdClose(AdType format)
    {
        if (format == AdType.Banner) return;
        SetLastFullAdClose();
        EndFullScreenAd();
        RestartAudio();
    }
}
