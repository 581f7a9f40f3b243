/*
 * Carries an ad unit through its life: load, retry, show, close and load again. A subclass talks
 * to the ad service and reports back through the protected On methods, which tell the unit's own
 * listeners and the callbacks in AdsMgr. A failed full-screen unit is loaded again after 2 and
 * then 4 seconds; a success cancels the timer and clears the count. Call Init before anything
 * else, since loads and notes read adConfig.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>One ad unit of one format. It is loaded, tries twice more when that fails, is shown, and is loaded again.</summary>
public abstract class BaseAd
{
    private const int TryReloadMax = 2;

    private int reloadTimerId = -1;
    private AdLoadScenario scenario = AdLoadScenario.Initialization;
    private Action<BaseAd>? onToLoad, onLoadSuccess, onLoadFailed, onShow;
    private Action<BaseAd, bool>? onClose, onLifeClose;

    public AdConfig adConfig { get; protected set; } = null!;

    public bool Initialized { get; private set; }

    /// <summary>The unit's place in the waterfall, which then does its reloading; 0 for a unit of the ad file.</summary>
    public int layer { get; set; }

    public int loadId { get; set; }

    /// <summary>Retries since the last success.</summary>
    protected int TryReloadCount { get; set; }

    /// <summary>What ads of this format had lately earned when the unit was last loaded.</summary>
    protected double CalAdRevenue { get; private set; }

    public virtual void UpdateLoadScenario(AdLoadScenario scenario) => this.scenario = scenario;

    public AdLoadScenario GetCurrentScenario() => scenario;

    public virtual void Init(AdConfig config) => (adConfig, Initialized) = (config, true);

    public virtual void LoadAd(AdLoadScenario scenario)
    {
        UpdateLoadScenario(scenario);
        // Kept from the load on, so that a full-screen unit's reports of request, load and payment
        // carry the same figure.
        CalAdRevenue = NewAdMgr.S.GetVesk2AdRevenueForEvent(adConfig.adType);
        Note($"load ad, scenario: {scenario}");
    }

    /// <param name="retryCountIfNoReady">Above 0, a unit whose retries are spent is loaded once more.</param>
    public abstract bool IsReady(int retryCountIfNoReady);

    public abstract void ShowAd();

    public abstract void HideAd();

    /// <summary>
    /// With Initialized cleared, a failure still on its way starts no new retry, and the pending
    /// timer is cancelled. Listeners stay registered; whoever added them has to take them off.
    /// </summary>
    public virtual void DestroyAd()
    {
        Initialized = false;
        CleanupBaseResources();
    }

    public bool IsSelfAd(string unitId) => unitId == adConfig.adUnit;

    public void RegisterAdToLoad(Action<BaseAd> listener) => onToLoad += listener;

    public void UnRegisterAdToLoad(Action<BaseAd> listener) => onToLoad -= listener;

    public void RegisterAdLoadSuccess(Action<BaseAd> listener) => onLoadSuccess += listener;

    public void UnRegisterAdLoadSuccess(Action<BaseAd> listener) => onLoadSuccess -= listener;

    public void RegisterAdLoadFailed(Action<BaseAd> listener) => onLoadFailed += listener;

    public void UnRegisterAdLoadFailed(Action<BaseAd> listener) => onLoadFailed -= listener;

    public void RegisterAdShow(Action<BaseAd> listener) => onShow += listener;

    public void UnRegisterAdShow(Action<BaseAd> listener) => onShow -= listener;

    /// <summary>The listener hears the next close only.</summary>
    public void RegisterAdClose(Action<BaseAd, bool> listener) => onClose += listener;

    public void UnRegisterAdClose(Action<BaseAd, bool> listener) => onClose -= listener;

    /// <summary>The listener hears every close.</summary>
    public void RegisterAdLifeClose(Action<BaseAd, bool> listener) => onLifeClose += listener;

    public void UnRegisterAdLifeClose(Action<BaseAd, bool> listener) => onLifeClose -= listener;

    public void ResetTryReloadCount()
    {
        Note($"reset reload count:{TryReloadCount}");
        CleanupBaseResources();
    }

    protected virtual void CleanupBaseResources()
    {
        CancelReload();
        TryReloadCount = 0;
    }

    protected void OnAdToLoad() => onToLoad?.Invoke(this);

    protected virtual void OnAdLoadSuccess()
    {
        // A retry may still be pending when a late answer arrives; unless cancelled, it would load
        // again over the ad that has just come.
        ResetTryReloadCount();
        onLoadSuccess?.Invoke(this);
        AdsMgr.S.onAdLoaded?.Invoke(adConfig.adType);
    }

    protected virtual void OnAdLoadFailed()
    {
        AdsMgr.S.onAdLoadFailed?.Invoke(adConfig.adType);
        onLoadFailed?.Invoke(this);
        // Tested after the listeners, since one of them may have dropped the unit. Units of the
        // waterfall retry here too, beside a run that has moved on to the next one.
        if (adConfig.adType != AdType.Banner && Initialized) TryAdReload();
    }

    protected virtual void OnAdShow()
    {
        onShow?.Invoke(this);
        AdsMgr.S.onAdShow?.Invoke(adConfig.adType);
    }

    protected virtual void OnAdClick() => AdsMgr.S.onAdClick?.Invoke(adConfig.adType);

    protected virtual void OnAdClose()
    {
        onClose?.Invoke(this, false);
        // Cleared after the calls, so a listener that registers again from inside its own close is
        // removed too.
        onClose = null;
        onLifeClose?.Invoke(this, false);
        AdsMgr.S.onAdClose?.Invoke(adConfig.adType);
        // A unit with a layer of 1 or more leaves the next load to the waterfall's handler.
        if (layer < 1) LoadAd(AdLoadScenario.AdConsumed);
    }

    protected void TryReloadWhenNotReady(AdLoadScenario scenario)
    {
        // While retries remain, the timer does the work. At 2 the unit is loaded at once; the
        // count stays at 2 until a success, so a failure of this load starts no timer.
        if (TryReloadCount < TryReloadMax) return;
        Note($"load when not ready with scenario: {scenario}");
        AdReportEvents.Report(AdReportEvents.ad_reload_failed_max, ("platform", adConfig.platformName), ("type", adConfig.adTypeName));
        LoadAd(scenario);
    }

    /// <summary>The log knows a unit by its place, since ids stay out of it.</summary>
    protected void Note(string text) => AdsMgr.Log($"[{adConfig.adTypeName} {adConfig.sceneName} {layer}] {text}");

    private void TryAdReload()
    {
        if (TryReloadCount >= TryReloadMax) return;
        // Count 0 gives 2 << 0 = 2 seconds and count 1 gives 2 << 1 = 4; count 2 has already
        // returned above.
        var delay = 2 << TryReloadCount;
        Note($"try reload ad, reload count {TryReloadCount}, delay {delay} seconds, scenario: {scenario}");
        CancelReload();
        reloadTimerId = Timer.S.Post2Really(OnDelayedReload, delay);
    }

    private void OnDelayedReload(int firing)
    {
        reloadTimerId = -1;
        TryReloadCount++;
        Note($"delayed reload executing with scenario: {scenario}");
        LoadAd(scenario);
    }

    private void CancelReload()
    {
        Timer.S.Cancel(reloadTimerId);
        reloadTimerId = -1;
    }
}
