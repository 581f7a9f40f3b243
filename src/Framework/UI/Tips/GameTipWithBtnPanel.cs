using System.Numerics;

namespace ZendaFramework;

/// <summary>A tip bubble with a button. Taps beside it change nothing.</summary>
[UIInfoConfig(nameof(GameTipWithBtnPanel))]
public sealed class GameTipWithBtnPanel : BaseTipPanel
{
    [Bound] private readonly MyButton closeBtn = null!;
    [Bound] private readonly MyButton btn = null!;
    [Bound] private readonly MyButton downBtn = null!;

    private Action<bool>? onClose;

    /// <inheritdoc cref="GameTipPanel.Open"/>
    /// <param name="onClose">Hears which button closed it: true for the action, false for the cross.</param>
    public static void Open(Vector2 place, string words, bool isAbove = false, float distance = 0, Action<bool>? onClose = null) =>
        UIMgr.S.OpenTopPanel<GameTipWithBtnPanel>(place, words, isAbove, false, distance, 0f, true, true, onClose);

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
