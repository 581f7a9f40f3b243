namespace TableDataConfig;

/// <param name="in_game">
/// What opening it does: 1 the current level, 2 the lands, 3 a wild card as a gift, 4 the wheel, 5 the shop, 6 the daily
/// challenge.
/// </param>
public sealed record NotificationDataConfigClass(int id, string title, string content, int in_game);

/// <summary>The notifications. In their texts {0} stands for the number that is left.</summary>
public sealed class NotificationDataConfig : ConfigTable<int, NotificationDataConfigClass>;
