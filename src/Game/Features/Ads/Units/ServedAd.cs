using ZendaFramework;

namespace MainGame;

/// <summary>A unit that the ad service fills: it picks its own news from the service's and hears them on the main thread.</summary>
public abstract class ServedAd : BaseAd
{
    /// <summary>The service's own, whatever platform the unit's row names.</summary>
    private const AdPlatform Platform = AdPlatform.Max;

    private readonly int mainThread = Environment.CurrentManagedThreadId;

    protected IAdService Service { get; } = OutsideServices.Ads;

    protected string Unit => adConfig.adUnit;

    protected static string ReportedPlatform => Platform.ToString().ToLowerInvariant();

    protected static void NextFrame(Action action) => ThreadMgr.S.RunOnMainThread(action);

    protected abstract void Hear(AdNews news);

    protected void Listen()
    {
        StopListening();
        Service.Told += OnTold;
    }

    protected void StopListening() => Service.Told -= OnTold;

    /// <summary>Reports an event with the unit's format, id and layer.</summary>
    protected void Report(string eventName, params (string, object?)[] more) =>
        AdReportEvents.Report(eventName, [("format", adConfig.adTypeName), ("id", Unit), ("layer", layer), .. more]);

    /// <summary>Enters what a showing has earned in the books; false when it is no sum of money.</summary>
    protected bool TryBook(AdImpression paid)
    {
        if (paid.Revenue < 0 || !double.IsFinite(paid.Revenue))
        {
            Log.e("ad revenue error");
            return false;
        }
        AdsMgr.S.OnAdRevenue(paid.Revenue, "USD", Platform, $"{ReportedPlatform}_{paid.Network}", paid.Precision, adConfig.adTypeName);
        Note($"imp:{paid.Revenue}");
        return true;
    }

    private void OnTold(AdNews news)
    {
        if (news.Format != adConfig.adType || !IsSelfAd(news.Unit)) return;
        if (Environment.CurrentManagedThreadId == mainThread) Hear(news);
        else NextFrame(() => Hear(news));
    }
}
