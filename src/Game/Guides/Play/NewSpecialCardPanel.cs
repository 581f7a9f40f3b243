using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// Tells a player about a kind of card that came with an update, on levels that he had behind him. Its layout tells of silver
/// cards only.
/// </summary>
[UIInfoConfig(nameof(NewSpecialCardPanel))]
public sealed class NewSpecialCardPanel : AbstractPanel
{
    /// <summary>What there is to show of each kind, under its name.</summary>
    [Bound("Sheet/Kinds")] private readonly Node kinds = null!;
    [Bound("Dim")] private readonly MyButton bgBtn = null!;
    [Bound] private readonly MyButton okBtn = null!;

    /// <param name="type">The kind, as a number of <see cref="CardType"/>.</param>
    public static void Open(int type) => UIMgr.S.OpenPanel<NewSpecialCardPanel>(type);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        var type = (CardType)ListHelper.TryGet(args, 0, 0);
        foreach (var kind in kinds.Children) kind.Active = kind.Name == type.ToString();
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(bgBtn, OnCloseBtn);
        OnClick(okBtn, OnCloseBtn);
    }

    protected override void OnClose()
    {
        base.OnClose();
        new TryHomepanelGuide().Send();
    }

    private void OnCloseBtn()
    {
        AudioHelper.PlaySound(2);
        CloseSelfPanel("Close", 0);
    }
}
