/*
 * Drives one home entry for two no-ads offers: the group offer comes first, and the final one
 * takes its place when the group can't be shown. ShopModel decides what is due, and the countdown
 * runs to the end time saved for the offer chosen. OnSecond repeats Refresh, so the entry goes
 * when its offer does.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>The offers to play without ads, each for a limited time.</summary>
public sealed class HomePanel_LimitNoAds : HomeEntry
{
    private ShopModel Shop => this.GetModel<ShopModel>();

    public override void Refresh()
    {
        var isGroup = Shop.NewLimitShopCanShow();
        Show(isGroup || Shop.IsForeverNoAdsCanShow());
        ShowRedPoint(Shop.limitShopRedPoint);
        var offer = isGroup ? ShopModel.NoAdsGroupId : ShopModel.FinalNoAdsId;
        ShowLabel(Countdown.To(SaveDataMgr.S.GetData<ShopData>().GetLimitEndTime(offer), DateHelper.GetNow()));
    }

    protected override void Listen() =>
        RefreshOn(EventID.OnIAPPurchaseSuccess, EventID.LimitNoadsRefresh, EventID.NewDayByLocal, EventID.RefreshGiftRedPoint);

    /// <summary>The starter pack is offered as soon as these offers are over.</summary>
    protected override void OnSecond()
    {
        Refresh();
        if (!IsShown) Home.Sequential();
    }

    protected override void OnBtn()
    {
        // Asked again in the order Refresh uses; if both offers have ended since, the press does
        // nothing.
        if (Shop.NewLimitShopCanShow()) UIMgr.S.OpenPanel<LimitedTimeNewPanel>();
        else if (Shop.IsForeverNoAdsCanShow()) UIMgr.S.OpenPanel<LimitedTimePanel>();
        else return;
        AudioHelper.PlaySound(1);
        Shop.limitShopRedPoint = false;
        Refresh();
    }
}
