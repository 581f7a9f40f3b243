/*
 * Draws the race's screen in one place, Refresh, which runs when the panel opens and again on
 * TopTaskModeChange, so a race that begins meanwhile replaces the old one on screen. The gauge
 * takes the current stage's progress and reward from the model, and the list gets its row
 * renderer, count and position. Subclasses add to Refresh and drive the list through Stages.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The screen of the race in either form: the player's stage over the ladder of all of them, the last one at the top.</summary>
public abstract class TopTaskLadder : AbstractPanel
{
    [Bound("SafeArea/Title/Label")] private readonly MyText title = null!;
    [Bound] private readonly MyButton btnDetail = null!, closeBtn = null!;

    private TopTaskGauge gauge = null!;

    /// <summary>The sheet with the bar.</summary>
    [field: Bound("SafeArea/Center/Box")] public Node Progress { get; } = null!;

    [field: Bound("SafeArea/Center/scollContnet")] protected USimpleListView Stages { get; } = null!;

    protected static int CurStage => SaveDataMgr.S.GetData<TopTaskData>().Stage;

    protected TopTaskModel Model => this.GetModel<TopTaskModel>();

    protected override void OnUIInit()
    {
        // AddEvent and Refresh both use the gauge, so it has to exist before either runs.
        gauge = new TopTaskGauge(Progress);
        base.OnUIInit();
    }

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        Refresh();
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(gauge.Goal.Chest.Get<MyButton>()!, OnRewardBoxClick);
        OnClick(btnDetail, () => UIMgr.S.OpenTopPanel<TopTaskHowToPlayPanel>());
        OnClick(closeBtn, () => CloseSelfPanel("Close", 0));
        RegisterEvent(EventID.TopTaskModeChange, (_, _) => Refresh());
    }

    protected virtual void Refresh()
    {
        gauge.StartCountdown(Node);
        title.Value = TopTaskLooks.Title;
        TopTaskLooks.ShowMode(Node);
        var (progress, target) = Model.GetProgress();
        gauge.ShowProgress(progress, target);
        gauge.Goal.Show(Model.GetCurRewardConfig());
        Stages.SetCellRenderAction(OnRender);
        Stages.SetDataCount(Model.GetRwardCount());
        // Index 0 is the last stage, so of 10 stages the third is at index 10 - 3 = 7, and
        // OnRender turns 7 back into 3.
        Stages.Jump2Index(Model.GetRwardCount() - CurStage);
    }

    private void OnRender(Node cell, int index) => cell.Get<TopTaskRow>()!.Refresh(CurStage, Model.GetRewardConfig(Model.GetRwardCount() - index)!);

    private void OnRewardBoxClick()
    {
        AudioHelper.PlaySound(1);
        gauge.Goal.ShowRewardTip();
    }
}
