namespace TableDataConfig;

/// <param name="plan_id">The group.</param>
/// <param name="if_purchase">1 for a node that is bought.</param>
/// <param name="need_item">
/// The pearls that the node costs, as item id and count; or the one id of the entry in <see cref="ShopDataConfig"/> that is
/// bought.
/// </param>
/// <param name="reward1">Item id and count. So are the next two, or empty.</param>
public sealed record DDJMainClass(
    int id, int plan_id, int if_purchase, int[] need_item, int[] reward1, int[] reward2, int[] reward3);

/// <summary>
/// The nodes of the deep-dive journey. Those of a group are its stages in order, and the last is the grand prize.
/// </summary>
public sealed class DDJMain : ConfigTable<int, DDJMainClass>;
