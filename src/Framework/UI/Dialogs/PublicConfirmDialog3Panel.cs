/*
 * Shows an offer whose words and callback go from Open to OnPanelOpen by position, so the order
 * must match in both. The offer's button closes the panel and then runs the callback; the other
 * button only closes it.
 */
namespace ZendaFramework;

/// <summary>An offer with one button.</summary>
[UIInfoConfig(nameof(PublicConfirmDialog3Panel))]
public sealed class PublicConfirmDialog3Panel : AbstractPanel
{
    [Bound("Sheet/Ribbon/Label")] private readonly MyText title = null!;
    [Bound] private readonly MyText des = null!;
    [Bound] private readonly MyButton btnCancel = null!;
    [Bound("Sheet/btnCancel/Label")] private readonly MyText btnTxt = null!;
    [Bound("Sheet/Close")] private readonly MyButton closeBtn = null!;

    /// <summary>
    /// Runs for btnCancel alone, in spite of both names; null when the caller wants no word of it.
    /// </summary>
    private Action? closeCallback;

    /// <param name="accept">Runs when the button was pressed.</param>
    public static void Open(string title, string words, string button, Action? accept = null) =>
        UIMgr.S.OpenPanel<PublicConfirmDialog3Panel>(title, words, button, accept);

    protected override void OnPanelOpen(object?[]? args)
    {
        title.Value = ListHelper.TryGet(args, 0, "");
        des.Value = ListHelper.TryGet(args, 1, "");
        btnTxt.Value = ListHelper.TryGet(args, 2, "");
        closeCallback = ListHelper.TryGet<Action>(args, 3);
    }

    protected override void AddEvent()
    {
        OnClick(closeBtn, CloseSelfPanel);
        OnClick(btnCancel, () =>
        {
            // Closing comes first, so the callback runs after the close was asked for and may open
            // another panel.
            CloseSelfPanel();
            closeCallback?.Invoke();
        });
    }
}
