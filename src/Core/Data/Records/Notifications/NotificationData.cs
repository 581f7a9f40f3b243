/*
 * Remembers how asking for notifications has gone: requests, refusals, panels shown and the kind
 * of player. Other code sets the values through the methods here, while RefreshDataByDay clears
 * those that hold for one day. The user type is settled once and then stays.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>Whether and how the player was asked for the right to send notifications.</summary>
public sealed class NotificationData : IDataClass
{
    public bool isRequestAuthorization { get; set; }

    /// <summary>The game may explain today why it is about to ask.</summary>
    public bool isCanShowPrePanel { get; set; } = true;

    public List<int> showPanelIds { get; set; } = [];

    public int totalRejectionCount { get; set; }

    public DateTime lastRejectionTime { get; set; }

    public bool hasTriggeredRecallStrategy { get; set; }

    public NotificationUserType userType { get; set; } = NotificationUserType.Unknown;

    public bool hasShownCustomAuthToday { get; set; }

    public DateTime lastCustomAuthShowDate { get; set; }

    public bool hasShownSystemAuthPopup { get; set; }

    public DateTime lastOpenNotificationPanel { get; set; }

    /// <summary>
    /// -1 stands until a panel type has been set.
    /// </summary>
    public int lastOpenNotificationPanelType { get; set; } = -1;

    /// <summary>
    /// False while the type is Unknown, as is isOldUserFromUpgrade, so a false here does not mean
    /// an upgraded player.
    /// </summary>
    public bool isNewUserForNotification => userType == NotificationUserType.NewUser;

    public bool isOldUserFromUpgrade => userType == NotificationUserType.OldUserFromUpgrade;

    public void SetRequestAuthorization(bool isRequested) => isRequestAuthorization = Changed(isRequested);

    public void SetCanShowPrePanel(bool canShow) => isCanShowPrePanel = Changed(canShow);

    public void SetHasTriggeredRecallStrategy(bool hasTriggered) => hasTriggeredRecallStrategy = Changed(hasTriggered);

    public void SetHasShownSystemAuthPopup(bool hasShown) => hasShownSystemAuthPopup = Changed(hasShown);

    public void SetLastOpenNotificationPanel(DateTime time) => lastOpenNotificationPanel = Changed(time);

    public void SetLastOpenNotificationPanelType(int type) => lastOpenNotificationPanelType = Changed(type);

    /// <summary>
    /// Each id is kept once, however often its panel is shown.
    /// </summary>
    public void AddShowPanelId(int id)
    {
        if (!showPanelIds.Contains(id)) showPanelIds.Add(Changed(id));
    }

    public void IncrementRejectionCount()
    {
        totalRejectionCount = Counts.Add(totalRejectionCount, 1);
        lastRejectionTime = Changed(DateHelper.GetNow());
    }

    /// <summary>
    /// Clears the time together with the count, so no refusal date outlives a count of 0.
    /// </summary>
    public void ResetRejectionCount()
    {
        totalRejectionCount = 0;
        lastRejectionTime = Changed(DateTime.MinValue);
    }

    /// <summary>Holds the first answer for good.</summary>
    public void SetUserType(NotificationUserType type)
    {
        if (userType == NotificationUserType.Unknown) userType = Changed(type);
    }

    public void SetHasShownCustomAuthToday(bool hasShown)
    {
        hasShownCustomAuthToday = Changed(hasShown);
        // Withdrawing the flag keeps the date, which goes on naming the last day it was shown.
        if (hasShown) lastCustomAuthShowDate = DateHelper.GetToday();
    }

    /// <summary>
    /// Prepares the flags for a new day; refusals, panel ids and the user type carry over.
    /// </summary>
    public override void RefreshDataByDay()
    {
        // Runs before the flags change, so the handler still finds the old day's values. It is
        // skipped when there is no UpperGame instance.
        UpperGame.S?.OnNewNotificationDay();
        hasShownCustomAuthToday = false;
        isCanShowPrePanel = Changed(true);
    }
}
