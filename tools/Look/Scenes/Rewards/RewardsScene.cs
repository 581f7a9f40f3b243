/*
 * Opens one reward popup, box or tip over a land, without starting the app. Build adds the land,
 * initialises the resources and then runs the action that Panels holds for the state, at once and
 * without a timer. States comes from the keys of Panels, so the two can't drift apart.
 */
using Cardwise.Host;
using MainGame;
using System.Numerics;
using ZendaFramework;

namespace Cardwise.Look;

/// <summary>What the player is given, and the boxes that it comes from.</summary>
public sealed class RewardsScene : Scene
{
    private static readonly Dictionary<string, Action> Panels = new()
    {
        ["reward"] = () => Reward((ItemId.Coin, 150), (ItemId.Wild, 2), (ItemId.Hammer, 1)),
        ["reward-1"] = () => Reward((ItemId.Coin, 50)),
        ["reward-5"] = () => Reward((ItemId.Coin, 1500), (ItemId.Wild, 2), (ItemId.Shuffle, 3), (ItemId.NoAds, 4), (ItemId.DoubleReward, 15)),
        ["box"] = () => BoxPanel.Open(1001, "BlueBox_2"),
        ["land-box"] = () => BoxPanel.Open(1, "OrangeBox"),
        ["box-info"] = () => UIMgr.S.OpenPanel<BoxInfoPanel>(),
        ["upgrade"] = () => UIMgr.S.OpenPanel<NewBoostPanel>(),
        ["tip"] = () => Tip(new Vector2(380, 200), isReversed: false),
        ["tip-below"] = () => Tip(new Vector2(-100, 200), isReversed: true),
    };

    public override string About => "reward popups and boxes";

    public override IReadOnlyList<string> States { get; } = [.. Panels.Keys];

    public override float Seconds => 1.2f;

    public override void Build(Node root, LookOptions options)
    {
        AddLand(root);
        ResMgr.S.Init();
        // The stars go into the model before the panel opens, so a panel that reads them while
        // opening finds them there.
        PlayerArchitecture.S.GetModel<ItemModel>().AddStar(7);
        // An empty state takes the first entry, "reward". An unknown one throws, as the dictionary
        // has no such key.
        Panels[options.State.Length > 0 ? options.State : States[0]]();
    }

    /// <summary>
    /// Each pair is an item and its amount, and params gathers them into one list: (ItemId.Coin,
    /// 50) alone makes a list of one reward.
    /// </summary>
    private static void Reward(params List<(int, int)> rewards) => RewardPanel.Open(rewards, null);

    private static void Tip(Vector2 place, bool isReversed) =>
        RewardTipPanel.Open(place, [(ItemId.Coin, 100), (ItemId.Wild, 1), (ItemId.Pearl, 15)], isReversed);
}
