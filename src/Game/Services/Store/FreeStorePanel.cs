using ZendaFramework;

namespace MainGame;

/// <summary>Says that what the player wants to buy is free here.</summary>
[UIInfoConfig(nameof(FreeStorePanel))]
public sealed class FreeStorePanel : AbstractPanel
{
    [Bound] private readonly MyButton getBtn = null!, cancelBtn = null!, close = null!;

    private Action<bool>? answer;
    private bool wantsIt;

    /// <param name="answer">Hears whether the player wants the product, once, however the panel goes.</param>
    public static void Open(Action<bool> answer) => UIMgr.S.OpenTopPanel<FreeStorePanel>(answer);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        answer = ListHelper.TryGet<Action<bool>>(args, 0);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(getBtn, () =>
        {
            wantsIt = true;
            CloseSelfPanel();
        });
        OnClick(cancelBtn, CloseSelfPanel);
        OnClick(close, CloseSelfPanel);
    }

    protected override void OnClose() => answer?.Invoke(wantsIt);
}
