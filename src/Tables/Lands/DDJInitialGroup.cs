namespace TableDataConfig;

/// <param name="total_purch">The largest single purchase in dollars: from the first number, to below the second.</param>
/// <param name="first_plan">The group in <see cref="DDJMain"/>.</param>
public sealed record DDJInitialGroupClass(int strategy_id, float[] total_purch, int first_plan);

/// <summary>Where a player starts in the deep-dive journey.</summary>
public sealed class DDJInitialGroup : ConfigTable<int, DDJInitialGroupClass>;
