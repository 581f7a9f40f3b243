/*
 * Decides whether to ask for notifications again, and asks. ShowCustomAuthPopup first passes the
 * checks of ShouldShowCustomAuthPopup, then uses the device's own request the first time and
 * NotificationPanel later. A refusal on either way raises the count that MeetsFrequencyControl
 * reads the next time. All of this lives in NotificationData, so the limits outlast a session.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>When a player who does not allow notifications is asked again: once a day at most, and ever more rarely.</summary>
public sealed class NotficationAuthSystem : ISystem
{
    private const string Allow = "Allow";
    private const string DontAllow = "DontAllow";

    private NotificationData _notificationData = null!;
    private NotificationSystem _notificationSystem = null!;
    private GameData _gameData = null!;

    public void OnInit()
    {
        _notificationData = SaveDataMgr.S.GetData<NotificationData>();
        _gameData = SaveDataMgr.S.GetGameData();
        _notificationSystem = this.GetSystem<NotificationSystem>();
    }

    /// <summary>
    /// The callback is held in a static field and would otherwise keep pointing at this system.
    /// </summary>
    public void OnDeinit() => IOSNativeCallbackReceiver.ClearCallback();

    public bool ShouldShowCustomAuthPopup()
    {
        if (!Switches.IsNotificationPreAuth) return false;
        // The order gives the numbers in the log: 1 for notifications already allowed, 2 for a
        // prompt already shown today, 3 for the kind of player, 4 for the spacing. Only the first
        // failure is logged.
        bool[] checks =
            [!_notificationSystem.AreNotificationsEnabled(), !_notificationData.hasShownCustomAuthToday, MeetsRecallCriteria(), MeetsFrequencyControl()];
        var failed = Array.IndexOf(checks, false);
        if (failed >= 0) Log.w($"----------> push auth {failed + 1}");
        return failed < 0;
    }

    /// <summary>A new player is left in peace on the day on which he came.</summary>
    public bool MeetsRecallCriteria() =>
        _notificationData.isOldUserFromUpgrade || _notificationData.isNewUserForNotification && DateHelper.GetToday() > _gameData.installTime.Date;

    public bool MeetsFrequencyControl()
    {
        // Counts whole days of 24 hours, not dates. With two refusals, 47 hours give 1 and no
        // prompt, and 48 give 2 and allow one. Three or four refusals need 3 days, and from the
        // fifth on there is no prompt until the count is reset.
        var days = (DateHelper.GetNow() - _notificationData.lastRejectionTime).Days;
        return GetRejectionCount() switch
        {
            <= 1 => true,
            2 => days >= 2,
            <= 4 => days >= 3,
            _ => false,
        };
    }

    /// <summary>The device asks the first time; after that it would not ask again, so a prompt of ours leads to its settings.</summary>
    public void ShowCustomAuthPopup()
    {
        if (!ShouldShowCustomAuthPopup()) return;
        // Set before any answer, so a prompt that the player leaves unanswered also uses up the
        // day.
        _notificationData.SetHasShownCustomAuthToday(true);
        _notificationData.SetHasTriggeredRecallStrategy(true);
        if (!_notificationData.hasShownSystemAuthPopup)
        {
            // RequestPermissionAsync marks the device's prompt as shown before it asks, so the
            // next visit takes the path below.
            _notificationSystem.RequestPermissionAsync(isAllowed =>
            {
                if (!isAllowed) _notificationData.IncrementRejectionCount();
            }).Forget();
            return;
        }
        // An answer may come from the receiver or from the panel. The panel's bool is turned into
        // the receiver's words, so both end in one method.
        IOSNativeCallbackReceiver.RegisterCallback(OnCustomAuthPopupResult);
        NotificationPanel.Open(1, isAllowed => OnCustomAuthPopupResult(isAllowed ? Allow : DontAllow));
    }

    public void OnCustomAuthPopupResult(string result)
    {
        Log.i("[NotficationAuthSystem] User selected: " + result);
        // Cleared on the first answer, even an unknown one, so the receiver cannot deliver a
        // second.
        IOSNativeCallbackReceiver.ClearCallback();
        // Any other text is neither reported nor counted as a refusal.
        if (result is not (Allow or DontAllow)) return;
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.recall_push_show, new() { ["btn"] = result == Allow ? 1 : 0 });
        if (result == Allow) _notificationSystem.OpenNotificationSettings();
        else _notificationData.IncrementRejectionCount();
    }

    /// <summary>
    /// NotificationSystem calls this for each permission request, including those that do not start
    /// here.
    /// </summary>
    public void MarkSystemAuthPopupShown() => _notificationData.SetHasShownSystemAuthPopup(true);

    public void SetUserType(bool isNewUser) => SetUserType(isNewUser ? NotificationUserType.NewUser : NotificationUserType.OldUserFromUpgrade);

    public void SetUserType(NotificationUserType type) => _notificationData.SetUserType(type);

    public int GetRejectionCount() => _notificationData.totalRejectionCount;

    public void ResetRejectionCount() => _notificationData.ResetRejectionCount();
}
