using Cardwise.Host;

namespace ZendaFramework;

/// <summary>A popup that pops in over the shared mask and shrinks away. While it moves it cannot be closed.</summary>
public abstract class BaseDialogPanel : AbstractPanel
{
    private const float PopSeconds = 0.33f;
    private const float ShrinkSeconds = 0.2f;

    private bool isMoving;
    private Action? openAnimFinish;
    private Action? closeAnimStart;

    public bool showAnim { get; set; } = true;

    /// <summary>What pops and shrinks.</summary>
    public Node? animRoot { get; set; }

    /// <summary>Runs once, when the dialog stands.</summary>
    public void AddAnimOpenAction(Action action) => openAnimFinish = action;

    /// <summary>Runs once, when the dialog begins to go.</summary>
    public void AddAnimStartCloseAction(Action action) => closeAnimStart = action;

    public override void CloseSelfPanel()
    {
        if (isMoving) return;
        if (!showAnim || animRoot == null)
        {
            base.CloseSelfPanel();
            return;
        }
        Take(ref closeAnimStart)?.Invoke();
        isMoving = true;
        animRoot.ScaleTo(0, ShrinkSeconds).OnComplete(DoClose);
    }

    protected override void OnPanelOpen(object?[]? args)
    {
        OpenDependPanel(EngineUI.MaskPanel, -1);
        if (showAnim && animRoot != null) OnShow(animRoot);
    }

    protected virtual void OnShow(Node root)
    {
        isMoving = true;
        TweenHelper.DoPopAnim(root, true, PopSeconds, () =>
        {
            isMoving = false;
            Take(ref openAnimFinish)?.Invoke();
        });
    }

    protected override void OnClose() => openAnimFinish = null;

    /// <summary>The dialog may be kept for reuse, or stay open for another panel.</summary>
    private void DoClose()
    {
        isMoving = false;
        base.CloseSelfPanel();
    }

    private static Action? Take(ref Action? action)
    {
        var taken = action;
        action = null;
        return taken;
    }
}
