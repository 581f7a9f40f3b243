/*
 * Drives one banner: Init asks the outside bidder, and the answer begins the listening and creates
 * the banner. LoadAd, ShowAd and the service's news then move isReady, which is true only between
 * a Loaded and the next load, failure or showing. No retries are made here: a failure goes to the
 * listeners, such as the waterfall's handler.
 */
namespace MainGame;

/// <summary>A strip at the edge of the screen. Each one that is loaded can be shown once.</summary>
public sealed class MaxBanner : ServedAd
{
    private const int BidWidth = 320, BidHeight = 50;

    private bool isReady;

    /// <summary>Off where the waterfall does the refreshing.</summary>
    public bool RefreshesItself { get; init; } = true;

    /// <summary>
    /// base.Init is not called, so Initialized stays false for banners, and
    /// AdSerialLoadHandler.ChangeAd therefore runs Init for each banner it adds.
    /// </summary>
    public override void Init(AdConfig config)
    {
        adConfig = config;
        isReady = false;
        Note("init ad config");
        CreatBannerWithAps(top: false);
        EventReportMgr.Report(
            GameReportEvents.vesk_ad_request, new Dictionary<string, object?> { ["Format"] = config.adTypeName, ["ID"] = Unit, ["layer"] = layer });
    }

    /// <summary>Asks the outside bidder first, and makes the banner whatever the answer is.</summary>
    public void CreatBannerWithAps(bool top) => Service.RequestBid(AdSettings.S.bidderBannerSlot, BidWidth, BidHeight, bid => NextFrame(() =>
    {
        // Listening begins before the banner is created, so that its first news is not missed.
        Listen();
        Service.CreateBanner(new(Unit, top, RefreshesItself, bid, new Dictionary<string, string> { ["adaptive_banner"] = "true" }));
    }));

    public override void LoadAd(AdLoadScenario scenario)
    {
        base.LoadAd(scenario);
        isReady = false;
        Service.Load(AdType.Banner, Unit);
        Report(AdReportEvents.ad_request);
    }

    public override bool IsReady(int retryCountIfNoReady)
    {
        Note($"banner ready:{isReady}");
        return isReady;
    }

    public override void ShowAd()
    {
        Note("show ad");
        // Once shown, the banner counts as ready again only when the service reports another
        // Loaded.
        isReady = false;
        Service.Show(AdType.Banner, Unit);
    }

    public override void HideAd()
    {
        Service.HideBanner(Unit);
        Note("hide ad");
    }

    /// <summary>
    /// The base cleanup has nothing to do here: banners start no retry timer and their count stays
    /// 0. The banner is not hidden by this; HideAd does that.
    /// </summary>
    public override void DestroyAd() => StopListening();

    protected override void Hear(AdNews news)
    {
        switch (news.Signal)
        {
            case AdSignal.Loaded:
                isReady = true;
                Note("load success!");
                Report(AdReportEvents.ad_loaded);
                NextFrame(OnAdLoadSuccess);
                break;
            case AdSignal.LoadFailed:
                isReady = false;
                Note($"load failed! error:{news.Error}");
                NextFrame(OnAdLoadFailed);
                break;
            case AdSignal.RevenuePaid when news.Impression is { } paid:
                if (TryBook(paid)) AdReportEvents.Report(AdReportEvents.ad_show, ("format", adConfig.adTypeName), ("layer", layer));
                break;
            case AdSignal.Expanded:
                Note("banner expand");
                break;
            case AdSignal.Collapsed:
                Note("banner collapse");
                break;
        }
    }
}
