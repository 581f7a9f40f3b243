/*
 * Shows a message and reports yes or no through OkAction. Open sets that action on the panel
 * itself and passes only the words as arguments, so a derived panel can add its own from position
 * 2 on. Each button leads to Answer, which tells the caller and then closes.
 */
namespace ZendaFramework;

/// <summary>A message to agree to.</summary>
[UIInfoConfig(nameof(PublicMessagePanel))]
public class PublicMessagePanel : AbstractPanel
{
    [Bound("Sheet/Ribbon/Label")] private readonly MyText title = null!;
    [Bound] private readonly MyText des = null!;
    [Bound] private readonly MyButton okBtn = null!;
    [Bound("Sheet/Close")] private readonly MyButton closeBtn = null!;
    /// <summary>
    /// A tap on the dimmed area counts as a no.
    /// </summary>
    [Bound("Dim")] private readonly MyButton mask = null!;

    /// <summary>Hears, before the panel closes, whether the player agreed.</summary>
    public Action<bool>? OkAction { get; set; }

    /// <param name="answer">Hears, before the panel closes, whether the player agreed.</param>
    public static void Open(string title, string words, Action<bool> answer) =>
        UIMgr.S.OpenPanel<PublicMessagePanel>(panel => ((PublicMessagePanel)panel).OkAction = answer, title, words);

    protected override void OnPanelOpen(object?[]? args)
    {
        title.Value = ListHelper.TryGet(args, 0, "");
        des.Value = ListHelper.TryGet(args, 1, "");
    }

    protected override void AddEvent()
    {
        OnClick(okBtn, () => Answer(true));
        OnClick(closeBtn, () => Answer(false));
        OnClick(mask, () => Answer(false));
    }

    private void Answer(bool isAgreed)
    {
        var action = OkAction;
        // Cleared before the call, so a second press while the panel is still open tells nobody
        // twice.
        OkAction = null;
        action?.Invoke(isAgreed);
        CloseSelfPanel();
    }
}
