namespace MainGame;

/// <summary>Whoever keeps the alarms and the texts of notifications while the game is away. Any call may throw.</summary>
public interface INotificationHelper
{
    /// <summary>The row id of the notification that the program was opened from. The game clears it when it has read it.</summary>
    string? LaunchPayload { get; set; }

    /// <summary>The player has had today's special notification.</summary>
    bool IsPushSpecial { get; set; }

    bool AreNotificationsEnabled { get; }

    bool IsNotificationListenersEnabled { get; }

    bool CanShowRequestPermissionRationale { get; }

    void SetAb(string key, int value);

    /// <summary>Whether the game has to fill the store of texts.</summary>
    bool TryUpgradeDB(int version);

    /// <param name="keys">Such as "en_title" and "en_body", one for each value.</param>
    bool InsertToDB(int id, string[] keys, string[] values);

    bool UpdateDB(int id, string[] keys, string[] values);

    /// <summary>The stored texts of a row as one line.</summary>
    string TestDb(int id, string language);

    void PrintDB();

    /// <summary>Plans a slot for the next time that the device's clock shows that hour. Without texts the stored ones count.</summary>
    void SetAlarm(int slot, int hour, int minute, int rowId, string? title = null, string? body = null);

    void CancelAlarm(int slot);

    /// <summary>True: the player has left and wants to be reminded. False: nothing is to reach him.</summary>
    void SetFCMOpen(bool isOpen);

    /// <summary>The player is back.</summary>
    void HandlerAppLaunch();

    /// <summary>Hands over, once, a notification that has come due and that the game has to show itself.</summary>
    Reminder? TakeDelivered();

    /// <summary>Removes what has been delivered.</summary>
    void CleanAllNoti();

    /// <summary>Delivers a stored row at once; without an id, the first one.</summary>
    void PushNow(string language, int? id);

    void Request(NotificationRequest request);
}
