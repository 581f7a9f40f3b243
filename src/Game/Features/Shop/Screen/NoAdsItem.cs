namespace MainGame;

/// <summary>No ads ever again, for players who still have them.</summary>
public sealed class NoAdsItem : LongShopItem
{
    public override bool IsCanShow() => !this.GetModel<ShopModel>().BuyedNoAds();
}
