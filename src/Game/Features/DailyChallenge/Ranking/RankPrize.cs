using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The reward of a rank: one item with its count, or a box that tells at a tap what it holds.</summary>
public sealed class RankPrize : MyBehaviour
{
    [Bound] private readonly MyButton box = null!;
    [Bound] private readonly Image icon = null!;

    private List<(int Item, int Count)> reward = [];

    [field: Bound("Single/Num")] public MyText Num { get; } = null!;

    /// <summary>The podium has boxes of its own, whatever they hold.</summary>
    public void Show(int rank, List<(int Item, int Count)> items)
    {
        reward = items;
        var isOnPodium = PodiumPlace.Holds(rank);
        var picture = isOnPodium ? $"DCP_box_{rank}" : items.Count > 1 ? DailyChallengeRank.GetBoxRes(rank) : "";
        box.Node.Active = picture != "";
        icon.Node.Parent!.Active = picture == "";
        if (picture != "") box.Get<Image>()!.SpriteName = picture;
        icon.SpriteName = ItemIcons.SpriteOf(items[0].Item);
        Num.Value = Figures.Write(items[0].Count);
    }

    protected override void OnCreate()
    {
        PageBinding.Bind(this);
        box.AddListener(() => RewardTipPanel.Open(box.Node.Position, reward));
    }
}
