using ZendaFramework;

namespace MainGame;

/// <summary>The settings file's section "reports".</summary>
public sealed class ReportSettings
{
    public static ReportSettings S => Loaded.S.Settings;

    public bool eventFile { get; set; } = true;

    public string lifetimeValueToken { get; set; } = "";

    /// <summary>The same event's token in other builds; it is only recognised in answers.</summary>
    public string otherLifetimeValueToken { get; set; } = "";

    /// <summary>Of the event that tells what a purchase has earned.</summary>
    public string purchaseToken { get; set; } = "";

    /// <summary>Device ids with commas between them.</summary>
    public string testDevices { get; set; } = "";

    /// <summary>What is bought on this machine stays out of the purchase reports.</summary>
    public bool IsTestDevice => testDevices.Length > 0 && testDevices.Split(',', StringSplitOptions.TrimEntries).Contains(NativeHelper.GetDeviceId());

    private sealed class Loaded : TSingleton<Loaded>
    {
        public ReportSettings Settings { get; } = ZendaFramework.Settings.Section<ReportSettings>("reports");
    }
}
