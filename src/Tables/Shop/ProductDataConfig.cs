namespace TableDataConfig;

/// <param name="storeKey_an">The name of the product in the store; empty or "-1" when it is not sold.</param>
/// <param name="ProductType">0 can be bought again and again, 1 once and for all, 2 a subscription.</param>
/// <param name="buyCountLimit">How often a player may buy it; -1 for no limit.</param>
/// <param name="reward">Item id and count of each item it grants. A row of width 0 grants nothing.</param>
/// <param name="adjustToken_an">Names the purchase to the attribution service.</param>
/// <param name="price">In dollars.</param>
/// <param name="oldPrice">The price before the discount; 0 without one.</param>
public sealed record ProductDataConfigClass(
    int id, [Issued] string storeKey_an, [Issued] string storeKey_ios, int ProductType, int buyCountLimit, int[,] reward,
    [Issued] string adjustToken_an, [Issued] string adjustToken_ios, float price, float oldPrice,
    [Issued] string storeKey_ios_A, [Issued] string adjustToken_ios_A, float price_A, float oldPrice_A,
    [Issued] string storeKey_ios_B, [Issued] string adjustToken_ios_B, float price_B, float oldPrice_B);

/// <summary>What the store sells. Keys, tokens and prices whose names end in "ios", "A" or "B" are read by nothing.</summary>
public sealed class ProductDataConfig : ConfigTable<int, ProductDataConfigClass>;
