/*
 * Reports events to the analytics service, holding them in a queue while inited is false. Init
 * only registers OnReady, which sets inited and then has DoCacheEvent run on the main thread. A
 * kept event is a delegate that calls its report method again, and this time that method reaches
 * Send.
 */
using System.Globalization;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The way to the main analytics service. Until that is ready the newest events are kept.</summary>
public sealed class FirebaseEventAdapter : BaseEventReportAdapter
{
    public const int MostKept = 1000;

    private readonly Queue<CacheToReportEvent> kept = [];

    /// <summary>Kept events are sent kind by kind, in this order.</summary>
    private enum Kind { Name, String, Int, Double, Long, Map }

    public override void Init(EventPlatform plat, string appId)
    {
        if (inited) return;
        platform = plat;
        FirebaseMgr.S.TryAddInitAction(OnReady);
        EventReportMgr.Log($"init {platform}");
    }

    public override void ReportEvent(string eventName)
    {
        if (inited) Send(eventName, []);
        else Keep(Kind.Name, eventName, () => ReportEvent(eventName));
    }

    public override void ReportEvent(string eventName, Dictionary<string, object?>? args)
    {
        if (args == null) return;
        // While waiting, the dictionary is captured and not copied, and its values are converted
        // only on sending, so a change the caller makes meanwhile is sent too.
        if (inited) Send(eventName, [.. args.Select(arg => KeyValuePair.Create(arg.Key, (object?)ToParameter(arg.Key, arg.Value)))]);
        else Keep(Kind.Map, eventName, () => ReportEvent(eventName, args));
    }

    public void DoCacheEvent()
    {
        EventReportMgr.Log("do cache event");
        // OrderBy is stable, so arrival order holds within a kind: map A, name B, map C go out as
        // B, A, C.
        var events = kept.OrderBy(one => one.Kind).ToList();
        // The queue is emptied before sending because, if the service is not ready yet, each event
        // puts itself back into it.
        kept.Clear();
        foreach (var one in events)
        {
            EventReportMgr.Log($"do cache {one.Kind} event:name = {one.eventName}");
            one.Send();
        }
    }

    /// <summary>A single parameter keeps its type: 3.0 stays a fraction.</summary>
    protected override void ReportPair(string eventName, string argName, object? argValue)
    {
        if (inited) Send(eventName, [new(argName, argValue is int number ? (long)number : argValue ?? "")]);
        else Keep(KindOf(argValue), eventName, () => ReportPair(eventName, argName, argValue));
    }

    /// <summary>
    /// Decides only the place in the replay and the word in the log; null and other types go with
    /// the texts.
    /// </summary>
    private static Kind KindOf(object? value) => value switch
    {
        int => Kind.Int,
        double => Kind.Double,
        long => Kind.Long,
        _ => Kind.String,
    };

    /// <summary>The service takes texts, whole numbers and fractions. What is no text counts as the number that it reads as.</summary>
    private static object ToParameter(string key, object? value)
    {
        if (value is null or string) return value ?? "";
        if (value is int small) return (long)small;
        // A double 3.0 becomes "3" and is sent as the whole number 3; 2.5 fails the first parse
        // and stays a fraction; true is neither, so it is logged and sent as an empty text.
        var text = Convert.ToString(value, CultureInfo.InvariantCulture);
        if (long.TryParse(text, CultureInfo.InvariantCulture, out var whole)) return whole;
        if (double.TryParse(text, CultureInfo.InvariantCulture, out var fraction)) return fraction;
        HostLog.Error("analytics event args error:" + key);
        return "";
    }

    private void OnReady()
    {
        // Must come before the replay, or the kept events would only be queued again. An event
        // reported between the two goes out ahead of them.
        inited = true;
        EventReportMgr.Log("analytics event ready");
        ThreadMgr.S.RunOnMainThread(DoCacheEvent);
    }

    private void Keep(Kind kind, string eventName, Action send)
    {
        // When full, the oldest event is dropped to make room for the new one.
        if (kept.Count == MostKept) kept.Dequeue();
        kept.Enqueue(new CacheToReportEvent(kind, eventName, send));
    }

    private void Send(string eventName, KeyValuePair<string, object?>[] parameters)
    {
        try
        {
            OutsideServices.Analytics.LogEvent(eventName, parameters);
            if (EventReportMgr.IsLogging)
                EventReportMgr.Log($"{platform}:{eventName}:{string.Concat(parameters.Select(one => $"key={one.Key},value={one.Value}|"))}");
        }
        catch (Exception exception)
        {
            // The failure ends here, so one bad event does not stop those behind it in
            // DoCacheEvent.
            HostLog.Error("analytics event report error:" + exception.Message);
        }
    }

    private sealed record CacheToReportEvent(Kind Kind, string eventName, Action Send);
}
