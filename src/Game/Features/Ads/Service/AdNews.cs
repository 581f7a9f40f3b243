namespace MainGame;

/// <summary>Something that has happened to an ad unit.</summary>
public sealed record AdNews(AdSignal Signal, AdType Format, string Unit, string Error = "", AdImpression? Impression = null);

/// <summary>What one showing has earned, in US dollars.</summary>
public sealed record AdImpression(double Revenue, string Network, string Precision);

public enum AdSignal
{
    Loaded,
    LoadFailed,
    Displayed,

    /// <summary>No <see cref="Hidden"/> follows.</summary>
    DisplayFailed,
    Clicked,
    RevenuePaid,
    Rewarded,
    Hidden,
    Expanded,
    Collapsed,
}
