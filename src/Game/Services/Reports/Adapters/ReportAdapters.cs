namespace MainGame;

/// <summary>The analytics services that the game can talk to.</summary>
public static class ReportAdapters
{
    public const string ConfigFile = "GameConfig/event_report_configs";

    public static BaseEventReportAdapter? Create(EventPlatform plat) => plat switch
    {
        EventPlatform.Firebase => new FirebaseEventAdapter(),
        EventPlatform.Facebook => new FacebookEventAdapter(),
        EventPlatform.Adjust => new AdjustAdapter(),
        _ => null,
    };
}
