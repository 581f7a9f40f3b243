namespace MainGame;

/// <summary>Several small entries that share one place in the column.</summary>
public sealed class ListContainerShopItem : ShopItemBase
{
    public override void Show(bool isPlayAnim)
    {
        base.Show(isPlayAnim);
        foreach (var item in Node.AllBelow<ShopItemBase>(includeInactive: true))
            if (item != this) item.Show(isPlayAnim);
    }
}
