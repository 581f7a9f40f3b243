using ZendaFramework;

namespace MainGame;

/// <summary>
/// Says that nothing can be bought here and that the product is free. Arguments: the product, and who hears whether the player
/// wants it. However the panel goes, he hears it once.
/// </summary>
[UIInfoConfig(nameof(FreeStorePanel))]
public sealed class FreeStorePanel : AbstractPanel
{
    [Bound] private readonly MyText price = null!;
    [Bound] private readonly MyButton getBtn = null!, cancelBtn = null!, close = null!;

    private Action<bool>? answer;
    private bool wantsIt;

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
