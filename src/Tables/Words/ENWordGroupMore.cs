namespace TableDataConfig;

/// <param name="group">As in <see cref="ENWordGroup"/>.</param>
/// <param name="words">With their plurals.</param>
public sealed record ENWordGroupMoreClass(int group, string[] words);

/// <summary>
/// More English words that count for a topic. The boards and quests of the daily challenge are designed without them, so a word that
/// joins changes no day.
/// </summary>
public sealed class ENWordGroupMore : ConfigTable<int, ENWordGroupMoreClass>;
