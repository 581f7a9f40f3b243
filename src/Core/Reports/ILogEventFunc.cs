namespace MainGame;

/// <summary>The forms in which an event is handed to one analytics service.</summary>
public interface ILogEventFunc
{
    void ReportEvent(string eventName);

    void ReportEvent(string eventName, string argName, string argValue);

    void ReportEvent(string eventName, string argName, int argValue);

    void ReportEvent(string eventName, string argName, double argValue);

    void ReportEvent(string eventName, string argName, long argValue);

    void ReportEvent(string eventName, Dictionary<string, object?>? args);
}
