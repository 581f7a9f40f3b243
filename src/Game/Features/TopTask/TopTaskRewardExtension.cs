using TableDataConfig;

namespace MainGame;

/// <summary>The rewards of a stage, each an item with its count. Only the first gives way to pearls during a deep dive.</summary>
public static class TopTaskRewardExtension
{
    public static int[] GetReward(this TopTaskRewardConfigClass row, bool deepDive) => deepDive ? row.deepdive_reward : row.reward1;

    public static int[] GetReward2(this TopTaskRewardConfigClass row, bool deepDive) => row.reward2;

    public static int[] GetReward3(this TopTaskRewardConfigClass row, bool deepDive) => row.reward3;

    public static bool HasChest(this TopTaskRewardConfigClass row) => row.box_id > 0;
}
