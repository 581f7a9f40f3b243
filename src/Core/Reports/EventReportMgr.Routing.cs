/*
 * Looks an event up in the EventDataConfig table and sends it along the route found there. The
 * static Report forms pass to the singleton's ReportEventByConfig, which first offers the row's
 * token to the Adjust adapter and then calls ReportEvent once for each platform number in the row.
 * An event without a row ends at FindRoute with a log line. LogReport takes the same path, but
 * only traces where ReportEvent would be called.
 */
using System.Runtime.CompilerServices;
using TableDataConfig;
using ZendaFramework;
using Logger = ZendaFramework.Log;

namespace MainGame;

/// <remarks>Events that go where the table of events says. <c>isLog</c> asks for a line in the trace.</remarks>
public sealed partial class EventReportMgr
{
    private static bool IsTracing => Logger.CurLogFlag.IsHasFlag(Logger.LogFlag.TextEvent);

    public static void Report(string eventName, bool single = false, bool isLog = true) => S.ReportEventByConfig(eventName, single, isLog);

    public static void Report(string eventName, string key, object? value, bool single = false, bool isLog = true) =>
        S.ReportEventByConfig(eventName, key, value, single, isLog);

    [OverloadResolutionPriority(1)]
    public static void Report(string eventName, Dictionary<string, object?> args, bool single = false, bool isLog = true) =>
        S.ReportEventByConfig(eventName, args, single, isLog);

    public void ReportEventByConfig(string eventName, bool single = false, bool isLog = true)
    {
        if (FindRoute(eventName) is not { } route) return;
        TryReportAdjustToken(route, single);
        foreach (var plat in route.platform)
        {
            ReportEvent(eventName, (EventPlatform)plat, single);
            // The line shows where the event was routed, not that it arrived: ReportEvent returns
            // nothing and may have skipped a single event that is already marked.
            if (isLog && IsTracing) Logger.Log_TextEvent($"上报事件:{eventName} 平台:{plat}");
        }
    }

    /// <summary>Sent and traced every time, whatever the flags say.</summary>
    public void ReportEventByConfig(string eventName, string key, object? value, bool single = false, bool isLog = true) =>
        ReportEventByConfig(eventName, new() { [key] = value });

    /// <summary>Sent and traced every time, whatever the flags say.</summary>
    public void ReportEventByConfig(string eventName, string key1, object? value1, string key2, object? value2, bool single = false, bool isLog = true) =>
        ReportEventByConfig(eventName, new() { [key1] = value1, [key2] = value2 });

    /// <summary>The event's attribution token goes out every time, even with <paramref name="single"/>.</summary>
    /// <remarks>It has priority so that senders can write their parameters as <c>new() { ... }</c>.</remarks>
    [OverloadResolutionPriority(1)]
    public void ReportEventByConfig(string eventName, Dictionary<string, object?>? args, bool single = false, bool isLog = true)
    {
        if (FindRoute(eventName) is not { } route) return;
        // ReportEvent adds to this dictionary and Trace walks it, so null becomes an empty one.
        args ??= [];
        TryReportAdjustToken(route, single: false);
        foreach (var plat in route.platform)
        {
            // The platforms share one dictionary: the first event sent adds player_id to the
            // caller's own object, and later passes find it there. Number 0 is All and reaches
            // every adapter.
            ReportEvent(eventName, args, (EventPlatform)plat, single);
            if (isLog) Trace(eventName, plat, args);
        }
    }

    /// <summary>The token and the trace of an event, without the event.</summary>
    public void LogReport(string eventName, Dictionary<string, object?> args)
    {
        if (FindRoute(eventName) is not { } route) return;
        TryReportAdjustToken(route, single: false);
        foreach (var plat in route.platform) Trace(eventName, plat, args);
    }

    public void LogReport(string eventName, string key, object? value) => LogReport(eventName, new() { [key] = value });

    private static EventDataConfigClass? FindRoute(string eventName)
    {
        if (TableMgr.S.tableCfg.GetDataConfig<EventDataConfig>().CheckAndGet(eventName ?? "", out var route)) return route;
        Log(eventName + "在EventDataConfig表中没有找到!!! 上报失败");
        return null;
    }

    private void TryReportAdjustToken(EventDataConfigClass route, bool single)
    {
        var token = route.adjustToken_an;
        // The mark is kept under the token, not the event name, so two single events with the same
        // token send it once between them.
        if (string.IsNullOrEmpty(token) || (single && CheckIsReported(token, EventPlatform.Adjust))) return;
        if (IsTracing) Logger.Log_TextEvent("adjustToken:" + token);
        var isTaken = GetEventReportAdapter(EventPlatform.Adjust) is { } adapter && TryHand(adapter, token, null);
        // Marked only after the adapter has taken it: with no Adjust adapter, or one that threw,
        // the next call tries again.
        if (single && isTaken) MarkReported(token, EventPlatform.Adjust);
    }

    /// <summary>
    /// After ReportEvent the parameters include player_id, so level = 5 may read "level:5
    /// player_id:a1 ". The text is built only while tracing is on.
    /// </summary>
    private static void Trace(string eventName, int plat, Dictionary<string, object?> args)
    {
        if (IsTracing) Logger.Log_TextEvent($"上报事件:{eventName} 平台:{plat} 参数:{string.Concat(args.Select(arg => $"{arg.Key}:{arg.Value} "))}");
    }
}
