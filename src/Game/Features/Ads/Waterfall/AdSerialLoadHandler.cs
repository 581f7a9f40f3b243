/*
 * Walks a queue of units from the best down until one is ready or the queue ends. StartLoad or
 * ForceStartLoad begins a run at index 0; DoLoad loads one unit and sets a timer, and a failure or
 * the time-out moves on to the next. A success, a unit that is already ready or the end of the
 * queue leads to Finish. Call Init first, as it attaches the listeners that drive the run.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>Loads the units of one format one after another, so that a cheaper one is asked only when the better ones have nothing.</summary>
public sealed class AdSerialLoadHandler<T> where T : BaseAd
{
    private AdType adType;
    private AdLoadScenario scenario = AdLoadScenario.Initialization;
    private Action<BaseAd, bool>? onEndOfLife;
    private Action<BaseAd>? onAdStartLoad;
    private bool autoNextLife;
    /// <summary>
    /// The place in adsQueue of the unit being loaded; -1 while no run is going.
    /// </summary>
    private int loadIndex = -1;
    private int loadLayer;
    private int timerId = -1;

    /// <summary>The best unit first. Each has a layer of its own.</summary>
    public List<T> adsQueue { get; private set; } = [];

    private bool IsLoading => loadIndex >= 0;

    /// <param name="autoNextLife">A new run begins whenever one of the units has been shown and closed.</param>
    public void Init(AdType adType, List<T>? ads, bool autoNextLife, Action<BaseAd, bool>? onEndOfLife = null, Action<BaseAd>? onAdStartLoad = null)
    {
        if (ads == null) return;
        (this.adType, adsQueue, this.autoNextLife) = (adType, ads, autoNextLife);
        (this.onEndOfLife, this.onAdStartLoad) = (onEndOfLife, onAdStartLoad);
        foreach (var ad in ads)
        {
            Attach(ad);
            NewAdMgr.Log($"init {adType} serial ad:{ad.layer}");
        }
    }

    /// <summary>Units that are in both queues keep what they have loaded.</summary>
    public void ChangeAd(List<T> ads)
    {
        foreach (var ad in adsQueue.Except(ads)) Drop(ad);
        foreach (var ad in ads.Except(adsQueue))
        {
            if (!ad.Initialized) ad.Init(ad.adConfig);
            Attach(ad);
            NewAdMgr.Log($"change ad:{ad.layer}");
        }
        // Replaced last, because both loops compare with the old queue. A run that is going keeps
        // its index and goes on in the new queue; if its unit was dropped, the answer is no longer
        // heard and the time-out moves it on.
        adsQueue = ads;
    }

    public void UnRegisterAd()
    {
        adsQueue.ForEach(Drop);
        CancelTimeOut();
    }

    /// <summary>A run that is going is left alone.</summary>
    public void StartLoad(AdLoadScenario scenario)
    {
        if (!IsLoading) ForceStartLoad(scenario);
    }

    public void ForceStartLoad(AdLoadScenario scenario)
    {
        this.scenario = scenario;
        DoLoad(0);
    }

    public T? ReadyAd(int retryCountIfNoReady)
    {
        // The search stops at the first ready unit. With a count above 0, better units asked on
        // the way may start a load of their own.
        var ready = adsQueue.Find(ad => ad.IsReady(retryCountIfNoReady));
        if (ready != null) NewAdMgr.Log($"{adType} {ready.layer} ad ready");
        return ready;
    }

    public bool ShowAd()
    {
        if (ReadyAd(0) is not { } ad) return false;
        NewAdMgr.Log($"{adType} {ad.layer} ad show");
        ad.ShowAd();
        return true;
    }

    private void Attach(T ad)
    {
        ad.RegisterAdToLoad(OnAdStartLoad);
        ad.RegisterAdLoadSuccess(OnAdLoadSuc);
        ad.RegisterAdLoadFailed(OnAdLoadFailed);
        ad.RegisterAdLifeClose(OnAdClose);
    }

    private void Drop(T ad)
    {
        ad.UnRegisterAdToLoad(OnAdStartLoad);
        ad.UnRegisterAdLoadSuccess(OnAdLoadSuc);
        ad.UnRegisterAdLoadFailed(OnAdLoadFailed);
        ad.UnRegisterAdLifeClose(OnAdClose);
        ad.DestroyAd();
    }

    private void DoLoad(int index)
    {
        CancelTimeOut();
        // With three units and the second already filled, a failure of the first leads here with
        // index 1 and ends the run; the third is not asked. An empty queue ends it at index 0.
        if (index >= adsQueue.Count || adsQueue[index].IsReady(0))
        {
            Finish();
            return;
        }
        var ad = adsQueue[index];
        (loadIndex, loadLayer) = (index, ad.layer);
        NewAdMgr.Log($"do load {adType} ad index:{index} scenario:{scenario}");
        ad.LoadAd(scenario);
        // A unit that is passed over may still answer, and is then ready like any other.
        timerId = Timer.S.Post2Scale(_ => DoLoad(index + 1), NewAdMgr.S.veskCloudData.GetTimeOut(LocationMgr.S.GetCountryCode(), adType));
    }

    private void OnAdStartLoad(BaseAd ad) => onAdStartLoad?.Invoke(ad);

    private void OnAdLoadSuc(BaseAd ad) => OnAdLoadFinish(ad, success: true);

    private void OnAdLoadFailed(BaseAd ad) => OnAdLoadFinish(ad, success: false);

    private void OnAdLoadFinish(BaseAd ad, bool success)
    {
        NewAdMgr.Log($"serial {adType} ad load finish level:{ad.layer} suc:{success} current level:{loadIndex}");
        // A late answer from a passed-over unit must not steer the run: while layer 2 is loading,
        // one from layer 1 is ignored, success or failure. After the run a late answer goes to
        // Finish, which lets a late banner be shown.
        if (IsLoading && ad.layer != loadLayer) return;
        if (IsLoading && !success) DoLoad(loadIndex + 1);
        else Finish();
    }

    private void Finish()
    {
        NewAdMgr.Log($"serial {adType} ad finish");
        loadIndex = -1;
        CancelTimeOut();
        if (adType == AdType.Banner) GameAdMgr.S.ShowBannerIfWanted();
    }

    private void OnAdClose(BaseAd ad, bool rewarded)
    {
        // Begun before onEndOfLife is called; a StartLoad from that callback is ignored while this
        // run is going.
        if (autoNextLife) StartLoad(AdLoadScenario.AdConsumed);
        onEndOfLife?.Invoke(ad, rewarded);
    }

    private void CancelTimeOut()
    {
        Timer.S.Cancel(timerId);
        timerId = -1;
    }
}
