/*
 * Sells the starter pack beside its old price and bonus. PackOfferPanel fills the button and
 * closes the popup after a purchase; closing by hand goes through Decline, which may lead on to
 * the free coins.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>The pack for new players, sold once.</summary>
[UIInfoConfig(nameof(StarterPanel))]
public sealed class StarterPanel : PackOfferPanel
{
    /// <summary>
    /// HomePanel_Starter reads its label's price by this id too.
    /// </summary>
    public const int StoreId = 2;

    [Bound("Sheet/OldNum/Label")] private readonly MyText oldNum = null!;
    [Bound("Sheet/Value/Body/Label")] private readonly MyText bonus = null!;
    [Bound] private readonly MyButton buyBtn = null!, close = null!;

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        oldNum.Value = GameIAPMgr.S.GetShopItemInfoById(StoreId)?.displayOldPrice ?? "";
        // A pack missing from the shop table shows as +0%.
        bonus.Value = GetBonus(StoreId);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        Sell(buyBtn, StoreId);
        OnClick(close, OnCloseBtnClick);
    }

    private void OnCloseBtnClick()
    {
        AudioHelper.PlaySound(2);
        Decline();
    }
}
