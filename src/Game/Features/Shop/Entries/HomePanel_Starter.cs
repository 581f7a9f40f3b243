/*
 * Puts the starter pack on the home screen, labelled with its store price, while ShopModel allows
 * it. A press checks that again before it opens StarterPanel.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>The pack for new players.</summary>
public sealed class HomePanel_Starter : HomeEntry
{
    private ShopModel Shop => this.GetModel<ShopModel>();

    public override void Refresh()
    {
        Show(Shop.IsCanShowStarter());
        ShowRedPoint(Shop.starterRedPoint);
        ShowLabel(GameIAPMgr.S.GetShopItemInfoById(StarterPanel.StoreId)?.StorePrice ?? "", EntryLabel.Ready);
    }

    protected override void Listen() => RefreshOn(EventID.OnIAPPurchaseSuccess, EventID.NewDayByLocal, EventID.RefreshGiftRedPoint);

    protected override void OnBtn()
    {
        if (!Shop.IsCanShowStarter()) return;
        // The 1 is the position for reports; openType stays 0, so declining doesn't lead to the
        // free coins.
        OfferPanel.Open<StarterPanel>(1);
        AudioHelper.PlaySound(1);
        Shop.starterRedPoint = false;
    }
}
