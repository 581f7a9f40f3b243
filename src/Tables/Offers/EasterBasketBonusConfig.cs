namespace TableDataConfig;

/// <param name="prop1_show">The number that the offer shows, or the lowest and the highest.</param>
/// <param name="prop1_amount">The counts that may be drawn.</param>
/// <param name="prop1_weight">How readily each is drawn, against the others.</param>
/// <param name="prop1_bonus">Above 0, a random number below it is added.</param>
/// <param name="prop2_id">0 for an egg with one item.</param>
public sealed record EasterBasketBonusConfigClass(
    int bonusId, int prop1_id, int[] prop1_show, int[] prop1_amount, int[] prop1_weight, int prop1_bonus, int prop2_id,
    int[] prop2_show, int[] prop2_amount, int[] prop2_weight);

/// <summary>What an egg of the pumpkin night holds: one or two items with random counts.</summary>
public sealed class EasterBasketBonusConfig : ConfigTable<int, EasterBasketBonusConfigClass>;
