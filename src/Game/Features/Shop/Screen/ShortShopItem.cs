using System.Globalization;
using ZendaFramework;

namespace MainGame;

/// <summary>Coins and nothing else.</summary>
public sealed class ShortShopItem : ShopItemBase
{
    [Bound] private readonly MyText coinNum = null!;

    protected override void OnBaseAwake(ShopItemInfo info)
    {
        base.OnBaseAwake(info);
        coinNum.Value = info.CountOf(ItemId.Coin).ToString("N0", CultureInfo.InvariantCulture);
    }
}
