using ZendaFramework;

namespace MainGame;

/// <summary>The offers to play without ads, each for a limited time.</summary>
public sealed class HomePanel_LimitNoAds : HomeEntry
{
    private const string GroupOffer = "LimitedTimeNewPanel";
    private const string FinalOffer = "LimitedTimePanel";

    private ShopModel Shop => this.GetModel<ShopModel>();

    public override void Refresh()
    {
        var isGroup = Shop.NewLimitShopCanShow();
        Show(isGroup ? FeaturePanels.Has(GroupOffer) : FeaturePanels.Has(FinalOffer) && Shop.IsForeverNoAdsCanShow());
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
        if (!IsShown) Home.Arrange();
    }

    protected override void OnBtn()
    {
        if (Shop.NewLimitShopCanShow()) FeaturePanels.Open(GroupOffer);
        else if (Shop.IsForeverNoAdsCanShow()) FeaturePanels.Open(FinalOffer);
        else return;
        AudioHelper.PlaySound(1);
        Shop.limitShopRedPoint = false;
        Refresh();
    }
}
