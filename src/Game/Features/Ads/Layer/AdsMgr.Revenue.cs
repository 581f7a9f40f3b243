/*
 * Keeps the earnings and show counts of ads and passes each paid showing on to the reporting
 * services. OnAdRevenue reports first, then updates the tallies in memory, and queues the writing
 * to Preferences and the call to onAdRevenue. The load methods fill the same fields from
 * Preferences, so they must run before the first showing is counted, or they would overwrite it.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>What this installation's ads have earned, in US dollars. The tallies are preferences, so no save takes them along.</remarks>
public sealed partial class AdsMgr
{
    private const string LifeTimeKey = "life_time_ad_value";
    private const string LastRevenuesKey = "last_5_ad_revenue";
    private const string ShowCountKey = "ad_total_show_times_";
    private const int RevenuesKept = 5;

    private readonly Dictionary<string, int> showCounts = [];

    /// <summary>By the name of the format, the oldest first.</summary>
    private Dictionary<string, List<double>> lastRevenues = [];

    /// <summary>Hears of every paid showing, a frame later.</summary>
    public Action<double>? onAdRevenue { get; set; }

    public double m_LifeTimeValue { get; set; }

    public double ltv => m_LifeTimeValue;

    /// <summary>One paid showing.</summary>
    public void OnAdRevenue(double value, string currency, AdPlatform adPlatform, string mediation, string precision, string format)
    {
        // Attribution is skipped for an undefined platform number or when no Adjust adapter is
        // registered; the other reports still go out.
        if (Enum.IsDefined(adPlatform) && EventReportMgr.S.GetEventReportAdapter(EventPlatform.Adjust) is AdjustAdapter attribution)
            attribution.TrackAdRevenue(new(adPlatform == AdPlatform.Max ? AdSettings.S.revenueSource : AdSettings.S.otherRevenueSource, value, currency));
        OutsideServices.AppEvents.LogAppEvent("AdImpression", (float)value, new() { ["fb_currency"] = "USD" });
        AdReportEvents.Report(AdReportEvents.ad_impression_revenue,
            ("value", value), ("currency", currency), ("adNetwork", mediation), ("precisionType", precision), ("format", format));
        EventReportMgr.S.TrySubmitRevenue(value);
        m_LifeTimeValue += value;
        // The format must be spelled like the AdType member, since the averages look it up that
        // way: under "reward" the value would not count for Reward. With 1, 2, 3, 4, 5 kept, a new
        // 6 leaves 2, 3, 4, 5, 6.
        lastRevenues[format] = [.. GetRevenues(format).Append(value).TakeLast(RevenuesKept)];
        Log($"last 5 ad revenue: {format} {string.Join(",", lastRevenues[format])}");
        PurchaseReports.ReportFirstDay();
        // The total is read when the action runs, so it includes showings added since, while value
        // stays that of this call.
        ThreadMgr.S.RunOnMainThread(() =>
        {
            Preferences.SetText(LifeTimeKey, m_LifeTimeValue.DoubleToStr());
            // Comes after the lifetime text is set, so that its SaveInBackground follows both
            // writes.
            SaveLast5AdRevenue();
            onAdRevenue?.Invoke(value);
        });
    }

    public double GetLast3AverageAdRevenue(AdType adType) => GetAverage(adType, 3);

    public double GetLast5AverageAdRevenue(AdType adType) => GetAverage(adType, RevenuesKept);

    public int GetAdShowCount(AdType adType) => showCounts.GetValueOrDefault(adType.ToString());

    public void IncrementAdShowCount(AdType adType)
    {
        var format = adType.ToString();
        showCounts[format] = GetAdShowCount(adType) + 1;
        SaveAdShowCount(format);
        Log($"Ad show count for {format}: {showCounts[format]}");
    }

    public void SaveAdShowCount(string adType)
    {
        Preferences.SetInt(ShowCountKey + adType, showCounts.GetValueOrDefault(adType));
        Preferences.SaveInBackground();
    }

    /// <summary>
    /// NaN fails the comparison and infinity the second test; zero passes.
    /// </summary>
    private static bool IsMoney(double value) => value >= 0 && double.IsFinite(value);

    private List<double> GetRevenues(string format) => lastRevenues.GetValueOrDefault(format) ?? [];

    /// <summary>
    /// Averages what there is when fewer are kept, and gives 0 for none. For 1, 2, 3, 6 the newest
    /// three give 11 / 3, about 3.67.
    /// </summary>
    private double GetAverage(AdType adType, int newest) => GetRevenues(adType.ToString()).TakeLast(newest).DefaultIfEmpty().Average();

    private void SaveLast5AdRevenue()
    {
        Preferences.SetText(LastRevenuesKey, JsonHelper.ToJson(lastRevenues));
        Preferences.SaveInBackground();
    }

    /// <summary>
    /// A stored total that is negative or not finite starts again from 0, as it would otherwise
    /// spoil every later sum.
    /// </summary>
    private void LoadLTV() => m_LifeTimeValue = Preferences.GetText(LifeTimeKey, "0").StrToDouble() is var value && IsMoney(value) ? value : 0;

    private void LoadLast5AdRevenue()
    {
        if (Preferences.GetText(LastRevenuesKey) is not { Length: > 0 } text) return;
        lastRevenues = JsonHelper.ToObject<Dictionary<string, List<double>>>(text) ?? [];
        // A format may be stored with a null list; it is skipped here, and GetRevenues reads it as
        // empty.
        foreach (var revenues in lastRevenues.Values) revenues?.RemoveAll(value => !IsMoney(value));
    }

    private void LoadAdShowCounts()
    {
        // Gives each format an entry, with a negative stored count raised to 0.
        foreach (var format in Enum.GetNames<AdType>()) showCounts[format] = Math.Max(Preferences.GetInt(ShowCountKey + format), 0);
        Log("Loaded ad show counts: " + string.Join(", ", showCounts.Select(count => $"{count.Key}:{count.Value}")));
    }
}
