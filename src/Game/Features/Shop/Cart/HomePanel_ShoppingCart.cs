/*
 * Shows the bundle's entry on the home screen while the feature is on, the bundle can still be
 * bought and no no-ads offer goes first. Refresh works all of this out anew, on the listed events
 * and from OnSecond.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>The bundle that players put together, once a day.</summary>
public sealed class HomePanel_ShoppingCart : HomeEntry
{
    private ShopModel Shop => this.GetModel<ShopModel>();

    private bool CanShow => this.GetSystem<FeatureSystem>().IsEnabled(FeatureDefine.ShoppingCart)
        && SaveDataMgr.S.GetData<ShoppingCartData>().CanBuy() && !Shop.NoAdsOffersComeFirst;

    public override void Refresh()
    {
        Show(CanShow);
        ShowRedPoint(Shop.shoppingCartRedPoint);
        ShowLabel(Countdown.ToMidnight(GameClock.S.ShoppingCartTime));
    }

    protected override void Listen() => RefreshOn(EventID.OnIAPPurchaseSuccess, EventID.ShoppingCartChargeSuccess, EventID.NewDayByLocal, EventID.RefreshGiftRedPoint);

    protected override void OnSecond()
    {
        Refresh();
        // Once hidden, the entry has the home screen arrange its entries again.
        if (!IsShown) Home.Arrange();
    }

    protected override void OnBtn()
    {
        ShoppingCartPanel.Open(1);
        AudioHelper.PlaySound(1);
        Shop.shoppingCartRedPoint = false;
    }
}
