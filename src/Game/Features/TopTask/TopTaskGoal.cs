using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>What a stage gives, wherever it is shown: an item with its count, or a chest.</summary>
internal sealed class TopTaskGoal(Node node)
{
    private readonly Image chest = node.Find<Image>("transRewardBox")!;
    private readonly TaskRewardProps props = node.Find<TaskRewardProps>("transRewradProps")!;

    private TopTaskRewardConfigClass row = null!;

    public Node Node => node;

    public Node Chest => chest.Node;

    private List<(int Item, int Count)> Rewards => PlayerArchitecture.S.GetModel<TopTaskModel>().GetRewards(row);

    public void Show(TopTaskRewardConfigClass stage)
    {
        row = stage;
        chest.Node.Active = row.HasChest();
        props.Node.Active = !row.HasChest();
        if (row.HasChest()) chest.SpriteName = $"Ic_COT_Box_{row.box_id}";
        else if (Rewards is [var (item, count), ..]) props.SetReward(item, count);
    }

    public void OpenChest() => chest.SpriteName = $"Ic_COT_Box_{row.box_id}_open";

    /// <summary>Lists what is in the chest.</summary>
    /// <param name="closes">Off: the bubble stays until whoever asked for it closes it.</param>
    public void ShowRewardTip(bool hangsBelow = false, bool closes = true) =>
        RewardTipPanel.Open(Chest.Position, Rewards, hangsBelow, closes, closes);
}
