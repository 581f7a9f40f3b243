namespace TableDataConfig;

/// <param name="festival">Read by nothing.</param>
public sealed record StPatricksDayStrategyClass(
    int strategy_id, int festival, float[] purchase_amount, float[] biggest_purchase, int[] packs)
    : StrategyRow(strategy_id, purchase_amount, biggest_purchase, packs);

/// <summary>Which packs of the second holiday pack a player is offered.</summary>
public sealed class StPatricksDayStrategy : ConfigTable<int, StPatricksDayStrategyClass>;
