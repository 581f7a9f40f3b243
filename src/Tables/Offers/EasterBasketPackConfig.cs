namespace TableDataConfig;

/// <param name="shop_id">The entry in <see cref="ShopDataConfig"/> that is bought.</param>
/// <param name="eggs">What eggs of level 1, 2, 3 and 4 hold, in <see cref="EasterBasketBonusConfig"/>.</param>
public sealed record EasterBasketPackConfigClass(int pack_id, int shop_id, int[] eggs);

/// <summary>The packs of the pumpkin night.</summary>
public sealed class EasterBasketPackConfig : ConfigTable<int, EasterBasketPackConfigClass>;
