/*
 * Plays the ad network for the tests. Load notes the request and asks Fills, Show notes the ad,
 * and what comes of either goes through Later to the main thread and then through Tell, which
 * updates the loaded units and raises Told. Tests read Requests, Shown and Banners, and send
 * further news themselves with Tell and Pay.
 */
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>An ad service whose units fill, fail or keep silent as the test says. An ad stays until the test ends it.</summary>
public sealed class ScriptedAds : IAdService
{
    private readonly HashSet<string> loaded = [];

    public event Action<AdNews>? Told;

    public bool HasBanners { get; set; }

    public bool HasInterstitials => true;

    public bool AdsExpire => true;

    public string UserId { get; set; } = "";

    /// <summary>Whether a unit gets an ad; null for no answer.</summary>
    public Func<string, bool?> Fills { get; set; } = _ => true;

    public bool FailsToDisplay { get; set; }

    public List<string> Requests { get; } = [];

    public List<(AdType Format, string Unit)> Shown { get; } = [];

    public HashSet<string> Banners { get; } = [];

    public void Start(AdServiceSetup setup, Action started) => Later(started);

    public void Load(AdType format, string unit)
    {
        Requests.Add(unit);
        // A null from Fills sends no news at all, which is how a unit keeps silent.
        if (Fills(unit) is { } isFilled) Later(() => Tell(new AdNews(isFilled ? AdSignal.Loaded : AdSignal.LoadFailed, format, unit)));
    }

    public bool IsReady(AdType format, string unit) => loaded.Contains(unit);

    public void Show(AdType format, string unit)
    {
        // An ad is used up by showing it: IsReady is false until the unit reports Loaded again.
        loaded.Remove(unit);
        Shown.Add((format, unit));
        if (format == AdType.Banner) Banners.Add(unit);
        else Later(() => Tell(new AdNews(FailsToDisplay ? AdSignal.DisplayFailed : AdSignal.Displayed, format, unit)));
    }

    public void RequestBid(string slot, int width, int height, Action<BannerBid> answered) => Later(() => answered(new("bid", null)));

    public void CreateBanner(BannerSetup banner) => Banners.Remove(banner.Unit);

    public void HideBanner(string unit) => Banners.Remove(unit);

    public void Tell(AdNews news)
    {
        // The unit is noted before Told is raised, so a listener that asks IsReady at once gets
        // true.
        if (news.Signal == AdSignal.Loaded) loaded.Add(news.Unit);
        Told?.Invoke(news);
    }

    /// <summary>News of the ad that was shown last.</summary>
    public void Tell(params AdSignal[] signals)
    {
        // The news goes to the last entry of Shown, so an ad must have been shown before, or the
        // index throws.
        foreach (var signal in signals) Tell(new AdNews(signal, Shown[^1].Format, Shown[^1].Unit));
    }

    public void Pay(double revenue) => Tell(new AdNews(AdSignal.RevenuePaid, Shown[^1].Format, Shown[^1].Unit, Impression: new(revenue, "net", "exact")));

    private static void Later(Action action) => ThreadMgr.S.RunOnMainThread(action);
}
