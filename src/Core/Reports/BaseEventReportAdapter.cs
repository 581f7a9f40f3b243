/*
 * Funnels the typed one-parameter overloads through ReportPair, which by default wraps the pair in
 * a one-entry dictionary for the dictionary overload, so a subclass has to supply only Init and
 * the two abstract forms of ReportEvent.
 */
namespace MainGame;

/// <summary>Turns the reporter's events into the calls of one service. It lives as long as the program.</summary>
public abstract class BaseEventReportAdapter : ILogEventFunc
{
    public EventPlatform platform { get; protected set; }

    public bool inited { get; protected set; }

    /// <summary>
    /// EventReportMgr keeps the adapter only if this returns without throwing. Set platform by
    /// then, since a later failure is logged with it and nothing in this class sets it.
    /// </summary>
    public abstract void Init(EventPlatform plat, string appId);

    public abstract void ReportEvent(string eventName);

    public void ReportEvent(string eventName, string argName, string argValue) => ReportPair(eventName, argName, argValue);

    public void ReportEvent(string eventName, string argName, int argValue) => ReportPair(eventName, argName, argValue);

    public void ReportEvent(string eventName, string argName, double argValue) => ReportPair(eventName, argName, argValue);

    public void ReportEvent(string eventName, string argName, long argValue) => ReportPair(eventName, argName, argValue);

    public abstract void ReportEvent(string eventName, Dictionary<string, object?>? args);

    protected virtual void ReportPair(string eventName, string argName, object? argValue) => ReportEvent(eventName, new() { [argName] = argValue });
}
