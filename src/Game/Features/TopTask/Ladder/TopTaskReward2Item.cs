using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>A stage of the second form, where the last one is the grand prize and every stage to come explains itself.</summary>
public sealed class TopTaskReward2Item : TopTaskRow
{
    /// <summary>Below this share of the window's height there is no room for a bubble under the row.</summary>
    private const float LowShare = 0.2f;

    [Bound] private readonly Node transRootbg = null!, transNormalBg = null!, transGrandBg = null!, transBgMark = null!, railBottom = null!, railTop = null!;

    private bool IsLow
    {
        get
        {
            var screen = Node.GetAbove<AbstractPanel>()!.Node;
            return screen.ToLocal(Chest.Position).Y + screen.Height * screen.Pivot.Y < screen.Height * LowShare;
        }
    }

    /// <summary>Sets the row off from the ladder that passes behind it.</summary>
    public void Highlight() => transRootbg.Active = true;

    protected override void RefreshGround()
    {
        TopTaskLooks.ShowMode(Node);
        transRootbg.Active = false;
        transNormalBg.Active = !IsDone && !IsLast;
        transGrandBg.Active = !IsDone && IsLast;
        transBgMark.Active = IsLast;
        railBottom.Active = Row.stage > 1;
        railTop.Active = !IsLast;
    }

    protected override void Explain()
    {
        if (IsDone) return;
        AudioHelper.PlaySound(1);
        if (Row.reward1[0] == ItemId.DoubleReward)
            DoubleToolTipPanel.Open(Chest.Position, I18NMgr.GetCurStr(LanguageDefine.toptask_double_guide), IsLow, Chest.Height / 2);
        else GameTipPanel.Open(Chest.Position, TopTaskLooks.GetRule(Row.target), IsLow, distance: Chest.Height / 2);
    }
}
