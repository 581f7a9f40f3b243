namespace TableDataConfig;

/// <param name="shop_id">The entry in <see cref="ShopDataConfig"/> that is bought.</param>
/// <param name="valuex">How many times its price the pack is worth.</param>
/// <param name="reward1">Item id and count of a content that the offer shows. So are the next two.</param>
/// <param name="bonusConfigId">The free bonus in <see cref="FoolDayBonusConfig"/>.</param>
public sealed record FoolDayPackConfigClass(
    int pack_id, int shop_id, float valuex, int[] reward1, int[] reward2, int[] reward3, int bonusConfigId);

/// <summary>The packs of the fool-day offer.</summary>
public sealed class FoolDayPackConfig : ConfigTable<int, FoolDayPackConfigClass>;
