using ZendaFramework;

namespace MainGame;

/// <summary>The settings file's section "ads".</summary>
public sealed class AdSettings
{
    public static AdSettings S => Loaded.S.Settings;

    public bool houseInterstitials { get; set; }

    public bool houseBanners { get; set; }

    public string serviceKey { get; set; } = "";

    public string bidderAppId { get; set; } = "";

    public string bidderBannerSlot { get; set; } = "";

    /// <summary>The fixed lists of the waterfall, each with its best unit first.</summary>
    public string[] bannerUnits { get; set; } = [];

    public string[] interstitialUnits { get; set; } = [];

    public string[] rewardUnits { get; set; } = [];

    /// <summary>The name under which the attribution service knows the platform that the game has an adapter for.</summary>
    public string revenueSource { get; set; } = "";

    /// <summary>The same for the other platforms.</summary>
    public string otherRevenueSource { get; set; } = "";

    private sealed class Loaded : TSingleton<Loaded>
    {
        public AdSettings Settings { get; } = ZendaFramework.Settings.Section<AdSettings>("ads");
    }
}
