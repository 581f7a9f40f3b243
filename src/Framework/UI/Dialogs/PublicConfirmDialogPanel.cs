namespace ZendaFramework;

/// <summary>
/// A question with two answers. The dialog is closed before the answer is told, so the next panel may open in its place.
/// </summary>
[UIInfoConfig(nameof(PublicConfirmDialogPanel))]
public class PublicConfirmDialogPanel : AbstractPanel
{
    [Bound("Sheet/Ribbon/Label")] private readonly MyText title = null!;
    [Bound] private readonly MyText des = null!;
    [Bound] private readonly MyButton btnConfirm = null!;
    [Bound] private readonly MyButton btnCancel = null!;
    [Bound("Sheet/Close")] private readonly MyButton closeBtn = null!;

    private Action<bool>? closeCallback;

    /// <param name="answer">Hears whether the player confirmed.</param>
    public static void Open(string title, string words, Action<bool>? answer = null, PanelType band = PanelType.Auto) =>
        UIMgr.S.OpenPanel<PublicConfirmDialogPanel>(band, null, title, words, answer);

    protected override void OnPanelOpen(object?[]? args)
    {
        title.Value = ListHelper.TryGet(args, 0, "");
        des.Value = ListHelper.TryGet(args, 1, "");
        closeCallback = ListHelper.TryGet<Action<bool>>(args, 2);
    }

    protected override void AddEvent()
    {
        OnClick(btnConfirm, () => Answer(true));
        OnClick(btnCancel, () => Answer(false));
        OnClick(closeBtn, () => Answer(false));
    }

    private void Answer(bool isConfirmed)
    {
        CloseSelfPanel();
        closeCallback?.Invoke(isConfirmed);
    }
}
