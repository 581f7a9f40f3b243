using ZendaFramework;

namespace MainGame;

/// <summary>The second form of the race's screen, which keeps the grand prize in view wherever the ladder is scrolled to.</summary>
[UIInfoConfig(nameof(TopTask2Panel))]
public sealed class TopTask2Panel : TopTaskLadder
{
    private const float LookSeconds = 0.5f;
    private const float ClimbSeconds = 1.5f;

    /// <summary>Pinned where the last stage's own row stands when the ladder is at its top.</summary>
    [field: Bound("SafeArea/Center/GrandRewardItem")] public TopTaskReward2Item GrandRewardItem { get; } = null!;

    /// <summary>Leads the player's eyes up the ladder.</summary>
    public async Task DoFirstEnterGuide()
    {
        await WaitForSeconds(LookSeconds);
        Stages.moveTime = ClimbSeconds;
        Stages.MoveByIndex(0);
        await WaitForSeconds(ClimbSeconds);
    }

    protected override void Refresh()
    {
        Stages.SetProgressAction(_ => GrandRewardItem.Node.Active = Stages.GetCellRootByIndex(0) == null);
        GrandRewardItem.Refresh(CurStage, Model.GetRewardConfig(Model.GetRwardCount())!);
        GrandRewardItem.Highlight();
        base.Refresh();
        if (Switches.IsTopTask2 && !SaveDataMgr.S.GetData<GuideData>().IsComplete(GuideTopTaskFirstEnterPanel.Name))
            UIMgr.S.OpenTopPanel<GuideTopTaskFirstEnterPanel>();
    }
}
