namespace TableDataConfig;

/// <param name="num">The number of picks.</param>
/// <param name="productId">The entry in <see cref="ShopDataConfig"/> that is bought.</param>
/// <param name="offset">The discount in percent.</param>
public sealed record ShoppingCartPriceConfigClass(string id, int group, int num, int productId, int offset);

/// <summary>What the pick-your-own bundle costs, by group and number of picks.</summary>
public sealed class ShoppingCartPriceConfig() : GroupedTable<ShoppingCartPriceConfigClass>(row => row.group)
{
    public ShoppingCartPriceConfigClass? GetConfig(int group, int num) => GetGroupList(group)?.Find(row => row.num == num);
}
