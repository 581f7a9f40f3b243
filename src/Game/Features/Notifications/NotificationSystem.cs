using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// The game's only door to notifications. When the player leaves, it plans what he is to be reminded of; when he is back, it
/// cancels the plan and keeps what came due for the home screen.
/// </summary>
public sealed partial class NotificationSystem : ISystem
{
    private const float PermissionSeconds = 0.3f;
    private const int DaysBetweenPanels = 5;

    private AppBehaviour app = null!;
    private NotificationData _notificationData = null!;
    private SettingData _settingData = null!;
    private NotficationAuthSystem _authSystem = null!;
    private Reminder? due;

    /// <summary>Something came due while the player was away, and he has not seen it yet.</summary>
    public bool HasReminder => due?.IsOver() == false && _settingData.isReminders;

    public void OnInit()
    {
        _notificationData = SaveDataMgr.S.GetData<NotificationData>();
        _settingData = SaveDataMgr.S.GetData<SettingData>();
        _authSystem = this.GetSystem<NotficationAuthSystem>();
        app = AppBehaviour.S;
        app.AddAppPauseListener(OnAppPause);
        app.AddAppQuitListener(OnAppQuit);
        InitAndroidNoti();
    }

    public void OnDeinit()
    {
        app.RemoveAppPauseListener(OnAppPause);
        app.RemoveAppQuitListener(OnAppQuit);
    }

    /// <summary>The player is back: at a start, or in a window that was minimised.</summary>
    public void HandlerAppLaunch()
    {
        Tell(helper => helper.HandlerAppLaunch());
        KeepDelivered();
    }

    /// <summary>Hands the waiting reminder to whoever shows it, once. A special one is the last of its kind for the day.</summary>
    public Reminder? TakeReminder()
    {
        // He may have opened the star box that it speaks of. The gift for an unfinished level comes all the same.
        var isDone = due is { DueAt: not null, RowId: not SpecialNotifications.UnfinishedLevel and var id }
            && SpecialNotifications.IsSpecial(id) && !SpecialNotifications.GetCandidates().Contains(id);
        var reminder = HasReminder && !isDone ? due : null;
        due = null;
        if (reminder != null && SpecialNotifications.IsSpecial(reminder.RowId)) SetIsPushSpecial(true);
        return reminder;
    }

    /// <summary>The notification that the game was opened from, for the first who asks; null when it was opened by itself.</summary>
    public string? GetNotificationData()
    {
        var payload = Ask(helper =>
        {
            var read = helper.LaunchPayload;
            helper.LaunchPayload = null;
            return string.IsNullOrEmpty(read) ? null : read;
        });
        GameLog.log_Notification(payload == null ? "[NOTI_LOG] NONONONO" : $"[NOTI_LOG] data: {payload}");
        return payload;
    }

    public void SwitchNotification(bool isOn)
    {
        GameLog.log_Notification(isOn ? "设置推送" : "取消推送");
        if (isOn) TryInitNotification();
        else Clear();
        SetFCMOpen(isOn);
    }

    /// <summary>Asks the device for its permission. One that is not given at once counts as refused.</summary>
    public async Task RequestPermissionAsync(Action<bool>? callback = null)
    {
        _authSystem.MarkSystemAuthPopupShown();
        RequestNotificationPermission();
        await Wait.Seconds(PermissionSeconds);
        var isAllowed = AreNotificationsEnabled();
        if (isAllowed)
        {
            RequestExactAlarmPermission();
            TryInitNotification();
        }
        callback?.Invoke(isAllowed);
    }

    /// <summary>Leaves word for the home screen to offer notifications, unless it has done so lately.</summary>
    /// <param name="type">0 after something free, 1 after a level.</param>
    public void TrySettingOpenPushPanel(int type)
    {
        if (!Switches.IsNewPush || IsNotificationAuthorized() || _notificationData.lastOpenNotificationPanelType != -1) return;
        if (Math.Abs((DateHelper.GetToday() - _notificationData.lastOpenNotificationPanel).Days) > DaysBetweenPanels)
            _notificationData.SetLastOpenNotificationPanelType(type);
    }

    /// <summary>The offer that is due, which hereby counts as made; null when there is none.</summary>
    public int? TakeOpenPushPanel()
    {
        var type = _notificationData.lastOpenNotificationPanelType;
        if (!Switches.IsNewPush || type == -1) return null;
        _notificationData.SetLastOpenNotificationPanelType(-1);
        if (IsNotificationAuthorized()) return null;
        _notificationData.SetLastOpenNotificationPanel(DateHelper.GetToday());
        return type;
    }

    /// <summary>A moment at which the player might welcome reminders. This version lets it pass without asking.</summary>
    /// <param name="id">1 after the wheel, 2 after a box, 3 after the daily coins.</param>
    public void TryShowPrePanel(int id) => GameLog.log_Notification($"no prompt at moment {id}");

    public void TryShowCustomAuthPopup() => _authSystem.ShowCustomAuthPopup();

    public void SetUserTypeForNotification(bool isNewUser) => _authSystem.SetUserType(isNewUser);

    public NotficationAuthSystem GetAuthSystem() => _authSystem;

    private void KeepDelivered() => due = Ask(helper => helper.TakeDelivered()) ?? due;

    private void OnAppPause(bool paused)
    {
        if (!paused) HandlerAppLaunch();
        SwitchNotification(paused && _settingData.isReminders);
    }

    /// <summary>A window that is closed while minimised has its plan already, and part of that may have come due.</summary>
    private void OnAppQuit()
    {
        if (!Engine.Current.IsPaused) OnAppPause(paused: true);
    }
}
