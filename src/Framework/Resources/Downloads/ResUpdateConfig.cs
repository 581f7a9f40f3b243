namespace ZendaFramework;

/// <summary>Where downloads come from: the settings file's section "downloads". Without an address nothing is asked for.</summary>
public sealed class ResUpdateConfig
{
    private static readonly ResUpdateConfig Chosen = Settings.Section<ResUpdateConfig>("downloads");

    /// <summary>The address that bundles lie below, with a "/" at its end. The game's server may name another one.</summary>
    public static string RES_WEB_URL { get; set; } = Chosen.bundleAddress;

    /// <summary>The same for packed packages.</summary>
    public static string ZIP_WEB_URL { get; set; } = Chosen.archiveAddress;

    public string bundleAddress { get; set; } = "";

    public string archiveAddress { get; set; } = "";
}
