using Newtonsoft.Json;

namespace MainGame;

/// <summary>One platform of the ad file, with its units.</summary>
public sealed class AdPlatformConfig
{
    public AdPlatformConfig()
    {
    }

    public AdPlatformConfig(AdPlatform platform, string appId) => (this.platform, platformName, this.appId) = (platform, platform.ToString(), appId);

    public bool enable { get; set; }

    public string platformName { get; set; } = "";

    /// <summary>The platform's key. Without one, that of the settings counts.</summary>
    public string? appId { get; set; }

    /// <summary>The platform's share in percent, for <see cref="AdPlatformRateShowStrategy"/>.</summary>
    public int rate { get; set; }

    public List<AdConfig>? adConfigs { get; set; }

    [JsonIgnore] public AdPlatform platform { get; private set; }

    /// <summary>Reads the names and drops the units that cannot be used. False when the platform itself cannot.</summary>
    public bool OnLoaded()
    {
        if (!AdFiles.TryReadName(platformName, out AdPlatform named)) return false;
        platform = named;
        adConfigs?.RemoveAll(unit => unit?.OnLoaded() != true);
        return true;
    }
}
