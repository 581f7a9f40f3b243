using ZendaFramework;

namespace MainGame;

/// <summary>Sends a player to the device's settings to allow notifications, and sees what came of it.</summary>
internal sealed class DeviceSettingsVisit
{
    private const string Title = "Enable Notification?";
    private const string Message = "Please enable notifications in your device settings. You’ll be redirected shortly.";

    private bool _openedSetting;

    private static NotificationSystem Notifications => PlayerArchitecture.S.GetSystem<NotificationSystem>();

    /// <param name="origin">Who asks, for the report of the question.</param>
    /// <param name="answerOrigin">The same for the report of the answer.</param>
    public void Offer(int origin, int answerOrigin)
    {
        PublicMessagePanel.Open(Title, Message, OnAnswer);
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.notification_pop, new() { ["type"] = origin });

        void OnAnswer(bool isAgreed)
        {
            if (isAgreed)
            {
                _openedSetting = true;
                Notifications.OpenNotificationSettings();
            }
            EventReportMgr.S.ReportEventByConfig(
                GameReportEvents.notification_pop_click, new() { ["type"] = answerOrigin, ["btn"] = isAgreed ? 1 : 0 });
        }
    }

    /// <summary>The player is back in the game. If he went to allow notifications and has done so, reminders are on.</summary>
    public void End()
    {
        if (_openedSetting && Notifications.IsNotificationAuthorized()) SaveDataMgr.S.GetData<SettingData>().SetReminders(true);
        Forget();
    }

    public void Forget() => _openedSetting = false;
}
