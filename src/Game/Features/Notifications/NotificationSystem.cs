namespace MainGame;

/// <summary>The notifications that the player gets while the game is closed. None are sent yet.</summary>
public sealed class NotificationSystem : ISystem
{
    /// <summary>Today's special notification is planned already.</summary>
    public bool IsPushSpecial { get; private set; }

    /// <summary>The notification that the game was opened from; null when it was opened by itself.</summary>
    public static string? GetNotificationData() => null;

    public void SetIsPushSpecial(bool isPlanned) => IsPushSpecial = isPlanned;

    /// <summary>Plans the notifications anew, for what the player has left unfinished.</summary>
    public void RefreshNotification()
    {
    }
}
