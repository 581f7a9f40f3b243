namespace MainGame;

/// <summary>A notification as the player reads it.</summary>
/// <param name="RowId">Its row in the table of notifications, which says what a tap does.</param>
public sealed record Reminder(int RowId, string Title, string Body);
