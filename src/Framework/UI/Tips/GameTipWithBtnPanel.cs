namespace ZendaFramework;

/// <summary>
/// A tip bubble with a button. Its ninth argument hears which one closed it: true for the action, false for the cross.
/// Taps beside it change nothing.
/// </summary>
[UIInfoConfig(nameof(GameTipWithBtnPanel))]
public sealed class GameTipWithBtnPanel : BaseTipPanel
{
    [Bound] private readonly MyButton closeBtn = null!;
    [Bound] private readonly MyButton btn = null!;
    [Bound] private readonly MyButton downBtn = null!;

    private Action<bool>? onClose;

    protected override void OnPanelOpen(object?[]? args)
    {
        onClose = ListHelper.TryGet<Action<bool>>(args, 8);
        base.OnPanelOpen(args);
        closeBtn.Node.SetParent(ShownBg, keepPlace: false);
    }

    protected override void AddEvent()
    {
        OnClick(closeBtn, () => Close(false));
        OnClick(btn, () => Close(true));
        OnClick(downBtn, () => Close(true));
    }

    protected override void CheckInputClose()
    {
    }

    private void Close(bool isAction)
    {
        onClose?.Invoke(isAction);
        AutoClose();
    }
}
