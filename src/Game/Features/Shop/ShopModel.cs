namespace MainGame;

/// <summary>Which offers of the shop the player may see. There are no offers yet.</summary>
public sealed partial class ShopModel : IModel
{
    /// <summary>The shop's entry for a time without ads, as part of a group of offers.</summary>
    public const int NoAdsGroupId = 48;

    /// <summary>The entry for no ads ever again.</summary>
    public const int FinalNoAdsId = 49;

    /// <summary>Other offers wait for these while the starter pack has not been bought.</summary>
    public bool NoAdsOffersComeFirst => CanBuyStarter() && (NewLimitShopCanShow() || IsForeverNoAdsCanShow());

    public bool BuyedNoAds() => SaveDataMgr.S.GetData<ItemData>().BuyedNoAds();

    public bool NewLimitShopCanShow() => false;

    public bool IsForeverNoAdsCanShow() => false;

    public bool IsCanShowStarter() => false;

    public bool CanBuyStarter() => true;

    public bool IsShowTodayTourGift() => false;

    /// <summary>Offers the tour gift from a certain level on.</summary>
    public void TryUnlockTodayTour()
    {
    }
}
