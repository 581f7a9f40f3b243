using System.Numerics;
using ZendaFramework;

namespace MainGame;

/// <summary>What a box or a prize holds, with counts.</summary>
[UIInfoConfig(nameof(RewardTipPanel))]
public sealed class RewardTipPanel : RewardBubblePanel
{
    /// <param name="place">What the bubble points at, in the world.</param>
    /// <param name="hangsBelow">It stands below that place; otherwise above.</param>
    /// <param name="closesAtTap">Any tap closes it.</param>
    /// <param name="closesItself">It goes after a while.</param>
    public static void Open(
        Vector2 place, List<(int Item, int Count)> rewards, bool hangsBelow = false, bool closesAtTap = true, bool closesItself = true) =>
        UIMgr.S.OpenTopPanel<RewardTipPanel>(place, rewards, hangsBelow, closesAtTap, closesItself);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        var rewards = ListHelper.TryGet<List<(int Item, int Count)>>(args, 1, []);
        Show(
            ListHelper.TryGet(args, 0, Vector2.Zero), rewards.ConvertAll(reward => (reward.Item, Figures.Write(reward.Count))),
            ListHelper.TryGet(args, 2, false), ListHelper.TryGet(args, 3, true), ListHelper.TryGet(args, 4, true));
    }
}
