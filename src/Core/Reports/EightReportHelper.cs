/*
 * Keeps a queue that EventReportMgr.ReportEvent fills with events bound for Firebase, whether or
 * not an adapter takes them. Trimming happens only on adding, so a reader gets the minute before
 * the newest record.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>The events of the last minute, for a diagnostic upload.</summary>
public static class EightReportHelper
{
    public const int MaxCount = 4000;

    private static readonly TimeSpan MaxDuration = TimeSpan.FromMinutes(1);

    public static void AddRecord(string eventName, Dictionary<string, object?> args)
    {
        var now = DateHelper.GetUTCDateTimeFromStampMil(DateHelper.GetNowTimeStampMil());
        var records = Recent.S.Records;
        // Added before the trimming: its own age is zero, so the loop stops here at the latest and
        // Peek never meets an empty queue. At 4001 records the oldest goes.
        records.Enqueue(new Record(now, eventName, args));
        while (records.Count > MaxCount || now - records.Peek().Time > MaxDuration) records.Dequeue();
    }

    /// <summary>The oldest comes first.</summary>
    public static IReadOnlyCollection<Record> GetRecentRecords() => Recent.S.Records;

    /// <param name="Time">In UTC.</param>
    public readonly record struct Record(DateTime Time, string eventName, Dictionary<string, object?> args);

    private sealed class Recent : TSingleton<Recent>
    {
        public Queue<Record> Records { get; } = [];
    }
}
