/*
 * Runs a full-screen unit from request to close by turning the service's news into reports and
 * base-class steps. LoadAd clears the load time and asks the service; Hear sets it again when the
 * ad arrives, and IsReady needs both that time and the service's word. ShowAd marks the unit as on
 * screen until DisplayFailed or Hidden. Loads, failures and closes reach the listeners through
 * NextFrame, while the unit's own state changes at once.
 */
using Cardwise.Host;

namespace MainGame;

/// <summary>What interstitials and rewarded ads have in common.</summary>
public abstract class FullScreenAd : ServedAd
{
    private const float ReadySeconds = 3000;

    /// <summary>When the ad was loaded, in game time; null while there is none.</summary>
    private float? readyTime;
    private bool isOnScreen;

    private (string, object?) Scene => ("scene", (int)GetCurrentScenario());

    private (string, object?) Expected => ("value_cal", CalAdRevenue);

    public override void Init(AdConfig config)
    {
        if (Initialized) return;
        base.Init(config);
        Note("init ad");
        Listen();
    }

    public override void LoadAd(AdLoadScenario scenario)
    {
        base.LoadAd(scenario);
        // Until Loaded arrives the unit counts as not ready, even if the service still holds an
        // earlier ad.
        readyTime = null;
        Service.Load(adConfig.adType, Unit);
        OnAdToLoad();
        Report(AdReportEvents.ad_request, Scene, Expected);
    }

    public override bool IsReady(int retryCountIfNoReady)
    {
        var isReady = Service.IsReady(adConfig.adType, Unit) && TimeReady();
        if (AdsMgr.IsLogging) Note($"ready : {isReady}");
        if (!isReady && retryCountIfNoReady > 0) TryReloadWhenNotReady(AdLoadScenario.ShowTiming);
        return isReady;
    }

    /// <summary>
    /// With AdsExpire set, an ad loaded at 100 is good up to but not including 3100. Without it, a
    /// loaded ad stays good until the next load.
    /// </summary>
    public bool TimeReady() => readyTime is { } since && (!Service.AdsExpire || Engine.Current.Clock.Time - since < ReadySeconds);

    public override void ShowAd()
    {
        Note("show ad");
        isOnScreen = true;
        Service.Show(adConfig.adType, Unit);
    }

    public override void HideAd()
    {
        // Only the player closes a full-screen ad.
    }

    /// <summary>A unit that is dropped while the player watches it still hears its reward and its close.</summary>
    public override void DestroyAd()
    {
        if (!isOnScreen) StopListening();
        base.DestroyAd();
    }

    protected override void Hear(AdNews news)
    {
        switch (news.Signal)
        {
            case AdSignal.Loaded:
                Note("ad load success");
                Report(AdReportEvents.ad_loaded, ("retry_count", TryReloadCount), Scene, Expected);
                // Cleared only after the report, which tells how many retries it took: 1 when the
                // first retry brought the ad.
                TryReloadCount = 0;
                readyTime = Engine.Current.Clock.Time;
                NextFrame(OnAdLoadSuccess);
                break;
            case AdSignal.LoadFailed:
                Note($"ad load failed {news.Error}");
                AdReportEvents.Report(AdReportEvents.ad_load_failed, ("platform", ReportedPlatform), ("type", adConfig.adTypeName.ToLowerInvariant()),
                    ("msg", news.Error), ("id", Unit), ("layer", layer), Scene, Expected);
                NextFrame(OnAdLoadFailed);
                break;
            case AdSignal.Displayed:
                Note("ad show");
                NextFrame(OnAdShow);
                break;
            case AdSignal.Clicked:
                Report(AdReportEvents.ad_click);
                break;
            case AdSignal.RevenuePaid when news.Impression is { } paid:
                // A sum that is negative or not finite is not booked, and then neither the show
                // count nor ad_show sees it.
                if (TryBook(paid)) OnPaid(paid.Revenue);
                break;
            case AdSignal.DisplayFailed:
                LeaveScreen();
                // Told before OnDisplayFailed, whose overrides already load the next ad.
                AdsMgr.S.onAdShowFailed?.Invoke(adConfig.adType);
                OnDisplayFailed(news.Error);
                break;
            case AdSignal.Hidden:
                // This may end the listening of a dropped unit; OnAdClose still follows, because
                // it is queued here and not heard from the service.
                LeaveScreen();
                Note("ad close");
                Report(AdReportEvents.ad_close);
                NextFrame(OnAdClose);
                break;
        }
    }

    protected virtual void OnPaid(double revenue)
    {
        AdsMgr.S.IncrementAdShowCount(adConfig.adType);
        Report(AdReportEvents.ad_show, ("value", revenue), Expected, Scene);
    }

    protected abstract void OnDisplayFailed(string error);

    /// <summary>Replaces an ad that could not be shown, unless the unit was dropped meanwhile.</summary>
    protected void LoadAnother()
    {
        if (Initialized) LoadAd(AdLoadScenario.ShowTiming);
    }

    protected static void ReportShowFailed(string type, string error) =>
        AdReportEvents.Report(AdReportEvents.ad_show_failed, ("platform", ReportedPlatform), ("type", type), ("msg", error));

    private void LeaveScreen()
    {
        isOnScreen = false;
        // The unit was dropped while on screen, so DestroyAd left the listening to be ended here.
        if (!Initialized) StopListening();
    }
}
