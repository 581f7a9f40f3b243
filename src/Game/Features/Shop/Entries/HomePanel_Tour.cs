/*
 * Shows the travel pack while ShopModel has one for today, and opens its panel on a press.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>The travel pack of the day.</summary>
public sealed class HomePanel_Tour : HomeEntry
{
    private ShopModel Shop => this.GetModel<ShopModel>();

    public override void Refresh()
    {
        Show(Shop.IsShowTodayTourGift());
        ShowRedPoint(Shop.tourGiftRedPoint);
        ShowLabel(I18NMgr.GetCurStr(LanguageDefine.bundle_travel_tile));
    }

    protected override void Listen() =>
        RefreshOn(EventID.OnIAPPurchaseSuccess, EventID.RefreshTodayTourGift, EventID.NewDayByLocal, EventID.RefreshGiftRedPoint);

    protected override void OnBtn()
    {
        if (!Shop.IsShowTodayTourGift()) return;
        // Only the report position is given, so the panel takes the kind of gift from
        // GetTourShowType and declining it opens nothing further.
        TourGiftPanel.Open(1);
        AudioHelper.PlaySound(1);
        Shop.tourGiftRedPoint = false;
    }
}
