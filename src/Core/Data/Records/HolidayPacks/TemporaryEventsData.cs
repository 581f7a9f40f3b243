using ZendaFramework;

namespace MainGame;

/// <summary>The short pack events. Every map has the event's id as its key.</summary>
public sealed class TemporaryEventsData : IDataClass
{
    public Dictionary<string, int> EventPurchaseCount { get; set; } = [];

    /// <summary>Unix seconds of the last look at the event.</summary>
    public Dictionary<string, long> EventLastShowTime { get; set; } = [];

    public Dictionary<string, List<DateTime>> EventPurchaseTimeMap { get; set; } = [];

    /// <summary>The way of offering packs that was chosen for the day.</summary>
    public Dictionary<string, int> EventExtraParams { get; set; } = [];

    /// <summary>The days for which one was chosen.</summary>
    public Dictionary<string, List<DateTime>> EventExtraParamsDat { get; set; } = [];

    public int GetEventPurchaseCount(string eventId) => EventPurchaseCount.GetValueOrDefault(eventId);

    public bool IsEventPurchased(string eventId) => GetEventPurchaseCount(eventId) > 0;

    public void AddEventPurchaseCount(string eventId)
    {
        var count = GetEventPurchaseCount(eventId);
        EventPurchaseCount[eventId] = Changed(Counts.Add(count, 1));
        Log.i($"{eventId}: {count} purchases, now {count + 1}");
    }

    public void AddEventPurchaseTime(string eventId, DateTime time)
    {
        if (!EventPurchaseTimeMap.TryGetValue(eventId, out var times)) EventPurchaseTimeMap[eventId] = times = [];
        times.Add(Changed(time));
        Log.i($"{eventId}: purchase at {time:s}");
    }

    /// <summary>A copy of the purchases' times.</summary>
    public List<DateTime> GetEventPurchaseTimes(string eventId) => [.. EventPurchaseTimeMap.GetValueOrDefault(eventId) ?? []];

    /// <summary>The smallest date for an event without a purchase.</summary>
    public DateTime GetLastEventPurchaseTime(string eventId) => GetEventPurchaseTimes(eventId).LastOrDefault();

    public void SetEventLastShowTime(string eventId, DateTime time) =>
        EventLastShowTime[eventId] = Changed(DateHelper.GetTimeStampSec(time));

    /// <summary>In UTC; the smallest date for an event that was never looked at.</summary>
    public DateTime GetEventLastShowTime(string eventId) =>
        EventLastShowTime.TryGetValue(eventId, out var seconds) ? DateHelper.GetUTCZoneDateTimeFromStampSec(seconds) : default;
}
