namespace TableDataConfig;

/// <param name="avilable">1 to announce it, 0 to pass over it.</param>
/// <param name="type">What arrives: 1 a booster, 2 a special card, 3 a bonus goal.</param>
public sealed record LevelPreviewDataConfigClass(int id, int avilable, int level, int type);

/// <summary>The milestones ahead that a preview line can announce.</summary>
public sealed class LevelPreviewDataConfig : ConfigTable<int, LevelPreviewDataConfigClass>;
