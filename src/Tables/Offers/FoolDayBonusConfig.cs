namespace TableDataConfig;

/// <param name="prop1_show">The number that the offer shows, or the lowest and the highest.</param>
/// <param name="prop1_amount">The counts that may be drawn.</param>
/// <param name="prop1_weight">How readily each is drawn, against the others.</param>
/// <param name="prop1_bonus">Above 0, a random number below it is added.</param>
/// <param name="prop1_firsttime">Added in the first of the player's packs that has this bonus.</param>
public sealed record FoolDayBonusConfigClass(
    int bonusId, int prop1_id, int[] prop1_show, int[] prop1_amount, int[] prop1_weight, int prop1_bonus, int prop1_firsttime,
    int prop2_id, int[] prop2_show, int[] prop2_amount, int[] prop2_weight, int prop3_id, int[] prop3_show, int[] prop3_amount,
    int[] prop3_weight);

/// <summary>The free bonus that follows a fool-day pack: three items with random counts.</summary>
public sealed class FoolDayBonusConfig : ConfigTable<int, FoolDayBonusConfigClass>;
