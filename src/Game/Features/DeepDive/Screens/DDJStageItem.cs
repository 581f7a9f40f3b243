/*
 * Shows one shell, its first reward and its button. InitData fixes the index and node once; after
 * that UpdateItem works out the state from the player's stage and UpdateUI redraws everything from
 * the fields. Taps go to a single callback with the index and the shell itself, so the rules for a
 * tap stay with the screen.
 */
using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>A shell of the path with what lies in it; a golden one is bought.</summary>
public sealed class DDJStageItem : MyBehaviour
{
    private const float TakenAlpha = 0.45f;

    [Bound(".")] private readonly Animator animator = null!;
    [Bound("Top")] private readonly Timeline refill = null!;
    [Bound("Ledge")] private readonly Node ledge = null!;
    [Bound("Top/+imgShell")] private readonly Image shell = null!;
    [Bound("Top/Prize")] private readonly Prize prize = null!;
    [Bound("Top/+transCompleted")] private readonly Node completed = null!;
    [Bound("+Btn")] private readonly DDJLockBtn button = null!;

    private DDJMainClass node = null!;
    private int index;
    private bool isLocked, isCompleted;
    private Action<int, DDJStageItem>? onClick;

    public DDJLockBtn Button => button;

    public void InitData(int stageIndex, DDJMainClass nodeData, bool isCompleted, bool isLocked)
    {
        (index, node, this.isCompleted, this.isLocked) = (stageIndex, nodeData, isCompleted, isLocked);
        // Even indexes are mirrored, which matches the path placing them on the left: index 0 gets
        // -1, index 1 gets 1.
        ledge.Scale = shell.Node.Scale = new(index % 2 == 0 ? -1 : 1, 1);
        shell.SpriteName = node.IsPaid ? "dive-shell-gold" : "dive-shell";
        // A first reward with fewer than two entries is shown as 0 coins instead of failing.
        var (item, count) = node.reward1 is [var id, var amount, ..] ? (id, amount) : (ItemId.Coin, 0);
        prize.Show(item, count);
        UpdateUI();
    }

    /// <summary>
    /// At stage 2 the shells 0 and 1 are completed, 2 is open and 3 onwards are locked.
    /// </summary>
    public void UpdateItem(int currentStage)
    {
        (isCompleted, isLocked) = (index < currentStage, currentStage < index);
        UpdateUI();
    }

    public void UpdateUI()
    {
        animator.Play("DDJ_Item_Ani_Idle");
        prize.Icon!.Alpha = isCompleted ? TakenAlpha : 1;
        prize.Amount!.Node.Active = !isCompleted;
        completed.Active = isCompleted;
        button.SetData(node, isLocked, isCompleted);
    }

    /// <summary>The shell shuts and opens again; it is redrawn while it is shut.</summary>
    public void PlayRestAnim()
    {
        // Only plays the animations; the path calls UpdateItem partway through to change the
        // state.
        animator.Play("DDJ_Item_Ani");
        refill.Play();
    }

    /// <summary>
    /// Leaves this shell's own isLocked as it was, so a bare UpdateUI afterwards would bring the
    /// lock back; UpdateItem with the new stage would not.
    /// </summary>
    public void TryToUnlock() => button.TryToUnlock();

    public void SetOnButtonClickCallback(Action<int, DDJStageItem> callback) => onClick = callback;

    protected override void OnCreate()
    {
        PageBinding.Bind(this);
        button.Get<MyButton>()!.AddListener(() => onClick?.Invoke(index, this));
    }
}
