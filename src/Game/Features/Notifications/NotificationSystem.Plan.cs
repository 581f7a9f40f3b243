using System.Globalization;
using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <remarks>The plan: one special notification in the next slot, and an everyday message in each of the others.</remarks>
public sealed partial class NotificationSystem
{
    private const string BadgeKey = "NotificationBadge";
    private const int MessagesPerSlot = 4;

    private static readonly (int Hour, int Id, int FirstMessage)[] Slots = [(10, 1001, 201), (15, 1002, 301), (20, 1003, 401)];

    private static NotificationDataConfig Rows => TableMgr.S.tableCfg.GetDataConfig<NotificationDataConfig>();

    /// <summary>Plans anew, for what the player has left unfinished. Whether he wants reminders counts when he leaves.</summary>
    public void RefreshNotification()
    {
        RemoveAllScheduled();
        var specialHour = PushSpecial(SpecialNotifications.GetCanPushNotiId());
        foreach (var slot in Slots.Where(slot => slot.Hour != specialHour))
            Push(slot.FirstMessage + RandomHelper.Range(0, MessagesPerSlot), slot.Hour);
    }

    public void ForceInitNotification()
    {
        CleanAllNoti();
        RefreshNotification();
    }

    public void TryInitNotification()
    {
        if (_settingData.isReminders) ForceInitNotification();
        else GameLog.log_Notification("reminders are off");
    }

    public void RemoveAllScheduled()
    {
        ResetBadge();
        foreach (var slot in Slots) CancelAlarm(slot.Id);
    }

    private void Clear()
    {
        RemoveAllScheduled();
        CleanAllNoti();
    }

    /// <returns>The hour that it takes, or -1.</returns>
    private int PushSpecial(int id)
    {
        if (id == -1 || IsPushSpecial()) return -1;
        var now = DateHelper.GetNow().Hour;
        var hour = Slots.FirstOrDefault(slot => slot.Hour > now, Slots[0]).Hour;
        Push(id, hour, SpecialNotifications.GetCount(id));
        return hour;
    }

    /// <param name="count">The number for texts that have a place for one.</param>
    private void Push(int id, int hour, int? count = null)
    {
        if (Rows.Get(id) is not { } row)
        {
            Log.e("Push_Android data is null");
            return;
        }
        Preferences.SetInt(BadgeKey, Preferences.GetInt(BadgeKey, 1) + 1);
        SetDailyActivityNotificationAlarm(GetMSGId(hour), Fill(row.title), Fill(row.content), hour, 0, id);
        GameLog.log_Notification($"[NOTI_LOG] id {id} at {hour}:00");

        string Fill(string text) => count == null ? text : string.Format(CultureInfo.InvariantCulture, text, count);
    }

    private static int GetMSGId(int hour) => Slots.FirstOrDefault(slot => slot.Hour == hour, Slots[0]).Id;

    private static void ResetBadge()
    {
        Preferences.SetInt(BadgeKey, 1);
        Preferences.SaveInBackground();
    }
}
