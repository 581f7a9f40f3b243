namespace TableDataConfig;

/// <param name="flyIcon">The picture that flies to the item's counter when it is granted; "none" without one.</param>
/// <param name="icon">The picture that stands for the item in every list.</param>
/// <param name="price">What the item costs in coins, where it can be bought with coins.</param>
/// <param name="duration">Above 0 for a timed item, whose owned count is a number of minutes; otherwise -1.</param>
public sealed record ItemConfigClass(int id, string flyIcon, string icon, int price, int duration);

/// <summary>Every item and currency that the game grants, spends or shows.</summary>
public sealed class ItemConfig : ConfigTable<int, ItemConfigClass>;
