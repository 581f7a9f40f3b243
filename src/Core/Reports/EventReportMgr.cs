using ZendaFramework;

namespace MainGame;

/// <summary>Takes every analytics event of the game. No service is connected, so events only show up in the log.</summary>
public sealed class EventReportMgr : TSingleton<EventReportMgr>
{
    public void ReportEvent(string eventName, EventPlatform plat, bool single, Dictionary<string, object?>? args = null) => Write(eventName, args);

    public void ReportEventByConfig(string eventName, Dictionary<string, object?>? args = null, bool single = false, bool isLog = true)
    {
        if (isLog) Write(eventName, args);
    }

    private static void Write(string eventName, Dictionary<string, object?>? args) =>
        Log.Log_SDK($"[EventLog]:{eventName} {string.Join(", ", (args ?? []).Select(arg => $"{arg.Key}={arg.Value}"))}".TrimEnd());
}
