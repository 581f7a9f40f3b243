/*
 * Opens a reward bubble whose texts come ready-made from the caller. Open passes place, rewards
 * and side by position, and OnPanelOpen reads them back in that order and hands them to the base's
 * Show.
 */
using System.Numerics;
using ZendaFramework;

namespace MainGame;

/// <summary>What an offer holds, in words.</summary>
[UIInfoConfig(nameof(RewardTipIAPPanel))]
public sealed class RewardTipIAPPanel : RewardBubblePanel
{
    /// <inheritdoc cref="RewardTipPanel.Open"/>
    public static void Open(Vector2 place, List<(int Item, string? Text)> rewards, bool hangsBelow = false) =>
        UIMgr.S.OpenTopPanel<RewardTipIAPPanel>(place, rewards, hangsBelow);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        var rewards = ListHelper.TryGet<List<(int Item, string? Text)>>(args, 1, []);
        // A null text becomes empty, so that item shows its icon alone.
        Show(
            ListHelper.TryGet(args, 0, Vector2.Zero), rewards.ConvertAll(reward => (reward.Item, reward.Text ?? "")),
            ListHelper.TryGet(args, 2, false), closesAtTap: true, closesItself: true);
    }
}
