namespace MainGame;

/// <summary>The order of the shop's entries.</summary>
internal static class ShopOrder
{
    private const int Starter = 2;
    private const int Advanced = 35;
    private const int Largest = 36;
    private const int PlaceOfLargest = 4;

    /// <summary>When the packs that are sold once are gone, the largest one moves up to where they were.</summary>
    public static void Arrange(List<ShopItemBase> items)
    {
        if (items.Count <= PlaceOfLargest + 1 || items[^2].id != Largest || IsOffered(Starter) || IsOffered(Advanced)) return;
        var largest = items[^2];
        items.Remove(largest);
        largest.Node.SiblingIndex = items[PlaceOfLargest].Node.SiblingIndex;
        items.Insert(PlaceOfLargest, largest);
    }

    private static bool IsOffered(int id) => GameIAPMgr.S.GetShopItemInfoById(id)?.IsCanBuy() == true;
}
