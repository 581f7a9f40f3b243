namespace TableDataConfig;

public sealed record EasterBasketStrategyConfigClass(
    int strategy_id, float[] purchase_amount, float[] biggest_purchase, int[] packs)
    : StrategyRow(strategy_id, purchase_amount, biggest_purchase, packs);

/// <summary>Which packs of the pumpkin night a player is offered.</summary>
public sealed class EasterBasketStrategyConfig : ConfigTable<int, EasterBasketStrategyConfigClass>;
