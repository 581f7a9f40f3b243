/*
 * Sorts players for NotificationData, whose records start at Unknown, not 0.
 */
namespace MainGame;

public enum NotificationUserType
{
    NewUser = 0,
    OldUserFromUpgrade = 1,
    Unknown = 2,
}
