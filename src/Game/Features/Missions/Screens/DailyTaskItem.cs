/*
 * Shows one mission as a row and turns its state into one of five buttons or marks, or into none.
 * SetData stores the state, then UpdateButtonState picks what is visible and how the row is
 * coloured. Taps on Go, Claim and Lock go back to the owner through the callback with the
 * mission's id; the row itself grants no reward and changes no progress. A tap on the row or on
 * the lock can open a tip bubble.
 */
using System.Numerics;
using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>A mission with the one button that its state calls for.</summary>
public sealed class DailyTaskItem : LightweightTaskItem
{
    private const float MarkSeconds = 0.3f;
    private const float WordsTipAside = 200;

    [Bound(".")] private readonly Shape ground = null!;
    [Bound("Reward")] private readonly Shape rewardGround = null!;
    [Bound] private readonly MyButton btnRoot = null!, btnGo = null!, btnLock = null!;
    [Bound] private readonly Node btnInProgress = null!, transCompleted = null!;

    private Action<int, TaskButtonType>? onButtonClick;
    /// <summary>
    /// Null and empty differ: an empty list still opens the bubble, with the text for no words yet,
    /// while null leaves a tap on an unlocked row without effect.
    /// </summary>
    private IReadOnlyList<string>? submittedWords;
    private ButtonDisplayMode buttonMode;
    private bool isLocked;

    public enum TaskButtonType { InProgress, Go, Claim, Completed, Locked }

    public enum ButtonDisplayMode { Auto, ForceGo, ForceInProgress, ForceClaim, HideAll, ShowLocked }

    [field: Bound("BtnClaim")] public MyButton btnClaim { get; } = null!;

    /// <param name="words">What has counted so far; null for a mission that is not about words.</param>
    public void SetData(
        DailyTaskConfigClass config, int progress, bool isClaimed, bool isLocked, Action<int, TaskButtonType>? callback,
        ButtonDisplayMode mode, IReadOnlyList<string>? words)
    {
        // The mission, its progress and the four fields must all be in place before
        // UpdateButtonState, which decides from them.
        SetData(config, progress);
        (this.isLocked, onButtonClick, buttonMode, submittedWords) = (isLocked, callback, mode, words);
        UpdateButtonState(isClaimed);
        ApplyGrayMaterial(isLocked);
    }

    public void SetButtonDisplayMode(ButtonDisplayMode mode)
    {
        buttonMode = mode;
        UpdateButtonState(isClaimed: false);
    }

    public void SetButtonInteractable(bool interactable) =>
        btnRoot.Interactable = btnGo.Interactable = btnClaim.Interactable = btnLock.Interactable = interactable;

    /// <summary>The mark of a finished mission spins in.</summary>
    public void PopCompletedMark()
    {
        transCompleted.Active = true;
        TweenHelper.DoScaleFromTo(transCompleted, 0, 1, MarkSeconds).SetEase(Ease.OutBack);
        // A full turn on top of the present angle, so the mark ends as upright as it began.
        transCompleted.RotateTo(transCompleted.Rotation + 360, MarkSeconds);
    }

    public void ShowLockTipBubble() =>
        ShowTip(btnLock.Node.Position - new Vector2(0, btnLock.Node.Height / 2), I18NMgr.GetCurStr(LanguageDefine.word_mission_clickLock));

    public void ShowSubmittedWordsBubble()
    {
        var words = submittedWords is { Count: > 0 } ? string.Join(", ", submittedWords) : I18NMgr.GetCurStr(LanguageDefine.word_mission_no_words);
        ShowTip(Node.Position + new Vector2(WordsTipAside, 0), $"{I18NMgr.GetCurStr(LanguageDefine.word_mission_words)}\n{words}");
    }

    protected override void Bind()
    {
        base.Bind();
        btnRoot.AddListener(OnRow);
        btnGo.AddListener(() => onButtonClick?.Invoke(Config.id, TaskButtonType.Go));
        btnClaim.AddListener(() => onButtonClick?.Invoke(Config.id, TaskButtonType.Claim));
        btnLock.AddListener(() =>
        {
            ShowLockTipBubble();
            onButtonClick?.Invoke(Config.id, TaskButtonType.Locked);
        });
    }

    private static void ShowTip(Vector2 place, string words) => GameTipPanel.Open(place, words);

    /// <summary>
    /// The first matching case wins, so HideAll and the three Force modes outrank the lock, and the
    /// lock outranks progress. In Auto, an unlocked mission at 5 of 5 shows Claim, or the completed
    /// mark once claimed; at 3 of 5 it shows Go, or the in-progress mark when go_to is Nowhere. A
    /// null choice equals none of the five types, which hides them all. The background follows
    /// isLocked and not the mode, so ShowLocked alone does not give the locked look.
    /// </summary>
    private void UpdateButtonState(bool isClaimed)
    {
        var isDone = Progress >= Config.target;
        TaskButtonType? shown = buttonMode switch
        {
            ButtonDisplayMode.HideAll => null,
            ButtonDisplayMode.ForceGo => TaskButtonType.Go,
            ButtonDisplayMode.ForceClaim => TaskButtonType.Claim,
            ButtonDisplayMode.ForceInProgress => TaskButtonType.InProgress,
            _ when isLocked || buttonMode == ButtonDisplayMode.ShowLocked => TaskButtonType.Locked,
            _ when isDone => isClaimed ? TaskButtonType.Completed : TaskButtonType.Claim,
            _ => Config.go_to == (int)MissionPlace.Nowhere ? TaskButtonType.InProgress : TaskButtonType.Go,
        };
        btnGo.Node.Active = shown == TaskButtonType.Go;
        btnClaim.Node.Active = shown == TaskButtonType.Claim;
        btnLock.Node.Active = shown == TaskButtonType.Locked;
        btnInProgress.Active = shown == TaskButtonType.InProgress;
        transCompleted.Active = shown == TaskButtonType.Completed;
        (ground.StyleName, rewardGround.StyleName) = isLocked ? ("mission-locked", "mission-reward")
            : isDone && !isClaimed ? ("mission-gold", "mission-reward-light")
            : Config.task_type == (int)TaskType.Weekly ? ("mission-sky", "mission-reward-light")
            : ("mission-paper", "mission-reward");
    }

    private void OnRow()
    {
        // HideAll silences the row as well as its buttons. After that the lock comes before the
        // words, so a locked word mission explains its lock.
        if (buttonMode == ButtonDisplayMode.HideAll) return;
        if (isLocked) ShowLockTipBubble();
        else if (submittedWords != null) ShowSubmittedWordsBubble();
    }
}
