/*
 * Writes the number of coins when the entry is created, after the base class has written the
 * price.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>Coins and nothing else.</summary>
public sealed class ShortShopItem : ShopItemBase
{
    [Bound] private readonly MyText coinNum = null!;

    protected override void OnBaseAwake(ShopItemInfo info)
    {
        base.OnBaseAwake(info);
        coinNum.Value = Figures.Write(info.CountOf(ItemId.Coin));
    }
}
