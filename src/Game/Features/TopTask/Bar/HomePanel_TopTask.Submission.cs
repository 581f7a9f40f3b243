using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>What was collected flies in, and the bar runs through the stages that it completed. All of them are paid before it starts.</remarks>
public sealed partial class HomePanel_TopTask
{
    private const int OrderAboveTabs = 5;

    /// <summary>What the stages gave that are paid and that the bar has yet to pass.</summary>
    private readonly Dictionary<int, List<(int Item, int Count)>> unseen = [];

    [Bound] private readonly TopTaskFlyIn plainFlyIn = null!, multipliedFlyIn = null!;

    private int submitCollections;
    private float multiple = 1;
    private Task submission = Task.CompletedTask;
    private int submissionId;
    private LiftedPart? lift;

    private TopTaskFlyIn FlyIn => multiple > 1 ? multipliedFlyIn : plainFlyIn;

    /// <summary>Done when all has been shown. Whoever asks while a submission plays waits for that one.</summary>
    public Task DoSubmitAnimAsync(bool showRewardPanel = true, Action? onRewardPanelClosed = null)
    {
        DoSubmitAnim(showRewardPanel, onRewardPanelClosed);
        return submission;
    }

    /// <summary>Pays what is owed and begins to show it. Answers the seconds that this may take; 0 when it begins nothing.</summary>
    public float DoSubmitAnim(bool showRewardPanel, Action? onRewardPanelClosed)
    {
        TakePayment();
        if (!submission.IsCompleted) return 0;
        CheckCompletedShowing();
        if (submitCollections < 1 || !root.ActiveInHierarchy)
        {
            RefreshData();
            if (root.Active) Refresh();
            return 0;
        }
        var seconds = GetExpectedFillSeconds() + FlyIn.Seconds;
        submission = Submit(showRewardPanel, onRewardPanelClosed);
        submission.Forget();
        return seconds;
    }

    private void OnTopTaskCollectionsChange(TopTaskCollectionsChange change)
    {
        submitCollections = change.Now - change.Before;
        multiple = change.Multiple;
    }

    private void TakePayment()
    {
        foreach (var (stage, rewards) in Model.PayOwedStages()) unseen[stage] = rewards;
    }

    private float GetExpectedFillSeconds()
    {
        var (progress, target) = Model.GetProgress();
        float total = ShownRow.target;
        return shownStage < Race.Stage
            ? (Race.Stage - shownStage) * 1.2f + ((float)progress / target - (total - shownProgress) / total) * FillSeconds
            : (progress - shownProgress) / total * FillSeconds;
    }

    private async Task Submit(bool showRewardPanel, Action? onRewardPanelClosed)
    {
        await FlyCollectionsIn(FlyIn);
        var toPresent = await PassStages();
        if (toPresent.Count == 0 || !showRewardPanel) return;
        RewardPanel.Open(toPresent, onRewardPanelClosed);
        await Wait.Until(() => !UIMgr.S.IsOpenOrLoading<RewardPanel>(), Node);
    }

    private async Task FlyCollectionsIn(TopTaskFlyIn flyIn)
    {
        if (Switches.IsTopTask2 && home.homeWithSwitchPanel is { } tabs)
        {
            tabs.UpdateTopMask(true);
            lift = new LiftedPart(Node, tabs.sortingOrder + OrderAboveTabs, takesTaps: true);
        }
        flyIn.Play(submitCollections);
        await Step(Wait.Until(() => flyIn.HasLeft, flyIn.Seconds, Node));
        DropMask();
        await Step(Wait.Until(() => flyIn.HasLanded, flyIn.Seconds, Node));
        AudioHelper.PlaySoundByName("pop_show1");
        leftIcon.Node.PunchScale(new(0.3f), 0.3f, vibrations: 2);
    }

    /// <summary>One wait of the submission. It does not return if that was stopped meanwhile.</summary>
    private async Task Step(Task wait)
    {
        var id = submissionId;
        await wait;
        if (id != submissionId) throw new OperationCanceledException();
    }

    private void StopSubmission()
    {
        submissionId++;
        motion?.Kill();
        gauge.Goal.Node.Scale = new(1);
        glow.Active = plainFlyIn.Node.Active = multipliedFlyIn.Node.Active = false;
        DropMask();
    }

    private void DropMask()
    {
        if (lift == null) return;
        lift.PutBack();
        lift = null;
        home.homeWithSwitchPanel?.UpdateTopMask(false);
    }
}
