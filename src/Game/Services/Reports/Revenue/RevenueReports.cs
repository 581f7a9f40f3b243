/*
 * Adds up revenue and turns each full ten cents into a pending report that is sent to the
 * attribution service. Submit fills the list, a timer calls ProcessPendingReports to send a few at
 * a time, and the answers come back as events that remove a report or free it for another try. The
 * list, the remainder and the id counter are saved together in the preferences. InitPartialRevenue
 * must load them before anything is added, so Submit calls it itself.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// The player's lifetime value, as one attribution event for every ten cents. A report is kept, over restarts too, until the
/// service has confirmed it.
/// </summary>
public sealed class RevenueReports : TSingleton<RevenueReports>
{
    public const string REVENUE_ACCUMULATION_KEY = "LTV_Revenue_Accumulation";
    public const string PENDING_REPORTS_KEY = "LTV_Pending_Reports";
    public const string REPORT_ID_COUNTER_KEY = "LTV_Report_ID_Counter";

    private const double REVENUE_THRESHOLD = 0.1;
    private const float PROCESS_INTERVAL = 1;
    private const int MAX_CONCURRENT_REPORTS = 5;

    /// <summary>
    /// In the order of adding, which FindAnswered needs in order to meet the oldest first.
    /// </summary>
    private List<PendingRevenueReport> pending = [];
    private int lastReportId;
    /// <summary>
    /// The running timer's handle, or null while none runs; Submit checks it so that no second
    /// timer starts.
    /// </summary>
    private int? sender;
    private bool isInitialized;

    /// <summary>Dollars that have not made a report yet.</summary>
    public double Accumulation { get; private set; }

    public IReadOnlyList<PendingRevenueReport> Pending => pending;

    public void InitPartialRevenue()
    {
        // A second pass would load over the sum in memory and register both handlers twice, so
        // that one answer would count for two reports.
        if (isInitialized) return;
        isInitialized = true;
        LoadPersistentData();
        EnumEventSystem.S.Register<AdjustEventSuccess>(OnAdjustEventSuccess);
        EnumEventSystem.S.Register<AdjustEventFailure>(OnAdjustEventFailure);
        Note($"Revenue tracking initialized. Accumulation: ${Accumulation:F2}, Pending reports: {pending.Count}");
        if (pending.Count > 0) StartPendingReportsProcessing();
    }

    internal void Submit(double revenue)
    {
        // NaN or infinity would spoil the sum for good, since nothing added later makes it finite
        // again.
        if (!double.IsFinite(revenue) || revenue < 0) return;
        InitPartialRevenue();
        Accumulation += revenue;
        Note($"Accumulated revenue: ${Accumulation:F2}");
        if (Accumulation < REVENUE_THRESHOLD) return;
        // With 0.25 accumulated this gives 2 reports, and the next line keeps about 0.05 for
        // later.
        var count = (int)(Accumulation / REVENUE_THRESHOLD);
        Accumulation %= REVENUE_THRESHOLD;
        Note($"Need to report {count} times, remainder: ${Accumulation:F2}");
        for (var i = 1; i <= count; i++)
        {
            pending.Add(new PendingRevenueReport { reportId = ++lastReportId, timestamp = DateHelper.GetNowTimeStampSec() });
            Note($"Added pending report {i}/{count}: {lastReportId}");
        }
        Note($"Set accumulation to remainder: ${Accumulation:F2}");
        SavePersistentData();
        if (sender == null) StartPendingReportsProcessing();
    }

    private static void Note(FormattableString line) => EventReportMgr.Log("LTV-BASE-0.1: " + FormattableString.Invariant(line));

    private static bool IsLTVEventToken(string? token) => token == ReportSettings.S.lifetimeValueToken || token == ReportSettings.S.otherLifetimeValueToken;

    private void StartPendingReportsProcessing()
    {
        sender = Timer.S.Post2Really(_ => ProcessPendingReports(), PROCESS_INTERVAL, -1);
        Note($"Started processing pending reports, count: {pending.Count}");
    }

    private void StopPendingReportsProcessing()
    {
        if (sender is { } timer) Timer.S.Cancel(timer);
        sender = null;
        Note($"Stopped processing pending reports");
    }

    private void ProcessPendingReports()
    {
        // The timer ends itself here once every report is confirmed; the next Submit that makes a
        // report starts it again.
        if (pending.Count == 0)
        {
            StopPendingReportsProcessing();
            return;
        }
        var processing = pending.Count(report => report.isProcessing);
        if (processing >= MAX_CONCURRENT_REPORTS)
        {
            Note($"Max concurrent reports reached ({processing}/{MAX_CONCURRENT_REPORTS}), waiting...");
            return;
        }
        // With 3 of 8 reports on their way, 2 more are taken. The list is made before sending,
        // because Send changes the very flag that the query filters by.
        var taken = pending.Where(report => !report.isProcessing).Take(MAX_CONCURRENT_REPORTS - processing).ToList();
        if (taken.Count == 0) return;
        foreach (var report in taken)
        {
            Note($"Processing report: {report.reportId} (concurrent: {++processing}/{MAX_CONCURRENT_REPORTS})");
            Send(report);
        }
        SavePersistentData();
        Note($"Started {taken.Count} concurrent reports, total processing: {processing}");
    }

    private static void Send(PendingRevenueReport report)
    {
        // Set before the call, so that an answer arriving during it would already find this
        // report. If the call throws, the flag is cleared and a later pass takes the report again.
        report.isProcessing = true;
        try
        {
            OutsideServices.Attribution.TrackEvent(ReportSettings.S.lifetimeValueToken);
        }
        catch (Exception exception)
        {
            report.isProcessing = false;
            Note($"LTV event failed, will retry later: {report.reportId} ({exception.Message})");
        }
    }

    /// <summary>An answer names only the token, so it counts for the oldest report that is on its way.</summary>
    private PendingRevenueReport? FindAnswered(string token) =>
        IsLTVEventToken(token) ? pending.Find(report => report.isProcessing) : null;

    /// <summary>
    /// With reports 7 and 8 on their way, the first confirmation removes 7 whichever it was meant
    /// for; the number still to confirm is right all the same. Answers to other tokens are ignored.
    /// </summary>
    private void OnAdjustEventSuccess(AdjustEventSuccess answer)
    {
        if (FindAnswered(answer.Token) is not { } report) return;
        Note($"LTV event reported successfully, removing report: {report.reportId}");
        pending.Remove(report);
        SavePersistentData();
    }

    private void OnAdjustEventFailure(AdjustEventFailure answer)
    {
        if (FindAnswered(answer.Token) is not { } report) return;
        // The report keeps its place in the list, so the next pass with room takes it before newer
        // ones.
        report.isProcessing = false;
        Note($"LTV event failed, will retry later: {report.reportId}");
        SavePersistentData();
    }

    private void LoadPersistentData()
    {
        Accumulation = Preferences.GetFloat(REVENUE_ACCUMULATION_KEY);
        lastReportId = Preferences.GetInt(REPORT_ID_COUNTER_KEY);
        if (Preferences.GetText(PENDING_REPORTS_KEY) is not { Length: > 0 } stored) return;
        // Text that gives no list is overwritten with an empty one, while the sum and the counter
        // read above are kept.
        if (JsonHelper.ToObject<SerializableList<PendingRevenueReport?>>(stored) is not { } list)
        {
            Note($"Failed to load pending reports: the stored text is no list");
            SavePersistentData();
            return;
        }
        pending = [.. (list.items ?? []).OfType<PendingRevenueReport>()];
        foreach (var report in pending)
        {
            // No answer can come any more for what an earlier run has sent.
            report.isProcessing = false;
            // Keeps new ids above the loaded ones: with a counter of 4 and a stored report 6, the
            // next id is 7.
            lastReportId = Math.Max(lastReportId, report.reportId);
        }
    }

    private void SavePersistentData()
    {
        Preferences.SetFloat(REVENUE_ACCUMULATION_KEY, (float)Accumulation);
        Preferences.SetInt(REPORT_ID_COUNTER_KEY, lastReportId);
        Preferences.SetText(PENDING_REPORTS_KEY, JsonHelper.ToJson(new SerializableList<PendingRevenueReport>(pending)));
        Preferences.SaveInBackground();
    }

    private sealed record SerializableList<T>(List<T>? items);
}
