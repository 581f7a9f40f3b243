using TableDataConfig;

namespace MainGame;

/// <remarks>What the stages pay. The record knows the last one that was paid, so each pays once, whether or not anybody looks on.</remarks>
public sealed partial class TopTaskModel
{
    private readonly List<(int Item, int Count)> untold = [];

    private ItemModel Items => this.GetModel<ItemModel>();

    /// <summary>What a stage promises at present: one item, or the three in its chest.</summary>
    public List<(int Item, int Count)> GetRewards(TopTaskRewardConfigClass row)
    {
        var deepDive = this.GetSystem<DeepDiveJourneySystem>().IsActive();
        int[][] pairs = [row.GetReward(deepDive), row.GetReward2(deepDive), row.GetReward3(deepDive)];
        return [.. pairs.Where(pair => pair.Length == 2).Select(pair => (pair[0], pair[1]))];
    }

    /// <summary>
    /// Pays every stage that is reached and not paid yet, and tells what each of them gave. On the way home, and before the next race
    /// begins.
    /// </summary>
    public Dictionary<int, List<(int Item, int Count)>> PayOwedStages()
    {
        var paid = new Dictionary<int, List<(int Item, int Count)>>();
        while (Race.LastPaidStage + 1 is > 0 and var stage && stage < Race.Stage && stage <= GetRwardCount())
        {
            var rewards = paid[stage] = GetRewards(GetRewardConfig(stage)!).ConvertAll(DoublePearls);
            Race.SetLastPaidStage(stage);
            foreach (var (item, count) in rewards) Items.AddItem(item, count, ItemReason.TopTaskStage);
        }
        return paid;
    }

    /// <summary>These were paid while nobody looked on. The home screen tells of them at the next arrival.</summary>
    public void TellLater(IEnumerable<List<(int Item, int Count)>> stages) => untold.AddRange(stages.SelectMany(rewards => rewards));

    public List<(int Item, int Count)> TakeUntold()
    {
        List<(int, int)> taken = [.. untold];
        untold.Clear();
        return taken;
    }

    private (int Item, int Count) DoublePearls((int Item, int Count) reward) =>
        reward.Item == ItemId.Pearl && Items.CheckTaskDoubleInDuration() ? (reward.Item, 2 * reward.Count) : reward;
}
