namespace TableDataConfig;

public sealed record FoolDayStrategyConfigClass(int strategy_id, float[] purchase_amount, float[] biggest_purchase, int[] packs)
    : StrategyRow(strategy_id, purchase_amount, biggest_purchase, packs);

/// <summary>Which packs of the fool-day pack a player is offered.</summary>
public sealed class FoolDayStrategyConfig : ConfigTable<int, FoolDayStrategyConfigClass>;
