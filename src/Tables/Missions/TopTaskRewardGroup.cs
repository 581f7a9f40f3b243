namespace TableDataConfig;

/// <param name="group">The group in <see cref="TopTaskRewardConfig"/>.</param>
/// <param name="level">The first and the last level.</param>
/// <param name="time">What the race counts: 1 points, 2 cleared cards.</param>
public sealed record TopTaskRewardGroupClass(int id, int group, int[] level, int time);

/// <summary>Which rewards of the top-task race a player gets.</summary>
public sealed class TopTaskRewardGroup : ConfigTable<int, TopTaskRewardGroupClass>;
