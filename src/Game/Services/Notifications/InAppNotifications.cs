using ZendaFramework;

namespace MainGame;

/// <summary>
/// Notifications on a desktop, where nothing of the game runs while it is closed: the plan waits in a file, and when the player
/// is back, the latest slot that came due meanwhile is delivered to the game itself. That needs nobody's permission.
/// </summary>
public sealed class InAppNotifications : INotificationHelper
{
    private const string PlanLanguage = "en";

    private readonly OrderedDictionary<int, Dictionary<string, string>> texts = [];
    private readonly NotificationPlan plan = NotificationPlan.Read();
    private int? textsVersion;
    private Reminder? delivered;

    public string? LaunchPayload { get; set; }

    public bool IsPushSpecial
    {
        get => plan.IsPushSpecial;
        set
        {
            if (value == plan.IsPushSpecial) return;
            plan.IsPushSpecial = value;
            plan.Write();
        }
    }

    public bool AreNotificationsEnabled => true;

    public bool IsNotificationListenersEnabled => false;

    public bool CanShowRequestPermissionRationale => false;

    public void SetAb(string key, int value) => GameLog.log_Notification($"In-app notifications have one form only; {key}={value} changes nothing.");

    /// <summary>The texts are few, so they are kept in memory and asked for in every run.</summary>
    public bool TryUpgradeDB(int version)
    {
        if (version == textsVersion) return false;
        textsVersion = version;
        texts.Clear();
        return true;
    }

    public bool InsertToDB(int id, string[] keys, string[] values) => texts.TryAdd(id, []) && UpdateDB(id, keys, values);

    public bool UpdateDB(int id, string[] keys, string[] values)
    {
        if (!texts.TryGetValue(id, out var row)) return false;
        foreach (var (key, value) in keys.Zip(values)) row[key] = value;
        return true;
    }

    public string TestDb(int id, string language) => FindStored(id, language) is { } stored ? $"{stored.Title} {stored.Body}" : "";

    public void PrintDB()
    {
        foreach (var id in texts.Keys) GameLog.log_Notification($"{id}: {TestDb(id, PlanLanguage)}");
    }

    public void SetAlarm(int slot, int hour, int minute, int rowId, string? title = null, string? body = null)
    {
        if ((title == null || body == null ? FindStored(rowId, PlanLanguage) : new(rowId, title, body)) is not { } reminder) return;
        var now = DateHelper.GetNow();
        var today = now.Date + new TimeSpan(hour, minute, 0);
        plan.Slots[slot] = new(DateHelper.GetTimeStampMil(today > now ? today : today.AddDays(1)), reminder);
        if (plan.IsAway) plan.Write();
    }

    public void CancelAlarm(int slot)
    {
        if (plan.Slots.Remove(slot) && plan.IsAway) plan.Write();
    }

    /// <summary>Only a plan that the player has left behind counts, so a slot that passes in an open window is dropped.</summary>
    public void SetFCMOpen(bool isOpen)
    {
        if (isOpen == plan.IsAway) return;
        plan.IsAway = isOpen;
        plan.Write();
    }

    public void HandlerAppLaunch()
    {
        if (!plan.IsAway) return;
        var now = DateHelper.GetNowTimeStampMil();
        delivered = plan.Slots.Values.Where(slot => slot.DueAt <= now).Select(slot => slot.Reminder with { DueAt = slot.DueAt })
            .Where(reminder => !reminder.IsOver()).MaxBy(reminder => reminder.DueAt);
        plan.Slots.Clear();
        SetFCMOpen(false);
    }

    public Reminder? TakeDelivered() => Interlocked.Exchange(ref delivered, null);

    public void CleanAllNoti() => delivered = null;

    public void PushNow(string language, int? id) => delivered = FindStored(id ?? texts.Keys.FirstOrDefault(), language);

    public void Request(NotificationRequest request) => GameLog.log_Notification($"In-app notifications are always allowed; no {request} is shown.");

    private Reminder? FindStored(int id, string language) =>
        texts.TryGetValue(id, out var row) && row.TryGetValue($"{language}_title", out var title)
            ? new(id, title, row.GetValueOrDefault($"{language}_body", ""))
            : null;
}
