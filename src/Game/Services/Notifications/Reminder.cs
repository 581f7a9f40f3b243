using ZendaFramework;

namespace MainGame;

/// <summary>A notification as the player reads it.</summary>
/// <param name="RowId">Its row in the table of notifications, which says what a tap does.</param>
/// <param name="DueAt">A time stamp in milliseconds; null for one that was not planned.</param>
public sealed record Reminder(int RowId, string Title, string Body, long? DueAt = null)
{
    private const long GreetingLasts = 2 * 60 * 60 * 1000;

    /// <summary>An everyday message greets the player at its time of day. What speaks of his own game can wait.</summary>
    public bool IsOver() => !SpecialNotifications.IsSpecial(RowId) && DueAt < DateHelper.GetNowTimeStampMil() - GreetingLasts;
}
