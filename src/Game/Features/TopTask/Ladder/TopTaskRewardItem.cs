using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>A stage of the first form, whose rail fills as the player climbs.</summary>
public sealed class TopTaskRewardItem : TopTaskRow
{
    [Bound] private readonly Node transRootbg = null!, transNormalBg = null!, transCurBg = null!, rail = null!, railFill = null!;

    protected override void RefreshGround()
    {
        transRootbg.Active = transCurBg.Active = IsCurrent;
        transNormalBg.Active = !IsCurrent && !IsDone;
        // The rail ends at the last marker.
        rail.Scale = new(1, IsLast ? 0.5f : 1);
        var (progress, target) = this.GetModel<TopTaskModel>().GetProgress();
        railFill.Scale = new(1, IsDone ? 1 : IsCurrent ? (float)progress / target : 0);
    }

    protected override void Explain()
    {
        if (!IsCurrent) return;
        AudioHelper.PlaySound(1);
        GameTipPanel.Open(Chest.Position, TopTaskLooks.GetRule(Row.target), distance: Chest.Height / 2);
    }
}
