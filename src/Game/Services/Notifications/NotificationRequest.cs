namespace MainGame;

/// <summary>What the device may be asked to put before the player.</summary>
public enum NotificationRequest
{
    Permission,
    ExactAlarms,
    SettingsScreen,
}
