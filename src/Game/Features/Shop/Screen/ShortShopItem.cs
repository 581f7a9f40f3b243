using System.Globalization;
using ZendaFramework;

namespace MainGame;

/// <summary>Coins and nothing else.</summary>
public sealed class ShortShopItem : ShopItemBase
{
    [Bound] private readonly MyText coinNum = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        coinNum.Value = Info.CountOf(ItemId.Coin).ToString("N0", CultureInfo.InvariantCulture);
    }
}
