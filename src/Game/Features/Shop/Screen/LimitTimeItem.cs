namespace MainGame;

/// <summary>The last offer of no ads for ever.</summary>
public sealed class LimitTimeItem : TimedShopItem
{
    public override bool IsCanShow() => this.GetModel<ShopModel>().IsForeverNoAdsCanShow();
}
