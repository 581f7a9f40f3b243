using ZendaFramework;

namespace MainGame;

/// <summary>The gift of the day for travellers.</summary>
public sealed class HomePanel_Tour : HomeEntry
{
    private const string Offer = "TourGiftPanel";

    private ShopModel Shop => this.GetModel<ShopModel>();

    public override void Refresh()
    {
        Show(FeaturePanels.Has(Offer) && Shop.IsShowTodayTourGift());
        ShowRedPoint(Shop.tourGiftRedPoint);
        ShowLabel(I18NMgr.GetCurStr(LanguageDefine.Home_Coinbox_Pop_Free), EntryLabel.Ready);
    }

    protected override void Listen() =>
        RefreshOn(EventID.OnIAPPurchaseSuccess, EventID.RefreshTodayTourGift, EventID.NewDayByLocal, EventID.RefreshGiftRedPoint);

    protected override void OnBtn()
    {
        if (!Shop.IsShowTodayTourGift()) return;
        FeaturePanels.Open(Offer, 1);
        AudioHelper.PlaySound(1);
        Shop.tourGiftRedPoint = false;
    }
}
