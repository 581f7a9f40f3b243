using ZendaFramework;

namespace MainGame;

/// <summary>A notification as the player reads it.</summary>
/// <param name="RowId">Its row in the table of notifications, which says what a tap does.</param>
/// <param name="DueAt">A time stamp in milliseconds; null for one that was not planned.</param>
public sealed record Reminder(int RowId, string Title, string Body, long? DueAt = null)
{
    /// <summary>An everyday message greets for two hours. What speaks of the player's own game can wait.</summary>
    public bool IsOver() => !SpecialNotifications.IsSpecial(RowId) && DateHelper.GetNowTimeStampMil() - DueAt > 2 * 60 * 60 * 1000;
}
