namespace TableDataConfig;

/// <summary>
/// The packs for players who have spent about as much. A player for whom several rows fit gets the one with the highest id.
/// </summary>
/// <param name="purchase_amount">All purchases in dollars: from the first number, to below the second.</param>
/// <param name="biggest_purchase">The largest single purchase, the same way. One of the two is enough.</param>
/// <param name="packs">The packs that are offered, one after the other.</param>
public abstract record StrategyRow(int strategy_id, float[] purchase_amount, float[] biggest_purchase, int[] packs);
