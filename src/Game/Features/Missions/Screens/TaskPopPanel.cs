/*
 * Shows one mission's progress on a card driven by a single timed sequence. Open passes three
 * numbers through the panel's arguments to ShowTaskComplete, which picks the finished or the
 * unfinished row, sets it to the old progress and lets it grow to the new. The end of the sequence
 * closes the panel, and OnClose tells the listeners.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>A card that comes down, shows a mission's bar grow and goes by itself. It takes no taps.</summary>
[UIInfoConfig(nameof(TaskPopPanel))]
public sealed class TaskPopPanel : AbstractPanel
{
    private const float ShownY = -500;
    private const float SlideSeconds = 0.3f;
    /// <summary>
    /// Seconds from the start. The bar grows for half a second from 0.6, so the mark at 1.1 lands
    /// when it is full; the card leaves at 2.1 and is gone at 2.4.
    /// </summary>
    private const float GrowsAt = 0.6f, MarkedAt = 1.1f, LeavesAt = 2.1f;

    [Bound] private readonly Group root = null!;
    [Bound] private readonly LightweightTaskItem taskItem_Progress = null!;
    [Bound] private readonly DailyTaskItem taskItem_Complete = null!;

    private Tween? showSequence;

    public event Action? Callback_OnClose;

    public static void Open(int taskId, int lastProgress, int newProgress) => UIMgr.S.OpenTopPanel<TaskPopPanel>(taskId, lastProgress, newProgress);

    public void ShowTaskComplete(int taskId, int lastProgress, int newProgress)
    {
        // On a card that is already open, the old sequence would move the same root and close the
        // panel too early.
        showSequence?.Kill();
        var model = this.GetModel<DailyTaskModel>();
        if (model.GetSingleTaskConfig(taskId) is not { } task)
        {
            CloseSelfPanel();
            return;
        }
        var isDone = model.IsTaskCompleted(taskId);
        taskItem_Complete.Node.Active = isDone;
        taskItem_Progress.Node.Active = !isDone;
        var row = isDone ? taskItem_Complete : taskItem_Progress;
        // This call sets up the finished look with the new progress. The shorter SetData after it
        // puts the bar back to the old progress, so that there is something to grow; swapped, the
        // bar would start full.
        if (isDone) taskItem_Complete.SetData(task, newProgress, isClaimed: false, isLocked: false, null, DailyTaskItem.ButtonDisplayMode.HideAll, null);
        row.SetData(task, lastProgress);

        var show = new Sequence()
            .Insert(0, root.Node.MoveAnchoredYTo(ShownY, SlideSeconds).SetEase(Ease.OutBack))
            .Insert(0, root.FadeTo(1, GrowsAt))
            .InsertCall(GrowsAt, () => row.UpdateProgress(newProgress, animate: true))
            .Insert(LeavesAt, root.Node.MoveAnchoredYTo(0, SlideSeconds).SetEase(Ease.InBack))
            .Insert(LeavesAt, root.FadeTo(0, SlideSeconds));
        if (isDone) show.InsertCall(MarkedAt, taskItem_Complete.PopCompletedMark);
        showSequence = show.OnComplete(CloseSelfPanel).BindTo(Node);
    }

    /// <summary>
    /// The order and types must match what Open passes, since the casts throw on anything else.
    /// </summary>
    protected override void OnPanelOpen(object?[]? args) => ShowTaskComplete((int)args![0]!, (int)args[1]!, (int)args[2]!);

    protected override void OnClose()
    {
        // The panel may be closed before its sequence has run out.
        showSequence?.Kill();
        Callback_OnClose?.Invoke();
    }
}
