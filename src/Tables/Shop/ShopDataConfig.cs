namespace TableDataConfig;

/// <param name="productId">The product in <see cref="ProductDataConfig"/>.</param>
/// <param name="title">Read by nothing, like sort, objName, functionEnum and args.</param>
/// <param name="smallTitle">The text key of the ribbon; empty for none.</param>
/// <param name="displayPercent">The bonus on the badge: 0 for no badge, 1 for one without a number.</param>
public sealed record ShopDataConfigClass(
    int id, int productId, string title, string smallTitle, int sort, int displayPercent, string objName, int functionEnum,
    string[] args);

/// <summary>Everything that can be bought. Buttons, offers and purchase records name an entry by its id.</summary>
public sealed class ShopDataConfig : ConfigTable<int, ShopDataConfigClass>;
