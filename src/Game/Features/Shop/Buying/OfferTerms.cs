using ZendaFramework;

namespace MainGame;

/// <summary>What a purchase means besides its items. It goes by the shop id, because a purchase may arrive when its screen is long gone.</summary>
internal static class OfferTerms
{
    public const int MostDaysWithoutAds = 14;

    /// <summary>So many of the no-ads item are a product's way to say "for good".</summary>
    private const int ForGood = 4;

    private const int FirstTourGift = 12, LastTourGift = 16;

    /// <summary>Comes before the items are given: what the player owned until now matters.</summary>
    public static void Apply(ShopItemInfo item)
    {
        var shop = SaveDataMgr.S.GetData<ShopData>();
        var ownsForGood = SaveDataMgr.S.GetData<ItemData>().BuyedNoAds() && shop.noAdsEndTime == DateTime.MinValue;
        if (item.CountOf(ItemId.NoAds) == ForGood) shop.SetNoAdsEndTime(DateTime.MinValue);
        else if (GetDaysWithoutAds(item.id) is { } days && !ownsForGood) shop.SetNoAdsEndTime(DateHelper.GetNow().AddDays(days));
        if (item.id is >= FirstTourGift and <= LastTourGift) shop.AddTodayTourGiftBuyCount();
    }

    private static int? GetDaysWithoutAds(int shopId) => shopId switch
    {
        37 or 44 => 3,
        38 or 45 or 48 => 7,
        39 => MostDaysWithoutAds,
        _ => null,
    };
}
