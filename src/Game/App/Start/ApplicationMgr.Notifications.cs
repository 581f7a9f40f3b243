using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>What the start has to do with notifications.</remarks>
public sealed partial class ApplicationMgr
{
    private const float PrePushReportSeconds = 1;

    /// <summary>The row id of the notification that the game was opened from.</summary>
    private string? notiData;

    /// <summary>The player has said yes to our own question, and the device is still to put its own.</summary>
    private bool isPermissionWanted;

    protected override Task AskPlayer() => PrePushAuth(VersionMgr.S.isNewUser);

    private async Task PrePushAuth(bool isNewUser)
    {
        if (!isNewUser || !Switches.IsNotificationPreAuth) return;
        PushPreAuthPanel.Open(OnAnswer);
        await Wait.Until(IsAsking, LogoPatience, Node);
        await Wait.Until(() => !IsAsking(), Node);

        static bool IsAsking() => UIMgr.S.FindPanel<PushPreAuthPanel>() != null;

        void OnAnswer(bool isAllowed)
        {
            isPermissionWanted = isAllowed;
            Timer.S.Post2Scale(
                _ => EventReportMgr.S.ReportEventByConfig(GameReportEvents.pre_push_show, new() { ["btn"] = isAllowed ? 1 : 0 }), PrePushReportSeconds);
        }
    }

    private void StartNotifications()
    {
        var notifications = PlayerArchitecture.S.GetSystem<NotificationSystem>();
        var record = SaveDataMgr.S.GetData<NotificationData>();
        notifications.HandlerAppLaunch();
        notiData = notifications.GetNotificationData();
        if (!Switches.IsNotificationPreAuth && !record.isRequestAuthorization)
        {
            record.SetRequestAuthorization(true);
            isPermissionWanted = true;
        }
        if (isPermissionWanted) notifications.RequestPermissionAsync().Forget();
        isPermissionWanted = false;
        notifications.CleanAllNoti();
    }
}
