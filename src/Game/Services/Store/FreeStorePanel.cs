using ZendaFramework;

namespace MainGame;

/// <summary>Says that nothing can be bought here and that the product is free.</summary>
[UIInfoConfig(nameof(FreeStorePanel))]
public sealed class FreeStorePanel : AbstractPanel
{
    [Bound] private readonly MyText price = null!;
    [Bound] private readonly MyButton getBtn = null!, cancelBtn = null!, close = null!;

    private Action<bool>? answer;
    private bool wantsIt;

    /// <param name="answer">Hears whether the player wants the product, once, however the panel goes.</param>
    public static void Open(ShopItemInfo product, Action<bool> answer) => UIMgr.S.OpenTopPanel<FreeStorePanel>(product, answer);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        price.Value = ListHelper.TryGet<ShopItemInfo>(args, 0)!.displayPrice;
        answer = ListHelper.TryGet<Action<bool>>(args, 1);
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
