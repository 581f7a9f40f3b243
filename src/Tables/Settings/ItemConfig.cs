namespace TableDataConfig;

/// <param name="flyIcon">Read by nothing.</param>
/// <param name="icon">The picture that stands for the item in the shop and some lists; elsewhere the game has its own (<c>ItemIcons</c>).</param>
/// <param name="price">What the item costs in coins, where it can be bought with coins.</param>
/// <param name="duration">Read by nothing: the number of a timed item that is granted is its minutes.</param>
public sealed record ItemConfigClass(int id, string flyIcon, string icon, int price, int duration);

/// <summary>Every item and currency that the game grants, spends or shows.</summary>
public sealed class ItemConfig : ConfigTable<int, ItemConfigClass>;
