namespace TableDataConfig;

/// <param name="count_type">What the race counts: 1 points, 2 cleared cards.</param>
/// <param name="target">What the stage takes.</param>
/// <param name="total">What all stages up to this one take.</param>
/// <param name="box_id">The chest that the stage shows; 0 for a single reward.</param>
/// <param name="reward1">Item id and count. So are the other rewards.</param>
/// <param name="reward2">Empty unless the stage has a chest.</param>
/// <param name="reward3">Empty unless the stage has a chest.</param>
/// <param name="deepdive_reward">In place of reward1 while the deep-dive journey runs.</param>
public sealed record TopTaskRewardConfigClass(
    int id, int group, int stage, int count_type, int target, int total, int box_id, int[] reward1, int[] reward2,
    int[] reward3, int[] deepdive_reward);

/// <summary>The 25 stages of the top-task race, for each group.</summary>
public sealed class TopTaskRewardConfig : ConfigTable<int, TopTaskRewardConfigClass>;
