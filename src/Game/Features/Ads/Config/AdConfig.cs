using Newtonsoft.Json;
using ZendaFramework;

namespace MainGame;

/// <summary>One ad unit, as the ad file names it.</summary>
public sealed class AdConfig
{
    public AdConfig()
    {
    }

    public AdConfig(AdPlatform platform, AdType type, string scene, string unit, int priority)
    {
        (this.platform, adType) = (platform, type);
        (platformName, adTypeName) = (platform.ToString(), type.ToString());
        (sceneName, adUnit, this.priority) = (scene, unit, priority);
    }

    public string platformName { get; set; } = "";

    public string adTypeName { get; set; } = "";

    /// <summary>The placement under which the game asks for the unit.</summary>
    public string sceneName { get; set; } = "";

    public string adUnit { get; set; } = "";

    /// <summary>The lowest is tried first.</summary>
    public int priority { get; set; }

    [JsonIgnore] public AdType adType { get; private set; }

    [JsonIgnore] public AdPlatform platform { get; private set; }

    /// <summary>Reads the names. False, with a line in the log, when the row cannot be used.</summary>
    public bool OnLoaded()
    {
        if (!AdFiles.TryReadName(platformName, out AdPlatform named) || !AdFiles.TryReadName(adTypeName, out AdType type)) return false;
        (platform, adType) = (named, type);
        if (sceneName != null && adUnit != null) return true;
        Log.e("ad config row skipped: it lacks its placement or its unit");
        return false;
    }
}
