namespace MainGame;

/// <summary>Which offers of the shop the player may see. There are no offers yet.</summary>
public sealed class ShopModel : IModel
{
    public bool BuyedNoAds() => SaveDataMgr.S.GetData<ItemData>().BuyedNoAds();

    public bool NewLimitShopCanShow() => false;

    public bool IsForeverNoAdsCanShow() => false;

    public bool IsCanShowStarter() => false;

    public bool IsShowTodayTourGift() => false;
}
