namespace MainGame;

/// <summary>The large bundle that is sold once.</summary>
public sealed class AdvancedItem : LongShopItem
{
    public override bool IsCanShow() => this.GetModel<ShopModel>().IsCanShowAdvanced();
}
