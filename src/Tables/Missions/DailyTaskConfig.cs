namespace TableDataConfig;

/// <param name="task_type">1 daily, 2 weekly.</param>
/// <param name="rank">One daily task is drawn for each rank.</param>
/// <param name="trigger_type">What makes progress.</param>
/// <param name="target">The progress that completes the task.</param>
/// <param name="word_type">The topic or the letters that a word must have, or empty.</param>
/// <param name="go_to">Where the button leads: 0 nowhere, 1 the level, 2 the daily challenge, 3 the wheel, 4 the shop.</param>
/// <param name="pop_up">The scenes that may show the progress; 0 in front for all.</param>
/// <param name="key">The text key of the description comes first.</param>
/// <param name="reward1">Item id and count.</param>
public sealed record DailyTaskConfigClass(
    int id, int task_type, int rank, int unlock_level, int trigger_type, int target, string word_type, int go_to, int[] pop_up,
    string[] key, int[] reward1);

/// <summary>The daily and weekly word missions.</summary>
public sealed class DailyTaskConfig : ConfigTable<int, DailyTaskConfigClass>;
