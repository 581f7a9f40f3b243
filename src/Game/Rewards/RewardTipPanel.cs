using System.Globalization;
using System.Numerics;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// What a box or a prize holds, with counts. Arguments: place in the world, items with their counts, whether the bubble hangs
/// below, whether a tap closes it, whether it closes by itself.
/// </summary>
[UIInfoConfig(nameof(RewardTipPanel))]
public sealed class RewardTipPanel : RewardBubblePanel
{
    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        var rewards = ListHelper.TryGet<List<(int Item, int Count)>>(args, 1, []);
        Show(
            ListHelper.TryGet(args, 0, Vector2.Zero), rewards.ConvertAll(reward => (reward.Item, reward.Count.ToString(CultureInfo.InvariantCulture))),
            ListHelper.TryGet(args, 2, false), ListHelper.TryGet(args, 3, true), ListHelper.TryGet(args, 4, true));
    }
}
